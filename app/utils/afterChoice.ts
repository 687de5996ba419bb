type CanBeEmpty<Filter> = {
  [Field in keyof Filter]-?: undefined extends Filter[Field] ? Field : never;
}[keyof Filter];

/** By field: the fields whose choices belong to it. */
export type Dependents<Filter> = { [Field in keyof Filter]?: CanBeEmpty<Filter>[] };

/** The filter after a choice. What depended on another choice is emptied, and what depended on that. */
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
