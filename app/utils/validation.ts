/** The text of the first check that refuses, in the order in which a form names its faults. */
export const firstError = (checks: [refused: boolean, text: string][]): string | undefined =>
  checks.find(([refused]) => refused)?.[1];

/** The text of every check that refuses, by item, where a form shows all its faults at once. */
export function collectErrors<Item extends string>(checks: Record<Item, [refused: boolean, text: string]>) {
  const refusals: Partial<Record<Item, string>> = {};
  for (const item in checks) {
    const [refused, text] = checks[item];
    if (refused) refusals[item] = text;
  }
  return refusals;
}
