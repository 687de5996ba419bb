import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { withQRCode } from './rules';
import * as services from './services';
import { InspectionSlice } from './slice';

const PAGE = 30;

/** Binding and removing a label change the one roll in what is held now, not in what a screen has drawn. */
function* changeLabel(id_ItemDetail: number, qr_Code: string | null) {
  const { listItemDetail, itemDetail } = yield* select(state => state.InspectionReducer);
  const [changed] = withQRCode([itemDetail], id_ItemDetail, qr_Code);
  yield* put(
    actions.inspectionReceivedDataSuccess({
      listItemDetail: withQRCode(listItemDetail, id_ItemDetail, qr_Code),
      itemDetail: changed,
    }),
  );
}

export const InspectionSagas: WatcherList = [
  latest(
    actions.getListInspectionStart,
    sliceWorker(InspectionSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.InspectionReducer.listGiamDinhNPL);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.inspectionReceivedDataSuccess({
          listGiamDinhNPL: appendPage(held, data.result, loadMore, report => report.id_GiamDinhNPL, PAGE),
          listKho: data.listKho,
        }),
      );
    }),
  ),
  latest(
    actions.getInspectionDetail,
    sliceWorker(InspectionSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: giamDinhNPL, listItemDetail } = data;
      yield* put(actions.inspectionReceivedDataSuccess({ giamDinhNPL, listItemDetail }));
    }),
  ),
  send(
    actions.postInspectionDetail,
    sliceWorker(
      InspectionSlice,
      handOver(({ param }) => services.postDetail(param)),
    ),
  ),
  send(
    actions.putInspectionDetail,
    sliceWorker(InspectionSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.putQRCode, param);
      yield* changeLabel(param.id_ItemDetail, param.qr_Code);
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.getPackingListItemDetail,
    sliceWorker(InspectionSlice, function* ({ param }) {
      const { data } = yield* call(services.getItem, param);
      const { result: itemDetail, listTheKhoCuon } = data;
      yield* put(actions.inspectionReceivedDataSuccess({ itemDetail, listTheKhoCuon }));
    }),
  ),
  send(
    actions.deleteQRCodeItem,
    sliceWorker(InspectionSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.deleteQRCode, param);
      yield* changeLabel(param.id_ItemDetail, null);
      answer(onSuccess, data);
    }),
  ),
];
