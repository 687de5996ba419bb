import { call } from '@/store/effects';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { OTDetailSlice, OTListSlice } from './slice';
import * as T from './types';

const loadBranch = sliceWorker<typeof actions.loadOTListBranch>(OTListSlice, function* ({ onSuccess }) {
  const { data } = yield* call(services.getBranches);
  answer(onSuccess, data);
});

const loadData = sliceWorker<typeof actions.loadOTListData>(
  OTListSlice,
  function* ({ onSuccess, ...filter }) {
    const { data } = yield* call(services.getList, filter);
    answer(onSuccess, data);
  },
);

const getDetails = sliceWorker<typeof actions.getOTDetail>(
  OTDetailSlice,
  function* ({ idThemGio, onSuccess }) {
    const { data } = yield* call(services.getDetail, idThemGio);
    answer(onSuccess, data);
  },
);

const loadDepartments = sliceWorker<typeof actions.loadOTDepartments>(
  OTDetailSlice,
  function* ({ donViID, onSuccess }) {
    const { data } = yield* call(services.getDepartments, donViID);
    answer(onSuccess, data);
  },
);

const create = sliceWorker<typeof actions.createOTDetail>(OTDetailSlice, function* ({ data, onSuccess }) {
  const reply = yield* call(services.create, data);
  answer(onSuccess, reply.data.idThemGio);
});

const update = sliceWorker<typeof actions.updateOTDetail>(
  OTDetailSlice,
  function* ({ idThemGio, data, onSuccess }) {
    yield* call(services.update, idThemGio, data);
    answer(onSuccess);
  },
);

const updateStatus = sliceWorker<typeof actions.updateOTDetailStatus>(
  OTDetailSlice,
  function* ({ idThemGio, trangThai, onSuccess }) {
    yield* call(services.updateStatus, idThemGio, trangThai);
    answer(onSuccess);
  },
);

const accept = sliceWorker<typeof actions.acceptOTDetail>(
  OTDetailSlice,
  function* ({ idThemGio, onSuccess }) {
    yield* call(services.accept, idThemGio);
    answer(onSuccess);
  },
);

const addDepartment = sliceWorker<typeof actions.addDepartment>(
  OTDetailSlice,
  function* ({ data, onSuccess }) {
    yield* call(services.addDepartment, data);
    answer(onSuccess);
  },
);

const updateDepartment = sliceWorker<typeof actions.updateDepartment>(
  OTDetailSlice,
  function* ({ data, onSuccess }) {
    yield* call(services.updateDepartment, data);
    answer(onSuccess);
  },
);

const deleteDepartment = sliceWorker<typeof actions.deleteDepartment>(
  OTDetailSlice,
  function* ({ idThemGio, phongBanID, onSuccess }) {
    yield* call(services.deleteDepartment, idThemGio, phongBanID);
    answer(onSuccess);
  },
);

export const OvertimeSagas: WatcherList = [
  latest(T.OT_LIST_GET_LIST_BRANCH, loadBranch),
  latest(T.OT_LIST_GET_LIST_DATA, loadData),
  latest(T.OT_DETAIL_GET_DETAIL, getDetails),
  latest(T.OT_DETAIL_GET_LIST_DEPARTMENT, loadDepartments),
  first(T.OT_DETAIL_SUBMIT_CREATE, create),
  first(T.OT_DETAIL_SUBMIT_UPDATE, update),
  first(T.OT_DETAIL_UPDATE_STATUS, updateStatus),
  first(T.OT_DETAIL_SUBMIT_ACCEPT, accept),
  first(T.OT_DETAIL_ADD_DEPARTMENT, addDepartment),
  first(T.OT_DETAIL_UPDATE_DEPARTMENT, updateDepartment),
  first(T.OT_DETAIL_DELETE_DEPARTMENT, deleteDepartment),
];
