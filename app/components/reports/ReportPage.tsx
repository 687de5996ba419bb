import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { Reply } from '@/components/hooks/useReply';
import { NoRows } from '@/components/lists/EmptySign';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { AppColors, font, scaleSize } from '@/theme';

interface Props<R> {
  of: Reply<R>;
  children: (report: NonNullable<R>) => ReactNode;
}

/** The overview of one warehouse, which never stands under the name of another. */
export function ReportPage<R>({ of, children }: Props<R>) {
  const { reply, state, reload } = of;
  return (
    <ScrollView contentContainerStyle={styles.page} refreshControl={pullToRefresh(reload)}>
      {reply !== undefined ? (
        children(reply)
      ) : state === 'loading' ? (
        <ActivityIndicator size="large" color={AppColors.primary} />
      ) : (
        <NoRows of={of} />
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
