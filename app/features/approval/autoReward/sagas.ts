import type { Reply } from '@/components/documents/replyNotice';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AutoRewardSlice } from './slice';
import type { OpenRun } from './types';

const PAGE = 30;

/** The screen hears of it when the slice is at rest again. */
const decide = (store: typeof services.approve) =>
  sliceWorker(
    AutoRewardSlice,
    function* ({ param, onSuccess }: { param: OpenRun; onSuccess: (reply: Reply) => void }) {
      const { data } = yield* call(store, param);
      yield* put(actions.khenThuongTuDongReceivedDataSuccess());
      answer(onSuccess, data);
    },
  );

export const AutoRewardSagas: WatcherList = [
  latest(
    actions.getListKhenThuongTuDong,
    sliceWorker(AutoRewardSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.KhenThuong_TuDong_Reducer.listKhenThuong);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listKhenThuong = appendPage(held, data.result, loadMore, run => run.id_Kttd, PAGE);
      yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listKhenThuong }));
    }),
  ),
  latest(
    actions.getKhenThuongTuDongDetail,
    sliceWorker(AutoRewardSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.getDetail, param);
      const { result, listCaNhan, listPhongBan, listDonVi } = data;
      yield* put(
        actions.khenThuongTuDongReceivedDataSuccess({
          khenThuongDetail: result,
          listKhenThuongCaNhan: listCaNhan,
          listKhenThuongPhongBan: listPhongBan,
          listKhenThuongDonVi: listDonVi,
        }),
      );
      answer(onSuccess, { listCaNhan, listPhongBan, listDonVi });
    }),
  ),
  send(actions.putPheDuyetKhenThuongTuDong, decide(services.approve)),
  send(actions.putHuyDuyetKhenThuongTuDong, decide(services.cancel)),
  latest(
    actions.getDataCreateAddCaNhan,
    sliceWorker(AutoRewardSlice, function* ({ param }) {
      const { data } = yield* call(services.getPersons, param);
      const { result: listCaNhan, listPhongBan, listDonVi } = data;
      yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listCaNhan, listPhongBan, listDonVi }));
    }),
  ),
  latest(
    actions.getDataCreateAddPhongBan,
    sliceWorker(AutoRewardSlice, function* ({ param }) {
      const { data } = yield* call(services.getDepartments, param);
      const { result: listPhongBan, listDonVi } = data;
      yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listPhongBan, listDonVi }));
    }),
  ),
  latest(
    actions.getDataCreateAddDonVi,
    sliceWorker(AutoRewardSlice, function* ({ param }) {
      const { data } = yield* call(services.getUnits, param);
      yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listDonVi: data.result }));
    }),
  ),
  send(
    actions.postDataCreateAddCaNhan,
    sliceWorker(
      AutoRewardSlice,
      handOver(({ param }) => services.addPerson(param)),
    ),
  ),
  send(
    actions.postDataCreateAddPhongBan,
    sliceWorker(
      AutoRewardSlice,
      handOver(({ param }) => services.addDepartment(param)),
    ),
  ),
  send(
    actions.postDataCreateAddDonVi,
    sliceWorker(
      AutoRewardSlice,
      handOver(({ param }) => services.addUnit(param)),
    ),
  ),
];
