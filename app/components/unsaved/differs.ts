/** What was emptied again, or set back to none, is as if nothing had been entered. */
const wordsOf = (entered: unknown) => JSON.stringify(entered || '');

/** The fields in which something was entered: a record is compared with what it was, by what they say. */
export const enteredFields = <R extends object>(record: R, from: R) =>
  (Object.keys({ ...from, ...record }) as (keyof R)[]).filter(
    field => record[field] !== from[field] && wordsOf(record[field]) !== wordsOf(from[field]),
  );

/** Whether something was entered in any of them. */
export const differs = <R extends object>(record: R, from: R) =>
  record !== from && enteredFields(record, from).length > 0;
