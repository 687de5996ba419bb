import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import type { FetchResult } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { PhotoField } from '@/components/photos/PhotoField';
import { scaleSize } from '@/theme';
import type { Photo } from '@/utils/photos';

import { addImageBillToTruckStart } from './actions';
import { isTruckManager } from './permissions';
import { PHOTO } from './photoSize';
import { keepPhoto, photosOf } from './sentPhotos';
import type { FollowedTruck, TruckItem } from './types';

const none: { photos: Photo[] } = { photos: [] };

/** Photos of a truck. New ones stay in the form until they are saved. */
export function TruckPhotos({ listed, truck }: { listed: TruckItem; truck: FetchResult<FollowedTruck> }) {
  const { id } = listed;
  const { value, change, setSaved, sending, submit } = useForm(none, {
    about: id,
    send: ({ photos }) =>
      photos.length
        ? addImageBillToTruckStart({ id, images: photos }, (stored, { result }) => {
            keepPhoto(listed, stored);
            setSaved(held => ({ photos: held.photos.filter(photo => photo !== stored) }));
            truck.change(held => ({ ...held, result }));
          })
        : undefined,
  });
  const saved = photosOf(listed, truck.data?.result).map(uri => ({ id: uri, uri, saved: true }));
  const mayAdd = isTruckManager();
  if (!saved.length && !mayAdd) return null;
  const count = value.photos.length;
  return (
    <View style={styles.photos}>
      <PhotoField
        photos={[...saved, ...value.photos]}
        onChange={mayAdd ? next => change(({ photos }) => ({ photos: next(photos) })) : undefined}
        size={PHOTO}
        keepsSaved
      />
      {count > 0 && <AppButton label={`Gửi ${count} ảnh mới`} disabled={sending} onPress={() => submit()} />}
    </View>
  );
}

const styles = StyleSheet.create({ photos: { gap: scaleSize(8), padding: scaleSize(10) } });
