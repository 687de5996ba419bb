import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import { getSuggestions, scanToIssue } from '../documents/services';
import { idOfRoll } from '../types';
import * as actions from './actions';
import * as services from './services';
import { SupplyBillSlice } from './slice';

const PAGE = 30;

export const SupplyBillSagas: WatcherList = [
  latest(
    actions.getInventoryListSupplyBill,
    sliceWorker(SupplyBillSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.SupplyBillReducer.listPhieuXuatKho);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.supplyBillReceivedDataSuccess({
          listPhieuXuatKho: appendPage(held, data.result, loadMore, bill => bill.id_PhieuXuatKho, PAGE),
          listKho: data.listKho,
        }),
      );
    }),
  ),
  latest(
    actions.getSupplyBill,
    sliceWorker(SupplyBillSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: phieuXuatKho, listPhieuXuat_ChiTiet, listPhieuXuat_TheKhoCuon } = data;
      yield* put(
        actions.supplyBillReceivedDataSuccess({
          phieuXuatKho,
          listPhieuXuat_ChiTiet,
          listPhieuXuat_TheKhoCuon,
        }),
      );
    }),
  ),
  latest(
    actions.getListSupplySuggesstion,
    sliceWorker(SupplyBillSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.SupplyBillReducer.listTheKhoCuon_Suggest);
      const { data } = yield* call(getSuggestions, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listTheKhoCuon_Suggest = appendPage(held, data.result, loadMore, idOfRoll, PAGE);
      yield* put(actions.supplyBillReceivedDataSuccess({ listTheKhoCuon_Suggest }));
    }),
  ),
  latest(
    actions.supplyBillScanQRCode,
    sliceWorker(
      SupplyBillSlice,
      handOver(({ param }) => scanToIssue(param)),
    ),
  ),
  send(
    actions.postAddTheKhoCuonToSupplyBill,
    sliceWorker(
      SupplyBillSlice,
      handOver(({ param }) => services.addRolls(param)),
    ),
  ),
  send(
    actions.deletePhieuXuatTheKhoCuon,
    sliceWorker(
      SupplyBillSlice,
      handOver(({ param }) => services.removeRoll(param)),
    ),
  ),
];
