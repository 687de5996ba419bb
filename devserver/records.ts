import { Refusal } from './http';

type Query = Record<string, string>;

const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase();

/** True if one of the texts contains the search text; accents and case are ignored. */
export const matchesSearch = (search: string | undefined, ...texts: (string | null | undefined)[]) =>
  texts.some(text => fold(text ?? '').includes(fold(search ?? '')));

/** True if a value passes a filter. `all` lists filter values that stand for everything. */
export const passes = (wanted: string | undefined, value: unknown, ...all: string[]) =>
  wanted === undefined || wanted === '' || all.includes(wanted) || wanted === String(value);

/** Picks the fields of a record that belong in a response. */
export const part = <T extends object, Field extends keyof T>(record: T, ...fields: Field[]) =>
  Object.fromEntries(fields.map(field => [field, record[field]])) as Pick<T, Field>;

/** Returns one page of a list; page numbers start at 1. */
export const page = <T>(rows: T[], query: Query, size: number): T[] => {
  const number = Number(query.page ?? query.iPage ?? 1);
  return rows.slice((number - 1) * size, number * size);
};

/** Records of an area, found by ID. If one is missing, the request is rejected with the area's error code. */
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
    /**
     * Returns a page of the records for which all conditions are true, such as `truck => [passes(…),
     * matchesSearch(…)]`.
     */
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
