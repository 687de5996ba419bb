import type { ComponentProps, ReactNode } from 'react';
import { useEffect } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';

import type { PlanLists } from './lists';
import type { PlanQuery } from './types';

type ListProps<T> = ComponentProps<typeof PagedListScreen<T, PlanQuery>>;

interface Props<T extends Record<K, number>, K extends string> extends Pick<
  ListProps<T>,
  'slice' | 'title' | 'ask' | 'idOf' | 'renderItem' | 'emptyText'
> {
  placeHolder: string;
  /** Names of the tabs, with that of the running plans first. */
  tabs: [running: string, others: string];
  held: PlanLists<T, K>;
  /** Returns the slice's action that opens a tab. */
  open: (tab: Pick<PlanLists<T, K>, 'isRunning'>) => AppAction;
  /** Buttons over the list. */
  children?: ReactNode;
}

/**
 * List of surveys or grading plans, with one tab for those that are running and one for the others. Leaving the
 * screen resets it to the first tab.
 */
export function PlanList<T extends Record<K, number>, K extends string>({
  placeHolder,
  tabs: [running, others],
  held: { data, isRunning },
  open,
  ...list
}: Props<T, K>) {
  const { search, props } = useSearch('submit');
  useEffect(() => () => void dispatch(open({ isRunning: true })), [open]);
  return (
    <PagedListScreen
      {...list}
      search={{ ...props, placeHolder }}
      filters={
        <SegmentedHeader
          listItem={[
            { id: 1, name: running },
            { id: 2, name: others },
          ]}
          value={isRunning ? 1 : 2}
          onSelectedItem={id => {
            if ((id === 1) === isRunning) reloadShown();
            else dispatch(open({ isRunning: id === 1 }));
          }}
        />
      }
      query={{ wordSearch: search, isRunning }}
      held={data}
      renderList={renderCards}
    />
  );
}
