/*
 * Loads a page of referrals for each `getList` it handles and stores the result in the slice.
 */
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getList } from './actions';
import { askReferrals } from './requests';
import { ReferralSlice } from './slice';

export const ReferralSagas: WatcherList = [
  latest(
    getList,
    sliceWorker(ReferralSlice, function* ({ search, loadMore }) {
      // `nextPage` gets the held list and `loadMore`, and its first result replaces `data` as a
      // whole.
      const [data] = yield* nextPage({
        held: state => state.GT_NSReducer.data,
        loadMore,
        ask: page => askReferrals({ page, search }),
        rowsOf: ({ results }) => results,
      });
      yield* put(ReferralSlice.actions.updateGT_NSState({ data }));
    }),
  ),
];
