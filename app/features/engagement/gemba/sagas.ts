/*
 * Loads the units and areas into the feature's store state when `getDonViBoPhan` is dispatched.
 */
import { call, put, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { quietWorker } from '@/store/workers';

import { getDonViBoPhan } from './actions';
import { askDonViBoPhan } from './requests';
import { updateGembaDetailState } from './slice';

export const GembaSagas: WatcherList = [
  latest(
    getDonViBoPhan,
    quietWorker(function* () {
      const held = yield* select(state => state.GembaDetailReducer);
      // Both lists must be filled to skip the request; if either is empty, both are fetched and
      // replaced together.
      if (held.lstDonVi.length && held.lstKhuVuc.length) return;
      const { data } = yield* call(askDonViBoPhan);
      yield* put(updateGembaDetailState({ lstDonVi: data.donVi, lstKhuVuc: data.khuVuc }));
    }),
  ),
];
