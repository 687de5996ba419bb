/** What fields of a record were before they were made sound. A copy of the record has it too. */
const CAME = Symbol('came');

type Fields = Record<string, unknown>;

interface Changed {
  was: unknown;
  is: unknown;
}

/** A record with some fields made sound, which knows what they were. */
export const madeSound = (record: Fields, sound: Fields) => ({
  ...record,
  ...sound,
  [CAME]: Object.fromEntries(
    Object.entries(sound).map(([name, is]): [string, Changed] => [name, { was: record[name], is }]),
  ),
});

const isPlain = (value: unknown): value is Fields =>
  value !== null &&
  typeof value === 'object' &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * A record that goes back has its fields as they came, where nobody has changed them since: null for what is empty, a
 * code as a text, nothing where there was nothing.
 */
export function asCame<T>(value: T): T;
export function asCame(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(asCame);
  if (!isPlain(value)) return value;
  const came = (value as { [CAME]?: Record<string, Changed> })[CAME] ?? {};
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      name in came && came[name].is === field ? came[name].was : asCame(field),
    ]),
  );
}
