import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppMetrics, font, screenWidth } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { FetchedImage } from './FetchedImage';
import { type FileMedia, MediaViewer } from './MediaViewer';

interface Props {
  images: readonly { data: string }[];
}

const SHOWN = 3;

/** Up to three pictures as tiles, the last with the number of those behind it. A tap opens them all, to swipe. */
export function ImageGallery({ images }: Props) {
  const [opened, setOpened] = useState<FileMedia | null>(null);
  if (!images.length) return null;
  const pictures = images.map(({ data }) => ({ uri: fileUrl(data) }));
  const more = images.length - SHOWN;
  const tile = (index: number, style: object) => (
    <TouchableOpacity
      key={index}
      style={[images.length >= SHOWN && styles.filled, style]}
      activeOpacity={1}
      onPress={() => setOpened(pictures[index])}
      role="button"
      aria-label={`Ảnh ${index + 1}`}
    >
      <FetchedImage
        source={pictures[index]}
        style={StyleSheet.absoluteFill}
        resizeMode={images.length < SHOWN ? 'contain' : 'cover'}
        resizeMethod="resize"
      />
      {more > 0 && index === SHOWN - 1 && (
        <View style={styles.more}>
          <Text style={styles.count}>+{more}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
  return (
    <View style={styles.row}>
      {images.length < SHOWN ? (
        images.map((_, index) => tile(index, images.length === 1 ? styles.whole : styles.half))
      ) : (
        <>
          {tile(0, styles.high)}
          <View>
            {tile(1, styles.half)}
            {tile(2, styles.half)}
          </View>
        </>
      )}
      <MediaViewer fileMedia={opened} among={pictures} onClose={setOpened} />
    </View>
  );
}

const side = screenWidth / 2 - AppMetrics.padding;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: AppMetrics.padding },
  // Only for pictures that fill their tiles: around one that is shown whole, the background would look like a
  // frame.
  filled: { backgroundColor: AppColors.grey1 },
  whole: { height: 2 * side, width: 2 * side },
  half: { height: side, width: side },
  high: { height: 2 * side, width: side },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    justifyContent: 'center',
  },
  count: font(40, 'regular', AppColors.white),
});
