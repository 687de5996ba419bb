/*
 * Drives the calendar and to-do actions through the app's store against the test back end, and
 * checks what the user sees, what still waits to be sent and what the server holds. A typical test
 * makes a route fail with `fault`, dispatches some changes, lifts the fault and lets `sync` send
 * the queue. `titles` reads the store, `queued` reads the phone's storage, and `onServer` loads
 * the list again before it reads it. The same user signs in before each test and signs out after
 * it, while `told` and `lastLocalID` live on from one test to the next.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { startFeatures } from '@/features';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';
import dayjs, { formatDate } from '@/utils/dates';

import { fault, holding, until, withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getListTodoDelivered, submitUpdateTodo, updateListTodoState } from '../todo/actions';
import { askTodo, submitCreateChildTodo } from '../todo/requests';
import { formOf, newJob, newTodo } from '../todo/rules';
import * as actions from './actions';
import * as requests from './requests';
import { firstFilter, updateCalendarState } from './slice';
import type { CalendarEntry, CalendarImage, CalendarSaveRecord } from './types';
import { holdsUnsent } from './unsent';

withBackEnd();
beforeAll(startFeatures);

/**
 * Routes as `fault` takes them: the method, then the path with `:id` in place of a number, so that
 * a test can break a route before the entry has an id.
 */
const POST = 'POST /zund/api/calendar';
const PUT = 'PUT /zund/api/calendar/:id';
const DELETE = 'DELETE /zund/api/calendar/:id';

/**
 * Must be the id of the account that `beforeEach` signs in, as `titles` and `onServer` pick the
 * user's entries by it.
 */
const USER = 5102;
/**
 * Reads the store anew at each call. A value taken out of it, such as `results`, stays as it was
 * then and can be compared with a later state.
 */
const state = () => AppStore.getState().CalendarReducer;
/** The user's own entries, as the week list shows them. */
const titles = () =>
  state()
    .calendars.flatMap(({ userID, calendars }) => (userID === USER ? calendars : []))
    .filter(({ nguoiTao_ID }) => nguoiTao_ID === USER)
    .map(({ tenCongViec }) => tenCongViec);
/**
 * Goes past the store to what is written on the phone. A key that was never written counts as an
 * empty queue.
 */
const queued = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? '[]');

/**
 * A full hour tomorrow: `at(14)` is tomorrow at 14:00. The entries thus lie ahead at whatever time
 * of day the tests run.
 */
const at = (hour: number) => dayjs().add(1, 'day').startOf('day').hour(hour).format('DD/MM/YYYY HH:mm');
/**
 * Never reset, so that no two records share a number, the first being 1,000,001. Entries without
 * an id are told apart by it.
 */
let lastLocalID = 1_000_000;
/**
 * `more` is spread last and wins over every default, `localID` included. A record made from an
 * earlier `pendingSave` therefore keeps its old number, although a new one is drawn each time.
 */
const record = (tenViec: string, more: Partial<CalendarSaveRecord> = {}): CalendarSaveRecord => ({
  id: null,
  localID: ++lastLocalID,
  tenViec,
  diaChi: '',
  ghiChu: '',
  batDau: at(9),
  ketThuc: at(10),
  thongBao1: null,
  thongBao2: null,
  hoanThanh: null,
  lapLai: 0,
  ketThucLapLai: null,
  invites: [],
  roomID: null,
  images: [],
  ...more,
});
/**
 * Returns the entry that the action hands to its callback. It depends on the callback having run
 * by the time the action ends; otherwise the result is undefined in spite of its type.
 */
const create = async (calendar: CalendarSaveRecord) => {
  let entry: CalendarEntry | undefined;
  await dispatchAndWait(actions.submitCreate(calendar, made => (entry = made)));
  return entry!;
};
/**
 * Builds the record from blank defaults, not from `entry`. Callers therefore spread the former
 * `pendingSave` first and put their changes after it; a field left out of both falls back to its
 * default, and the title to an empty one.
 */
const update = (entry: CalendarEntry, changed: Partial<CalendarSaveRecord>) =>
  dispatchAndWait(actions.submitUpdate({ ...entry, pendingSave: record('', changed) }));
const sync = () => dispatchAndWait(actions.syncCalendarOffline());
/** The user's entries on the server. */
const onServer = async (): Promise<CalendarEntry[]> => {
  // Uses the app's own list action, so `titles` shows the reloaded list afterwards. Only entries
  // within the filter's weeks can be found this way.
  await dispatchAndWait(actions.getListCalendarsV2());
  const { results } = state().calendar;
  return results.filter(
    ({ nguoiTao_ID, userThucHien }) => nguoiTao_ID === userThucHien?.userID && nguoiTao_ID === USER,
  );
};
/** Messages that the app has shown. */
const told: unknown[] = [];
// Records each dialog and answers it at once, as nobody is there to tap a button.
AppGlobals.AlertModal = {
  show: ({ title, message, onOk, onCancel }) => {
    told.push(`${title}: ${message}`);
    // Cancel comes first, so a question is answered with no; a message that only has OK is
    // confirmed.
    (onCancel ?? onOk)?.();
  },
  hide: () => {},
  drop: () => {},
};

// Dispatching doesn't wait for the login, so the hook ends only when the action calls `resolve`.
// Without that, a test could begin with nobody signed in.
beforeEach(
  () =>
    new Promise<void>(resolve =>
      AppStore.dispatch(submitLogin({ username: 'QEL000102', password: 'demo123' }, resolve)),
    ),
);
afterEach(() => new Promise<void>(resolve => AppStore.dispatch(doLogout(resolve))));

test('an entry made, changed and deleted without network comes to the server once, and whole', async () => {
  const invitee = { maNS_ID: 421, maNS: 'QEL000421', hoTen: 'Nguyễn Hoàng Sơn', userID: 5421 };
  const photo: CalendarImage = { local: true, path: 'data:image/jpeg;base64,AAAA', filename: 'a.jpg' };
  // Given no `times`, a fault lasts until the function that `fault` returns is called. `back`
  // holds one such function for each route.
  const back = await Promise.all([POST, PUT, DELETE].map(route => fault(route, { lost: 'request' })));

  // Room, guest and photo are all set, to show below that nothing but the bare entry gets left
  // behind in the queue.
  const made = await create(record('Họp', { roomID: 5, invites: [invitee], images: [photo] }));
  const other = await create(record('Đi công tác'));
  expect(made).toMatchObject({ id: null, source: 'mobile', isCreate: true });
  expect(titles()).toEqual(['Họp', 'Đi công tác']);
  // Matched by the phone's own number: the other one has no id either.
  await update(made, { ...made.pendingSave, tenViec: 'Họp khách', batDau: at(14), ketThuc: at(15) });
  // The entry has no id yet, so its `localID` has to say which one is meant.
  await dispatchAndWait(actions.submitDelete(other.id, null, other.localID));
  expect(titles()).toEqual(['Họp khách']);
  expect(await holdsUnsent()).toBe(true);

  await Promise.all(back.map(lift => lift()));
  // Two runs at once must not send the queue twice.
  await Promise.all([sync(), sync()]);
  const [{ id }] = await onServer();
  expect(titles()).toEqual(['Họp khách']);
  expect(await holdsUnsent()).toBe(false);
  // Room, guests and photos each have a request of their own, so each is asked for separately.
  expect((await requests.askRoom(id!)).data).toMatchObject({ id: 5 });
  expect((await requests.askInvites(id!)).data).toMatchObject([{ maNS: 'QEL000421' }]);
  expect((await requests.askImages(id!)).data).toHaveLength(1);

  // The server deletes the entry, but the phone never hears of it. The next sync has to cope with
  // an entry that is already gone and still empty the queue.
  await fault(DELETE, { lost: 'reply', times: 1 });
  await dispatchAndWait(actions.submitDelete(id));
  expect(titles()).toEqual([]);
  await sync();
  expect(await onServer()).toEqual([]);
  expect(await holdsUnsent()).toBe(false);
});

test('an entry beyond the listed weeks, sent while its screen was open, is deleted on the server too', async () => {
  const back = await fault(POST, { lost: 'request' });
  // Three months ahead is outside the listed weeks, so the entry can't be found through the list
  // that `onServer` loads.
  const day = dayjs().add(3, 'month');
  const time = day.format('DD/MM/YYYY HH:mm');
  const made = await create(record('Nghỉ phép', { batDau: time, ketThuc: time }));
  await back();
  // The server now has the entry under an id, while `made` still says null, just like a screen
  // that was opened before.
  await sync();
  const inMonth = async () => {
    const told = jest.fn();
    // `month()` counts from 0, hence the 1: April is 3 in dayjs and 4 here. The pair is passed
    // twice, so that the period begins and ends in the same month.
    const month = [day.month() + 1, day.year()] as const;
    await dispatchAndWait(actions.loadUserCalendar(USER, ...month, ...month, null, told));
    // Takes the latest call only, in case the callback is called more than once.
    return told.mock.lastCall[0].map(({ tieuDe }: CalendarEntry) => tieuDe);
  };
  expect(await inMonth()).toContain('Nghỉ phép');
  // Still passes the outdated null, so the deletion has to get from the phone's number to the
  // entry on the server.
  await dispatchAndWait(actions.submitDelete(made.id, null, made.localID));
  expect(await inMonth()).not.toContain('Nghỉ phép');
});

test('saves an entry and its photos once if it is changed and resent after a lost response', async () => {
  const photo = (filename: string): CalendarImage => ({
    local: true,
    path: 'data:image/jpeg;base64,AAAA',
    filename,
  });
  // The server has saved the entry, but to the phone it looks unsent.
  await fault(POST, { lost: 'reply', times: 1 });
  const made = await create(record('Kiểm kê', { images: [photo('a.jpg')], photosBefore: 0 }));
  await fault('PUT /zund/api/calendar/:id/images', { lost: 'reply', times: 1 });
  // The first photo is sent along again with the second. As the reply to the photo request gets
  // lost too, both the entry and its photos are at risk of being saved twice.
  const images = [...made.pendingSave!.images, photo('b.jpg')];
  await update(made, { ...made.pendingSave, tenViec: 'Kiểm kê kho', images });
  await sync();
  const entries = await onServer();
  expect(entries).toMatchObject([{ tieuDe: 'Kiểm kê kho' }]);
  expect(titles()).toEqual(['Kiểm kê kho']);
  // Two stands for a.jpg and b.jpg; a resend that merely added photos would give more.
  expect((await requests.askImages(entries[0].id!)).data).toHaveLength(2);
  expect(await holdsUnsent()).toBe(false);
});

test('looks for an entry on the server before resending it after a server error', async () => {
  await fault(POST, { status: 503, times: 3 });
  const made = await create(record('Trực xưởng'));
  expect(made.pendingSave).toBeDefined();
  await sync();
  // Set only after the first sync, so that it counts the lookups of the second one alone. The spy
  // still calls the real function.
  const look = jest.spyOn(requests, 'getPersonal');
  await sync();
  expect(look).toHaveBeenCalledTimes(1);
  // The lost request was saved after all.
  await requests.create(made.pendingSave!);
  await sync();
  expect((await onServer()).filter(({ tieuDe }) => tieuDe === 'Trực xưởng')).toHaveLength(1);
  expect(await holdsUnsent()).toBe(false);
});

test('an entry whose reply got lost, and that was deleted on the phone, is deleted on the server too', async () => {
  // From here on the server has the entry, and the phone has no id for it.
  await fault(POST, { lost: 'reply', times: 1 });
  const made = await create(record('Nhập nhầm'));
  // The route fails again during the deletion, so the entry can't be cleared up at that moment.
  // Merely dropping it from the queue would leave it on the server for good.
  const back = await fault(POST, { lost: 'request' });
  await dispatchAndWait(actions.submitDelete(made.id, null, made.localID));
  await back();
  await sync();
  expect((await onServer()).map(({ tieuDe }) => tieuDe)).not.toContain('Nhập nhầm');
  expect(titles()).not.toContain('Nhập nhầm');
  expect(await holdsUnsent()).toBe(false);
});

test('tells equal entries apart, whichever requests and responses were lost', async () => {
  // Matches the beginning of the title, as one of the copies gets a longer one.
  const stored = async () => (await onServer()).filter(({ tieuDe }) => tieuDe?.startsWith('Ca đêm'));
  const lose = (lost: 'request' | 'reply') => fault(POST, { lost, times: 1 });
  const first = await create(record('Ca đêm'));
  // A copy that never arrived, one that did, and one more.
  await lose('request');
  const second = await create(record('Ca đêm'));
  await lose('reply');
  const third = await create(record('Ca đêm'));
  const fourth = await create(record('Ca đêm'));
  await update(third, { ...third.pendingSave, tenViec: 'Ca đêm thứ ba' });
  await dispatchAndWait(actions.submitDelete(second.id, null, second.localID));
  await sync();
  // Of four equal entries, the second never arrived and is deleted, the third arrived without a
  // reply and is renamed, and the first and fourth went through. The ids of those two prove that
  // the new title went to the third and to no other.
  expect((await stored()).map(({ id, tieuDe }) => [id, tieuDe])).toEqual([
    [first.id, 'Ca đêm'],
    [expect.any(Number), 'Ca đêm thứ ba'],
    [fourth.id, 'Ca đêm'],
  ]);
  expect(titles().filter(title => title?.startsWith('Ca đêm'))).toHaveLength(3);
  expect(await holdsUnsent()).toBe(false);
});

test('lets the user change and delete entries in flight, and sends that once the server responds', async () => {
  // Keeps the real functions, as the replacements below call them; calling the replaced ones would
  // recurse without end.
  const [wait, now] = [setTimeout, Date.now];
  // Shortens only waits of exactly 20,000 ms, to 100 ms. Other timers, such as the reply delay of
  // 60,000 ms, keep their length.
  const soon: any = (run: () => void, ms: number) => wait(run, ms === 20_000 ? 100 : ms);
  const patience = jest.spyOn(globalThis, 'setTimeout').mockImplementation(soon);
  const answer = await fault(POST, { replyDelay: 60_000 });
  // The elements are awaited from left to right, so the first entry is created before the second
  // is begun.
  const [kept, gone] = [await create(record('Họp chuyền')), await create(record('Họp thừa'))];
  patience.mockRestore();
  // Puts the clock 20 seconds ahead, as if the shortened waits had lasted their full time. `now`
  // remains the real clock, so the measurement below isn't shifted.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 20_000);
  const begun = now();
  await update(kept, { ...kept.pendingSave, tenViec: 'Họp chuyền 5' });
  await dispatchAndWait(actions.submitDelete(gone.id, null, gone.localID));
  // Neither the change nor the deletion may wait for the reply that is still held back.
  expect(now() - begun).toBeLessThan(5000);
  clock.mockRestore();
  expect(titles()).toContain('Họp chuyền 5');

  await answer();
  // No `sync` is called here: the arriving response itself has to set off the sending of what was
  // queued, so the test polls until nothing is left.
  await until(async () => !(await holdsUnsent()));
  const meetings = (await onServer()).filter(({ tieuDe }) => tieuDe?.startsWith('Họp'));
  expect(meetings.map(({ tieuDe }) => tieuDe)).toEqual(['Họp chuyền 5']);
});

test('keeps time and guests that were changed elsewhere when a title corrected offline is sent', async () => {
  const guest = { maNS_ID: 421, maNS: 'QEL000421', hoTen: 'Nguyễn Hoàng Sơn' };
  const made = await create(record('Họp khách'));
  await fault(PUT, { lost: 'request', times: 1 });
  // `changed` names the title alone, although the record holds all the other fields too, with
  // their old values.
  await update(made, { ...made.pendingSave, tenViec: 'Họp khách Nhật', changed: ['title'] });
  // Sent past the store, as another device would do it, so the phone knows nothing of the new time
  // and guest.
  const elsewhere = record('Họp khách', { batDau: at(14), ketThuc: at(15), invites: [guest] });
  await requests.update(made.id!, elsewhere);
  await sync();
  const entry = (await onServer()).find(({ id }) => id === made.id);
  expect(entry?.tieuDe).toBe('Họp khách Nhật');
  expect((await requests.askInvites(made.id!)).data).toMatchObject([{ hoTen: guest.hoTen }]);
  // The record on the phone still says 09:00; had it been sent whole, that would have replaced
  // 14:00.
  expect(formatDate(entry?.thoiGianBatDau, 'HH:mm')).toBe('14:00');
});

test('keeps guests who were invited elsewhere while the title was being corrected', async () => {
  const guest = { maNS_ID: 421, maNS: 'QEL000421', hoTen: 'Nguyễn Hoàng Sơn' };
  const made = await create(record('Họp khách'));
  await requests.update(made.id!, record('Họp khách', { invites: [guest] }));
  // Nothing fails this time: the change goes out at once, but from a copy that is older than the
  // invitation.
  await update(made, { ...made.pendingSave, tenViec: 'Họp khách Nhật', changed: ['title'] });
  expect((await requests.askInvites(made.id!)).data).toMatchObject([{ hoTen: guest.hoTen }]);
});

test('drops an entry that is rejected at once, and keeps one rejected later until it can be sent', async () => {
  // Counted first, so that entries already on the server don't matter.
  const entries = (await onServer()).length;
  await create(record('Hai', { roomID: 999 }));
  expect(await holdsUnsent()).toBe(false);

  // This time the request gets lost, so the rejection only comes during a later sync, when the
  // form is no longer open.
  const back = await fault(POST, { lost: 'request' });
  const made = await create(record('Ba', { roomID: 999 }));
  await back();
  await sync();
  await sync();
  // Compares everything told so far, so the tests above must not have caused any message. Two
  // syncs have run, yet the rejection of "Ba" is told once.
  expect(told).toEqual([
    'ROOM_404: Không tìm thấy phòng họp',
    'Chưa gửi được lịch "Ba": Không tìm thấy phòng họp',
  ]);
  expect(await onServer()).toHaveLength(entries);
  expect(titles()).toContain('Ba');

  await update(made, { ...made.pendingSave, roomID: 6 });
  expect(await holdsUnsent()).toBe(false);
  // One more than before: "Ba" with its new room. "Hai" was dropped and is not sent later.
  expect(await onServer()).toHaveLength(entries + 1);
});

test('keeps an entry that this version of the app can’t send, and tells the user once', async () => {
  // Leaves out `images` to get a record of a shape that can't be sent.
  const { images: _, ...pendingSave } = record('Bốn');
  const left = { id: null, localID: pendingSave.localID, pendingSave };
  await AsyncStorage.setItem('calendars_offline', JSON.stringify([left]));
  // Emptied in place, as the dialog above pushes to this very array.
  told.length = 0;
  await sync();
  await sync();
  expect(told).toEqual([
    'Chưa gửi được lịch "Bốn": Ứng dụng không gửi được mục này. Hãy mở ra, kiểm tra rồi lưu lại.',
  ]);
  // The entry stays in the queue unaltered, so that the user can still open it and save it again.
  expect(await queued('calendars_offline')).toEqual([left]);
});

test('an entry that an earlier version of the app has queued as `saved` is sent', async () => {
  const saved = record('Năm');
  // Written straight to storage, with the record under `saved` where current entries have
  // `pendingSave`.
  await AsyncStorage.setItem(
    'calendars_offline',
    JSON.stringify([{ id: null, localID: saved.localID, saved }]),
  );
  await sync();
  expect((await onServer()).map(({ tieuDe }) => tieuDe)).toContain('Năm');
  expect(await queued('calendars_offline')).toEqual([]);
});

test('an entry that an earlier version of the app has queued holds up no other, and can be deleted', async () => {
  const back = await fault(POST, { lost: 'request' });
  const person = { userID: USER, hoTen: 'Nguyễn Hoàng Sơn' };
  // Has neither `pendingSave` nor `saved`, so there is no record to send. It is also queued first,
  // ahead of the entry that must get through.
  const former = { id: null, localID: ++lastLocalID, tenCongViec: 'Cũ', userThucHien: person };
  await AsyncStorage.setItem('calendars_offline', JSON.stringify([former]));
  await create(record('Mới'));
  await back();
  told.length = 0;
  await sync();
  expect((await onServer()).map(({ tieuDe }) => tieuDe)).toContain('Mới');
  expect(told).toEqual([expect.stringContaining('Chưa gửi được lịch "Cũ"')]);
  expect(await queued('calendars_offline')).toEqual([former]);
  await dispatchAndWait(actions.submitDelete(null, null, former.localID));
  await sync();
  expect(await queued('calendars_offline')).toEqual([]);
});

test('asks first if another user signs in after a session has expired', async () => {
  const back = await fault(POST, { lost: 'request' });
  await create(record('Tư'));
  // Lifted without a sync, so the entry is still unsent when the other user signs in.
  await back();
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  // The dialog was answered with cancel, which is why the first user stays signed in and the entry
  // stays queued.
  expect(told.at(-1)).toContain('Lê Văn Bình còn thay đổi chưa lưu xong');
  expect(AppStore.getState().AuthReducer.user?.userID).toBe(USER);
  expect(await holdsUnsent()).toBe(true);
});

test('keeps later pages of the week list on return, unless an entry has changed or a new week has begun since', async () => {
  await dispatchAndWait(actions.getListCalendarsV2());
  // `true` loads a further page, so `results` below holds two pages.
  await dispatchAndWait(actions.getListCalendarsV2(true));
  const { results } = state().calendar;
  const comeBack = () => dispatchAndWait({ ...actions.getListCalendarsV2(), keepsRest: true });
  await comeBack();
  expect(state().calendar).toMatchObject({ page: 2, results });
  // Pretends that the filter was chosen in another week; returning then starts again from page 1.
  AppStore.dispatch(updateCalendarState({ chosenIn: 'an earlier week' }));
  await comeBack();
  expect(state().calendar.page).toBe(1);
  await dispatchAndWait(actions.getListCalendarsV2(true));
  await create(record('Họp giao ban'));
  await comeBack();
  expect(state().calendar.page).toBe(1);
});

test('without network the list is the one shown last, also in the next run of the app', async () => {
  await onServer();
  const shown = titles();
  const { from, to } = state().filter;
  // Empties the list as at the start of a new run, so what is shown next has to come from the
  // phone.
  AppStore.dispatch(actions.updateCalendarState({ calendars: [] }));
  await fault('GET /zund/api/calendar/list', { lost: 'request' });
  expect(await dispatchAndWait(actions.getListCalendarsV2())).toBe(true);
  expect(titles()).toEqual(shown);
  expect(state()).toMatchObject({ offline: true, errorMessage: '' });

  // For other weeks, the phone only has the queued entries, and says that the list is incomplete.
  await fault(POST, { lost: 'request' });
  const day = dayjs().add(5, 'week').format('DD/MM/YYYY');
  await create(record('Tháng sau', { batDau: `${day} 08:00`, ketThuc: `${day} 09:00` }));
  await dispatchAndWait(actions.changeFilterV2({ ...state().filter, from: day, to: day }));
  expect(titles()).toEqual(['Tháng sau']);
  // The filter has moved on, but `listed` still names the weeks that were loaded last.
  expect(state().listed).toEqual({ from, to });
});

test('a to-do deleted in the calendar leaves the to-do lists, its child jobs the calendar', async () => {
  await dispatchAndWait(getListTodoDelivered());
  const [{ id: parent }, ...others] = AppStore.getState().TodoReducer.delivered.results;
  const todo = { ...newTodo(AppStore.getState().AuthReducer.user!), id: parent };
  await dispatchAndWait(submitCreateChildTodo({ ...newJob(todo), tenCongViec: 'Cắt vải' }));
  await dispatchAndWait(actions.getListCalendarsV2());
  const jobs = () => state().calendars.flatMap(group => group.calendars.filter(row => row.parent === parent));
  // Makes sure that there are child jobs to begin with; otherwise the check for none below would
  // prove nothing.
  expect(jobs()).not.toEqual([]);

  await dispatchAndWait(actions.submitDelete(parent));
  expect(jobs()).toEqual([]);
  expect(AppStore.getState().TodoReducer.delivered.results).toEqual(others);
});

test('updates a changed to-do in its list, however many pages are loaded', async () => {
  await dispatchAndWait(getListTodoDelivered());
  const { delivered } = AppStore.getState().TodoReducer;
  // Only the page number is raised, the results stay. An update that loaded the list anew would
  // show in the comparison below.
  AppStore.dispatch(updateListTodoState({ delivered: { ...delivered, page: 3 } }));
  const [first, ...others] = delivered.results;
  const todo = formOf((await askTodo(first.id)).data);
  await dispatchAndWait(submitUpdateTodo({ ...todo, tenViec: 'Cắt lại' }, () => {}, [todo]));
  expect(AppStore.getState().TodoReducer.delivered).toEqual({
    ...delivered,
    page: 3,
    results: [{ ...first, tenCongViec: 'Cắt lại' }, ...others],
  });
});

test('keeps what was saved and deleted while the lists were loading', async () => {
  await onServer();
  const gone = await create(record('Thừa'));
  await dispatchAndWait(getListTodoDelivered());
  const [{ id: todo }, ...others] = AppStore.getState().TodoReducer.delivered.results;
  const routes = ['GET /zund/api/calendar/list', 'GET /zund/api/todo/delivered'];
  // Both replies are held back for a minute, or until lifted, and only for one request each; later
  // loads run normally.
  const arrive = await Promise.all(routes.map(route => fault(route, { replyDelay: 60_000, times: 1 })));
  const loaded = Promise.all([actions.getListCalendarsV2(), getListTodoDelivered()].map(dispatchAndWait));
  // Waits until both requests are held. Without this, the changes below might come before the
  // lists are asked for, and the test would prove nothing.
  await Promise.all(routes.map(holding));
  await create(record('Mới'));
  await dispatchAndWait(actions.submitDelete(gone.id));
  await dispatchAndWait(actions.submitDelete(todo));
  // Only now do the lists arrive, after two deletions and a new entry that they must not undo.
  await Promise.all(arrive.map(lift => lift()));
  await loaded;
  expect(titles()).toContain('Mới');
  expect(titles()).not.toContain('Thừa');
  expect(AppStore.getState().TodoReducer.delivered.results.map(({ id }) => id)).toEqual(
    others.map(({ id }) => id),
  );
});

test('a full phone shows the calendar and its lists all the same', async () => {
  const { filter } = state();
  // Every write to storage fails from here on, so each action has to finish without its copy on
  // the phone. The real function must be back before later tests store anything.
  const write = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('database or disk is full'));
  const nothing = () => {};
  const ended = [
    actions.changeFilterV2(filter),
    actions.loadListDonViCha(nothing),
    actions.getListUsersGiaoViec(nothing),
  ].map(dispatchAndWait);
  expect(await Promise.all(ended)).toEqual([true, true, true]);
  write.mockRestore();
});

test('the filter is kept on the phone, and its period holds whole weeks that lie ahead', async () => {
  // Holds only two of the settings, so the others have to come from the defaults. What is
  // `donViID` on the phone is `donvi` in the filter.
  const stored = { self: true, donViID: 102 };
  await AsyncStorage.setItem('calendar_config', JSON.stringify(stored));
  const later = { ...state().filter, from: dayjs().add(9, 'week').format('DD/MM/YYYY') };
  AppStore.dispatch(actions.updateCalendarState({ filter: later }));
  await dispatchAndWait(actions.getCalendarConfig());
  const { from, to } = firstFilter();
  const { filter } = state();
  expect(filter).toMatchObject({ self: true, donvi: 102, showBlank: false, showColumn: true, from, to });

  // A Wednesday to the Tuesday after it. The period is widened to whole weeks, from Monday the
  // 14th to Sunday the 27th.
  const chosen = { from: '16/12/2026', to: '22/12/2026', self: false, donvi: 101, showBlank: true };
  await dispatchAndWait(actions.changeFilterV2({ ...filter, ...chosen }));
  expect(state().filter).toMatchObject({ from: '14/12/2026', to: '27/12/2026' });
  expect(new Set(state().calendar.results.map(({ userThucHien }) => userThucHien?.userID)).size).toBe(10);
  // The period is not among the stored settings, only the choices that hold for any week.
  expect(await queued('calendar_config')).toEqual({
    self: false,
    showBlank: true,
    showBlankOnly: false,
    donViID: 101,
    showColumn: true,
  });

  // In another week than that in which it was chosen.
  AppStore.dispatch(actions.updateCalendarState({ chosenIn: '14/12/2020' }));
  // The period goes back to that of `firstFilter`, while the chosen `donvi` stays.
  await dispatchAndWait(actions.getListCalendarsV2());
  expect(state().filter).toMatchObject({ from, to, donvi: 101 });
});
