import { useState } from 'react';

import { usePersistedState } from '@/components/hooks/usePersistedState';
import type { Branch } from '@/components/select/BranchField';

export const noBranch: Branch = { maCN: '0', tenCN: 'Chọn chi nhánh' };

/** Starts with the branch last chosen in the lists that keep it; what is chosen here holds for this screen alone. */
export function useKeptBranch(): [branch: Branch, choose: (branch: Branch) => void, ready: boolean] {
  const [kept, , ready] = usePersistedState('chiNhanh', noBranch);
  const [chosen, choose] = useState<Branch>();
  return [chosen ?? kept, choose, ready];
}
