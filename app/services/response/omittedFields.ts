import type { AxiosResponse } from 'axios';

import { asNumber } from '@/utils/numbers';

import { isCode, isRecord, modelIn } from './responseAs';

/** Whether the app can't read the value as what the sample has, and would show nothing or 0 in its place. */
const isMistyped = (model: unknown, value: unknown, name: string) =>
  typeof value === 'object' ||
  (typeof model === 'number' && !isCode(name) && asNumber(value as string) === undefined);

/**
 * Fields of a sample that none of the values has, or that one has with another type, at any depth. An empty list
 * tells nothing about its rows.
 */
export function omittedFields(sample: unknown, values: unknown[], place = ''): string[] {
  const model = modelIn(sample);
  const told = values.filter(value => value != null && value !== '');
  if (!told.length) return [];
  if (Array.isArray(model)) {
    const lists = told.filter(Array.isArray);
    return lists.length ? omittedFields(model[0], lists.flat(), `${place}[]`) : [`${place}[]`];
  }
  if (model == null) return [];
  if (!isRecord(model)) {
    const mistyped = told.find(value => isMistyped(model, value, place.split('.').at(-1)!));
    return mistyped === undefined ? [] : [`${place} as a ${typeof model}`];
  }
  const records = told.filter(isRecord);
  return Object.entries(model).flatMap(([name, inner]) => {
    const field = place ? `${place}.${name}` : name;
    const having = records.filter(record => name in record);
    return having.length
      ? omittedFields(
          inner,
          having.map(record => record[name]),
          field,
        )
      : [field];
  });
}

const named = new Set<string>();

/**
 * Warns in the console about fields that a response lacks or has with another type, for whoever connects the app to another company's
 * back end.
 */
export function logOmittedFields(sample: unknown, { data, config }: AxiosResponse<unknown>) {
  const fields = omittedFields(sample, [data]);
  // Without the record's id, so that each kind of request is reported only once.
  const asked = `${config.method} ${config.url?.replace(/\?.*/, '').replace(/\/\d+(?=\/|$)/g, '/…')}`;
  if (!fields.length || named.has(asked)) return;
  named.add(asked);
  console.warn(`${asked} doesn't tell ${fields.join(', ')}`);
}
