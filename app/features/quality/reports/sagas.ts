import { call, put } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, globalWorker, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { queryOf } from './choice';
import { describeExport } from './lineExport';
import * as services from './services';
import { QCDashboardSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';

export const QCReportSagas: WatcherList = [
  latest(
    actions.getDonViSanXuat,
    sliceWorker(QCDashboardSlice, function* ({ onSuccess }) {
      const { data } = yield* call(services.getUnits);
      yield* put(actions.updateDashboardState({ dsDonVi: data.results }));
      answer(onSuccess, data.results);
    }),
  ),
  latest(
    actions.getTHData,
    sliceWorker(
      QCDashboardSlice,
      handOver(asked => services.getAll(queryOf(asked))),
    ),
  ),
  latest(
    actions.getReportPieAll,
    sliceWorker(
      QCDashboardSlice,
      handOver(asked => services.getErrorsOfAll(queryOf(asked))),
    ),
  ),
  latest(
    actions.getTHDataDonVi,
    sliceWorker(
      QCEndLineDVSlice,
      handOver(asked => services.getOfUnit({ donViID: asked.donViID, ...queryOf(asked) })),
    ),
  ),
  latest(
    actions.getReportPieDonVi,
    sliceWorker(
      QCEndLineDVSlice,
      handOver(asked => services.getErrorsOfUnit({ donViID: asked.donViID, ...queryOf(asked) })),
    ),
  ),
  latest(
    actions.exportExcel,
    sliceWorker(QCEndLineDVSlice, function* ({ params, onSuccess }) {
      const file = { url: services.exportUrl(params), ...describeExport(params) };
      yield* shareReport(file, onSuccess);
    }),
  ),
  latest(
    actions.exportHours,
    globalWorker(function* (query) {
      const { tuNgay, denNgay } = query;
      const title = `Báo cáo QC theo giờ từ ngày ${tuNgay} đến ngày ${denNgay}`;
      yield* shareReport({ url: services.hoursUrl(query), name: 'qc_report_hour.xls', title });
    }),
  ),
  latest(
    actions.getDSKhachHang,
    sliceWorker(
      QCLineAllSlice,
      handOver(({ tuNgay, denNgay }) => services.getCustomers({ tuNgay, denNgay })),
    ),
  ),
  latest(
    actions.getTongHopAll,
    sliceWorker(
      QCLineAllSlice,
      handOver(({ tuNgay, denNgay, type, cumKCS, khachHang }) =>
        services.getSummary({ tuNgay, denNgay, type, cumKCS, khachHang }),
      ),
    ),
  ),
];
