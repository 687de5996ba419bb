import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askLights } from './requests';
import { TrafficLightSlice } from './slice';

export const TrafficLightSagas: WatcherList = [
  latest(
    actions.getListTrafficLightStart,
    sliceWorker(TrafficLightSlice, function* ({ param, loadMore }) {
      const [listTrafficLight, { listChiNhanh, listBoPhan }] = yield* nextPage({
        held: state => state.TrafficLightReducer.listTrafficLight,
        loadMore,
        ask: page => askLights({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: light => light.id_Traffic_Light,
      });
      yield* put(
        TrafficLightSlice.actions.updateTrafficLightState({ listTrafficLight, listChiNhanh, listBoPhan }),
      );
    }),
  ),
];
