const written = new WeakMap<object, string>();

/**
 * Default key of a row: its position and content. Converting an item to text is slow, so that is done only
 * once; IDs are better.
 */
export function itemKey(item: unknown, index: number): string {
  const known = item instanceof Object ? written.get(item) : undefined;
  const text = known ?? JSON.stringify(item);
  if (item instanceof Object && !known) written.set(item, text);
  return `${index}_${text}`;
}

type KeyOf<T> = (row: T, index: number) => string;

/** Adds the position to keys that repeat or are missing, as React would mix up these rows. */
export function distinctKeys<T>(rows: readonly T[], keyOf: KeyOf<T>): KeyOf<T> {
  // `itemKey` contains the position already.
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
