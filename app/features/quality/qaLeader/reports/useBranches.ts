import { useUser } from '@/store/hooks';

import { useUnits } from '../lookups';
import type { CheckedUnit } from '../types';

/** The branches a report can be about, for its field; at first it is the user's own. */
export function useBranches() {
  const { units, read } = useUnits();
  const { donviID } = useUser();
  return {
    own: units.find(({ donViID_Cha }) => donViID_Cha === donviID),
    field: {
      label: 'Chi nhánh',
      items: units,
      read,
      idOf: ({ donViID }: CheckedUnit) => donViID,
      textOf: ({ tenDonVi }: CheckedUnit) => tenDonVi,
    },
  };
}
