import { call, put, select } from '@/store/effects';
import { latest, updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, passResponse, quietWorker, sliceWorker } from '@/store/workers';

import { withPictures } from '../plans/plans';
import { CutPlanSlice } from '../plans/slice';
import { goiYThuTuTrai, uploadDetailImage } from './actions';
import { askLayOrder, sendPicture } from './requests';
import { SpreadingDetailSlice } from './slice';

export const SpreadingSagas: WatcherList = [
  latest(goiYThuTuTrai, quietWorker(passResponse(({ id_SoDo }) => askLayOrder(id_SoDo)))),
  updates(
    uploadDetailImage,
    sliceWorker(SpreadingDetailSlice, function* ({ image, loaiHinhAnh, onSuccess, ...of }) {
      const { data } = yield* call(sendPicture, image, loaiHinhAnh, of.id_SoDo, of.id_GhepCo_KeHoach);
      const { plans } = yield* select(state => state.CutPlanReducer);
      const pictures = { [loaiHinhAnh === 'SoDo' ? 'hinhAnhSoDo' : 'hinhAnhLenhCat']: data.hinhAnh };
      yield* put(CutPlanSlice.actions.updateCutPlanState({ plans: withPictures(plans, of, pictures) }));
      invokeCallback(onSuccess, data.hinhAnh);
    }),
    ({ loaiHinhAnh, id_SoDo, id_GhepCo_KeHoach }) => `${loaiHinhAnh} ${id_SoDo} ${id_GhepCo_KeHoach}`,
  ),
];
