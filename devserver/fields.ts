/**
 * Fields of a record by name. "[]" holds the fields of a list's rows, "{}" those under any name, such as a
 * date.
 */
interface Fields extends Map<string, Fields> {}

/** Converts names such as "id", "results[].id" or "days.{date}[].id", where `{date}` stands for any name. */
export function fieldsOf(names: string[]): Fields {
  const fields: Fields = new Map();
  for (const name of names) {
    let place = fields;
    for (const part of name.match(/\[\]|[^.[]+/g) ?? []) {
      const key = part.startsWith('{') ? '{}' : part;
      if (!place.has(key)) place.set(key, new Map());
      place = place.get(key)!;
    }
  }
  return fields;
}

const isHolder = (value: unknown): value is object => value !== null && typeof value === 'object';

/** A plain value only counts as "{}" if that has no fields itself. */
function keyOf(fields: Fields | undefined, name: string, held: unknown) {
  const any = fields?.get('{}');
  return any && !fields!.has(name) && (held == null || isHolder(held) || !any.size) ? '{}' : name;
}

/** Returns the names of all fields in a value, at any depth, that `fields` doesn't have. */
export function unknownIn(value: unknown, fields: Fields | undefined, place = '', found = new Set<string>()) {
  const isList = Array.isArray(value);
  const entries = isHolder(value) ? Object.entries(value) : [];
  if (!entries.length && !fields) found.add(place);
  for (const [name, held] of entries) {
    const key = isList ? '[]' : keyOf(fields, name, held);
    // Plain values in a list belong to the list's own name.
    const inner = isList && !isHolder(held) ? fields : fields?.get(key);
    if (held !== undefined && (!inner || isHolder(held)))
      unknownIn(held, inner, isList || !place ? place + key : `${place}.${key}`, found);
  }
  return found;
}

/** Returns a copy of a value that only has these fields. */
export function only(value: unknown, fields: Fields | undefined): unknown {
  if (!isHolder(value)) return value;
  if (Array.isArray(value)) return value.map(row => only(row, fields?.get('[]')));
  const known = Object.entries(value).filter(([name, held]) => fields?.has(keyOf(fields, name, held)));
  return Object.fromEntries(
    known.map(([name, held]) => [name, only(held, fields?.get(keyOf(fields, name, held)))]),
  );
}
