import { Refusal } from './http';

type Query = Record<string, string>;

const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase();

/** Whether a search, without regard to tones, is in one of the texts. */
export const matchesSearch = (search: string | undefined, ...texts: (string | null | undefined)[]) =>
  texts.some(text => fold(text ?? '').includes(fold(search ?? '')));

/** Whether a record passes a filter, of which some values stand for all. */
export const passes = (wanted: string | undefined, value: unknown, ...all: string[]) =>
  wanted === undefined || wanted === '' || all.includes(wanted) || wanted === String(value);

/** As much of a record as a reply tells. */
export const part = <T extends object, Field extends keyof T>(record: T, ...fields: Field[]) =>
  Object.fromEntries(fields.map(field => [field, record[field]])) as Pick<T, Field>;

/** One page of a list; the app counts from 1. */
export const page = <T>(rows: T[], query: Query, size: number): T[] => {
  const number = Number(query.page ?? query.iPage ?? 1);
  return rows.slice((number - 1) * size, number * size);
};

/** The records of an area, found by id; who asks for one that isn't there gets the area's refusal. */
export function records<T>(
  all: T[],
  id: keyof T | ((record: T) => unknown),
  code: string | number,
  missing: string,
) {
  const idOf = (record: T) => (typeof id === 'function' ? id(record) : record[id]);
  const find = (wanted: unknown): T => {
    const record = all.find(record => String(idOf(record)) === String(wanted));
    if (!record) throw new Refusal(404, code, missing);
    return record;
  };
  return {
    all,
    find,
    /** A page of those of which all is true that is asked: `truck => [passes(…), matchesSearch(…)]`. */
    page: (query: Query, size: number, asked: (record: T) => unknown[] = () => []) =>
      page(
        all.filter(record => asked(record).every(Boolean)),
        query,
        size,
      ),
    remove: (wanted: unknown): T => all.splice(all.indexOf(find(wanted)), 1)[0],
    newId: () => Math.max(0, ...all.map(record => Number(idOf(record)))) + 1,
  };
}
