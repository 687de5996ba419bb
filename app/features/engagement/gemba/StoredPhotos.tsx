import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import { PhotoField } from '@/components/photos/PhotoField';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';
import { newPhotos, type Photo } from '@/utils/photos';

import { deleteGembaImage, uploadImages } from './requests';
import { PHOTO_SIZE, photosOf } from './rules';
import { texts } from './texts';
import type { FIX, GembaImageItem, PROBLEM } from './types';

interface Props {
  label: string;
  idGemba: number;
  kind: typeof PROBLEM | typeof FIX;
  images: GembaImageItem[];
  onChange: (change: (images: GembaImageItem[]) => GembaImageItem[]) => void;
}

/** Photos of a saved finding; new ones are uploaded immediately. */
export function StoredPhotos({ label, idGemba, kind, images, onChange }: Props) {
  const sent = useSentAtOnce<Photo>([idGemba, kind], photos =>
    uploadImages(idGemba, kind, photos, reply =>
      // A reload in the meantime may have added some of them already.
      onChange(held => [
        ...held.filter(({ id }) => !reply.images.some(image => image.id === id)),
        ...reply.images,
      ]),
    ),
  );
  const remove = async ({ id }: Photo) => {
    if (await dialogs.ask('', texts.askDeleteImage, ['Xóa']))
      dispatch(
        deleteGembaImage(idGemba, Number(id), () => onChange(held => held.filter(image => image.id !== id))),
      );
  };

  const shown = [...photosOf(images, kind), ...sent.waiting];
  return (
    <View style={styles.field}>
      <Text style={AppTexts.strong}>{label}</Text>
      <PhotoField
        photos={shown}
        size={PHOTO_SIZE}
        onChange={change => {
          const next = newPhotos(change(shown));
          const added = next.filter(photo => !shown.includes(photo));
          if (added.length) sent.send(added);
          else sent.keepOnly(photo => next.includes(photo));
        }}
        onDeleteSaved={photo => void remove(photo)}
      />
      {sent.failed.length > 0 && (
        <AppButton label="Gửi lại ảnh" colorSet="secondary" onPress={sent.sendAgain} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: scaleSize(4), padding: scaleSize(10) } });
