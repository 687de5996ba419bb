import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AutoRewardSlice } from './slice';
import * as T from './types';

const PAGE = 30;

const getListKhenThuongTuDong = sliceWorker<typeof actions.getListKhenThuongTuDong>(
  AutoRewardSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.KhenThuong_TuDong_Reducer.listKhenThuong);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    const listKhenThuong = appendPage(held, data.result, loadMore, run => run.id_Kttd, PAGE);
    yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listKhenThuong }));
  },
);

const getKhenThuongTuDongDetail = sliceWorker<typeof actions.getKhenThuongTuDongDetail>(
  AutoRewardSlice,
  function* ({ param, onSuccess }) {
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
  },
);

/** The screen hears of it when the slice is at rest again. */
const decide = (send: typeof services.approve) =>
  sliceWorker<typeof actions.putPheDuyetKhenThuongTuDong>(AutoRewardSlice, function* ({ param, onSuccess }) {
    const { data } = yield* call(send, param);
    yield* put(actions.khenThuongTuDongReceivedDataSuccess());
    answer(onSuccess, data);
  });

const getDataCreateAddCaNhan = sliceWorker<typeof actions.getDataCreateAddCaNhan>(
  AutoRewardSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getPersons, param);
    const { result: listCaNhan, listPhongBan, listDonVi } = data;
    yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listCaNhan, listPhongBan, listDonVi }));
  },
);

const getDataCreateAddPhongBan = sliceWorker<typeof actions.getDataCreateAddPhongBan>(
  AutoRewardSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getDepartments, param);
    const { result: listPhongBan, listDonVi } = data;
    yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listPhongBan, listDonVi }));
  },
);

const getDataCreateAddDonVi = sliceWorker<typeof actions.getDataCreateAddDonVi>(
  AutoRewardSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getUnits, param);
    yield* put(actions.khenThuongTuDongReceivedDataSuccess({ listDonVi: data.result }));
  },
);

const add = (send: typeof services.addPerson) =>
  sliceWorker<typeof actions.postDataCreateAddCaNhan>(AutoRewardSlice, function* ({ param, onSuccess }) {
    const { data } = yield* call(send, param);
    answer(onSuccess, data);
  });

export const AutoRewardSagas: WatcherList = [
  latest(T.GET_LIST_KHEN_THUONG_TU_DONG, getListKhenThuongTuDong),
  latest(T.GET_KHEN_THUONG_TU_DONG_DETAIL, getKhenThuongTuDongDetail),
  first(T.PUT_PHE_DUYET_KHEN_THUONG_TU_DONG, decide(services.approve)),
  first(T.PUT_HUY_DUYET_KHEN_THUONG_TU_DONG, decide(services.cancel)),
  latest(T.GET_DATA_CREATE_ADD_CA_NHAN, getDataCreateAddCaNhan),
  latest(T.GET_DATA_CREATE_ADD_PHONG_BAN, getDataCreateAddPhongBan),
  latest(T.GET_DATA_CREATE_ADD_DON_VI, getDataCreateAddDonVi),
  first(T.POST_DATA_CREATE_ADD_CA_NHAN, add(services.addPerson)),
  first(T.POST_DATA_CREATE_ADD_PHONG_BAN, add(services.addDepartment)),
  first(T.POST_DATA_CREATE_ADD_DON_VI, add(services.addUnit)),
];
