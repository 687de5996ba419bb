import { useRef, useState } from 'react';

import { useRead } from '@/components/hooks/useRead';
import { useAppSelector } from '@/store/hooks';

import type { HrmPost, PostStatus } from '../types';
import { getHrm_ListPost } from './actions';
import { fieldOf } from './lists';

const none: HrmPost[] = [];

/** The posts of a list, which nobody else's stand in for while they load. */
export function usePosts(status: PostStatus, maNSCheck: string) {
  const data = { maNSCheck, status };
  const list = useAppSelector(state => state.HrmReducer[fieldOf[status]]);
  const [refreshing, setRefreshing] = useState(false);
  const firstPage = getHrm_ListPost(false, data, () => setRefreshing(false));
  const { state, read } = useRead(firstPage, { reloads: false });
  const [loadingMore, setLoadingMore] = useState(false);
  const isHere = list.of === maNSCheck;
  const loadMore = () => {
    if (!isHere || !list.next || loadingMore || refreshing || state === 'loading') return;
    setLoadingMore(true);
    read(getHrm_ListPost(true, data, () => setLoadingMore(false)));
  };
  const loadedAhead = useRef<HrmPost[]>(undefined);
  return {
    posts: isHere ? list.results : none,
    /** Nothing of it can be shown yet. */
    loading: !isHere && state === 'loading',
    failed: state === 'failed',
    loadingMore,
    refreshing,
    refresh: () => {
      read();
      // Only now: one that was still running has been given up, and has told its end.
      setRefreshing(true);
    },
    loadMore,
    /** Once for the posts that are there: after a failure the user asks again by scrolling to the end. */
    loadAhead: () => {
      if (loadedAhead.current === list.results) return;
      loadedAhead.current = list.results;
      loadMore();
    },
  };
}
