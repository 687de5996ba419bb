import { isOmitted } from './rawValues';

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

/**
 * Whether a record, or a list of such, came without telling anything: nobody knows then what it holds. An empty list
 * does tell that there is none. It ends with the first thing told, so long lists cost no more.
 */
export function isAllOmitted(value: unknown): boolean {
  if (Array.isArray(value)) return value.length > 0 && value.every(isAllOmitted);
  if (value === null || typeof value !== 'object') return false;
  // What the app itself has made, such as a line still to be filled in, bears no marks of what came.
  const came = Object.getOwnPropertySymbols(value).length > 0;
  return (
    came &&
    Object.entries(value).every(
      ([name, field]) =>
        field === undefined ||
        isAllOmitted(field) ||
        // What the user has entered there since is known.
        (isOmitted(value, name as never) && isEmpty(field)),
    )
  );
}
