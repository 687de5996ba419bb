type Fields = Record<string, unknown>;

interface Changed {
  was: unknown;
  is: unknown;
}

/**
 * The property in which a record keeps a field's raw value, next to the field. Copies of the record have it
 * too.
 */
const cameAs = (name: string) => Symbol.for(`came ${name}`);
/** Marks a record that was received without any field. */
const CAME_EMPTY = Symbol.for('came empty');

/**
 * Changes fields of a record and remembers their raw values. A missing field isn't added as `undefined`: spread
 * over another record, it would hide that record's value.
 */
export function withChanged(record: Fields, changed: Fields) {
  const next: Record<string | symbol, unknown> = { ...record };
  if (!Object.keys(record).length) next[CAME_EMPTY] = true;
  for (const [name, is] of Object.entries(changed)) {
    const was = record[name];
    if (is !== was) next[name] = is;
    next[cameAs(name)] = { was, is } satisfies Changed;
  }
  return next;
}

/** Whether the response lacked this field; a field that was received empty isn't omitted. */
export function isOmitted<R extends object>(record: R, field: keyof R): boolean {
  const came = (record as Record<symbol, Changed | undefined>)[cameAs(String(field))];
  return came !== undefined && came.was === undefined;
}

/**
 * Whether a record was received without any field, for example because it is gone or nothing has been counted
 * yet.
 */
export const cameEmpty = (record: object) => CAME_EMPTY in record || !Object.keys(record).length;

/** Drops a record's raw values, for responses that are complete: a field that they omit is empty, not unknown. */
export const wholeRecord = <R extends object>(record: R) => Object.fromEntries(Object.entries(record)) as R;

/**
 * For a record whose current values are saved. If the user later empties a field that the response had omitted,
 * the empty value is sent too.
 */
export function asStored<R extends object>(record: R): R {
  const marks = record as Record<symbol, Changed | undefined>;
  const entered = Object.entries(record).filter(([name, field]) => {
    const came = marks[cameAs(name)];
    return came && came.was === undefined && came.is !== field;
  });
  const untold: Changed = { was: undefined, is: undefined };
  return { ...record, ...Object.fromEntries(entered.map(([name]) => [cameAs(name), untold])) };
}

const isPlain = (value: unknown): value is Fields =>
  value !== null &&
  typeof value === 'object' &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * Prepares a record for sending: fields that nobody has changed get their raw values back, such as null for an
 * empty one or an id as text. Omitted fields stay out.
 */
export function restoreRaw<T>(value: T): T;
export function restoreRaw(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(restoreRaw);
  if (!isPlain(value)) return value;
  const marks = value as Record<symbol, Changed | undefined>;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => {
      const came = marks[cameAs(name)];
      return [name, came && came.is === field ? came.was : restoreRaw(field)];
    }),
  );
}

/** The field of a persisted record that holds its raw values, as JSON drops symbols. Drafts on phones have this name. */
const RAW = '#raw';

interface PersistedMarks {
  empty: boolean;
  fields: { name: string; raw?: unknown; isEdited: boolean; parsed?: unknown }[];
}

/** Moves a record's raw values into a plain field, so that JSON keeps them; returns any other value as it is. */
export function toPlain(value: unknown): unknown {
  const symbols = isPlain(value) ? Object.getOwnPropertySymbols(value) : [];
  if (!symbols.length) return value;
  const record = value as Fields & Record<symbol, Changed>;
  const fields = symbols
    .filter(symbol => symbol !== CAME_EMPTY)
    .map(symbol => {
      const name = Symbol.keyFor(symbol)!.slice(cameAs('').description!.length);
      const { was, is } = record[symbol];
      const isEdited = is !== record[name];
      return { name, raw: was, isEdited, parsed: isEdited ? is : undefined };
    });
  return { ...record, [RAW]: { empty: CAME_EMPTY in record, fields } satisfies PersistedMarks };
}

/** Undoes `toPlain`. */
export function fromPlain(value: unknown): unknown {
  if (!isPlain(value) || !(RAW in value)) return value;
  const { [RAW]: marks, ...rest } = value;
  const { empty, fields } = marks as PersistedMarks;
  const record: Record<string | symbol, unknown> = rest;
  if (empty) record[CAME_EMPTY] = true;
  for (const { name, raw, isEdited, parsed } of fields) {
    // The field was there, although JSON has dropped its `undefined`.
    if (!isEdited && raw !== undefined && !(name in record)) record[name] = undefined;
    record[cameAs(name)] = { was: raw, is: isEdited ? parsed : record[name] } satisfies Changed;
  }
  return record;
}
