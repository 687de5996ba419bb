import { dialogs } from '@/notices/dialogs';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';
import { asList } from '@/utils/common';

import { scanQRCode } from '../lookUp';
import * as actions from './actions';
import * as services from './services';
import { ConvertSlice } from './slice';

const PAGE = 20;

export const ConvertSagas: WatcherList = [
  latest(
    actions.getListBillConvert,
    sliceWorker(ConvertSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.KhoNL_XuatChuyenMa_Reducer.listPhieuXuatChuyen);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.convertReceivedDataSuccess({
          listPhieuXuatChuyen: appendPage(held, data.result, loadMore, note => note.id_PhieuXuatKho, PAGE),
          listKho: data.listKho,
        }),
      );
    }),
  ),
  latest(
    actions.getBillConvertDetail,
    sliceWorker(ConvertSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: phieuXuat, listPhieuXuat_ChiTiet, listPhieuXuat_TheKhoCuon } = data;
      yield* put(
        actions.convertReceivedDataSuccess({ phieuXuat, listPhieuXuat_ChiTiet, listPhieuXuat_TheKhoCuon }),
      );
    }),
  ),
  latest(
    actions.getPackingListItemWithQRCode,
    sliceWorker(ConvertSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(scanQRCode, param);
      if (data.type !== 'the_kho_cuon') {
        void dialogs.tell('Lỗi xuất kho', 'QR Code không hợp lệ hoặc chưa được tạo phiếu nhập kho', 'error');
        return;
      }
      // A transfer takes the whole roll.
      const result = asList(data.result).map(roll => ({ ...roll, soLuong_Xuat: roll.soLuong_Ton }));
      answer(onSuccess, { result });
    }),
  ),
  send(
    actions.postListPackingListItem,
    sliceWorker(
      ConvertSlice,
      handOver(({ param }) => services.addRolls(param)),
    ),
  ),
  send(
    actions.deletePackingListItemDetail,
    sliceWorker(
      ConvertSlice,
      handOver(({ param }) => services.removeRoll(param)),
    ),
  ),
];
