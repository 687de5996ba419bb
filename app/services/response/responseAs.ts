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

/** The sample itself, where its value can be missing. */
export const modelIn = (sample: unknown) => (isRecord(sample) && MAYBE in sample ? sample[MAYBE] : sample);

const isMissing = (value: unknown) => value == null || (typeof value === 'string' && !value.trim());

/**
 * The value as the sample has it: back ends send null for what is empty, leave fields out, and take numbers, texts and
 * 0 or 1 for each other. Gives the very same value where nothing is amiss; fields that the sample doesn't have stay.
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
  return next.length === rows.length && next.every((row, place) => row === rows[place]) ? rows : next;
}

/** What records are known by: some back ends write "L01" or "007" where others have a number. */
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

/** What is made of a request: ending its worker gives the request up. */
export const cancelledWith = <R>(asked: Promise<unknown>, made: Promise<R>) =>
  Object.assign(made, { [CANCEL]: (asked as unknown as Record<string, unknown>)[CANCEL] });

/**
 * A request whose reply is made sound where it enters, so that no screen has to look. The sample is the reply's type too:
 *
 *   const truck = { id: 0, bienSo: '', giaoLuc: maybe(''), hang: [{ ten: '', soLuong: 0 }] };
 *   export type Truck = typeof truck;
 *   export const getTruck = reads('GET_TRUCK', (id: number) => told(truck, request(fillUrl(Endpoints.TRUCK, { id }))));
 */
export const responseAs = <T>(sample: T, asked: Promise<AxiosResponse<unknown>>) =>
  mapResponse(data => coerceTo(sample, data), asked, sample);

/** The same of a reply that has what was asked for under `results`: that alone goes to who asks. */
export const resultsAs = <T>(sample: T, asked: Promise<AxiosResponse<unknown>>) =>
  mapResponse(data => coerceTo({ results: sample }, data).results, asked, { results: sample });

/** The same where the reply itself says which of several samples it is like. */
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
