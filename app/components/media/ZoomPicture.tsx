import { Pressable, StyleSheet, View } from 'react-native';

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
      {/* Its sign that it loads goes in the middle of a long press. */}
      <View style={styles.picture}>
        <Picture uri={uri} aria-hidden />
      </View>
    </Pressable>
  </ZoomableView>
);

const styles = StyleSheet.create({ picture: { flex: 1, pointerEvents: 'none' } });
