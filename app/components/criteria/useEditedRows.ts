import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { asStored, isOmitted } from '@/services/response/rawValues';
import { asList, isEqual_OBJECT, type MaybeList } from '@/utils/common';
import { pick } from '@/utils/merge';
import { toComparable } from '@/utils/toComparable';

import { isSamePhoto } from './records';

type Id = string | number;

/** Fields of a row that the user has changed: `own` has the new values, `base` the ones before. */
interface Entry<Row> {
  own: Partial<Row>;
  base: Partial<Row>;
}
export type Entries<Row> = readonly [Id, Entry<Row>][];

/** `row`, and the row `over` that it was made from. */
interface Over<Row> {
  over: Row;
  row: Row;
}

interface Changes<Row> {
  /** Changes of the user that the back end hasn't saved yet. */
  entered: ReadonlyMap<Id, Entry<Row>>;
  /**
   * Rows as they were saved, each with the loaded row it was based on. After a reload the back end's values
   * win, unless the response omits them.
   */
  taken: ReadonlyMap<Id, Over<Row>>;
}

interface Options<Row> {
  /** Unsaved changes from a draft, to continue with. */
  entered?: Entries<Row>;
  /** Versions of the rows that were sent without a response, the latest at the end. */
  unconfirmed: readonly (readonly Row[])[];
}

/** Compares with `isSamePhoto`, as a photo has another address once it is uploaded. */
const hasSamePhotos = (one: unknown, other: unknown) =>
  Array.isArray(one) &&
  Array.isArray(other) &&
  one.length === other.length &&
  one.every(photo => photo?.uri && other.some(held => isSamePhoto(held, photo)));

const fieldsOf = <Row>(record: Partial<Row>) => Object.keys(record) as (keyof Row)[];

/** Fields in which the user's input differs from the row, with texts exactly as typed. */
const enteredOver = <Row extends object>(row: Row, own: Partial<Row>) =>
  pick(
    own as Row,
    fieldsOf(own).filter(
      field => !isEqual_OBJECT(row[field], own[field]) && !hasSamePhotos(row[field], own[field]),
    ),
  );

/** Whether the input changes the row; a space added at the end of a text doesn't count. */
const isChanged = <Row extends object>(row: Row, own: Partial<Row>) =>
  fieldsOf(enteredOver(row, own)).some(field => toComparable(row[field]) !== toComparable(own[field]));

/**
 * Caches combined rows: as long as neither part has changed it returns the same object, so that the row doesn't
 * re-render.
 */
function madeOnce<Row extends object>(make: (row: Row, other: Partial<Row>) => Row) {
  const made = new WeakMap<object, Over<Row>>();
  return (row: Row, other: Partial<Row>) => {
    const held = made.get(other);
    if (held?.over === row) return held.row;
    const next = make(row, other);
    made.set(other, { over: row, row: next });
    return next;
  };
}

const withEntered = <Row extends object>(row: Row, own: Partial<Row>) => {
  const entered = enteredOver(row, own);
  return fieldsOf(entered).length ? { ...row, ...entered } : row;
};

/**
 * Texts are sent without spaces around them. The field keeps those spaces, so that the user can go on typing
 * after one.
 */
const isTrimmed = (told: unknown, typed: unknown) =>
  typeof typed === 'string' && told !== typed && told === typed.trim();

const withTaken = <Row extends object>(row: Row, taken: Partial<Row>) => {
  const stay = fieldsOf(taken).filter(field => isOmitted(row, field) || isTrimmed(row[field], taken[field]));
  return stay.length ? asStored({ ...row, ...pick(taken as Row, stay) }) : row;
};

/**
 * Changed fields of a row, or a function that returns them from the current row. Photos need the function, as
 * the row may have changed before a photo is ready.
 */
export type Edit<Row> = Partial<Row> | ((now: Row) => Partial<Row>);
/** Changes one row. */
export type EditRow<Row> = (change: Edit<Row>) => void;

/** The rows of a sheet as the user changes them. A change counts as saved when the back end took it, not before. */
export function useEditedRows<Row extends object>(
  told: MaybeList<Row>,
  idOf: (row: Row) => Id,
  { entered = [], unconfirmed }: Options<Row>,
) {
  const saved = asList(told);
  const [changes, setChanges] = useState<Changes<Row>>(() => ({
    entered: new Map(entered),
    taken: new Map(),
  }));

  const [{ over, entered: drawn }] = useState(() => ({
    over: madeOnce<Row>(withTaken),
    entered: madeOnce<Row>(withEntered),
  }));
  const knownOf = useCallback(
    (row: Row, taken?: Over<Row>) => (!taken ? row : taken.over === row ? taken.row : over(row, taken.row)),
    [over],
  );
  const { rows, changed, base, isEntered } = useMemo(() => {
    const all = saved.map(row => {
      const id = idOf(row);
      const known = knownOf(row, changes.taken.get(id));
      const entry = changes.entered.get(id);
      if (!entry) return { now: known, base: known, isToSend: false, isEntered: false };
      const maybeStored = [
        known,
        ...unconfirmed.flatMap(version => version.filter(other => idOf(other) === id)),
      ];
      return {
        now: drawn(known, entry.own),
        base: { ...known, ...entry.base },
        isToSend: maybeStored.some(version => isChanged(version, entry.own)),
        isEntered: isChanged(known, entry.own),
      };
    });
    return {
      rows: all.map(({ now }) => now),
      changed: all.filter(({ isToSend }) => isToSend).map(({ now }) => now),
      base: all.map(row => row.base),
      isEntered: all.some(row => row.isEntered),
    };
    // `idOf` is a field's name, whatever function says it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [saved, changes, unconfirmed]);

  const latest = useRef({ saved, idOf });
  useEffect(() => {
    latest.current = { saved, idOf };
  });

  const edit = useCallback(
    (row: Row, change: Edit<Row>) =>
      setChanges(held => {
        const { saved: loaded, idOf: keyOf } = latest.current;
        const id = keyOf(row);
        const known = knownOf(loaded.find(other => keyOf(other) === id) ?? row, held.taken.get(id));
        const { own, base: before } = held.entered.get(id) ?? {};
        const next = typeof change === 'function' ? change({ ...known, ...own }) : change;
        const entry = { own: { ...own, ...next }, base: { ...pick(known, fieldsOf(next)), ...before } };
        return { ...held, entered: new Map(held.entered).set(id, entry) };
      }),
    [knownOf],
  );

  return {
    rows,
    /**
     * Rows that a save has to send: they differ from what is saved, or from an unconfirmed version that may be
     * saved.
     */
    changed,
    /** The rows with nothing of what the user has changed in them. */
    base,
    entered: [...changes.entered] satisfies Entries<Row>,
    edit,
    /** Whether any row differs from what is saved. */
    isEntered,
    /** Drops what isn't saved. */
    revert: () => setChanges(held => ({ ...held, entered: new Map() })),
    /** Restores the old values as changes to be saved, because the back end may have saved the unconfirmed ones. */
    setBack: () =>
      setChanges(held => ({
        ...held,
        entered: new Map([...held.entered].map(([id, entry]) => [id, { ...entry, own: entry.base }])),
      })),
    /**
     * Marks the sent rows as saved. What the user has changed since sending stays unsaved. `stored` returns
     * fields that saving has changed, such as the ID of a new row.
     */
    accept: (sent: readonly Row[], stored?: (row: Row) => Partial<Row>) =>
      setChanges(held => {
        const left = new Map(held.entered);
        const taken = new Map(held.taken);
        for (const row of sent) {
          const id = idOf(row);
          const over = latest.current.saved.find(other => idOf(other) === id);
          if (over) taken.set(id, { over, row: asStored({ ...row, ...stored?.(row) }) });
          const own = enteredOver(row, left.get(id)?.own ?? {});
          left.set(id, { own, base: pick(row, fieldsOf(own)) });
        }
        return { entered: left, taken };
      }),
  };
}
