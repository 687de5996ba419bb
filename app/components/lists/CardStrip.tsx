import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppColors } from '@/theme';

import { AppFlatList } from './AppFlatList';

interface Props<T> {
  cards: readonly T[];
  renderCard: (card: T) => ReactNode;
  keyOf?: (card: T, place: number) => string;
  /** Of the row, with its gaps. */
  style: StyleProp<ViewStyle>;
}

const noGap = () => null;

/** Cards side by side, of which only those near the view are drawn. */
export const CardStrip = <T,>({ cards, renderCard, keyOf, style }: Props<T>) => (
  <AppFlatList
    data={cards}
    renderItem={({ item }) => <>{renderCard(item)}</>}
    keyExtractor={keyOf}
    renderItemSeparator={noGap}
    footerHeight={0}
    flatListProps={{ horizontal: true, style: styles.strip, contentContainerStyle: style }}
  />
);

const styles = StyleSheet.create({ strip: { backgroundColor: AppColors.nothing, flexGrow: 0 } });
