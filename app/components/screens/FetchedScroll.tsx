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

/** Renders loaded data, or says that there is none or that loading has failed. Supports pull-to-refresh. */
export function FetchedScroll<R>({ dataSource, children }: Props<R>) {
  const { data, reload } = dataSource;
  // Only a list counts as unknown if it lacks all known fields: beside a single record the screen may have more
  // to show, such as data from a list.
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
