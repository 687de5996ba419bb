import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { TrafficLightSlice } from './slice';

const PAGE = 30;

export const TrafficLightSagas: WatcherList = [
  latest(
    actions.getListTrafficLightStart,
    sliceWorker(TrafficLightSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.TrafficLightReducer.listTrafficLight);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      const { result, listChiNhanh, listBoPhan } = data;
      const listTrafficLight = appendPage(held, result, loadMore, found => found.id_Traffic_Light, PAGE);
      yield* put(actions.trafficLightReceivedDataSuccess({ listTrafficLight, listChiNhanh, listBoPhan }));
    }),
  ),
  latest(
    actions.getTrafficLightDetail,
    sliceWorker(TrafficLightSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: trafficLight, trafficLightChiTiet } = data;
      yield* put(actions.trafficLightReceivedDataSuccess({ trafficLight, trafficLightChiTiet }));
    }),
  ),
  latest(
    actions.getDataCreateTrafficLight,
    sliceWorker(TrafficLightSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.getCreateData, param);
      answer(onSuccess, data);
      const { listChiNhanh, listBoPhan, listMaHang, listNhanSu, listCongDoan, listLoi } = data;
      yield* put(
        actions.trafficLightReceivedDataSuccess({
          ...{ listChiNhanh, listBoPhan, listMaHang, listNhanSu, listCongDoan, listLoi },
        }),
      );
    }),
  ),
  send(
    actions.postDataCreateTrafficLight,
    sliceWorker(
      TrafficLightSlice,
      handOver(({ param }) => services.create(param)),
    ),
  ),
  send(
    actions.putDataTrafficLightDetail,
    sliceWorker(
      TrafficLightSlice,
      handOver(({ param }) => services.change(param)),
    ),
  ),
];
