/**
 * What a value says, to compare it: texts go out without the blanks around them, back ends write numbers as texts and the
 * other way round, and none is as good as an empty text, but not as 0 or "no".
 */
export const toComparable = (value: unknown) =>
  JSON.stringify(value ?? '', (_, part) => {
    if (typeof part === 'number') return String(part);
    return typeof part === 'string' ? part.trim() : part;
  });
