import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { BusinessPlanSlice } from './slice';
import * as T from './types';

const PAGE = 30;

const getListBusinessPlan = sliceWorker<typeof actions.getListBusinessPlanStart>(
  BusinessPlanSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.BusinessPlanReducer.listBangTinh);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    yield* put(
      actions.businessPlanReceivedDataSuccess({
        listBangTinh: appendPage(held, data.listBangTinh, loadMore, ({ maHang_ID }) => maHang_ID, PAGE),
        listChiNhanh: data.listChiNhanh,
      }),
    );
  },
);

const getBusinessPlanDetail = sliceWorker<typeof actions.getBusinessPlanDetail>(
  BusinessPlanSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getDetail, param);
    const { bangTinh, thongTinP2, bangTinhGiaThanh_ChiTiet } = data;
    const { maHang_ID } = param;
    yield* put(
      actions.businessPlanReceivedDataSuccess({ maHang_ID, bangTinh, thongTinP2, bangTinhGiaThanh_ChiTiet }),
    );
  },
);

const putBusinessPlanDetail = sliceWorker<typeof actions.putBusinessPlanDetail>(
  BusinessPlanSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.putDetail, param);
    answer(onSuccess, data);
  },
);

export const BusinessPlanSagas: WatcherList = [
  latest(T.GET_LIST_BUSINESS_PLAN_START, getListBusinessPlan),
  latest(T.GET_BUSINESS_PLAN_DETAIL, getBusinessPlanDetail),
  first(T.PUT_BUSINESS_PLAN_DETAIL, putBusinessPlanDetail),
];
