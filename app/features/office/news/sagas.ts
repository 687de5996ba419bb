import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import { call, put, select } from '@/store/effects';
import { joinPage } from '@/store/pagedList';
import { recordList } from '@/store/recordList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, handOver, sliceWorker } from '@/store/workers';
import { asList } from '@/utils/common';

import * as actions from './actions';
import * as services from './services';
import { NewsDetailSlice, NewsSlice } from './slice';
import { withComment, withoutComment } from './thread';
import type { NewsThread } from './types';

/** Of two items rated one after the other, both show it. */
const id = (payload: { id: number }) => payload.id;

/** Stores a rating and shows it on the item's card in the list. */
function* rateItem(rated: number, rate: number) {
  yield* call(services.setRate, rated, rate);
  const { data } = yield* select(state => state.NewsReducer);
  const results = data.results.map(item => (item.id === rated ? { ...item, rate } : item));
  yield* put(actions.updateNewsState({ data: { ...data, results } }));
}

/** Changes the thread as it is now; nothing where the user has opened another item. */
function changeThread(tinTucID: number, change: (thread: NewsThread) => NewsThread) {
  const thread = AppStore.getState().NewsDetailsReducer;
  if (thread.comments.of !== tinTucID) return;
  const { comments, childComments } = change(thread);
  AppStore.dispatch(actions.updateNewsDetailState({ comments, childComments }));
}

const threads = recordList(
  state => state.NewsDetailsReducer.comments,
  comments => actions.updateNewsDetailState({ comments }),
);

function* loadComments({ id, loadMore, onSuccess }: PayloadOf<typeof actions.getComments>) {
  const { comments } = yield* select(state => state.NewsDetailsReducer);
  if (loadMore && !comments.next) return;
  const list = yield* threads.load(id, loadMore, page => services.getComments(id, page));
  if (!list) return;
  // The replies are read again too, once somebody wants to see them.
  if (!loadMore) yield* put(actions.updateNewsDetailState({ childComments: {} }));
  answer(onSuccess);
}

export const NewsSagas: WatcherList = [
  latest(
    actions.getListNews,
    sliceWorker(NewsSlice, function* ({ loadMore, text }) {
      const asked = yield* select(state => state.NewsReducer);
      if (loadMore && !asked.data.next) return;
      const searchingWord = text ?? asked.searchingWord;
      yield* put(actions.updateNewsState({ searchingWord }));
      const page = loadMore ? asked.data.page + 1 : 1;
      const reply = yield* call(services.getList, { page, text: searchingWord });
      const { data: now } = yield* select(state => state.NewsReducer);
      const data = joinPage(asked.data, now, reply.data.results, loadMore);
      yield* put(actions.updateNewsState({ data }));
    }),
  ),
  latest(
    actions.getAudioUrl,
    sliceWorker(
      NewsSlice,
      handOver(payload => services.getAudio(payload.id)),
    ),
  ),
  latest(
    actions.onChangeRate,
    sliceWorker(NewsSlice, ({ id, rate }) => rateItem(id, rate)),
    id,
  ),
  latest(
    actions.getNewsDetail,
    sliceWorker(
      NewsDetailSlice,
      handOver(payload => services.getDetail(payload.id)),
    ),
    id,
  ),
  latest(
    actions.onChangeRateDetail,
    sliceWorker(NewsDetailSlice, function* ({ id, rate, onSuccess }) {
      yield* rateItem(id, rate);
      answer(onSuccess);
    }),
    id,
  ),
  send(
    actions.submitAnswer,
    sliceWorker(NewsDetailSlice, function* (payload) {
      yield* call(services.sendAnswer, payload.id, payload.answer);
      answer(payload.onSuccess);
    }),
    id,
  ),
  latest(
    actions.getComments,
    // The item can be read meanwhile.
    asideWorker(NewsDetailSlice, loadComments),
  ),
  latest(
    actions.getChildComments,
    asideWorker(NewsDetailSlice, function* ({ parent, onSuccess }) {
      const { data } = yield* call(services.getReplies, parent);
      const { childComments } = yield* select(state => state.NewsDetailsReducer);
      const replies = [...asList(data.results)];
      yield* put(actions.updateNewsDetailState({ childComments: { ...childComments, [parent]: replies } }));
      answer(onSuccess);
    }),
    ({ parent }) => parent,
  ),
  send(
    actions.addComment,
    asideWorker(NewsDetailSlice, function* ({ data, onSuccess }) {
      const { results } = (yield* call(services.addComment, data)).data;
      changeThread(data.tinTucID, thread => withComment(thread, results));
      answer(onSuccess);
    }),
    ({ data }) => data.tinTucID,
  ),
  send(
    actions.deleteComment,
    sliceWorker(NewsDetailSlice, function* ({ data, onSuccess }) {
      yield* call(services.deleteComment, data.id);
      changeThread(data.tinTucID, thread => withoutComment(thread, data));
      answer(onSuccess);
    }),
    ({ data }) => data.id,
  ),
];
