import type { AxiosResponse } from 'axios';

import { updateAuthState } from '@/features/account/auth/actions';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker, sliceWorker } from '@/store/workers';
import { asList, type Told } from '@/utils/common';

import { handOverResults } from '../handOverResults';
import { HrmSlice, updateHrmState } from '../slice';
import { tellsEnd } from '../tellsEnd';
import type { NhanSuItem } from '../types';
import * as actions from './actions';
import * as services from './services';

interface Listing<Q> {
  loadMore: boolean;
  data: Q;
  onSuccess?: (people: NhanSuItem[]) => void;
  onDone?: () => void;
}

/** It shows by itself that it loads, and leaves the other tabs free. */
const listSignals = {
  ...HrmSlice.signals,
  start: () => updateHrmState({ readingData: true }),
  stop: () => updateHrmState({ readingData: false }),
};

/** The directory and its search share one list. */
const directory = <Q extends object>(
  ask: (query: Q, page: number) => Promise<AxiosResponse<{ results: Told<NhanSuItem> }>>,
) =>
  sliceWorker(
    { signals: listSignals },
    tellsEnd(function* ({ loadMore, data, onSuccess }: Listing<Q>) {
      const held = (yield* select(state => state.HrmReducer)).data;
      if (loadMore && !held.next) return;
      const reply = yield* call(ask, data, loadMore ? held.page + 1 : 1);
      const list = appendPage(held, reply.data.results, loadMore, ({ maNS }) => maNS);
      answer(onSuccess, list.results);
      yield* put(updateHrmState({ data: { ...list, of: JSON.stringify(data) } }));
    }),
  );

function* readFollowed() {
  const { results } = (yield* call(services.getFollowed)).data;
  const listFollowUser = asList(results).map(({ maNS_Following }) => maNS_Following);
  yield* put(updateHrmState({ listFollowUser, knowsFollowed: true }));
  return listFollowUser;
}

export const PeopleSagas: WatcherList = [
  latest(actions.getListHrm, directory(services.getPeople)),
  latest(actions.getListHrm_v3, directory(services.searchPeople)),
  // Pressed on many screens, most of which show by themselves what they load.
  latest(actions.getListHrm_One, globalWorker(handOverResults(services.getPerson))),
  send(
    actions.uploadCoverImage,
    asideWorker(HrmSlice, function* ({ image, onSuccess }) {
      const { data } = yield* call(services.uploadCover, image.path);
      const coverImage = data?.url || image.path;
      const user = { ...(yield* select(state => state.AuthReducer.user)), coverImage };
      yield* put(updateAuthState({ user }));
      answer(onSuccess, coverImage);
    }),
    ({ image }) => image.path,
  ),
  send(
    actions.onFollowUserHrm,
    asideWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { listFollowUser, knowsFollowed } = yield* select(state => state.HrmReducer);
      const isFollowed = (codes: string[]) => codes.includes(data.maNS_follow);
      // What turns out to be done already stays so: the back end would take it back.
      if (!knowsFollowed && isFollowed(yield* readFollowed()) !== isFollowed(listFollowUser)) return;
      try {
        const reply = yield* call(services.follow, data);
        answer(onSuccess, reply.data.message);
      } catch (failure) {
        // Only the answer may have been lost.
        yield* put(updateHrmState({ knowsFollowed: false }));
        throw failure;
      }
    }),
    ({ data }) => data.maNS_follow,
  ),
  latest(
    actions.getHrm_ListFollowUser,
    asideWorker(HrmSlice, function* ({ onSuccess }) {
      answer(onSuccess, yield* readFollowed());
    }),
  ),
  latest(
    actions.getHrm_ListFriend,
    asideWorker(HrmSlice, function* ({ onSuccess }) {
      const friends = [...asList((yield* call(services.getFriends)).data.results)];
      yield* put(updateHrmState({ friends }));
      answer(onSuccess, friends);
    }),
  ),
  latest(
    actions.getHrm_ListChiNhanh,
    asideWorker(HrmSlice, function* ({ onSuccess }) {
      const ds_ChiNhanh_Filter = [...asList((yield* call(services.getBranches)).data.results)];
      yield* put(updateHrmState({ ds_ChiNhanh_Filter }));
      answer(onSuccess, ds_ChiNhanh_Filter);
    }),
  ),
];
