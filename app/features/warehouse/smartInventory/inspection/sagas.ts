import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { readBills } from '../readBills';
import * as actions from './actions';
import { askReport, askReports } from './requests';
import { InspectionSlice, updateInspectionState } from './slice';

export const InspectionSagas: WatcherList = [
  latest(
    actions.getListInspectionStart,
    readBills(InspectionSlice, {
      held: state => state.InspectionReducer.listGiamDinhNPL,
      ask: askReports,
      idOf: report => report.id_GiamDinhNPL,
      keep: ({ bills: listGiamDinhNPL, listKho }) => updateInspectionState({ listGiamDinhNPL, listKho }),
    }),
  ),
  latest(
    actions.getInspectionDetail,
    sliceWorker(InspectionSlice, function* ({ query }) {
      const { data } = yield* call(askReport, query);
      const { result: giamDinhNPL, listItemDetail } = data;
      yield* put(updateInspectionState({ giamDinhNPL, listItemDetail }));
    }),
  ),
];
