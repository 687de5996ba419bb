import { Pressable, StyleSheet } from 'react-native';

import { Picture } from './Picture';
import { ZoomableView } from './ZoomableView';

interface Props {
  uri: string;
  onLongPress?: () => void;
}

/** A picture to look at closely. */
export const ZoomPicture = ({ uri, onLongPress }: Props) => (
  <ZoomableView fills>
    <Pressable style={StyleSheet.absoluteFill} onLongPress={onLongPress} role="img" aria-label="Ảnh">
      <Picture uri={uri} aria-hidden />
    </Pressable>
  </ZoomableView>
);
