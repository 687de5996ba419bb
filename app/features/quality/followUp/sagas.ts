import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import { getTeams, getUnits } from '../qcLine/services';
import * as actions from './actions';
import * as services from './services';
import { QCDetailsItemSlice, QCFollowErrorSlice } from './slice';

export const FollowUpSagas: WatcherList = [
  latest(
    actions.getDonViData,
    sliceWorker(
      QCFollowErrorSlice,
      handOver(({ donViID, date }) => services.getErrorsOfUnit(donViID, date)),
    ),
  ),
  latest(
    actions.getPhongBanData,
    sliceWorker(
      QCFollowErrorSlice,
      handOver(({ phongBanID, date }) => services.getErrorsOfLine(phongBanID, date)),
    ),
  ),
  latest(
    actions.getDSDonViForDetails,
    sliceWorker(QCDetailsItemSlice, function* ({ onSuccess }) {
      const { data } = yield* call(getUnits);
      answer(onSuccess, data.donvi, data.phongban);
    }),
  ),
  latest(
    actions.getDSToMayForDetails,
    sliceWorker(
      QCDetailsItemSlice,
      handOver(({ donViID }) => getTeams(donViID)),
    ),
  ),
  latest(
    actions.getDSChiTiet,
    sliceWorker(
      QCDetailsItemSlice,
      handOver(({ phongBanID }) => services.getDetails(phongBanID)),
    ),
  ),
];
