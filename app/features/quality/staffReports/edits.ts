import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { dialogs } from '@/notices/dialogs';
import { randomID } from '@/utils/ids';
import { toComparable } from '@/utils/toComparable';

/** A row that the user has added to a list, or changed in it. */
export interface Edit<R> {
  /** Key of the row. An added row keeps the key that the app has generated, even after it turns out to be saved. */
  key: string;
  own: R;
  /** The row before the user changed it. */
  begun: R;
  /** Only for added rows: keys of the rows that were saved when it was added. */
  beside?: readonly string[];
}
export type Edits<R> = readonly Edit<R>[];

/** Describes a kind of row. `Entered` has the fields that the user can change. */
export interface Kind<R, Entered extends object> {
  keyOf: (stored: R) => string;
  /** The user's fields, in the form that the back end returns. */
  enteredOf: (row: R) => Entered;
  /** Finds an added row in the saved list, even if it was a colleague who added the same. */
  isSame: (sent: R, stored: R) => boolean;
  nameOf: (row: R) => string;
  textsOf: (stored: R) => ConflictLabels<Entered>;
}

export interface Row<R> {
  key: string;
  row: R;
  /** The saved row; missing for one that isn't saved yet. */
  stored?: R;
  edit?: Edit<R>;
  /** Versions of the row in requests that got no response. */
  sent: R[];
}

/** The rows to show: the saved ones, with the user's edits. `known` has the edits in unconfirmed requests. */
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
    const index = left.findIndex(({ edit, sent }) =>
      edit.beside
        ? !edit.beside.includes(key) && [edit.own, ...sent].some(one => kind.isSame(one, row))
        : edit.key === key,
    );
    if (index < 0) return { key, row, stored: row, sent: [] };
    const [{ edit, sent }] = left.splice(index, 1);
    return { key: edit.key, row: { ...row, ...kind.enteredOf(edit.own) }, stored: row, edit, sent };
  });
  // Edits of rows that a colleague has deleted are left out.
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

/** Edits that aren't saved yet. */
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

/**
 * Adds edits that the user has undone after a request with them got no response. They may be saved, so the rows
 * are sent as they are shown now.
 */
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

/** Merges the user's edits into the list as it is saved now, and returns all rows to send. */
export async function onNewest<R extends object, E extends object>(
  kind: Kind<R, E>,
  newest: readonly R[],
  edits: Edits<R>,
  known: readonly Edits<R>[],
): Promise<R[]> {
  const rows = rowsOf(kind, newest, edits, known);
  const merged: R[] = [];
  // In sequence, as each conflict may open a dialog.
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
