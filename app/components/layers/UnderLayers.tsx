import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUnreadUnder } from './openLayers';

/** The screens, over which layers open. */
export const UnderLayers = ({ children }: PropsWithChildren) => (
  // Not collapsable: phones would rebuild the screens whenever a layer opens.
  <View style={styles.screens} collapsable={false} {...useUnreadUnder()}>
    {children}
  </View>
);

const styles = StyleSheet.create({ screens: { flex: 1 } });
