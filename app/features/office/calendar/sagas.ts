import type { SagaGenerator } from 'typed-redux-saga';

import { isOffline } from '@/services/normalizeError';
import { asCame } from '@/store/asCame';
import { call, put, select } from '@/store/effects';
import type { PhoneCopy } from '@/store/phoneCopy';
import { adds, deletes, every, latest, sets, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker, quietWorker, sliceWorker } from '@/store/workers';

import { getAllInvites } from '../../main/home/requests';
import * as actions from './actions';
import { roomCopies, storedInvites, unitCopy } from './copies';
import { submitCreate, submitDelete, submitUpdate } from './entryWorkers';
import { changeFilter, getConfig, getHolidays, getListCalendar } from './listWorkers';
import * as requests from './requests';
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

/** Those at the top have no unit above them: null, which isn't 0. */
const followed = (list: PositionItem[]) =>
  list
    .filter(({ isTheoDoi }) => isTheoDoi)
    .map(position => {
      const { chucVuID, donViID_Cha } = asCame(position);
      return { chucVuID, donViID_Cha };
    });

export const CalendarSagas: WatcherList = [
  latest(
    actions.getDonViPhongBanNghiepVu,
    asideWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data } = yield* call(requests.getUnits);
      const lists = { lstDV: data.lst_donvi, lstPB: data.lst_phongban };
      yield* put(actions.updateCalendarState(lists));
      answer(onSuccess, lists);
    }),
  ),
  latest(actions.changeFilterV2, changeFilter),
  latest(actions.getCalendarConfig, getConfig),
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
    actions.loadListChucVuPhongBan,
    asideWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data: listPositions } = yield* call(requests.getPositions);
      yield* put(actions.updateCalendarState({ listPositions }));
      answer(onSuccess, listPositions);
    }),
  ),
  sets(
    actions.updateListChucVuPhongBanTheoDoi,
    sliceWorker(CalendarSlice, function* ({ list, onSuccess }) {
      const { listPositions } = yield* select(state => state.CalendarReducer);
      const chosen = followed(list);
      if (JSON.stringify(chosen) !== JSON.stringify(followed(listPositions)))
        yield* call(requests.followPositions, chosen.length === list.length ? [] : chosen);
      // To follow nobody is to follow all: the server takes an empty list for that.
      const marked = chosen.length ? list : list.map(position => ({ ...position, isTheoDoi: true }));
      yield* put(actions.updateCalendarState({ listPositions: marked }));
      answer(onSuccess, marked);
    }),
  ),
  every(
    actions.loadUserCalendar,
    globalWorker(function* ({ onSuccess, ...query }) {
      const { data } = yield* call(requests.getPersonal, query);
      answer(onSuccess, yield* joinUnsent(data, query.userID));
    }),
  ),

  latest(
    actions.getListUsersGiaoViec,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      try {
        const { data } = yield* call(getAllInvites);
        answer(onSuccess, data);
        yield* call(storedInvites.set, data);
      } catch (failure) {
        const held = yield* call(storedInvites.get);
        if (!held.length) throw failure;
        answer(onSuccess, held);
      }
    }),
  ),
  adds(actions.submitCreate, submitCreate),
  sets(actions.submitUpdate, submitUpdate),
  deletes(actions.submitDelete, submitDelete),
  latest(
    actions.loadListDonViCha,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      const { listDonViCha: held } = yield* select(state => state.CalendarReducer);
      if (held.length) return answer(onSuccess, held);
      const listDonViCha = yield* orCopy(unitCopy, requests.getBookingUnits);
      yield* put(actions.updateCalendarState({ listDonViCha }));
      answer(onSuccess, listDonViCha);
    }),
  ),
  latest(
    actions.loadListRooms,
    asideWorker(CalendarDetailSlice, function* ({ onSuccess, ...query }) {
      answer(onSuccess, yield* orCopy(roomCopies(query.donViID), () => requests.getRooms(query)));
    }),
  ),
];
