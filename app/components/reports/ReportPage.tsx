import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { FetchResult } from '@/components/hooks/useFetch';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { AppColors, font, scaleSize } from '@/theme';

interface Props<R> {
  dataSource: FetchResult<R>;
  children: (report: NonNullable<R>) => ReactNode;
}

/** Overview of one warehouse. If the user chooses another one, the old data disappears at once. */
export function ReportPage<R>({ dataSource, children }: Props<R>) {
  const { data, state, reload } = dataSource;
  return (
    <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(reload)}>
      {data !== undefined ? (
        children(data)
      ) : state === 'loading' ? (
        <ActivityIndicator size="large" color={AppColors.primary} />
      ) : (
        <DataPlaceholder dataSource={dataSource} />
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
