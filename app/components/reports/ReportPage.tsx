import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { emptySign } from '@/components/lists/parts';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { usePagedList } from '@/components/lists/usePagedList';
import type { AppAction } from '@/store/createReducer';
import { wholeList } from '@/store/pagedList';
import { AppColors, font, scaleSize } from '@/theme';

import type { DuBaoKhoItem } from './capacityFigure';

interface Held {
  /** The whole report comes with the forecast. */
  duBaoKho: DuBaoKhoItem[];
  loading: boolean;
}

/** Reads the overview of one warehouse, which never stands under the name of another. */
export function useReport<Q>(
  { duBaoKho, loading }: Held,
  ask: (query: Q) => AppAction,
  query: Q | undefined,
) {
  const list = usePagedList({ ...wholeList(duBaoKho), requesting: loading }, ask, query);
  return { ...list, loading, isHere: list.data === duBaoKho };
}

interface Props {
  of: ReturnType<typeof useReport>;
  children: ReactNode;
}

export function ReportPage({ of: { isHere, loading, onRefresh, emptyText }, children }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(onRefresh)}>
      {isHere ? (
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
