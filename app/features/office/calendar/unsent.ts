import { isAxiosError } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import { dialogs } from '@/notices/dialogs';
import { dropKeptFile, keepFile } from '@/platform/keptFiles';
import { call, put, select } from '@/store/effects';
import { oneAtATime, outbox } from '@/store/outbox';
import dayjs from '@/utils/dates';
import { textMatches } from '@/utils/vietnamese';

import { listCopy } from './copies';
import { makerOf } from './days';
import { mergeEntry, savedFields } from './form';
import * as requests from './requests';
import { updateCalendarState } from './slice';
import type {
  CalendarEntry,
  CalendarImage,
  CalendarPersonGroup,
  CalendarSaveRecord,
  Period,
  UnsentEntry,
} from './types';
import { isSameEntry, withEntry, withoutEntry } from './weekList';

/** Changes what is listed, and the phone's copy, which holds more where the list is searched, and may hold other weeks. */
export function* relist(change: (groups: CalendarPersonGroup[], weeks: Period) => CalendarPersonGroup[]) {
  const { calendars, filter } = yield* select(state => state.CalendarReducer);
  yield* put(updateCalendarState({ calendars: change(calendars, filter) }));
  const copy = yield* call(listCopy.get);
  if (copy) yield* call(listCopy.keep, { ...copy, calendars: change(copy.calendars, copy) });
}

export const showEntry = (entry: CalendarEntry) => relist((groups, weeks) => withEntry(groups, entry, weeks));

/** A user who looks on shouldn't wait long: what isn't sent now goes by itself later. */
const patience = (watched: boolean) => (watched ? 20_000 : 120_000);

/**
 * The whole of an entry as it is to be: what others, or another phone, have changed since this one was read stays, and
 * so do invitees and room that couldn't be loaded.
 */
function* complete(id: number, item: UnsentEntry, watched: boolean): SagaGenerator<CalendarSaveRecord> {
  const { saved } = item;
  const latest = saved.changed && (yield* call(requests.askDetail, id, patience(watched))).data;
  const merged = latest ? mergeEntry(item, latest) : saved;
  // Those that the user has just seen are up to date.
  const { invites, roomID } = watched ? saved : merged;
  return {
    ...merged,
    invites: invites ?? (yield* call(requests.askInvites, id)).data,
    roomID: roomID === undefined ? (yield* call(requests.askRoom, id)).data?.id : roomID,
  };
}

const keepImage = async (image: CalendarImage): Promise<CalendarImage> =>
  image.kept ? image : { ...image, kept: await keepFile(image.path!), path: undefined };

/** Looks for an entry that the server may have made without the phone hearing of it. */
function* findMade({ unanswered = [], userThucHien }: UnsentEntry): SagaGenerator<number | undefined> {
  const { userID } = userThucHien!;
  for (const record of unanswered) {
    const { tieuDe, thoiGianBatDau, thoiGianKetThuc } = savedFields(record);
    const day = dayjs(thoiGianBatDau);
    const [month, year] = [day.month() + 1, day.year()];
    const period = { tuThang: month, tuNam: year, denThang: month, denNam: year };
    const { data } = yield* call(requests.getPersonal, { userID, ...period, query: null });
    const made = data.find(
      entry =>
        makerOf(entry) === userID &&
        entry.tieuDe === tieuDe &&
        entry.thoiGianBatDau === thoiGianBatDau &&
        entry.thoiGianKetThuc === thoiGianKetThuc,
    );
    if (made?.id) return made.id;
  }
  return undefined;
}

/** The photos that the server doesn't have: it may have stored some without the phone hearing of it. */
function* missingPhotos(id: number, { saved, unanswered = [] }: UnsentEntry): SagaGenerator<CalendarImage[]> {
  const sent = new Set(unanswered.flatMap(({ images }) => images.map(({ filename }) => filename)));
  const [maybeThere, others] = [true, false].map(wasSent =>
    saved.images.filter(({ filename }) => sent.has(filename) === wasSent),
  );
  if (!maybeThere.length || saved.photosBefore === undefined) return saved.images;
  const { length } = (yield* call(requests.askImages, id)).data;
  return [...maybeThere.slice(Math.max(length - saved.photosBefore, 0)), ...others];
}

/** What the server calls entries that were sent since the app started, by the phone's own number. */
const sentAs = new Map<number, number>();

/** Entries made and changed that the server doesn't have yet. */
export const changes = outbox<UnsentEntry, CalendarEntry>('calendars_offline', {
  keyOf: ({ id, saved }) => id ?? saved.localID,
  *send(item, watched) {
    const { saved, unanswered: _versions, ...entry } = item;
    const timeout = patience(watched);
    const known = entry.id ?? (yield* findMade(item));
    if (item.gone) {
      if (known) yield* call(requests.remove, known, timeout);
      return entry;
    }
    const id = known ?? (yield* call(requests.create, saved, timeout)).data.id;
    sentAs.set(saved.localID, id);
    const record = entry.id ? yield* complete(id, item, watched) : saved;
    if (known) yield* call(requests.update, id, record, timeout);
    const stored = { ...entry, ...savedFields(record), id, idLich: id };
    yield* showEntry(stored);
    const images = known ? yield* missingPhotos(id, item) : [];
    if (images.length) yield* call(requests.addImages, id, images);
    return stored;
  },
  async keep({ unanswered = [], ...item }) {
    const saved = { ...item.saved, images: await Promise.all(item.saved.images.map(keepImage)) };
    return { ...item, saved, unanswered: [...unanswered, saved] };
  },
  discard: ({ saved }) => saved.images.forEach(({ kept }) => kept && dropKeptFile(kept)),
  refused({ saved, gone }, message) {
    if (gone) return 'given up';
    tellOnce(`Chưa gửi được lịch "${saved.tenViec}"`, message);
    return 'stays';
  },
});

/** The ids of entries that are still to be deleted. */
export const deletions = outbox<number, void>('calendars_offline_delete', {
  keyOf: id => id,
  *send(id, watched) {
    try {
      yield* call(requests.remove, id, patience(watched));
    } catch (failure) {
      // Gone already: the reply to a former deletion may have been lost.
      if (!isAxiosError(failure) || failure.response?.status !== 404) throw failure;
    }
  },
  /** Nothing the user has entered is lost with it: the entry shows again. */
  refused(_id, message) {
    tellOnce('Không xóa được lịch', message);
    return 'given up';
  },
});

const told = new Set<string>();

/** A refusal comes back with every connection, until the user has done something about it. */
function tellOnce(title: string, message: string) {
  if (told.has(title + message)) return;
  told.add(title + message);
  void dialogs.tell(title, message, 'error');
}

/** Deletions go first: they may free the room that a new entry wants. */
export const sendUnsent = oneAtATime(function* () {
  if (yield* deletions.sendHeld()) yield* changes.sendHeld();
});

export const holdsUnsent = async () =>
  (await Promise.all([changes.all(), deletions.all()])).some(({ length }) => length > 0);

/** Deletes an entry that waits to be created. */
export function* withdraw(localID: number | null) {
  const waiting = (yield* call(changes.all)).find(({ id, saved }) => !id && saved.localID === localID);
  if (waiting) yield* changes.post({ ...waiting, gone: true });
}

const listed = async () => (await changes.all()).filter(({ gone }) => !gone);

/** The server's list as the user has left it, also where the server doesn't know yet. */
export function* withUnsent(
  groups: CalendarPersonGroup[],
  query: string,
): SagaGenerator<CalendarPersonGroup[]> {
  const { filter } = yield* select(state => state.CalendarReducer);
  const gone = yield* call(deletions.all);
  const shown = gone.reduce<CalendarPersonGroup[]>(
    (held, id) => withoutEntry(held, { id, localID: null }),
    groups,
  );
  return (yield* call(listed))
    .filter(({ tenCongViec, userThucHien }) =>
      [tenCongViec, userThucHien?.hoTen].some(text => textMatches(text, query)),
    )
    .reduce((held, entry) => withEntry(held, entry, filter), shown);
}

/** The same for the entries of one person. */
export function* joinUnsent(entries: CalendarEntry[], userID: number): SagaGenerator<CalendarEntry[]> {
  const gone = yield* call(deletions.all);
  const own = (yield* call(listed)).filter(({ userThucHien }) => userThucHien?.userID === userID);
  const isStill = (entry: CalendarEntry) =>
    !gone.includes(entry.id ?? 0) && !own.some(other => isSameEntry(other, entry));
  return [...entries.filter(isStill), ...own];
}

/** The photos of an entry that have still to be sent: those that waited may have gone since its screen was opened. */
export function* unsentImages({ id, saved }: UnsentEntry): SagaGenerator<CalendarImage[]> {
  const waiting = (yield* call(changes.all)).find(entry =>
    isSameEntry(entry, { id, localID: saved.localID }),
  );
  const stillWaits = (name: string) => waiting?.saved.images.some(({ kept }) => kept === name);
  return saved.images.filter(({ kept }) => !kept || stillWaits(kept));
}

/** The id under which the server knows an entry by now: it may have been sent since its screen was opened. */
export function* knownId({
  id,
  localID,
}: Pick<CalendarEntry, 'id' | 'localID'>): SagaGenerator<number | null> {
  yield* call(changes.settled, (id ?? localID)!);
  return id ?? sentAs.get(localID!) ?? null;
}
