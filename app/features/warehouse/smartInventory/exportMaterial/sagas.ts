import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import { getSuggestions, scanToIssue } from '../documents/services';
import { idOfRoll } from '../types';
import * as actions from './actions';
import * as services from './services';
import { LenhCapNguyenLieuSlice } from './slice';

const PAGE = 30;

export const LenhCapNguyenLieuSagas: WatcherList = [
  latest(
    actions.getListExportMaterial,
    sliceWorker(LenhCapNguyenLieuSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.LenhCapNguyenLieuReducer.listLenhCapNguyenLieu);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.lenhCapNguyenLieuReceivedDataSuccess({
          listLenhCapNguyenLieu: appendPage(
            held,
            data.result,
            loadMore,
            order => order.id_LenhCapNguyenLieu,
            PAGE,
          ),
          listKho: data.listKho,
        }),
      );
    }),
  ),
  latest(
    actions.getExportMaterialDetail,
    sliceWorker(LenhCapNguyenLieuSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: lenhCapNguyenLieu, listLenhCap_ChiTiet, listLenhCap_TheKhoCuon } = data;
      yield* put(
        actions.lenhCapNguyenLieuReceivedDataSuccess({
          lenhCapNguyenLieu,
          listLenhCap_ChiTiet,
          listLenhCap_TheKhoCuon,
        }),
      );
    }),
  ),
  latest(
    actions.getListExportSuggesstion,
    sliceWorker(LenhCapNguyenLieuSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.LenhCapNguyenLieuReducer.listTheKhoCuon_Suggest);
      const { data } = yield* call(getSuggestions, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listTheKhoCuon_Suggest = appendPage(held, data.result, loadMore, idOfRoll, PAGE);
      yield* put(actions.lenhCapNguyenLieuReceivedDataSuccess({ listTheKhoCuon_Suggest }));
    }),
  ),
  latest(
    actions.exportMaterialScanQRCode,
    sliceWorker(
      LenhCapNguyenLieuSlice,
      handOver(({ param }) => scanToIssue(param)),
    ),
  ),
  send(
    actions.postAddTheKhoCuonVaoLenhCapNguyenLieu,
    sliceWorker(
      LenhCapNguyenLieuSlice,
      handOver(({ param }) => services.addRolls(param)),
    ),
  ),
  send(
    actions.deleteClothRollExportMaterial,
    sliceWorker(
      LenhCapNguyenLieuSlice,
      handOver(({ param }) => services.removeRoll(param)),
    ),
  ),
];
