const written = new WeakMap<object, string>();

/** The key of items whose list names none. Writing an item out is dear, so it is done once; ids are better. */
export function itemKey(item: unknown, index: number): string {
  const known = item instanceof Object ? written.get(item) : undefined;
  const text = known ?? JSON.stringify(item);
  if (item instanceof Object && !known) written.set(item, text);
  return `${index}_${text}`;
}

type KeyOf<T> = (row: T, index: number) => string;

/** Rows whose ids repeat or are missing would be taken for one another: their place tells them apart. */
export function distinctKeys<T>(rows: readonly T[], keyOf: KeyOf<T>): KeyOf<T> {
  // Holds the place already.
  if (keyOf === itemKey) return keyOf;
  const keys = new Set<string>();
  const repeated = new Set<string>();
  rows.forEach((row, index) => {
    const key = keyOf(row, index);
    (keys.has(key) ? repeated : keys).add(key);
  });
  if (!repeated.size) return keyOf;
  return (row, index) => {
    const key = keyOf(row, index);
    return repeated.has(key) ? `${key} ${index}` : key;
  };
}
