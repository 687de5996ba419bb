import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { BusinessPlanSlice } from './slice';

const PAGE = 30;

export const BusinessPlanSagas: WatcherList = [
  latest(
    actions.getListBusinessPlanStart,
    sliceWorker(BusinessPlanSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.BusinessPlanReducer.listBangTinh);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.businessPlanReceivedDataSuccess({
          listBangTinh: appendPage(held, data.listBangTinh, loadMore, ({ maHang_ID }) => maHang_ID, PAGE),
          listChiNhanh: data.listChiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getBusinessPlanDetail,
    sliceWorker(BusinessPlanSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { bangTinh, thongTinP2, bangTinhGiaThanh_ChiTiet } = data;
      const { maHang_ID } = param;
      yield* put(
        actions.businessPlanReceivedDataSuccess({
          maHang_ID,
          bangTinh,
          thongTinP2,
          bangTinhGiaThanh_ChiTiet,
        }),
      );
    }),
  ),
  send(
    actions.putBusinessPlanDetail,
    sliceWorker(
      BusinessPlanSlice,
      handOver(({ param }) => services.putDetail(param)),
    ),
  ),
];
