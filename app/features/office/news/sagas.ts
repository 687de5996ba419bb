/*
 * Loads and searches the news list page by page, stores ratings, and leaves the comments to
 * `commentWorkers`. Ratings from a card and from the detail screen share `rateItem`, which updates
 * the list's state; the detail screen hears of its success through `onSuccess`.
 */
import { commentWorkers } from '@/components/threads/comments/workers';
import { call, put, select } from '@/store/effects';
import { fetchPage } from '@/store/fetchPage';
import { requestKeyOf } from '@/store/pagedList';
import { latest, updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import { deleteComment } from '../admin/comments/requests';
import * as actions from './actions';
import * as requests from './requests';
import { NewsDetailSlice, NewsSlice } from './slice';

/** Requests are keyed by item, so that two items can be rated at the same time. */
const id = (payload: { id: number }) => payload.id;

/** Stores a rating and shows it on the item's card in the list. */
function* rateItem(rated: number, rate: number) {
  // If this throws, the list's state is left alone and the card keeps its old rating.
  yield* call(requests.setRate, rated, rate);
  // Read after the request, so that rows stored in the meantime aren't overwritten by an older
  // list.
  const { data } = yield* select(state => state.NewsReducer);
  // An item that isn't among the loaded rows changes none of them.
  const results = data.results.map(item => (item.id === rated ? { ...item, rate } : item));
  yield* put(actions.updateNewsState({ data: { ...data, results } }));
}

export const NewsSagas: WatcherList = [
  latest(
    actions.getListNews,
    sliceWorker(NewsSlice, function* ({ loadMore, text }) {
      const asked = yield* select(state => state.NewsReducer);
      // Without a next page, going on asks for nothing.
      if (loadMore && !asked.data.next) return;
      // Only a missing text keeps the last search; an empty one replaces it, which `||` would not
      // allow.
      const searchingWord = text ?? asked.searchingWord;
      // Stored before the fetch, so that a later call without a text goes on with this word.
      yield* put(actions.updateNewsState({ searchingWord }));
      const [rows] = yield* fetchPage({
        held: state => state.NewsReducer.data,
        loadMore,
        ask: page => requests.askNews({ page, text: searchingWord }),
        rowsOf: ({ results }) => results,
      });
      // The key of a first load with this word, even when a further page was added, so that it
      // marks the search and not the page.
      const answers = requestKeyOf(actions.getListNews(false, searchingWord));
      yield* put(actions.updateNewsState({ data: { ...rows, requestKey: answers } }));
    }),
  ),
  updates(
    actions.onChangeRate,
    sliceWorker(NewsSlice, ({ id, rate }) => rateItem(id, rate)),
    id,
  ),
  updates(
    actions.onChangeRateDetail,
    sliceWorker(NewsDetailSlice, function* ({ id, rate, onSuccess }) {
      yield* rateItem(id, rate);
      // Reached only if `rateItem` didn't throw.
      invokeCallback(onSuccess);
    }),
    id,
  ),
  ...commentWorkers(actions.comments, {
    slice: NewsDetailSlice,
    read: state => state.NewsDetailsReducer,
    write: actions.updateNewsDetailState,
    services: {
      getComments: requests.getComments,
      getReplies: requests.getReplies,
      addComment: requests.addComment,
      deleteComment,
    },
  }),
];
