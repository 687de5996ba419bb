import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askPlan } from './requests';
import { BusinessPlanSlice } from './slice';

const { updateBusinessPlanState } = BusinessPlanSlice.actions;

export const BusinessPlanSagas: WatcherList = [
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
