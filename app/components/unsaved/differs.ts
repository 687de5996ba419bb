/** What was emptied again, or set back to none, is as if nothing had been entered. */
const wordsOf = (entered: unknown, trimmed = false) =>
  JSON.stringify(entered || '', (_, part) => (trimmed && typeof part === 'string' ? part.trim() : part));

/** The fields in which something was entered: a record is compared with what it was, by what they say. */
export const differingFields = <R extends object>(record: R, from: R) =>
  (Object.keys({ ...from, ...record }) as (keyof R)[]).filter(
    field => record[field] !== from[field] && wordsOf(record[field]) !== wordsOf(from[field]),
  );

/** Whether something was entered in any of them that would be missed, which blanks around a text aren't. */
export const differs = <R extends object>(record: R, from: R) =>
  record !== from &&
  differingFields(record, from).some(field => wordsOf(record[field], true) !== wordsOf(from[field], true));
