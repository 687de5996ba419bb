/*
 * Loads plans, adds pictures to them and saves new ones, all through the one `plans` list in the
 * store. Loading replaces that list, while pictures and saved plans are merged into it.
 */
import { call, put, select } from '@/store/effects';
import { creates, latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { withPictures } from './plans';
import * as requests from './requests';
import { CutCreateSlice, CutPlanSlice } from './slice';

const { updateCutPlanState } = CutPlanSlice.actions;

export const CutPlanSagas: WatcherList = [
  latest(
    actions.getListKeHoachCatNgay,
    sliceWorker(CutPlanSlice, function* ({ maChiNhanh, ngay }) {
      const { data: plans } = yield* call(requests.askPlans, maChiNhanh, ngay);
      yield* put(updateCutPlanState({ plans }));
    }),
  ),
  latest(
    actions.loadImages,
    quietWorker(function* (of) {
      const { data: pictures } = yield* call(requests.askPictures, of.id_SoDo, of.id_GhepCo_KeHoach);
      // The plans are read after the answer has come, not before the request. Otherwise a list
      // loaded in the meantime would be overwritten with an older one.
      const { plans } = yield* select(state => state.CutPlanReducer);
      yield* put(updateCutPlanState({ plans: withPictures(plans, of, pictures) }));
    }),
    ({ id_SoDo, id_GhepCo_KeHoach }) => `${id_SoDo} ${id_GhepCo_KeHoach}`,
  ),
  creates(
    actions.submitSavePlan,
    sliceWorker(CutCreateSlice, function* ({ params, onSuccess }) {
      yield* call(requests.savePlan, params);
      const { plans } = yield* select(state => state.CutPlanReducer);
      // The save returns no plan, so the one that was sent is added. The callback comes last, when
      // the store already holds it.
      yield* put(updateCutPlanState({ plans: [...plans, params] }));
      invokeCallback(onSuccess);
    }),
  ),
];
