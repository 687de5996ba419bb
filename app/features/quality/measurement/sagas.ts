import type { AxiosResponse } from 'axios';

import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { shareReport } from '@/store/shareReport';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, quietWorker, sliceWorker } from '@/store/workers';

import { getUnits } from '../qcLine/services';
import * as actions from './actions';
import { describeExport } from './measureExport';
import * as services from './services';
import { QCMeasureErrorSlice, QCMeasureReportSlice, QCMeasureSlice, QCMSSlice } from './slice';
import type { ColourSizeCounts } from './types';

/** For a part of a screen that shows a sign of its own: nothing is covered, and it hears of a failure too. */
const forPart = <P, Reply>(
  { signals }: Pick<FeatureSlice, 'signals'>,
  ask: (payload: P) => Promise<AxiosResponse<Reply>>,
  tell: (payload: P, reply?: Reply) => void,
) =>
  quietWorker(function* (payload: P) {
    try {
      const { data } = yield* call(ask, payload);
      answer(tell, payload, data);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      yield* put(signals.fail(code, message));
      answer(tell, payload);
      throw failure;
    }
  });

const noCounts: ColourSizeCounts = { results: [], daKiem: [] };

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
    actions.loadQCMEData,
    sliceWorker(
      QCMeasureErrorSlice,
      handOver(({ params }) => services.getChecks(params)),
    ),
  ),
  latest(
    actions.loadQCMEDetail,
    forPart(
      QCMeasureErrorSlice,
      ({ idKiem, params }) => services.getCheck(idKiem, params),
      ({ onDone }, points) => onDone(points ?? null),
    ),
  ),
  latest(
    actions.getQCMRDonViPhongBan,
    sliceWorker(QCMeasureReportSlice, function* ({ onSuccess }) {
      const { data } = yield* call(getUnits);
      answer(onSuccess, data.donvi);
    }),
  ),
  latest(
    actions.getQCMRMaHang,
    sliceWorker(
      QCMeasureReportSlice,
      handOver(({ donViID, ngay }) => services.getItems({ donViID, ngay })),
    ),
  ),
  latest(
    actions.getQCMRMauCo,
    forPart(
      QCMeasureReportSlice,
      ({ maHang, ngay, loaiKiem }) => services.getColoursAndSizes({ maHang, ngay, loaiKiem }),
      ({ onSuccess }, counts = noCounts) => onSuccess(counts),
    ),
  ),
  latest(
    actions.getQCMRFile,
    sliceWorker(QCMeasureReportSlice, function* ({ item, donViID, ngay, loaiKiem, onSuccess }) {
      const url = services.exportUrl({ maHang: item.maHang, donViID, ngay, loaiKiem });
      yield* shareReport({ url, ...describeExport(item, ngay, loaiKiem) }, onSuccess);
    }),
  ),
];
