import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askPlan, askPlans } from './requests';
import { BusinessPlanSlice } from './slice';

const { updateBusinessPlanState } = BusinessPlanSlice.actions;

export const BusinessPlanSagas: WatcherList = [
  latest(
    actions.getListBusinessPlanStart,
    sliceWorker(BusinessPlanSlice, function* ({ param, loadMore }) {
      const [listBangTinh, { listChiNhanh }] = yield* nextPage({
        held: state => state.BusinessPlanReducer.listBangTinh,
        loadMore,
        ask: page => askPlans({ ...param, page }),
        rowsOf: reply => reply.listBangTinh,
        idOf: plan => plan.maHang_ID,
      });
      yield* put(updateBusinessPlanState({ listBangTinh, listChiNhanh }));
    }),
  ),
  latest(
    actions.getBusinessPlanDetail,
    sliceWorker(BusinessPlanSlice, function* ({ param: { maHang_ID } }) {
      const { data } = yield* call(askPlan, { maHang_ID });
      const { bangTinh, thongTinP2, bangTinhGiaThanh_ChiTiet } = data;
      yield* put(
        updateBusinessPlanState({
          bangTinh: { ...bangTinh, thongTinP2, maHang_ID },
          bangTinhGiaThanh_ChiTiet,
        }),
      );
    }),
  ),
];
