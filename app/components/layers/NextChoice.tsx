import { type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/theme';

import { SheetScroll } from './BottomSheet';

/**
 * What a sheet offers once something else was chosen: it comes into view. Its `key` is that choice; it stands in the
 * sheet's own column.
 */
export function NextChoice({ children }: PropsWithChildren) {
  const scroll = use(SheetScroll);
  return (
    <View
      style={styles.choice}
      onLayout={({ nativeEvent: { layout } }) => scroll.current?.scrollTo({ y: layout.y })}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ choice: { gap: scaleSize(14) } });
