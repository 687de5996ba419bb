import { updateAuthState } from '@/features/account/auth/actions';
import type { ActionCreator } from '@/store/actions';
import { call, put, select } from '@/store/effects';
import { fetchPage } from '@/store/fetchPage';
import { requestKeyOf } from '@/store/pagedList';
import { latest, transitions, updates, type WatcherList } from '@/store/watchers';
import { backgroundWorker, invokeCallback, sliceWorker } from '@/store/workers';

import { HrmSlice, updateHrmState } from '../slice';
import * as actions from './actions';
import * as requests from './requests';

/** The directory shows by itself that it loads, and leaves the other tabs free. */
const listSignals = {
  ...HrmSlice.signals,
  start: () => updateHrmState({ readingData: true }),
  stop: () => updateHrmState({ readingData: false }),
};

const readsDirectory = <Q extends object>(
  creator: ActionCreator<[loadMore: boolean, data: Q]>,
  ask: (query: NoInfer<Q> & { page: number }) => ReturnType<typeof requests.searchPeople>,
) =>
  sliceWorker<{ loadMore: boolean; data: Q }>(
    { signals: listSignals },
    function* ({ loadMore, data: query }) {
      const [people] = yield* fetchPage({
        held: state => state.HrmReducer.data,
        loadMore,
        ask: page => ask({ page, ...query }),
        rowsOf: ({ results }) => results,
        idOf: ({ maNS }) => maNS,
      });
      yield* put(updateHrmState({ data: { ...people, requestKey: requestKeyOf(creator(false, query)) } }));
    },
  );

function* readFollowed() {
  const { results } = (yield* call(requests.getFollowed)).data;
  const listFollowUser = results.map(({ maNS_Following }) => maNS_Following);
  yield* put(updateHrmState({ listFollowUser, knowsFollowed: true }));
  return listFollowUser;
}

export const PeopleSagas: WatcherList = [
  latest(actions.getListHrm, readsDirectory(actions.getListHrm, requests.findPeople)),
  latest(actions.getListHrm_v3, readsDirectory(actions.getListHrm_v3, requests.searchPeople)),
  updates(
    actions.uploadCoverImage,
    backgroundWorker(HrmSlice, function* ({ image, onSuccess }) {
      yield* call(requests.uploadCover, image.path);
      // The local file, as the server's URL is only known from the next sign-in on.
      const user = { ...(yield* select(state => state.AuthReducer.user)), coverImage: image.path };
      yield* put(updateAuthState({ user }));
      invokeCallback(onSuccess, image.path);
    }),
    ({ image }) => image.path,
  ),
  transitions(
    actions.onFollowUserHrm,
    backgroundWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { listFollowUser, knowsFollowed } = yield* select(state => state.HrmReducer);
      const isFollowed = (codes: string[]) => codes.includes(data.maNS_follow);
      // The request toggles: if an earlier one turns out to be saved, sending it again would undo it.
      if (!knowsFollowed && isFollowed(yield* readFollowed()) !== isFollowed(listFollowUser)) return;
      try {
        const reply = yield* call(requests.follow, data);
        invokeCallback(onSuccess, reply.data.message);
      } catch (failure) {
        // The change may be saved, with only the response lost: the next attempt checks that first.
        yield* put(updateHrmState({ knowsFollowed: false }));
        throw failure;
      }
    }),
    'own',
    ({ data }) => data.maNS_follow,
  ),
  latest(actions.getHrm_ListFollowUser, backgroundWorker(HrmSlice, readFollowed)),
];
