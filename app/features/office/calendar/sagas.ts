import type { SagaGenerator } from 'typed-redux-saga';

import { isOffline } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import type { PhoneCopy } from '@/store/phoneCopy';
import { every, latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker, handOver, quietWorker, sliceWorker } from '@/store/workers';

import { getAllInvites } from '../../main/home/services';
import * as actions from './actions';
import { roomCopies, storedInvites, unitCopy } from './copies';
import { submitCreate, submitDelete, submitUpdate } from './entryWorkers';
import { changeFilter, deleteItem, getConfig, getHolidays, getListCalendar, saveConfig } from './listWorkers';
import * as services from './services';
import { CalendarDetailSlice, CalendarSlice } from './slice';
import type { PositionItem } from './types';
import { joinUnsent, sendUnsent } from './unsent';

/** What is loaded; without network, what was the last time. */
function* orCopy<T>(copy: PhoneCopy<T>, load: () => Promise<{ data: T }>): SagaGenerator<T> {
  try {
    const { data } = yield* call(load);
    yield* call(copy.keep, data);
    return data;
  } catch (failure) {
    const held = isOffline(failure) ? yield* call(copy.get) : undefined;
    if (held === undefined) throw failure;
    return held;
  }
}

const followed = (list: PositionItem[]) =>
  list.filter(({ isTheoDoi }) => isTheoDoi).map(({ chucVuID, donViID_Cha }) => ({ chucVuID, donViID_Cha }));

export const CalendarSagas: WatcherList = [
  latest(
    actions.getDonViPhongBanNghiepVu,
    asideWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data } = yield* call(services.getUnits);
      const lists = { lstDV: data.lst_donvi, lstPB: data.lst_phongban };
      yield* put(actions.updateCalendarState(lists));
      answer(onSuccess, lists);
    }),
  ),
  latest(actions.changeFilter, changeFilter),
  latest(actions.changeFilterV2, changeFilter),
  send(actions.deleteCalendar, deleteItem),
  latest(actions.getCalendarConfig, getConfig),
  latest(
    actions.saveCalendarConfig,
    quietWorker(function* ({ onSuccess, ...config }) {
      yield* saveConfig(config);
      answer(onSuccess);
    }),
  ),
  latest(actions.getListHolidays, getHolidays),
  every(actions.getListCalendarsV2, getListCalendar),
  every(
    actions.syncCalendarOffline,
    quietWorker(function* () {
      // The first report of a connection comes before the sign-in.
      if (!(yield* select(state => state.AuthReducer)).token) return;
      yield* sendUnsent();
      const { offline, search } = yield* select(state => state.CalendarReducer);
      if (offline) yield* put(actions.getListCalendarsV2(false, search));
    }),
  ),
  latest(
    actions.loadReportChuaNhap2Tuan,
    globalWorker(handOver(({ tuan, nam }) => services.getReport(tuan, nam))),
  ),
  latest(
    actions.loadListChucVuPhongBan,
    asideWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data: listPositions } = yield* call(services.getPositions);
      yield* put(actions.updateCalendarState({ listPositions }));
      answer(onSuccess, listPositions);
    }),
  ),
  send(
    actions.updateListChucVuPhongBanTheoDoi,
    sliceWorker(CalendarSlice, function* ({ list, onSuccess }) {
      const { listPositions } = yield* select(state => state.CalendarReducer);
      const chosen = followed(list);
      if (JSON.stringify(chosen) !== JSON.stringify(followed(listPositions)))
        yield* call(services.followPositions, chosen.length === list.length ? [] : chosen);
      // To follow nobody is to follow all: the server takes an empty list for that.
      const marked = chosen.length ? list : list.map(position => ({ ...position, isTheoDoi: true }));
      yield* put(actions.updateCalendarState({ listPositions: marked }));
      answer(onSuccess, marked);
    }),
  ),
  every(
    actions.loadUserCalendar,
    globalWorker(function* ({ onSuccess, ...query }) {
      const { data } = yield* call(services.getPersonal, query);
      answer(onSuccess, yield* joinUnsent(data, query.userID));
    }),
  ),

  latest(
    actions.getListUsersGiaoViec,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      try {
        const { data } = yield* call(getAllInvites);
        answer(onSuccess, data ?? []);
        yield* call(storedInvites.set, data ?? []);
      } catch (failure) {
        const held = yield* call(storedInvites.get);
        if (!held.length) throw failure;
        answer(onSuccess, held);
      }
    }),
  ),
  latest(
    actions.getListInvites,
    asideWorker(
      CalendarDetailSlice,
      handOver(({ id }) => services.getInvites(id)),
    ),
  ),
  latest(
    actions.getCalendarRoom,
    asideWorker(
      CalendarDetailSlice,
      handOver(({ id }) => services.getRoom(id)),
    ),
  ),
  latest(
    actions.getCalendarImages,
    asideWorker(
      CalendarDetailSlice,
      handOver(({ id }) => services.getImages(id)),
    ),
  ),
  send(
    actions.addCalendarImages,
    asideWorker(CalendarDetailSlice, function* ({ id, images, onSuccess }) {
      if (!images.length) return;
      const { data } = yield* call(services.addImages, id, images);
      answer(onSuccess, data?.images ?? images);
    }),
  ),
  send(
    actions.deleteCalendarImage,
    sliceWorker(
      CalendarDetailSlice,
      handOver(({ id, imageID }) => services.deleteImage(id, imageID)),
    ),
  ),
  latest(
    actions.getCalendarDetail,
    sliceWorker(
      CalendarDetailSlice,
      handOver(({ id }) => services.getDetail(id)),
    ),
  ),
  send(actions.submitCreate, submitCreate),
  send(actions.submitUpdate, submitUpdate),
  send(actions.submitDelete, submitDelete),
  latest(
    actions.loadListDonViCha,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      const { listDonViCha: held } = yield* select(state => state.CalendarReducer);
      if (held.length) return answer(onSuccess, held);
      const listDonViCha = yield* orCopy(unitCopy, services.getBookingUnits);
      yield* put(actions.updateCalendarState({ listDonViCha }));
      answer(onSuccess, listDonViCha);
    }),
  ),
  latest(
    actions.loadListRooms,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess, ...query }) {
      answer(onSuccess, yield* orCopy(roomCopies(query.donViID), () => services.getRooms(query)));
    }),
  ),
];
