import { type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/theme';

import { SheetScroll } from './BottomSheet';

/**
 * Part of a sheet that appears after a choice, and scrolls into view. Its `key` has to be that choice, and it
 * has to be a direct child of the sheet.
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
