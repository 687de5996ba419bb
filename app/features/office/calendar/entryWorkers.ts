/*
 * Workers that create, update and delete calendar entries through the queues of `./unsent`.
 * Creating and updating both build an entry that carries its save record in `pendingSave` and hand
 * it to `store`, which posts it and lists it if it has to wait. Deleting posts for an entry with a
 * known ID and withdraws one without; either way the entry leaves the lists before `onSuccess` is
 * called.
 */
import type { PayloadOf } from '@/store/actions';
import { call, select } from '@/store/effects';
import { invokeCallback, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import { savedFields } from './form';
import { leaveLists } from './leaveLists';
import { CalendarDetailSlice } from './slice';
import { knownId } from './tries';
import type { CalendarPerson, UnsentEntry } from './types';
import { changes, deletions, showEntry, unsentImages, withdraw } from './unsent';
import { isSameEntry } from './weekList';

function* me() {
  const { user = {} } = yield* select(state => state.AuthReducer);
  const { userID = 0, maNS, maNS_ID, hoDem, ten, tenChucVu, avatarUrl, chucVuID } = user;
  const person: CalendarPerson = {
    userID,
    maNS,
    maNS_ID,
    tenChucVu,
    avatarUrl,
    chucVuID,
    hoTen: `${hoDem} ${ten}`,
  };
  return { person, phongBanID: user.phongBanID, donViID: user.donviID };
}

/** Sends an entry; without network it waits on the phone, and is listed all the same. */
function* store(item: UnsentEntry, onSuccess: PayloadOf<typeof actions.submitCreate>['onSuccess']) {
  // If `post` throws, neither the list nor `onSuccess` is reached. Otherwise the callback gets the
  // waiting entry or the server's reply, so its argument has two possible shapes.
  const sent = yield* changes.post(item);
  if ('waits' in sent) yield* showEntry(sent.waits);
  invokeCallback(onSuccess, 'waits' in sent ? sent.waits : sent.reply);
}

export const submitCreate = sliceWorker(
  CalendarDetailSlice,
  function* ({ calendar: saved, onSuccess }: PayloadOf<typeof actions.submitCreate>) {
    const { person, ...places } = yield* me();
    const entry: UnsentEntry = {
      nguoiTao_ID: person.userID,
      idLich: null,
      id: null,
      localID: saved.localID,
      hoanThanh: false,
      ghiChu: '',
      ...savedFields(saved),
      ...places,
      loai: 0,
      userCreate: person,
      userThucHien: person,
      source: 'mobile',
      isCreate: true,
      pendingSave: saved,
    };
    yield* store(entry, onSuccess);
  },
);

export const submitUpdate = sliceWorker(
  CalendarDetailSlice,
  function* ({ calendar, onSuccess }: PayloadOf<typeof actions.submitUpdate>) {
    // The ID is looked up from `id` and `localID` together, and it is put after the spreads below
    // so that it replaces whatever `calendar` held.
    const id = yield* call(knownId, calendar);
    const saved = { ...calendar.pendingSave, images: yield* unsentImages(calendar) };
    // placeholder
    yield* store({ ...calendar, ...savedFields(saved), id, idLich: id, pendingSave: saved }, onSuccess);
  },
);

type Deletion = PayloadOf<typeof actions.submitDelete>;

export const submitDelete = sliceWorker(
  CalendarDetailSlice,
  function* ({ id: asked, localID, onSuccess }: Deletion) {
    const entry = { id: yield* call(knownId, { id: asked, localID }), localID };
    if (entry.id) {
      // Posted before the queued changes are dropped: if posting throws, those changes are still
      // there.
      yield* deletions.post(entry.id);
      // Drops queued changes of the deleted entry.
      yield* call(changes.drop, (other: UnsentEntry) => isSameEntry(other, entry));
    } else yield* withdraw(localID);
    yield* leaveLists(entry);
    invokeCallback(onSuccess);
  },
);
