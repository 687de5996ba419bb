import type { SagaGenerator } from 'typed-redux-saga';

import { isUnconfirmed } from '@/services/normalizeError';
import { call } from '@/store/effects';
import { takingTurns } from '@/store/outbox';
import dayjs from '@/utils/dates';
import { storageItem } from '@/utils/storageItem';

import { getHighestId } from './copies';
import { makerOf } from './days';
import { savedFields } from './form';
import * as requests from './requests';
import type { CalendarEntry, CalendarSaveRecord, UnsentEntry } from './types';

/**
 * Record of a request that may have got no response. It helps to find the entry on the server later, as other
 * entries can have the same title and times.
 */
interface Try extends Pick<CalendarEntry, 'nguoiTao_ID' | 'tieuDe' | 'thoiGianBatDau' | 'thoiGianKetThuc'> {
  /** The phone's own number of the entry. */
  key: number;
  /** Tells it from other tries of the same entry. */
  at: number;
  /** The highest id that was known before: what this try has made has a higher one. */
  after: number;
  photos: string[];
}
const tries = storageItem<Try[]>('calendars_tries', []);

type Made = readonly [key: number, id: number];
/** What the server calls the entries that were made on this phone last, by the phone's own number. */
const ids = storageItem<Made[]>('calendars_ids', []);
const HELD = 100;

type EntryKey = Pick<CalendarEntry, 'id' | 'localID'>;
export const keyOf = ({ localID, id }: EntryKey) => (localID ?? id)!;

/** The id under which the server knows an entry by now: it may have been sent since its screen was opened. */
export const knownId = async (entry: EntryKey): Promise<number | null> =>
  entry.id ?? (await ids.get()).find(([key]) => key === entry.localID)?.[1] ?? null;

function tryOf(entry: UnsentEntry, saved: CalendarSaveRecord, after: number): Try {
  const { tieuDe, thoiGianBatDau, thoiGianKetThuc } = savedFields(saved);
  return {
    key: keyOf(entry),
    at: Date.now(),
    after,
    nguoiTao_ID: entry.nguoiTao_ID,
    tieuDe,
    thoiGianBatDau,
    thoiGianKetThuc,
    photos: saved.images.map(({ filename = '' }) => filename),
  };
}

/** Attempts without a response. Entries queued by an older version of the app contain theirs in `unanswered`. */
const triesOf = async (entry: UnsentEntry): Promise<Try[]> => [
  ...(entry.unanswered ?? []).map(saved => tryOf(entry, saved, 0)),
  ...(await tries.get()).filter(({ key }) => key === keyOf(entry)),
];

/**
 * Returns a function that tells whether an entry on the server may come from one of these attempts, and isn't
 * known to be another entry.
 */
async function madeBy(tried: Try[]) {
  const others = (await ids.get()).map(([, id]) => id);
  return (entry: CalendarEntry) =>
    tried.some(
      ({ after, nguoiTao_ID, tieuDe, thoiGianBatDau, thoiGianKetThuc }) =>
        makerOf(entry) === nguoiTao_ID &&
        entry.tieuDe === tieuDe &&
        entry.thoiGianBatDau === thoiGianBatDau &&
        entry.thoiGianKetThuc === thoiGianKetThuc &&
        entry.id! > after &&
        !others.includes(entry.id!),
    );
}

/** Like `madeBy`, for all queued entries: they would be listed twice otherwise. */
export const madeByAny = async (entries: UnsentEntry[]) =>
  madeBy((await Promise.all(entries.map(triesOf))).flat());

export const triedPhotos = async (entry: UnsentEntry) =>
  (await triesOf(entry)).flatMap(({ photos }) => photos);

export const forgetTries = (entry: EntryKey) =>
  tries.change(held => held.filter(({ key }) => key !== keyOf(entry)));

/**
 * Records an attempt before sending it, as the app may be closed before the response. Removes the record if the
 * request has definitely failed.
 */
export async function noting<R>(entry: UnsentEntry, request: () => Promise<R>): Promise<R> {
  const noted = tryOf(entry, entry.pendingSave, await getHighestId());
  await tries.change(held => [...held, noted]);
  try {
    return await request();
  } catch (failure) {
    const isOther = ({ key, at }: Try) => key !== noted.key || at !== noted.at;
    if (!isUnconfirmed(failure)) await tries.change(held => held.filter(isOther));
    throw failure;
  }
}

/** Looks on the server for an entry created by an attempt without a response. Loads each month only once. */
function* findMade(entry: UnsentEntry): SagaGenerator<number | undefined> {
  const tried = yield* call(triesOf, entry);
  const months = new Set(tried.map(({ thoiGianBatDau }) => dayjs(thoiGianBatDau).format('M YYYY')));
  for (const [month, year] of [...months].map(name => name.split(' ').map(Number))) {
    const period = { tuThang: month, tuNam: year, denThang: month, denNam: year };
    const { userID } = entry.userThucHien!;
    const { data } = yield* call(requests.getPersonal, { userID, ...period, query: null });
    const made = data.filter(yield* call(madeBy, tried)).map(({ id }) => id!);
    if (made.length) return Math.min(...made);
  }
  return undefined;
}

const turns = takingTurns<'making'>();

/**
 * Returns the server ID of an entry, and creates the entry unless an earlier attempt has done so or the user
 * has deleted it meanwhile. Entries are created one at a time: the search could otherwise find another one that
 * is just being created.
 */
export function* make(entry: UnsentEntry): SagaGenerator<{ id: number | null; isNew: boolean }> {
  const known = yield* call(knownId, entry);
  if (known) return { id: known, isNew: false };
  return yield* turns.take('making', function* () {
    const found = yield* findMade(entry);
    if (!found && entry.gone) return { id: null, isNew: false };
    const id = found ?? (yield* call(() => noting(entry, () => requests.create(entry.pendingSave)))).data.id;
    yield* call(ids.change, (held: Made[]) => [...held, [keyOf(entry), id] as const].slice(-HELD));
    return { id, isNew: !found };
  });
}
