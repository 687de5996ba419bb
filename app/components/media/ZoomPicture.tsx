import { Image, Pressable, StyleSheet } from 'react-native';

import { ZoomableView } from './ZoomableView';

interface Props {
  uri: string;
  onLongPress?: () => void;
}

/** A picture to look at closely. */
export const ZoomPicture = ({ uri, onLongPress }: Props) => (
  <ZoomableView fills>
    <Pressable style={StyleSheet.absoluteFill} onLongPress={onLongPress} role="img" aria-label="Ảnh">
      <Image source={{ uri }} style={StyleSheet.absoluteFill} resizeMode="contain" aria-hidden />
    </Pressable>
  </ZoomableView>
);
