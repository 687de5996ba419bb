import { call } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, globalWorker, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { describeExport } from './measureExport';
import * as services from './services';
import { QCMeasureSlice, QCMSSlice } from './slice';

/** Sends a garment; the screen judges it when it is stored. */
const store = <Garment>(sendIt: (garment: Garment) => Promise<unknown>) =>
  sliceWorker(QCMeasureSlice, function* (payload: Garment & { onSuccess: () => void }) {
    yield* call(sendIt, payload);
    answer(payload.onSuccess);
  });

export const MeasurementSagas: WatcherList = [
  latest(
    actions.getListViTriDo,
    sliceWorker(
      QCMeasureSlice,
      handOver(({ danChuyenID, phongBanID, tenCo }) =>
        services.getPoints({ danChuyenID, phongBanID, tenCo }),
      ),
    ),
  ),
  send(actions.submitMeasurement, store(services.submitV5)),
  send(actions.submitMeasurementForm, store(services.submit)),
  latest(
    actions.loadThongKe,
    sliceWorker(
      QCMSSlice,
      handOver(({ donViID, phongBanID, ngay, loaiKiem }) =>
        services.getStatistics({ donViID, phongBanID, ngay, loaiKiem }),
      ),
    ),
  ),
  latest(
    actions.getQCMRFile,
    globalWorker(function* ({ item, donViID, ngay, loaiKiem, onSuccess }) {
      const url = services.exportUrl({ maHang: item.maHang, donViID, ngay, loaiKiem });
      yield* shareReport({ url, ...describeExport(item, ngay, loaiKiem) }, onSuccess);
    }),
  ),
];
