import { useState } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppMetrics, font, screenWidth } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { FetchedImage } from './FetchedImage';
import { ViewerLayer } from './MediaViewer';
import { Picture } from './Picture';

interface Props {
  images: readonly { data: string }[];
}

const SHOWN = 3;

/** Up to three pictures as tiles, the last with the number of those behind it. A tap opens them all, to swipe. */
export function ImageGallery({ images }: Props) {
  const [opened, setOpened] = useState<number>();
  if (!images.length) return null;
  const more = images.length - SHOWN;
  const tile = (place: number, style: object) => (
    <TouchableOpacity
      key={place}
      style={[images.length >= SHOWN && styles.filled, style]}
      activeOpacity={1}
      onPress={() => setOpened(place)}
      role="button"
      aria-label={`Ảnh ${place + 1}`}
    >
      <FetchedImage
        source={{ uri: fileUrl(images[place].data) }}
        style={StyleSheet.absoluteFill}
        resizeMode={images.length < SHOWN ? 'contain' : 'cover'}
        resizeMethod="resize"
      />
      {more > 0 && place === SHOWN - 1 && (
        <View style={styles.more}>
          <Text style={styles.count}>+{more}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
  return (
    <View style={styles.row}>
      {images.length < SHOWN ? (
        images.map((_, place) => tile(place, images.length === 1 ? styles.whole : styles.half))
      ) : (
        <>
          {tile(0, styles.high)}
          <View>
            {tile(1, styles.half)}
            {tile(2, styles.half)}
          </View>
        </>
      )}
      <ViewerLayer visible={opened !== undefined} onClose={() => setOpened(undefined)}>
        <Pictures images={images} first={opened ?? 0} />
      </ViewerLayer>
    </View>
  );
}

function Pictures({ images, first }: Props & { first: number }) {
  // In browsers a page doesn't become as high as the list by itself.
  const [page, setPage] = useState<{ height: number; width: number }>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setPage({ height: layout.height, width: layout.width });
  return (
    <View style={styles.pages} onLayout={measure}>
      {page && (
        <FlatList
          data={images}
          renderItem={({ item }) => (
            <View style={page}>
              <Picture uri={fileUrl(item.data)} />
            </View>
          )}
          keyExtractor={(_, place) => String(place)}
          getItemLayout={(_, index) => ({ index, length: page.width, offset: index * page.width })}
          initialScrollIndex={first}
          initialNumToRender={1}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
          horizontal
          pagingEnabled
        />
      )}
    </View>
  );
}

const side = screenWidth / 2 - AppMetrics.padding;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: AppMetrics.padding },
  // Around a picture that is shown whole it would look like a frame.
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
  pages: { flex: 1 },
});
