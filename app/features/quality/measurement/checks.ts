import { asNumber } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type { MeasuredGarment } from './types';

/** Groups checks by sewing team: first the teams with numbers as names, in ascending order, then the others. */
export function checksByTeam(checks: readonly MeasuredGarment[]) {
  const numberOf = (name: string) => asNumber(name.trim() || undefined) ?? Infinity;
  return sectionsBy(checks, ({ tenBoPhan }) => tenBoPhan).sort((a, b) => {
    const [one, other] = [numberOf(a.title), numberOf(b.title)];
    return one === other ? 0 : one - other;
  });
}
