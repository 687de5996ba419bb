import { useRef, useState } from 'react';

import { useRead } from '@/components/hooks/useRead';
import { useAppSelector } from '@/store/hooks';
import { rowsOf } from '@/store/recordList';

import type { HrmPost, PostStatus } from '../types';
import { getHrm_ListPost } from './actions';
import { fieldOf } from './lists';

/** The posts of a list, which nobody else's stand in for while they load. */
export function usePosts(status: PostStatus, maNSCheck: string) {
  const data = { maNSCheck, status };
  const held = useAppSelector(state => state.HrmReducer[fieldOf[status]]);
  const { results, next, awaited = false } = rowsOf(held, maNSCheck);
  const [refreshing, setRefreshing] = useState(false);
  const firstPage = getHrm_ListPost(false, data, () => setRefreshing(false));
  // Another person's timeline that was opened over this one has left its posts here.
  const { state, reload, readOn } = useRead(firstPage, { reloads: held.of !== maNSCheck });
  const [loadingMore, setLoadingMore] = useState(false);
  const failed = state === 'failed';
  const loadMore = () => {
    if (awaited || !next || loadingMore || refreshing || state === 'loading') return;
    setLoadingMore(true);
    void readOn(getHrm_ListPost(true, data, () => setLoadingMore(false)));
  };
  const loadedAhead = useRef<HrmPost[]>(undefined);
  return {
    posts: results,
    /** There are none yet but those the user has written meanwhile. */
    loading: awaited && !failed,
    failed,
    loadingMore,
    refreshing,
    refresh: () => {
      reload();
      // Only now: one that was still running has been given up, and has told its end.
      setRefreshing(true);
    },
    loadMore,
    /** Once for the posts that are there: after a failure the user asks again by scrolling to the end. */
    loadAhead: () => {
      if (loadedAhead.current === results) return;
      loadedAhead.current = results;
      loadMore();
    },
  };
}
