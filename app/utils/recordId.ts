type Id = string | number | null | undefined;

/**
 * Identifies a record: its id, or several that are only unique together. Don't use states, filters or whole
 * records: they change, and what was entered for the record wouldn't be found again.
 */
export type RecordId = Id | readonly Id[];

const isId = (value: unknown) => value == null || ['string', 'number'].includes(typeof value);

/** Whether params say by themselves which record a route shows. */
export const areAnId = (params: object = {}) => {
  const given = Object.values(params).filter(value => value !== undefined);
  return given.length <= 1 && given.every(isId);
};
