import { Image, StyleSheet } from 'react-native';

import { ZoomableView } from './ZoomableView';

/** A picture to look at closely. */
export const ZoomPicture = ({ uri }: { uri: string }) => (
  <ZoomableView fills>
    <Image
      source={{ uri }}
      style={StyleSheet.absoluteFill}
      resizeMode="contain"
      accessible
      aria-label="Ảnh"
    />
  </ZoomableView>
);
