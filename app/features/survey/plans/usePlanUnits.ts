import { useFetch } from '@/components/hooks/useFetch';
import { unitTree } from '@/components/select/units';

import type { PlanRequests } from './requests';

/**
 * All units of the company with their departments, and the state of their request: `<UnitTreeField
 * {...usePlanUnits(…)} />`.
 */
export function usePlanUnits({ units }: Pick<PlanRequests, 'units'>) {
  const read = useFetch(units(), { reloads: false });
  return { units: unitTree(read.data?.results), read };
}
