import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PhotoField } from '@/components/photos/PhotoField';
import { useUnsaved } from '@/components/unsaved/unsaved';
import { dialogs } from '@/notices/dialogs';
import { ownedBy } from '@/store/deeds';
import { dispatch, perform } from '@/store/hooks';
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

/** Photos of a stored finding, which go up as soon as they are there. */
export function StoredPhotos({ label, idGemba, kind, images, onChange }: Props) {
  const [waiting, setWaiting] = useState<{ photos: Photo[]; failed?: boolean }[]>([]);
  useUnsaved(waiting.length > 0);

  const send = async (photos: Photo[]) => {
    setWaiting(held => [...held.filter(batch => batch.photos !== photos), { photos }]);
    const isUp = await perform(
      ownedBy(
        photos,
        uploadImages(idGemba, kind, photos, reply =>
          // Read meanwhile, some may stand there already.
          onChange(held => [
            ...held.filter(({ id }) => !reply.images.some(image => image.id === id)),
            ...reply.images,
          ]),
        ),
      ),
    );
    setWaiting(held =>
      isUp
        ? held.filter(batch => batch.photos !== photos)
        : held.map(batch => (batch.photos === photos ? { photos, failed: true } : batch)),
    );
  };
  const remove = async ({ id }: Photo) => {
    if (await dialogs.ask('', texts.askDeleteImage, ['Xóa']))
      dispatch(
        deleteGembaImage(idGemba, Number(id), () => onChange(held => held.filter(image => image.id !== id))),
      );
  };

  const shown = [...photosOf(images, kind), ...waiting.flatMap(({ photos }) => photos)];
  const failed = waiting.filter(batch => batch.failed);
  return (
    <View style={styles.field}>
      <Text style={AppTexts.strong}>{label}</Text>
      <PhotoField
        photos={shown}
        size={PHOTO_SIZE}
        onChange={change => {
          const next = newPhotos(change(shown));
          const added = next.filter(photo => !shown.includes(photo));
          if (added.length) return void send(added);
          setWaiting(held =>
            held
              .map(batch => ({ ...batch, photos: batch.photos.filter(photo => next.includes(photo)) }))
              .filter(({ photos }) => photos.length),
          );
        }}
        onDeleteSaved={photo => void remove(photo)}
      />
      {failed.length > 0 && (
        <AppButton
          label="Gửi lại ảnh"
          colorSet="secondary"
          onPress={() => failed.forEach(({ photos }) => void send(photos))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: scaleSize(4), padding: scaleSize(10) } });
