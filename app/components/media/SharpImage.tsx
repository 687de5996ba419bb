import { type ImageProps, Platform, StyleSheet, View } from 'react-native';

import { FetchedImage } from './FetchedImage';

/** How many times larger than its view an iPhone decodes the picture. */
const LARGER = 2.5;

/**
 * A picture that fills its place and can be enlarged. Phones decode a picture only as large as its view, so that others
 * are blurred then.
 */
export const SharpImage = (picture: Omit<ImageProps, 'style'>) =>
  Platform.OS === 'ios' ? (
    <View style={StyleSheet.absoluteFill}>
      <FetchedImage {...picture} style={styles.larger} />
    </View>
  ) : (
    <FetchedImage resizeMethod="scale" {...picture} style={StyleSheet.absoluteFill} />
  );

const percent = (share: number) => `${share * 100}%` as const;

const styles = StyleSheet.create({
  // Laid out larger, and drawn as large as its place.
  larger: {
    height: percent(LARGER),
    left: percent((1 - LARGER) / 2),
    position: 'absolute',
    top: percent((1 - LARGER) / 2),
    transform: [{ scale: 1 / LARGER }],
    width: percent(LARGER),
  },
});
