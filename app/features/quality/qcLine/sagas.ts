import { normalizeError } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { QCLineSlice, QCScanSlice } from './slice';
import { clusterButtons, lineConfig } from './storage';

/** Sends a result; the screen counts it when it is stored. */
const store = <Result>(sendIt: (result: Result) => Promise<unknown>) =>
  sliceWorker(QCLineSlice, function* (payload: Result & { onSuccess: () => void }) {
    yield* call(sendIt, payload);
    answer(payload.onSuccess);
  });

export const QCLineSagas: WatcherList = [
  latest(
    actions.getDSDonViPhongBanQC,
    sliceWorker(QCLineSlice, function* () {
      const { data } = yield* call(services.getUnits);
      yield* put(actions.updateQCLineState({ dsDonVi: data.donvi, dsPhongBan: data.phongban }));
    }),
  ),
  latest(
    actions.getDSToMay,
    sliceWorker(QCLineSlice, function* () {
      const user = yield* select(state => state.AuthReducer.user);
      const { data } = yield* call(services.getTeams, user?.donviID);
      yield* put(actions.updateQCLineState({ dsToMay: data }));
    }),
  ),
  latest(
    actions.getDSMaHang,
    sliceWorker(
      QCLineSlice,
      handOver(({ phongBanID }) => services.getItems(phongBanID)),
    ),
  ),
  latest(actions.getListErrors, sliceWorker(QCLineSlice, handOver(services.getErrors))),
  latest(actions.getSizeAndColor, sliceWorker(QCLineSlice, handOver(services.getSizesAndColors))),
  latest(actions.getDetails, sliceWorker(QCLineSlice, handOver(services.getDetails))),
  latest(actions.getTestingData, sliceWorker(QCLineSlice, handOver(services.getCounters))),
  latest(actions.getTestingError, sliceWorker(QCLineSlice, handOver(services.getTally))),
  latest(actions.getConfigDanChuyen, sliceWorker(QCLineSlice, handOver(services.getSetUp))),
  latest(actions.getDSNhanSu, sliceWorker(QCLineSlice, handOver(services.getStaff))),
  latest(actions.quantityTesting, quietWorker(handOver(services.getMeasured))),
  latest(actions.getAssignedConfig, quietWorker(handOver(services.getAssigned))),
  latest(actions.getDSCumInEndLine, quietWorker(handOver(services.getClusters))),
  latest(
    actions.loadLuyKeMauCo,
    quietWorker(function* ({ maHang, phongBanID, color, size, onFinish }) {
      try {
        const query = { danChuyenID: maHang, phongBanID, tenMau: color, tenCo: size };
        const { data } = yield* call(services.getCumulative, query);
        answer(onFinish, data);
      } catch (failure) {
        answer(onFinish, null);
        const { code, message } = normalizeError(failure);
        yield* put(actions.showQCLineError(code, message));
      }
    }),
  ),

  latest(
    actions.loadConfig,
    quietWorker(function* ({ onSuccess }) {
      const maNS = yield* select(state => state.AuthReducer.user?.maNS);
      const config = yield* call(lineConfig.get);
      answer(onSuccess, config?.maNS === maNS ? config : null);
    }),
  ),
  latest(
    actions.saveConfig,
    sliceWorker(QCLineSlice, function* ({ config, onSuccess }) {
      const maNS = yield* select(state => state.AuthReducer.user?.maNS);
      yield* call(lineConfig.set, { maNS, ...config });
      answer(onSuccess);
    }),
  ),
  latest(
    actions.clearConfig,
    quietWorker(() => call(lineConfig.clear)),
  ),
  latest(
    actions.loadButtonsConfig,
    quietWorker(function* ({ onSuccess }) {
      const buttons = yield* call(clusterButtons.get);
      if (buttons.length) answer(onSuccess, buttons);
    }),
  ),
  latest(
    actions.saveButtonsConfig,
    quietWorker(({ buttons }) => call(clusterButtons.set, buttons)),
  ),

  send(actions.doTestingLineReached, store(services.sendPassed)),
  send(actions.doTestingEmployeesReached, store(services.sendEmployees)),
  send(actions.doTestingEndLineError, store(services.sendError)),
  send(actions.doTestingLineRemove, store(services.sendCancelled)),
  send(actions.doTestingEndLineFix, store(services.sendFixed)),
  latest(
    actions.scanQrCode,
    sliceWorker(
      QCScanSlice,
      handOver(({ qrcode, phongBanID }) => services.scan(qrcode, phongBanID)),
    ),
  ),
];
