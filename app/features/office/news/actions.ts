/*
 * Declares the actions for the news list, the detail screen and its comments. Plain state updates
 * come from the slices, and the others are made with the shared prefix.
 */
import { commentActions } from '@/components/threads/comments/actions';
import { actionsOf } from '@/store/actions';

import { NewsDetailSlice, NewsSlice } from './slice';
import { PREFIX } from './types';

/**
 * Imported on demand, as the sagas import this module themselves and a static import would close a
 * circle.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).NewsSagas);

export const { updateNewsState } = NewsSlice.actions;
export const { updateNewsDetailState } = NewsDetailSlice.actions;

/** Searches by the text, or goes on with the search there is. */
export const getListNews = action('NEWS_GET_LIST', (loadMore: boolean = false, text?: string) => ({
  loadMore,
  text,
}));

export const onChangeRate = action('NEWS_RATE_CHANGE', (id: number, rate: number) => ({ id, rate }));

/**
 * The saga calls `onSuccess` after the rating has been stored.
 */
export const onChangeRateDetail = action(
  'NEWS_DETAIL_RATE_CHANGE',
  (id: number, rate: number, onSuccess?: () => void) => ({ id, rate, onSuccess }),
);

export const comments = commentActions(action, 'NEWS_DETAIL');
