import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { isAllOmitted } from '@/services/response/isAllOmitted';
import { scaleSize } from '@/theme';

import type { FetchResult } from '../hooks/useFetch';
import { pullToRefresh } from '../lists/pullToRefresh';
import { DataPlaceholder } from '../placeholders/EmptyState';

interface Props<R> {
  dataSource: Pick<FetchResult<R>, 'data' | 'state' | 'reload'>;
  children: (reply: NonNullable<R>) => ReactNode;
}

/** Draws a reply, and says so where there is nothing or it didn't load. Pulled down, it is asked for again. */
export function FetchedScroll<R>({ dataSource, children }: Props<R>) {
  const { data, reload } = dataSource;
  // Beside a record that tells nothing there may be more to show, such as what a list has told of it.
  const isUnknown = Array.isArray(data) && isAllOmitted(data);
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      refreshControl={pullToRefresh(reload)}
    >
      {data != null && !isUnknown ? children(data) : <DataPlaceholder dataSource={dataSource} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: scaleSize(20) } });
