/** The text of the first check that refuses, in the order in which a form names its faults. */
export const firstRefusal = (checks: [refused: boolean, text: string][]): string | undefined =>
  checks.find(([refused]) => refused)?.[1];
