/** What was emptied again, or set back to none, is as if nothing had been entered. */
const wordsOf = (entered: unknown) => JSON.stringify(entered || '');

/** Whether something was entered: a record is compared with what it was, by what its fields say. */
export const differs = <R extends object>(record: R, from: R) =>
  record !== from &&
  (Object.keys({ ...from, ...record }) as (keyof R)[]).some(
    field => record[field] !== from[field] && wordsOf(record[field]) !== wordsOf(from[field]),
  );
