import { call, put } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, globalWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { describeExport } from './lineExport';
import { askUnits, exportUrl, hoursUrl } from './requests';
import { QCDashboardSlice, QCEndLineDVSlice } from './slice';

export const QCReportSagas: WatcherList = [
  latest(
    actions.getDonViSanXuat,
    sliceWorker(QCDashboardSlice, function* ({ onSuccess }) {
      const { data } = yield* call(askUnits);
      yield* put(QCDashboardSlice.actions.updateDashboardState({ dsDonVi: data }));
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.exportExcel,
    sliceWorker(QCEndLineDVSlice, function* ({ params, onSuccess }) {
      yield* shareReport({ url: exportUrl(params), ...describeExport(params) }, onSuccess);
    }),
  ),
  latest(
    actions.exportHours,
    globalWorker(function* (query) {
      const { tuNgay, denNgay } = query;
      const title = `Báo cáo QC theo giờ từ ngày ${tuNgay} đến ngày ${denNgay}`;
      yield* shareReport({ url: hoursUrl(query), name: 'qc_report_hour.xls', title });
    }),
  ),
];
