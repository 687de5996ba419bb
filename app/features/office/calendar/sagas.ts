/*
 * Connects the calendar's actions to the workers that load, send and save its data. Several
 * loaders put their answer into the calendar state through `updateCalendarState` and then hand it
 * to the caller's `onSuccess`; personal calendars, users and rooms go to the caller alone. Users,
 * booking units and rooms can also be answered from copies on the phone. Failures without such an
 * answer are thrown on to the worker around the generator.
 */
import type { SagaGenerator } from 'typed-redux-saga';

import { isNetworkError } from '@/services/normalizeError';
import { restoreRaw } from '@/services/response/rawValues';
import { call, optional, put, select } from '@/store/effects';
import type { PhoneCopy } from '@/store/phoneCopy';
import { creates, deletes, every, latest, updates, type WatcherList } from '@/store/watchers';
import { backgroundWorker, globalWorker, invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import { getAllInvites } from '../../main/home/requests';
import * as actions from './actions';
import { roomCopies, storedInvites, unitCopy } from './copies';
import { submitCreate, submitDelete, submitUpdate } from './entryWorkers';
import { changeFilter, getConfig, getHolidays, getListCalendar } from './listWorkers';
import * as requests from './requests';
import { CalendarDetailSlice, CalendarSlice } from './slice';
import type { PositionItem } from './types';
import { joinUnsent, sendUnsent } from './unsent';

/** Returns the loaded data or, without a network, the last copy on the phone. */
function* orCopy<T>(copy: PhoneCopy<T>, load: () => Promise<{ data: T }>): SagaGenerator<T> {
  try {
    const { data } = yield* call(load);
    yield* call(copy.keep, data);
    return data;
  } catch (failure) {
    // Only a network error lets the copy be read; with another failure, such as a refusal by the
    // server, `held` stays undefined and the failure is thrown on. An empty list that was kept
    // still counts as a copy.
    const held = isNetworkError(failure) ? yield* call(copy.get) : undefined;
    if (held === undefined) throw failure;
    return held;
  }
}

/**
 * `restoreRaw` keeps null in `donViID_Cha`: positions at the top have no parent unit, which isn't the same as
 * 0.
 */
const followed = (list: PositionItem[]) =>
  list
    .filter(({ isTheoDoi }) => isTheoDoi)
    .map(position => {
      // Just the two ids are compared and sent, so a change in another field of a position doesn't
      // count as a change of what is followed.
      const { chucVuID, donViID_Cha } = restoreRaw(position);
      return { chucVuID, donViID_Cha };
    });

export const CalendarSagas: WatcherList = [
  latest(
    actions.getDonViPhongBanNghiepVu,
    backgroundWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data } = yield* call(requests.getUnits);
      const lists = { lstDV: data.lst_donvi, lstPB: data.lst_phongban };
      yield* put(actions.updateCalendarState(lists));
      invokeCallback(onSuccess, lists);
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
      // Sending comes before the reload, so that the new list can hold what was just sent. The
      // state is read afterwards, as `offline` and `search` may change while the sending runs.
      yield* sendUnsent();
      const { offline, search } = yield* select(state => state.CalendarReducer);
      if (offline) yield* put(actions.getListCalendarsV2(false, search));
    }),
  ),
  latest(
    actions.loadListChucVuPhongBan,
    backgroundWorker(CalendarSlice, function* ({ onSuccess }) {
      const { data: listPositions } = yield* call(requests.getPositions);
      yield* put(actions.updateCalendarState({ listPositions }));
      invokeCallback(onSuccess, listPositions);
    }),
  ),
  updates(
    actions.updateListChucVuPhongBanTheoDoi,
    sliceWorker(CalendarSlice, function* ({ list, onSuccess }) {
      const { listPositions } = yield* select(state => state.CalendarReducer);
      const chosen = followed(list);
      // The comparison depends on the order of the positions, too. With 2 of 5 marked, two pairs
      // of ids are sent; with all 5 marked, an empty list. If the request fails, the generator
      // stops here and the state keeps the old marks.
      if (JSON.stringify(chosen) !== JSON.stringify(followed(listPositions)))
        yield* call(requests.followPositions, chosen.length === list.length ? [] : chosen);
      // To follow nobody is to follow all: the server takes an empty list for that.
      const marked = chosen.length ? list : list.map(position => ({ ...position, isTheoDoi: true }));
      yield* put(actions.updateCalendarState({ listPositions: marked }));
      invokeCallback(onSuccess, marked);
    }),
  ),
  every(
    actions.loadUserCalendar,
    globalWorker(function* ({ onSuccess, ...query }) {
      const { data } = yield* call(requests.getPersonal, query);
      invokeCallback(onSuccess, yield* joinUnsent(data, query.userID));
    }),
  ),

  latest(
    actions.getListUsersGiaoViec,
    backgroundWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      try {
        const { data } = yield* call(getAllInvites);
        invokeCallback(onSuccess, data);
        yield* optional(call(storedInvites.set, data));
      } catch (failure) {
        // Unlike in `orCopy`, any kind of failure leads here, and an empty stored list counts as
        // having none.
        const held = yield* call(storedInvites.get);
        if (!held.length) throw failure;
        invokeCallback(onSuccess, held);
      }
    }),
  ),
  creates(actions.submitCreate, submitCreate),
  updates(actions.submitUpdate, submitUpdate),
  deletes(actions.submitDelete, submitDelete),
  latest(
    actions.loadListDonViCha,
    backgroundWorker(CalendarDetailSlice, function* ({ onSuccess }) {
      const { listDonViCha: held } = yield* select(state => state.CalendarReducer);
      // Units already in the state answer at once, without a request. An empty list isn't taken as
      // an answer, so the next call loads again.
      if (held.length) return invokeCallback(onSuccess, held);
      const listDonViCha = yield* orCopy(unitCopy, requests.getBookingUnits);
      yield* put(actions.updateCalendarState({ listDonViCha }));
      invokeCallback(onSuccess, listDonViCha);
    }),
  ),
  latest(
    actions.loadListRooms,
    backgroundWorker(CalendarDetailSlice, function* ({ onSuccess, ...query }) {
      // The copy is picked by `donViID`, so rooms kept for one unit aren't offered for another.
      invokeCallback(onSuccess, yield* orCopy(roomCopies(query.donViID), () => requests.getRooms(query)));
    }),
  ),
];
