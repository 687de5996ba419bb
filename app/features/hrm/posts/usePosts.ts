import { useRef, useState } from 'react';

import { useRecordRows } from '@/components/lists/useRecordRows';
import { useAppSelector } from '@/store/hooks';

import type { HrmPost, PostStatus } from '../types';
import { getHrm_ListPost } from './actions';
import { fieldOf } from './lists';

/** The posts of a list, which nobody else's stand in for while they load. */
export function usePosts(status: PostStatus, maNSCheck: string) {
  const held = useAppSelector(state => state.HrmReducer[fieldOf[status]]);
  const [refreshing, setRefreshing] = useState(false);
  const { rows, loading, state, reload, list } = useRecordRows(held, maNSCheck, more =>
    getHrm_ListPost(more, { maNSCheck, status }, more ? undefined : () => setRefreshing(false)),
  );
  // It would end the refresh.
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
        // Only now: one that was still running has been given up, and has told its end.
        setRefreshing(true);
      },
    },
    /** Once for the posts that are there: after a failure the user asks again at the end. */
    loadAhead: () => {
      if (loadedAhead.current === rows) return;
      loadedAhead.current = rows;
      onLoadMore();
    },
  };
}
