import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, steps, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { getPublicIp } from './getPublicIp';
import { refusalOf } from './rules';
import * as services from './services';
import { ChamCongSlice } from './slice';

const { updateChamCongState } = ChamCongSlice.actions;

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
  steps(
    actions.setChamCong,
    sliceWorker(ChamCongSlice, function* ({ status, onSuccess }) {
      const ip = yield* call(getPublicIp);
      const { data } = yield* call(services.getList_ip_wan_system);
      const refusal = refusalOf(ip, data.results);
      if (refusal) throw refusal;
      yield* call(services.setChamCong, { ip, status });
      answer(onSuccess);
    }),
  ),
];
