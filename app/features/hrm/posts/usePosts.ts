import { useRef, useState } from 'react';

import { useRecordRows } from '@/components/lists/useRecordRows';
import { useAppSelector } from '@/store/hooks';

import type { HrmPost, PostStatus } from '../types';
import { getHrm_ListPost } from './actions';
import { fieldOf } from './lists';

/** The posts of a list. While they load, those of another person or page aren't shown. */
export function usePosts(status: PostStatus, maNSCheck: string) {
  const held = useAppSelector(state => state.HrmReducer[fieldOf[status]]);
  const [refreshing, setRefreshing] = useState(false);
  const { rows, loading, state, reload, list } = useRecordRows(held, maNSCheck, more =>
    getHrm_ListPost(more, { maNSCheck, status }, more ? undefined : () => setRefreshing(false)),
  );
  // Loading more would cancel a refresh that is in flight.
  const onLoadMore = () => {
    if (!refreshing) list.onLoadMore();
  };
  const loadedAhead = useRef<HrmPost[]>(undefined);
  return {
    loading,
    failed: state === 'failed',
    list: {
      ...list,
      onLoadMore,
      refreshing,
      onRefresh: () => {
        reload();
        // After `reload`, which cancels an earlier refresh, whose end sets this to false.
        setRefreshing(true);
      },
    },
    /** Loads the next page early, but only once: after a failure, the user retries at the end of the list. */
    loadAhead: () => {
      if (loadedAhead.current === rows) return;
      loadedAhead.current = rows;
      onLoadMore();
    },
  };
}
