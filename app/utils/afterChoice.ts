type CanBeEmpty<Filter> = {
  [Field in keyof Filter]-?: undefined extends Filter[Field] ? Field : never;
}[keyof Filter];

/** For each field, the fields whose options depend on it. */
export type Dependents<Filter> = { [Field in keyof Filter]?: CanBeEmpty<Filter>[] };

/**
 * Returns the filter after a choice. Fields that depend on a changed one are emptied, and so are those that
 * depend on them.
 */
export function afterChoice<Filter extends object>(
  filter: Filter,
  chosen: Partial<Filter>,
  dependents: Dependents<Filter> = {},
): Filter {
  const next = { ...filter, ...chosen };
  const empty = (field: keyof Filter) =>
    dependents[field]?.forEach(dependent => {
      if (dependent in chosen) return;
      delete next[dependent];
      empty(dependent);
    });
  for (const field in chosen) if (chosen[field] !== filter[field]) empty(field);
  return next;
}
