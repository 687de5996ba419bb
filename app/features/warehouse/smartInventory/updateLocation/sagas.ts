import { call, put, select } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import { scanQRCode } from '../lookUp';
import * as actions from './actions';
import { withScanned } from './rules';
import * as services from './services';
import { UpdateLocationSlice } from './slice';

export const UpdateLocationSagas: WatcherList = [
  latest(
    actions.sendDataToUpdateLocation,
    sliceWorker(UpdateLocationSlice, function* ({ param, onSuccess }) {
      const { listItemDetail, listTheKhoCuon } = param;
      yield* put(actions.updateLocationReceivedDataSuccess({ listItemDetail, listTheKhoCuon }));
      answer(onSuccess);
    }),
  ),
  latest(
    actions.getPackinglistItemDetailWitdhQRCode,
    sliceWorker(UpdateLocationSlice, function* ({ param }) {
      const { data } = yield* call(scanQRCode, param);
      const rolls = withScanned(yield* select(state => state.UpdateLocationReducer), data);
      if (!rolls) throw new Error('Không tìm thấy cây vải có mã này');
      yield* put(actions.updateLocationReceivedDataSuccess(rolls));
    }),
  ),
  latest(
    actions.getListInventory,
    sliceWorker(UpdateLocationSlice, function* ({ param }) {
      const { data } = yield* call(services.getWarehouses, param);
      yield* put(actions.updateLocationReceivedDataSuccess(data));
    }),
  ),
  latest(
    actions.getInventoryLocation,
    sliceWorker(
      UpdateLocationSlice,
      handOver(({ param }) => scanQRCode(param)),
    ),
  ),
  send(
    actions.postTheKhoCuonUpdateLocation,
    sliceWorker(UpdateLocationSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.postCards, param);
      const { listTheKhoCuon } = yield* select(state => state.UpdateLocationReducer);
      yield* put(
        actions.updateLocationReceivedDataSuccess({
          listTheKhoCuon: listTheKhoCuon.filter(roll => !param.id_TheKhoCuon.includes(roll.id_TheKhoCuon)),
        }),
      );
      answer(onSuccess, data);
    }),
  ),
  send(
    actions.postPackingListItemDetailUpdateLocation,
    sliceWorker(UpdateLocationSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.postItems, param);
      const { listItemDetail } = yield* select(state => state.UpdateLocationReducer);
      yield* put(
        actions.updateLocationReceivedDataSuccess({
          listItemDetail: listItemDetail.filter(item => !param.id_ItemDetail.includes(item.id_ItemDetail)),
        }),
      );
      answer(onSuccess, data);
    }),
  ),
];
