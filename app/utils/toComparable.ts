/**
 * Turns a value into a text for comparisons. Blanks around texts don't count, a number equals the same number
 * as text, and a missing value equals an empty text, but not 0 or false.
 */
export const toComparable = (value: unknown) =>
  JSON.stringify(value ?? '', (_, part) => {
    if (typeof part === 'number') return String(part);
    return typeof part === 'string' ? part.trim() : part;
  });
