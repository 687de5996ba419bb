/*
 * Loads the report page by page. The worker gives `nextPage` the rows held in the store and the
 * wish for more, and then writes the resulting rows back.
 */
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askReport } from './requests';
import { TrackingEmployeeSlice } from './slice';

export const TrackingEmployeeSagas: WatcherList = [
  latest(
    actions.getReportByListChiNhanh,
    sliceWorker(TrackingEmployeeSlice, function* ({ data: query, loadMore }) {
      const [data] = yield* nextPage({
        // Read from the same `data` that is updated below, so both have to name the same field.
        held: state => state.TrackingEmployeeReducer.data,
        loadMore,
        ask: iPage => askReport({ ...query, iPage }),
        rowsOf: ({ results }) => results,
      });
      yield* put(TrackingEmployeeSlice.actions.updateTrackingEmployeeState({ data }));
    }),
  ),
];
