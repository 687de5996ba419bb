import { normalizeError } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askCumulative, askTeams, askUnits } from './requests';
import { QCLineSlice } from './slice';
import { clusterButtons, lineConfig } from './storage';

const { showQCLineError, updateQCLineState } = QCLineSlice.actions;

export const QCLineSagas: WatcherList = [
  latest(
    actions.getDSDonViPhongBanQC,
    sliceWorker(QCLineSlice, function* () {
      const { data } = yield* call(askUnits);
      yield* put(updateQCLineState({ dsDonVi: data.donvi, dsPhongBan: data.phongban }));
    }),
  ),
  latest(
    actions.getDSToMay,
    sliceWorker(QCLineSlice, function* () {
      const user = yield* select(state => state.AuthReducer.user);
      const { data } = yield* call(askTeams, user?.donviID);
      yield* put(updateQCLineState({ dsToMay: data }));
    }),
  ),
  latest(
    actions.loadLuyKeMauCo,
    quietWorker(function* ({ maHang, phongBanID, color, size, onFinish }) {
      try {
        const query = { danChuyenID: maHang, phongBanID, tenMau: color, tenCo: size };
        const { data } = yield* call(askCumulative, query);
        invokeCallback(onFinish, data ?? null);
        // eslint-disable-next-line no-restricted-syntax -- Thrown again, it would make the whole inspection count as stale.
      } catch (failure) {
        invokeCallback(onFinish, null);
        const { code, message } = normalizeError(failure);
        yield* put(showQCLineError(code, message));
      }
    }),
  ),

  latest(
    actions.loadConfig,
    quietWorker(function* ({ onSuccess }) {
      const maNS = yield* select(state => state.AuthReducer.user?.maNS);
      const config = yield* call(lineConfig.get);
      invokeCallback(onSuccess, config?.maNS === maNS ? config : null);
    }),
  ),
  latest(
    actions.saveConfig,
    sliceWorker(QCLineSlice, function* ({ config, onSuccess }) {
      const maNS = yield* select(state => state.AuthReducer.user?.maNS);
      yield* call(lineConfig.set, { maNS, ...config });
      invokeCallback(onSuccess);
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
      if (buttons.length) invokeCallback(onSuccess, buttons);
    }),
  ),
  latest(
    actions.saveButtonsConfig,
    quietWorker(({ buttons }) => call(clusterButtons.set, buttons)),
  ),
];
