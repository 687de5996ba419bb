import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { DiagramSlice } from './slice';

export const DiagramSagas: WatcherList = [
  latest(
    actions.getInventoryDiagram,
    sliceWorker(DiagramSlice, function* ({ param }) {
      const { data } = yield* call(services.getDiagram, param);
      const { result: listDiagram, listKho } = data;
      yield* put(actions.diagramInventoryReceivedDataSuccess({ listDiagram, listKho }));
    }),
  ),
  latest(
    actions.getInventoryDiagramDetail,
    sliceWorker(DiagramSlice, function* ({ param }) {
      const { data } = yield* call(services.getLocation, param);
      const { result: diagram, listTheKhoCuon } = data;
      yield* put(actions.diagramInventoryReceivedDataSuccess({ diagram, listTheKhoCuon }));
    }),
  ),
  latest(
    actions.getTheKhoCuonDetail,
    sliceWorker(DiagramSlice, function* ({ param }) {
      const { data } = yield* call(services.getCard, param);
      const { result: theKhoCuon, listTheKhoCuon_TruyVet } = data;
      yield* put(actions.diagramInventoryReceivedDataSuccess({ theKhoCuon, listTheKhoCuon_TruyVet }));
    }),
  ),
  send(
    actions.putTheKhoCuonUpdateQRCode,
    sliceWorker(
      DiagramSlice,
      handOver(({ param }) => services.putCode(param)),
    ),
  ),
];
