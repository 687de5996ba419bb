import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { PhotoSize, PickedFile } from '@/platform/filePicker';
import { AppColors, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';
import type { Photo } from '@/utils/photos';

import { Icon } from '../icons/Icon';
import { ChoiceSheet } from '../layers/ChoiceSheet';
import { FetchedImage } from '../media/FetchedImage';
import { type FileMedia, MediaViewer } from '../media/MediaViewer';
import { usePhotoSources } from './usePhotoSources';

interface Props {
  photos: Photo[];
  /**
   * Gets a function that changes the current list, so a `useState` setter fits: a photo may be ready only after
   * the list has changed, or after the field shows another row. Without `onChange` the photos are read-only.
   */
  onChange?: (change: (photos: Photo[]) => Photo[]) => void;
  /** Maximum number of photos, including saved ones. */
  limit?: number;
  size?: PhotoSize;
  /** Videos can be picked too. */
  videos?: boolean;
  /** Videos can be taken on the spot, too. */
  films?: boolean;
  /** Returns the picked files that can be uploaded, and informs the user about the others. */
  taken?: (picked: PickedFile[]) => PickedFile[];
  /**
   * For saved photos that are deleted on the server at once: the screen has to remove them from the list
   * itself.
   */
  onDeleteSaved?: (photo: Photo) => void;
  /** What is saved stays: only new photos can be removed. */
  keepsSaved?: boolean;
  /** Side of a picture; smaller in a row of a table. */
  tile?: number;
}

const isVideo = ({ type }: Photo) => !!type?.startsWith('video');

/** Photos of a form, or of one row of a sheet. */
export function PhotoField({
  photos,
  onChange,
  limit = Infinity,
  size,
  videos,
  films,
  taken = picked => picked,
  onDeleteSaved,
  keepsSaved,
  tile = scaleSize(72),
}: Props) {
  const [choosing, setChoosing] = useState(false);
  const [shown, setShown] = useState<FileMedia | null>(null);
  const { entries, busy } = usePhotoSources({
    held: photos.length,
    limit,
    size,
    videos,
    films,
    onPicked: picked => {
      const files = taken(picked);
      if (files.length) onChange?.(held => [...held, ...files]);
    },
  });
  const remove = (photo: Photo) =>
    photo.saved && onDeleteSaved
      ? onDeleteSaved(photo)
      : onChange?.(held => held.filter(({ id }) => id !== photo.id));

  const media = photos.map(photo => ({
    uri: fileUrl(photo.uri),
    type: isVideo(photo) ? 'video' : 'image',
  }));
  const title = videos ? 'Thêm ảnh, video' : 'Thêm ảnh';
  const side = { height: tile, width: tile };
  return (
    <View style={styles.field}>
      {photos.map((photo, index) => (
        <View key={photo.id} style={styles.place}>
          <TouchableOpacity
            onPress={() => setShown(media[index])}
            role="button"
            aria-label={`${isVideo(photo) ? 'Video' : 'Ảnh'} ${index + 1}`}
          >
            {isVideo(photo) ? (
              <View style={[styles.tile, styles.video, side]}>
                <Icon name="videocam" size={tile * 0.4} color={AppColors.white} />
              </View>
            ) : (
              <FetchedImage
                source={{ uri: fileUrl(photo.uri) }}
                style={[styles.tile, side]}
                resizeMethod="resize"
                aria-hidden
              />
            )}
          </TouchableOpacity>
          {onChange && !(keepsSaved && photo.saved) && (
            <TouchableOpacity
              style={styles.remove}
              onPress={() => remove(photo)}
              hitSlop={8}
              role="button"
              aria-label={`Xóa ảnh ${index + 1}`}
            >
              <Icon name="close" size={scaleSize(16)} color={AppColors.white} />
            </TouchableOpacity>
          )}
        </View>
      ))}
      {onChange && photos.length < limit && (
        <TouchableOpacity
          style={[styles.tile, styles.add, side]}
          onPress={() => setChoosing(true)}
          disabled={busy}
          role="button"
          aria-label={title}
          aria-busy={busy}
        >
          {busy ? (
            <ActivityIndicator color={AppColors.secondary2} />
          ) : (
            <Icon name="camera-outline" size={tile * 0.4} color={AppColors.secondary2} />
          )}
        </TouchableOpacity>
      )}
      <ChoiceSheet visible={choosing} onClose={() => setChoosing(false)} title={title} entries={entries} />
      <MediaViewer fileMedia={shown} among={media} onClose={setShown} />
    </View>
  );
}

/** How far the button to remove a photo stands out over its corner. */
const OVERHANG = scaleSize(8);

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(4) },
  // Android only passes on touches inside the parent, so the parent has room for the remove button.
  place: { paddingRight: OVERHANG, paddingTop: OVERHANG },
  tile: { backgroundColor: AppColors.grey1, borderRadius: scaleSize(8) },
  video: { alignItems: 'center', backgroundColor: AppColors.deepGrey, justifyContent: 'center' },
  remove: {
    alignItems: 'center',
    backgroundColor: AppColors.deepGrey,
    borderColor: AppColors.white,
    borderRadius: scaleSize(13),
    borderWidth: 2,
    height: scaleSize(26),
    justifyContent: 'center',
    position: 'absolute',
    right: 0,
    top: 0,
    width: scaleSize(26),
  },
  add: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary2,
    borderStyle: 'dashed',
    borderWidth: 1,
    justifyContent: 'center',
    marginTop: OVERHANG,
  },
});
