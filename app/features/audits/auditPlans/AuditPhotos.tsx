import { StyleSheet, Text, View } from 'react-native';

import type { EditRow } from '@/components/criteria/useEditedRows';
import { PhotoField } from '@/components/photos/PhotoField';
import { dialogs } from '@/notices/dialogs';
import { AppTexts, scaleSize } from '@/theme';
import { newPhotos, type Photo } from '@/utils/photos';

import type { RowPhotos } from './types';

export interface PhotoRules {
  /** Maximum number of photos; beyond that, new ones replace saved ones. */
  limit: number;
  /** Deletes a saved photo at once, not with the next save. */
  remove: (photo: Photo) => void;
}

interface Props extends PhotoRules, RowPhotos {
  label: string;
  edit?: EditRow<RowPhotos>;
}

const SIZE = { side: 600, quality: 0.5 };

const confirmed = () => dialogs.ask('Xóa ảnh', 'Ảnh đã lưu sẽ bị xóa ngay khỏi máy chủ.', ['Xóa', 'Hủy']);

/** Photos of a criterion: of the fault, or of its repair. */
export function AuditPhotos({ label, savedImages, localImages, edit, limit, remove }: Props) {
  const photos = [...savedImages, ...localImages].slice(-limit);
  if (!edit && !photos.length) return null;
  return (
    <View style={styles.photos}>
      <Text style={edit ? AppTexts.body : AppTexts.note}>{label}</Text>
      <PhotoField
        photos={photos}
        onChange={
          edit &&
          (change =>
            edit(now => ({ localImages: newPhotos(change([...now.savedImages, ...now.localImages])) })))
        }
        limit={photos.length + limit - localImages.length}
        size={SIZE}
        onDeleteSaved={async photo => {
          if (await confirmed()) remove(photo);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ photos: { rowGap: scaleSize(4) } });
