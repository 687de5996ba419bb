import type { AxiosResponse } from 'axios';
import { CANCEL } from 'redux-saga';

import { asNumber } from '@/utils/numbers';

import { withChanged } from './rawValues';

const MAYBE = Symbol();

/** In a sample: a value that can be missing, which isn't the same as 0 or an empty text. */
export const maybe = <T>(sample: T): T | undefined => ({ [MAYBE]: sample }) as T | undefined;

type Fields = Record<string | symbol, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/** Returns the sample inside `maybe`, or the sample itself if it isn't wrapped. */
export const modelIn = (sample: unknown) => (isRecord(sample) && MAYBE in sample ? sample[MAYBE] : sample);

const isMissing = (value: unknown) => value == null || (typeof value === 'string' && !value.trim());

/**
 * Converts a value to the types of the sample. Back ends send null for empty values, omit fields, and mix up
 * numbers, texts and 0 or 1. Returns the same object if nothing has to change; fields that the sample lacks
 * stay.
 */
export function coerceTo<T>(sample: T, value: unknown): T;
export function coerceTo(sample: unknown, value: unknown): unknown {
  if (sample == null) return value;
  if (Array.isArray(sample)) return Array.isArray(value) ? rowsLike(sample[0], value) : [];
  switch (typeof sample) {
    case 'string':
      return typeof value === 'string' ? value : value == null || typeof value === 'object' ? '' : `${value}`;
    case 'number':
      return typeof value === 'number' ? value : ((isMissing(value) ? 0 : asNumber(value as string)) ?? 0);
    case 'boolean':
      return typeof value === 'boolean' ? value : ['1', 'true'].includes(`${value}`.toLowerCase());
    case 'object':
      return MAYBE in sample
        ? isMissing(value)
          ? undefined
          : maybeLike(sample[MAYBE], value)
        : recordLike(sample, value);
    default:
      return value;
  }
}

/** An unreadable number isn't known; it isn't 0. */
const maybeLike = (sample: unknown, value: unknown) =>
  typeof sample === 'number' ? asNumber(value as string) : coerceTo(sample, value);

function rowsLike(sample: unknown, rows: unknown[]) {
  const all = isRecord(sample) && !(MAYBE in sample) ? rows.filter(isRecord) : rows;
  const next = all.map(row => coerceTo(sample, row));
  return next.length === rows.length && next.every((row, index) => row === rows[index]) ? rows : next;
}

/** Whether a field holds an id or code: some back ends send "L01" or "007" where others send a number. */
export const isCode = (name: string) => /^(id|ma)(?![a-z])|I[dD]$/.test(name);

const isNumeral = (text: string) => String(asNumber(text)) === text.trim();

const fieldLike = (name: string, sample: unknown, value: unknown) =>
  isCode(name) && typeof value === 'string' && value.trim() && !isNumeral(value)
    ? value
    : coerceTo(sample, value);

function recordLike(sample: object, value: unknown) {
  const held = isRecord(value) ? value : {};
  const next: Fields = {};
  for (const [name, model] of Object.entries(sample)) {
    const field = fieldLike(name, model, held[name]);
    if (field !== held[name] || !(name in held)) next[name] = field;
  }
  return Object.keys(next).length ? withChanged(held, next) : held;
}

/** Lets a promise that was derived from a request cancel this request when its worker is cancelled. */
export const cancelledWith = <R>(asked: Promise<unknown>, made: Promise<R>) =>
  Object.assign(made, { [CANCEL]: (asked as unknown as Record<string, unknown>)[CANCEL] });

/**
 * Gives a response the types of a sample, and default values for what is missing, so that no screen has to
 * check it. The sample also defines the TypeScript type:
 *
 *   const truck = { id: 0, bienSo: '', giaoLuc: maybe(''), hang: [{ ten: '', soLuong: 0 }] };
 *   export type Truck = typeof truck;
 *   export const getTruck = reads('GET_TRUCK', (id: number) =>
 *     responseAs(truck, request(fillUrl(Endpoints.TRUCK, { id }))),
 *   );
 */
export const responseAs = <T>(sample: T, asked: Promise<AxiosResponse<unknown>>) =>
  mapResponse(data => coerceTo(sample, data), asked, sample);

/** Like `responseAs`, for responses that have the data under `results`: returns only these. */
export const resultsAs = <T>(sample: T, asked: Promise<AxiosResponse<unknown>>) =>
  mapResponse(data => coerceTo({ results: sample }, data).results, asked, { results: sample });

/**
 * Like `responseAs`, with a function in place of the sample, for example if the response says which of several
 * samples fits.
 */
export function mapResponse<T>(
  read: (data: unknown) => T,
  asked: Promise<AxiosResponse<unknown>>,
  sample?: unknown,
): Promise<AxiosResponse<T>> {
  if (__DEV__ && process.env.NODE_ENV !== 'test')
    void asked
      .then(async reply => (await import('./omittedFields')).logOmittedFields(sample, reply))
      .catch(() => {});
  return cancelledWith(
    asked,
    asked.then(({ data, ...rest }) => ({ ...rest, data: read(data) })),
  );
}
