/*
 * Stacks the pictures above the videos, with a count over each group that has entries. An empty
 * group gets no count, but its gallery is still rendered, with an empty list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageGallery } from '@/components/media/ImageGallery';
import { VideoGallery } from '@/components/media/VideoGallery';
import { AppColors, font, scaleSize } from '@/theme';

import type { mediaOf } from './rules';

/** The pictures and videos of an idea, or of how things were before it. */
export const IdeaMedia = ({ images, videos }: ReturnType<typeof mediaOf>) => (
  <View>
    {images.length > 0 && <Text style={styles.count}>Ảnh ({images.length})</Text>}
    <ImageGallery images={images} />
    {videos.length > 0 && <Text style={styles.count}>Video ({videos.length})</Text>}
    <VideoGallery videos={videos} />
  </View>
);

/**
 * The negative margin pulls the gallery up towards its count.
 */
const styles = StyleSheet.create({
  count: {
    ...font(13, 'italic', AppColors.secondary2),
    marginBottom: -scaleSize(12),
    marginTop: scaleSize(10),
  },
});
