import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { emptySign } from '@/components/lists/parts';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { usePagedList } from '@/components/lists/usePagedList';
import type { AppAction } from '@/store/createReducer';
import { wholeList } from '@/store/pagedList';
import { AppColors, font, scaleSize } from '@/theme';

import type { DuBaoKhoItem } from './capacityFigure';

interface Props<Q> {
  /** The whole report comes with the forecast. */
  forecast: DuBaoKhoItem[];
  loading: boolean;
  ask: (query: Q) => AppAction;
  query: Q;
  children: ReactNode;
}

/** The overview of one warehouse, which never stands under the name of another. */
export function ReportPage<Q>({ forecast, loading, ask, query, children }: Props<Q>) {
  const held = { ...wholeList(forecast), requesting: loading };
  const { data, onRefresh, emptyText } = usePagedList(held, ask, query);
  return (
    <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(onRefresh)}>
      {data === forecast ? (
        children
      ) : loading ? (
        <ActivityIndicator size="large" color={AppColors.primary} />
      ) : (
        emptySign(emptyText ?? '')
      )}
    </ScrollView>
  );
}

export const ReportPart = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: scaleSize(24), padding: scaleSize(12) },
  part: { gap: scaleSize(8) },
  title: font(18, 'bold', AppColors.secondary2),
});
