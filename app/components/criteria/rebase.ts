import { isEqual_OBJECT } from '@/utils/common';
import { mergeBaseOf, pick, rebaseList } from '@/utils/merge';
import type { Photo } from '@/utils/photos';
import { toComparable } from '@/utils/toComparable';

import { isSamePhoto } from './records';

/** Describes which fields of a record users fill in. */
export interface FilledIn<R> {
  /** Fields that only make sense together, with a text that tells the user their values. */
  entries: { fields: (keyof R)[]; textOf: (record: R) => string }[];
  photos?: (keyof R)[];
  /** Lists of chosen entries, such as people, each with the field that identifies an entry. */
  chosen?: [list: keyof R, id: string][];
}

/** Whether two versions of a record differ in any of the fields. */
export const differIn = <R>(fields: readonly (keyof R)[], one: R, other: R) =>
  fields.some(field => toComparable(one[field]) !== toComparable(other[field]));

const isSameBy = (field: string) => (one: any, other: any) => one[field] === other[field];

/**
 * Puts the user's changes on the newest version of the record, and keeps what colleagues have changed in other
 * fields. `replaced` lists the colleagues' values that the user's changes overwrite.
 */
export function rebaseFilledIn<R extends object>(
  own: R,
  known: readonly R[],
  newest: R,
  { entries, photos = [], chosen = [] }: FilledIn<R>,
) {
  const base = mergeBaseOf(own, known, newest);
  const changes: Partial<R> = {};
  const replaced: string[] = [];
  for (const { fields, textOf } of entries) {
    if (!differIn(fields, own, base) || !differIn(fields, own, newest)) continue;
    Object.assign(changes, pick(own, fields));
    if (differIn(fields, base, newest)) replaced.push(textOf(newest));
  }
  const lists = [
    ...photos.map(field => [field, isSamePhoto] as const),
    ...chosen.map(([field, id]) => [field, isSameBy(id)] as const),
  ];
  for (const [field, isSame] of lists) {
    const held = newest[field] as Photo[];
    const versions = known.map(version => version[field] as Photo[]);
    const merged = rebaseList(own[field] as Photo[], versions, held, isSame);
    if (!isEqual_OBJECT(merged, held)) Object.assign(changes, { [field]: merged });
  }
  return { record: Object.keys(changes).length ? { ...newest, ...changes } : newest, replaced };
}

/** Applies `rebaseFilledIn` to all criteria of a sheet. The returned `rows` are the ones to send. */
export function rebaseCriteria<Row extends object>(
  { rows: own, baseVersions }: { rows: readonly Row[]; baseVersions: readonly { rows: readonly Row[] }[] },
  newest: readonly Row[],
  { idOf, titleOf, ...filledIn }: FilledIn<Row> & Record<'idOf' | 'titleOf', (row: Row) => string | number>,
) {
  const merged = newest.map(row => {
    const itsOwn = (rows: readonly Row[]) => rows.find(other => idOf(other) === idOf(row)) ?? row;
    const versions = baseVersions.map(({ rows }) => itsOwn(rows));
    return rebaseFilledIn(itsOwn(own), versions, row, filledIn);
  });
  return {
    rows: merged.map(({ record }) => record),
    replaced: merged.flatMap((row, index) => row.replaced.map(text => `${titleOf(newest[index])}: ${text}`)),
  };
}

/** Entries for `FilledIn` that most criteria have: result, note and corrective action. */
export const judged = {
  fields: ['ketQua' as const],
  textOf: ({ ketQua = -1 }: { ketQua?: number }) => ['Không đạt', 'Đạt'][ketQua] ?? 'Chưa có kết quả',
};
export const noted = {
  fields: ['ghiChu' as const],
  textOf: ({ ghiChu }: { ghiChu: string }) => `Ghi chú "${ghiChu}"`,
};
export const mended = {
  fields: ['noiDungKhacPhuc' as const],
  textOf: ({ noiDungKhacPhuc }: { noiDungKhacPhuc: string }) => `Nội dung khắc phục "${noiDungKhacPhuc}"`,
};
