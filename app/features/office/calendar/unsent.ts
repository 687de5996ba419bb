import { isAxiosError } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import { dialogs } from '@/notices/dialogs';
import { dropKeptFile, keepFile } from '@/platform/keptFiles';
import { call, put, select } from '@/store/effects';
import { oneAtATime, outbox } from '@/store/outbox';
import { textMatches } from '@/utils/vietnamese';

import { listCopy } from './copies';
import { mergeEntry, savedFields } from './form';
import * as requests from './requests';
import { updateCalendarState } from './slice';
import { forgetTries, keyOf, knownId, madeByAny, make, noting, triedPhotos } from './tries';
import type {
  CalendarEntry,
  CalendarImage,
  CalendarPersonGroup,
  CalendarSaveRecord,
  Period,
  UnsentEntry,
} from './types';
import { isGoneWith, isSameEntry, withEntry, withoutEntry } from './weekList';

/**
 * Changes the list on the screen and the phone's copy. They are changed separately, as the copy may cover other
 * weeks, and isn't limited to a search.
 */
export function* relist(change: (groups: CalendarPersonGroup[], weeks: Period) => CalendarPersonGroup[]) {
  const { calendar, calendars, filter } = yield* select(state => state.CalendarReducer);
  // Without `pageSize`, the next reload replaces all pages, as the server's rows are stale now.
  const stale = { ...calendar, pageSize: undefined };
  yield* put(updateCalendarState({ calendar: stale, calendars: change(calendars, filter) }));
  const copy = yield* call(listCopy.get);
  if (copy) yield* call(listCopy.keep, { ...copy, calendars: change(copy.calendars, copy) });
}

export const showEntry = (entry: CalendarEntry) => relist((groups, weeks) => withEntry(groups, entry, weeks));

/**
 * Completes the data of an update, which has to contain the whole entry: merges the user's changes into the
 * current entry, and loads invitees and room if they are missing.
 */
function* complete(id: number, item: UnsentEntry, watched: boolean): SagaGenerator<CalendarSaveRecord> {
  const { pendingSave } = item;
  const latest = pendingSave.changed && (yield* call(requests.askDetail, id)).data;
  const merged = latest ? mergeEntry(item, latest) : pendingSave;
  // `watched`: the user has just saved the form. Its invitees and room only count if the user has changed them,
  // as others may have added some since it was opened.
  const isOwn = (field: string) => !pendingSave.changed || pendingSave.changed.includes(field);
  const { invites, roomID } = watched
    ? {
        invites: isOwn('invites') ? pendingSave.invites : undefined,
        roomID: isOwn('room') ? pendingSave.roomID : undefined,
      }
    : merged;
  return {
    ...merged,
    invites: invites ?? (yield* call(requests.askInvites, id)).data,
    roomID: roomID === undefined ? (yield* call(requests.askRoom, id)).data?.id : roomID,
  };
}

async function keepImage(image: CalendarImage): Promise<CalendarImage> {
  if (image.kept) return image;
  try {
    return { ...image, kept: await keepFile(image.path!), path: undefined };
  } catch {
    // A full phone has no room for a copy, but the original can be sent at once.
    return image;
  }
}

/** The photos that the server doesn't have: it may have stored some without the phone hearing of it. */
function* missingPhotos(id: number, entry: UnsentEntry): SagaGenerator<CalendarImage[]> {
  const { images, photosBefore } = entry.pendingSave;
  const tried = yield* call(triedPhotos, entry);
  const [maybeThere, others] = [true, false].map(wasTried =>
    images.filter(({ filename = '' }) => tried.includes(filename) === wasTried),
  );
  if (!maybeThere.length || photosBefore === undefined) return images;
  const { length } = (yield* call(requests.askImages, id)).data;
  return [...maybeThere.slice(Math.max(length - photosBefore, 0)), ...others];
}

/** Takes any entry, as the queue can hold some from an earlier version of the app, without `pendingSave`. */
const filesOf = (entry?: CalendarEntry) => entry?.pendingSave?.images.flatMap(({ kept }) => kept ?? []) ?? [];

/** Entries made and changed that the server doesn't have yet. */
export const changes = outbox<UnsentEntry, CalendarEntry>('calendars_offline', {
  keyOf,
  // Earlier versions of the app stored `pendingSave` as `saved`.
  upgrade: ({ saved, ...item }: UnsentEntry & { saved?: CalendarSaveRecord }) => ({
    ...item,
    pendingSave: item.pendingSave ?? saved,
  }),
  *send(item, watched) {
    const { pendingSave, unanswered: _tries, ...entry } = item;
    const { id, isNew } = yield* make(item);
    if (item.gone || !id) {
      if (id) yield* call(requests.remove, id);
      return { ...entry, id };
    }
    const record = isNew ? pendingSave : yield* complete(id, item, watched);
    if (!isNew) {
      yield* call(requests.update, id, record);
      const images = yield* missingPhotos(id, item);
      if (images.length) yield* call(noting, item, () => requests.addImages(id, images));
    }
    return { ...entry, ...savedFields(record), id, idLich: id };
  },
  *sent(entry) {
    yield* call(forgetTries, entry);
    if (entry.gone) yield* relist(groups => withoutEntry(groups, entry));
    else yield* showEntry(entry);
  },
  async keep(item) {
    // No photos are sent for it any more.
    if (item.gone) return item;
    const images = await Promise.all(item.pendingSave.images.map(keepImage));
    return { ...item, pendingSave: { ...item.pendingSave, images } };
  },
  discard(item, inPlace) {
    const needed = filesOf(inPlace);
    for (const file of filesOf(item)) if (!needed.includes(file)) dropKeptFile(file);
  },
  refused({ pendingSave, tenCongViec, gone }: CalendarEntry, message) {
    if (gone) return 'given up';
    tellOnce(`Chưa gửi được lịch "${pendingSave?.tenViec ?? tenCongViec}"`, message);
    return 'stays';
  },
});

/** The ids of entries that are still to be deleted. */
export const deletions = outbox<number, void>('calendars_offline_delete', {
  keyOf: id => id,
  *send(id) {
    try {
      yield* call(requests.remove, id);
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
  const waiting = (yield* call(changes.all)).find(entry => !entry.id && entry.localID === localID);
  if (waiting) yield* changes.post({ ...waiting, gone: true });
}

/** Queued entries, with their server IDs if known by now, as the server's list may contain them too. */
const listed = async (): Promise<UnsentEntry[]> =>
  Promise.all(
    (await changes.all())
      .filter(({ gone }) => !gone)
      .map(async entry => ({ ...entry, id: await knownId(entry) })),
  );

/**
 * Returns a function that tells whether an entry from the server is shown: not if the user has deleted it, or
 * if it is a queued one.
 */
function* stillShows(): SagaGenerator<(entry: CalendarEntry) => boolean> {
  const deleted = yield* call(deletions.all);
  const waits = yield* call(madeByAny, yield* call(changes.all));
  return entry => !waits(entry) && !deleted.some(id => isGoneWith({ id, localID: null }, entry));
}

/** The server's list with the user's queued changes and deletions. */
export function* withUnsent(
  groups: CalendarPersonGroup[],
  query: string,
): SagaGenerator<CalendarPersonGroup[]> {
  const { filter } = yield* select(state => state.CalendarReducer);
  const shows = yield* stillShows();
  const shown = groups.map(group => ({ ...group, calendars: group.calendars.filter(shows) }));
  return (yield* call(listed))
    .filter(({ tenCongViec, userThucHien }) =>
      [tenCongViec, userThucHien?.hoTen].some(text => textMatches(text, query)),
    )
    .reduce((held, entry) => withEntry(held, entry, filter), shown);
}

/** Merges the queued entries of one person into their list. */
export function* joinUnsent(entries: CalendarEntry[], userID: number): SagaGenerator<CalendarEntry[]> {
  const own = (yield* call(listed)).filter(({ userThucHien }) => userThucHien?.userID === userID);
  const others = entries.filter(yield* stillShows());
  return [...others.filter(entry => !own.some(waiting => isSameEntry(waiting, entry))), ...own];
}

/**
 * Photos of an entry that still have to be sent. Queued ones may have been sent since the entry's screen was
 * opened.
 */
export function* unsentImages({ id, pendingSave }: UnsentEntry): SagaGenerator<CalendarImage[]> {
  const waiting = (yield* call(changes.all)).find(entry =>
    isSameEntry(entry, { id, localID: pendingSave.localID }),
  );
  const stillWaits = (name: string) => filesOf(waiting).includes(name);
  return pendingSave.images.filter(({ kept }) => !kept || stillWaits(kept));
}
