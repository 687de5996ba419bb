import { call, put } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { describeExport } from './lineExport';
import * as services from './services';
import { QCDashboardSlice, QCEmployeeSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';
import type { ReportQuery } from './types';

type Period = Omit<ReportQuery, 'tuNgay' | 'denNgay'> & { fromDate: string; toDate: string };

const queryOf = ({ fromDate, toDate, type, cumKCS }: Period): ReportQuery => ({
  tuNgay: fromDate,
  denNgay: toDate,
  type,
  cumKCS,
});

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
  latest(
    actions.getReportEmployeeData,
    sliceWorker(
      QCEmployeeSlice,
      handOver(({ tuNgay, denNgay, loaiKiem }) => services.getEmployees({ tuNgay, denNgay, loaiKiem })),
    ),
  ),
];
