import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { shareReport } from '@/store/shareReport';
import { told } from '@/store/told';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { updateQALeaderState } from '../actions';
import { QALeaderSlice } from '../slice';
import * as actions from './actions';
import { reportOf } from './report';
import { checkRows, type ListedChecks } from './types';

const QA_LEADER_LIST_KIEM_TRA = main('qa-leader/checks');
const QA_LEADER_LIST_KIEM_TRA_REPORT = main('qa-leader/checks/of-hour');

export const askChecks = (asked: ListedChecks, page: number) => {
  const { idLoaiKiem, donViID, thangKiemTra, date, phongBanID, idMocGio } = asked;
  const [url, query] =
    asked.from === 'report'
      ? [QA_LEADER_LIST_KIEM_TRA_REPORT, { from: 'report', idLoaiKiem, date, phongBanID, idMocGio }]
      : [QA_LEADER_LIST_KIEM_TRA, { from: 'normal', idLoaiKiem, donViID, thangKiemTra }];
  return told(checkRows, request(url, 'get', { ...query, page }));
};

export const ChecksSagas: WatcherList = [
  latest(
    actions.get_ListKiemTraByDonViID,
    sliceWorker(QALeaderSlice, function* ({ data: asked, loadMore }) {
      const [data] = yield* nextPage({
        held: state => state.QALeaderReducer.data,
        loadMore,
        ask: page => askChecks(asked, page),
        rowsOf: ({ results }) => results,
        idOf: ({ id_KiemTra }) => id_KiemTra,
      });
      yield* put(updateQALeaderState({ data }));
    }),
  ),
  latest(
    actions.getReportQALeader_Excel,
    sliceWorker(QALeaderSlice, function* ({ check }) {
      yield* shareReport(reportOf(check));
    }),
  ),
];
