/*
 * Answers the two export actions: each builds an address from the action's params, adds a file
 * name and a title, and leaves the rest to `shareReport`. A unit's export runs in a worker of its
 * screen's slice, the hourly one in a global worker.
 */
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { describeExport } from './lineExport';
import { exportUrl, hoursUrl } from './requests';
import { QCEndLineDVSlice } from './slice';

export const QCReportSagas: WatcherList = [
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
      // The name is fixed, while that of a unit's export starts with the time.
      yield* shareReport({ url: hoursUrl(query), name: 'qc_report_hour.xls', title });
    }),
  ),
];
