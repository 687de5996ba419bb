import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { dialogs } from '@/notices/dialogs';
import { randomID } from '@/utils/ids';
import { toComparable } from '@/utils/toComparable';

/** A row that the user has added to a list, or changed in it. */
export interface Edit<R> {
  /** Its own on the phone: one that was added keeps it, also once it is stored without an answer. */
  key: string;
  own: R;
  /** As it was before he changed or filled it in. */
  begun: R;
  /** Of one that he adds: the stored ones beside which it was added. */
  beside?: readonly string[];
}
export type Edits<R> = readonly Edit<R>[];

/** What has to be known of the rows, of which the `Entered` fields are the user's. */
export interface Kind<R, Entered extends object> {
  keyOf: (stored: R) => string;
  /** What is entered, as it is told once it is stored. */
  enteredOf: (row: R) => Entered;
  /** By this one that was added is found again, be it that a colleague has added the same. */
  isSame: (sent: R, stored: R) => boolean;
  nameOf: (row: R) => string;
  textsOf: (stored: R) => ConflictLabels<Entered>;
}

export interface Row<R> {
  key: string;
  row: R;
  /** Missing for one that isn't there yet. */
  stored?: R;
  edit?: Edit<R>;
  /** How it has gone out without an answer. */
  sent: R[];
}

/** The list as the user has it before him; `known` has his versions that may be stored. */
export function rowsOf<R extends object, E extends object>(
  kind: Kind<R, E>,
  stored: readonly R[],
  edits: Edits<R>,
  known: readonly Edits<R>[],
): Row<R>[] {
  const left = edits.map(edit => ({
    edit,
    sent: known.flatMap(version => version.filter(({ key }) => key === edit.key)).map(({ own }) => own),
  }));
  const rows = stored.map((row): Row<R> => {
    const key = kind.keyOf(row);
    const place = left.findIndex(({ edit, sent }) =>
      edit.beside
        ? !edit.beside.includes(key) && [edit.own, ...sent].some(one => kind.isSame(one, row))
        : edit.key === key,
    );
    if (place < 0) return { key, row, stored: row, sent: [] };
    const [{ edit, sent }] = left.splice(place, 1);
    return { key: edit.key, row: { ...row, ...kind.enteredOf(edit.own) }, stored: row, edit, sent };
  });
  // One that a colleague has removed stays away.
  const added = left.filter(({ edit }) => edit.beside);
  return [...rows, ...added.map(({ edit, sent }) => ({ key: edit.key, row: edit.own, edit, sent }))];
}

export const withEdit = <R>(edits: Edits<R>, { key, row: begun }: Row<R>, change: Partial<R>): Edits<R> =>
  edits.some(edit => edit.key === key)
    ? edits.map(edit => (edit.key === key ? { ...edit, own: { ...edit.own, ...change } } : edit))
    : [...edits, { key, own: { ...begun, ...change }, begun }];

export const withAdded = <R>(edits: Edits<R>, blank: R, stored: readonly string[]): Edits<R> => [
  ...edits,
  { key: randomID(), own: blank, begun: blank, beside: stored },
];

export const withoutRow = <R>(edits: Edits<R>, key: string): Edits<R> =>
  edits.filter(edit => edit.key !== key);

/** Those that aren't stored as they stand. */
export const unstored = <R extends object, E extends object>(
  kind: Kind<R, E>,
  stored: readonly R[],
  edits: Edits<R>,
  known: readonly Edits<R>[],
): Edits<R> => {
  const rows = rowsOf(kind, stored, edits, known);
  const isStored = (edit: Edit<R>) => {
    const now = rows.find(({ key }) => key === edit.key)?.stored;
    return now !== undefined && toComparable(kind.enteredOf(now)) === toComparable(kind.enteredOf(edit.own));
  };
  return edits.filter(edit => !isStored(edit));
};

/** With rows that the user has taken back after they had gone out without an answer: these go out as they are shown. */
export const withTakenBack = <R extends object, E extends object>(
  { keyOf }: Kind<R, E>,
  shown: readonly R[],
  edits: Edits<R>,
  known: readonly Edits<R>[],
): Edits<R> => {
  const isIn = (row: R) => (version: Edits<R>) => version.some(({ key }) => key === keyOf(row));
  const takenBack = shown.filter(row => !isIn(row)(edits) && known.some(isIn(row)));
  return [...edits, ...takenBack.map(row => ({ key: keyOf(row), own: row, begun: row }))];
};

/** The whole list as it goes out: as it is stored by now, with what the user has added and changed. */
export async function onNewest<R extends object, E extends object>(
  kind: Kind<R, E>,
  newest: readonly R[],
  edits: Edits<R>,
  known: readonly Edits<R>[],
): Promise<R[]> {
  const rows = rowsOf(kind, newest, edits, known);
  const merged: R[] = [];
  // One question after the other.
  for (const { row, stored, edit, sent } of rows) {
    const versions = edit && [edit.begun, ...sent].map(kind.enteredOf);
    const entered =
      stored &&
      versions &&
      (await resolveConflicts(
        kind.enteredOf(edit.own),
        versions,
        kind.enteredOf(stored),
        kind.textsOf(stored),
      ));
    merged.push(entered ? { ...stored, ...entered } : row);
  }
  for (const { key, own } of edits)
    if (!rows.some(other => other.key === key))
      await dialogs.tell(
        '',
        `Đồng nghiệp đã xóa “${kind.nameOf(own)}”, nên phần bạn sửa ở đó không được lưu.`,
      );
  return merged;
}
