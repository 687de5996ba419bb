import { isOmitted } from './rawValues';

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

/**
 * Whether the response had none of the known fields of a record, or of all records in a list: then their
 * content is unknown. An empty list is known to be empty. Stops at the first known field, so long lists cost no
 * more.
 */
export function isAllOmitted(value: unknown): boolean {
  if (Array.isArray(value)) return value.length > 0 && value.every(isAllOmitted);
  if (value === null || typeof value !== 'object') return false;
  // Records that the app has created itself, such as a new line to fill in, have no raw values.
  const came = Object.getOwnPropertySymbols(value).length > 0;
  return (
    came &&
    Object.entries(value).every(
      ([name, field]) =>
        field === undefined ||
        isAllOmitted(field) ||
        // An omitted field counts as known once the user has filled it in.
        (isOmitted(value, name as never) && isEmpty(field)),
    )
  );
}
