import { Failure } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { refusalOf } from './rules';
import * as services from './services';
import { ChamCongSlice } from './slice';

const { updateChamCongState } = ChamCongSlice.actions;

function* askAddress() {
  try {
    const { data } = yield* call(services.getPublicIp);
    return String(data).trim();
  } catch {
    throw new Failure('', 'Chưa biết điện thoại đang ở mạng nào. Vui lòng kiểm tra kết nối và thử lại.');
  }
}

export const ChamCongSagas: WatcherList = [
  latest(
    actions.getList,
    sliceWorker(ChamCongSlice, function* ({ data: day, loadMore }) {
      const [data] = yield* nextPage({
        held: state => state.ChamCongReducer.data,
        loadMore,
        ask: page => services.getList({ ...day, page }),
        rowsOf: ({ results }) => results,
        idOf: ({ maNS }) => maNS,
      });
      yield* put(updateChamCongState({ data }));
    }),
  ),
  latest(
    actions.getOne,
    sliceWorker(ChamCongSlice, function* ({ loadMore }) {
      const [dataOne] = yield* nextPage({
        held: state => state.ChamCongReducer.dataOne,
        loadMore,
        ask: services.getOne,
        rowsOf: ({ results }) => results,
        idOf: ({ date }) => date,
      });
      yield* put(updateChamCongState({ dataOne }));
    }),
  ),
  send(
    actions.setChamCong,
    sliceWorker(ChamCongSlice, function* ({ status, onSuccess }) {
      const ip = yield* askAddress();
      const { data } = yield* call(services.getList_ip_wan_system);
      const refusal = refusalOf(ip, data.results);
      if (refusal) throw refusal;
      yield* call(services.setChamCong, { ip, status });
      answer(onSuccess);
    }),
  ),
];
