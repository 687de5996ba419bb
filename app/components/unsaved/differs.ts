/** Value as text, for comparisons. All empty values, such as '', 0 and null, count as equal. */
const wordsOf = (entered: unknown, trimmed = false) =>
  JSON.stringify(entered || '', (_, part) => (trimmed && typeof part === 'string' ? part.trim() : part));

/** Fields in which two versions of a record differ, compared by content. */
export const differingFields = <R extends object>(record: R, from: R) =>
  (Object.keys({ ...from, ...record }) as (keyof R)[]).filter(
    field => record[field] !== from[field] && wordsOf(record[field]) !== wordsOf(from[field]),
  );

/** Whether two versions of a record differ by more than spaces around a text. */
export const differs = <R extends object>(record: R, from: R) =>
  record !== from &&
  differingFields(record, from).some(field => wordsOf(record[field], true) !== wordsOf(from[field], true));
