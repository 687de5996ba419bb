/*
 * Loads an opened report for `getInspectionDetail`. The report and its rolls are stored by a
 * single update, so the slice doesn't hold the rolls of one report beside the header of another.
 */
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askReport } from './requests';
import { InspectionSlice, updateInspectionState } from './slice';

export const InspectionSagas: WatcherList = [
  latest(
    actions.getInspectionDetail,
    sliceWorker(InspectionSlice, function* ({ query }) {
      const { data } = yield* call(askReport, query);
      const { result: giamDinhNPL, listItemDetail } = data;
      yield* put(updateInspectionState({ giamDinhNPL, listItemDetail }));
    }),
  ),
];
