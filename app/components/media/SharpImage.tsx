import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { FetchedImage } from './FetchedImage';

/** How many times larger than its view an iPhone decodes the picture. */
const LARGER = 2.5;

/**
 * Picture that fills its place and stays sharp when enlarged: phones decode an ordinary one only at the size of
 * its view.
 */
export const SharpImage = (picture: Omit<ComponentProps<typeof FetchedImage>, 'style'>) =>
  Platform.OS === 'ios' ? (
    <View style={StyleSheet.absoluteFill}>
      <FetchedImage {...picture} style={styles.larger} />
    </View>
  ) : (
    <FetchedImage resizeMethod="scale" {...picture} style={StyleSheet.absoluteFill} />
  );

const percent = (share: number) => `${share * 100}%` as const;

const styles = StyleSheet.create({
  // Has a larger layout, which is scaled back to the size of its place.
  larger: {
    height: percent(LARGER),
    left: percent((1 - LARGER) / 2),
    position: 'absolute',
    top: percent((1 - LARGER) / 2),
    transform: [{ scale: 1 / LARGER }],
    width: percent(LARGER),
  },
});
