import type { ComponentProps, ReactNode } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';

import type { AppAction } from '@/store/createReducer';
import type { PagedList } from '@/store/pagedList';
import { scaleSize } from '@/theme';

import { useWayBack } from '../hooks/useWayBack';
import type { NextStep } from '../placeholders/EmptyState';
import { Divider } from '../rows/Divider';
import { FeatureScreen } from '../screens/FeatureScreen';
import { SearchHeader } from '../screens/SearchHeader';
import { type SignalledSlice, useSliceStatus } from '../screens/SliceStatusOverlay';
import { ListBelow } from '../select/entries';
import { AppFlatList } from './AppFlatList';
import { SearchSign } from './SearchSign';
import { usePagedList } from './usePagedList';

interface Props<T, Q> {
  slice: SignalledSlice;
  title: string;
  /** From `useSearch`, with the placeholder. */
  search?: Partial<ComponentProps<typeof SearchHeader>>;
  /** Filters above the list. Their entries may be loaded with its first page. */
  filters?: ReactNode;
  /** Search and filters for the request; undefined while persisted choices are still being read. */
  query: Q | undefined;
  held: PagedList<T>;
  ask: (query: Q, loadMore: boolean) => AppAction;
  /** These two can be missing where `renderList` draws the rows. */
  idOf?: (row: T) => string | number;
  renderItem?: ListRenderItem<T>;
  /** Reload when the user comes back to the list. Turn it off for data that hardly changes. */
  reloads?: boolean;
  /** Asks for more also after the last page. */
  endless?: boolean;
  /** Text for an empty list, in place of the usual one. */
  emptyText?: string;
  /** What the user can do where nothing is, such as to add the first one; false for nothing at all. */
  nextStep?: NextStep | false;
  /** Draws the rows in another way, such as in sections. */
  renderList?: (list: ListProps<T>) => ReactNode;
  /** Covers the screen with a loading indicator. */
  busy?: boolean;
  children?: ReactNode;
}

export interface ListProps<T> extends ReturnType<typeof usePagedList<T, unknown>> {
  renderItem?: ListRenderItem<T>;
  keyExtractor?: (row: T) => string;
}

/** A searched, filtered, paged list: the usual way into a feature's records. */
export function PagedListScreen<T, Q>({
  slice,
  title,
  search,
  busy = false,
  children,
  ...list
}: Props<T, Q>) {
  const header = <SearchHeader title={title} goBack={useWayBack()} {...search} />;
  return (
    <FeatureScreen slice={slice} header={header} busy={busy}>
      {search?.keepsSearch && <SearchSign search={search.inForce} onEnd={() => search.onSearch?.('')} />}
      <Rows slice={slice} {...list} />
      {children}
    </FeatureScreen>
  );
}

function Rows<T, Q>({
  slice,
  filters,
  query,
  held,
  ask,
  idOf,
  renderItem,
  reloads,
  endless,
  emptyText,
  nextStep,
  renderList,
}: Omit<Props<T, Q>, 'title' | 'search' | 'busy' | 'children'>) {
  const { requesting } = useSliceStatus(slice);
  const paged = usePagedList({ ...held, requesting }, ask, query, {
    reloads,
    endless,
    emptyText,
    nextStep,
  });
  const list = {
    ...paged,
    renderItem,
    keyExtractor: idOf && ((row: T) => String(idOf(row))),
  };
  const draw =
    renderList ??
    (rows => (
      <AppFlatList
        {...rows}
        renderItemSeparator={Divider}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
    ));
  return (
    <>
      <ListBelow value={list.dataSource}>{filters}</ListBelow>
      {query !== undefined && draw(list)}
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: scaleSize(8) } });
