import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { AppFlatList } from './AppFlatList';

interface Props<T> {
  cards: readonly T[];
  renderCard: (card: T) => ReactNode;
  keyOf?: (card: T, index: number) => string;
  /** Style of the row. Don't set `gap`, or the list renders all cards at once; they have a distance anyway. */
  style?: StyleProp<ViewStyle>;
}

const drawGap = () => <View style={styles.gap} />;

/** Cards side by side, of which only those near the view are drawn. */
export const CardStrip = <T,>({ cards, renderCard, keyOf, style }: Props<T>) => (
  <AppFlatList
    data={cards}
    renderItem={({ item }) => <>{renderCard(item)}</>}
    keyExtractor={keyOf}
    renderItemSeparator={drawGap}
    footerHeight={0}
    flatListProps={{ horizontal: true, style: styles.strip, contentContainerStyle: style }}
  />
);

const styles = StyleSheet.create({
  strip: { backgroundColor: AppColors.nothing, flexGrow: 0 },
  gap: { width: scaleSize(10) },
});
