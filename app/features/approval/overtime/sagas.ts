import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { OTDetailSlice, OTListSlice } from './slice';

export const OvertimeSagas: WatcherList = [
  latest(
    actions.loadOTListBranch,
    sliceWorker(
      OTListSlice,
      handOver(() => services.getBranches()),
    ),
  ),
  latest(
    actions.loadOTListData,
    sliceWorker(
      OTListSlice,
      handOver(({ onSuccess: _, ...filter }) => services.getList(filter)),
    ),
  ),
  latest(
    actions.getOTDetail,
    sliceWorker(
      OTDetailSlice,
      handOver(({ idThemGio }) => services.getDetail(idThemGio)),
    ),
  ),
  latest(
    actions.loadOTDepartments,
    sliceWorker(
      OTDetailSlice,
      handOver(({ donViID }) => services.getDepartments(donViID)),
    ),
  ),
  send(
    actions.createOTDetail,
    sliceWorker(OTDetailSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.create, data);
      answer(onSuccess, reply.data.idThemGio);
    }),
  ),
  send(
    actions.updateOTDetail,
    sliceWorker(OTDetailSlice, function* ({ idThemGio, data, onSuccess }) {
      yield* call(services.update, idThemGio, data);
      answer(onSuccess);
    }),
  ),
  send(
    actions.updateOTDetailStatus,
    sliceWorker(OTDetailSlice, function* ({ idThemGio, trangThai, onSuccess }) {
      yield* call(services.updateStatus, idThemGio, trangThai);
      answer(onSuccess);
    }),
  ),
  send(
    actions.acceptOTDetail,
    sliceWorker(OTDetailSlice, function* ({ idThemGio, onSuccess }) {
      yield* call(services.accept, idThemGio);
      answer(onSuccess);
    }),
  ),
  send(
    actions.addDepartment,
    sliceWorker(OTDetailSlice, function* ({ data, onSuccess }) {
      yield* call(services.addDepartment, data);
      answer(onSuccess);
    }),
  ),
  send(
    actions.updateDepartment,
    sliceWorker(OTDetailSlice, function* ({ data, onSuccess }) {
      yield* call(services.updateDepartment, data);
      answer(onSuccess);
    }),
  ),
  send(
    actions.deleteDepartment,
    sliceWorker(OTDetailSlice, function* ({ idThemGio, phongBanID, onSuccess }) {
      yield* call(services.deleteDepartment, idThemGio, phongBanID);
      answer(onSuccess);
    }),
  ),
];
