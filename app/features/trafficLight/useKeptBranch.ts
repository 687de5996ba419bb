import { useState } from 'react';

import { useStoredChoice } from '@/components/hooks/useStoredChoice';

import type { ChiNhanh } from '../approval/types';

const none: ChiNhanh = { maCN: '0', tenCN: 'Chọn chi nhánh' };

/** Starts with the branch last chosen in the lists that keep it; what is chosen here holds for this screen alone. */
export function useKeptBranch(): [branch: ChiNhanh, choose: (branch: ChiNhanh) => void, ready: boolean] {
  const [kept, , ready] = useStoredChoice('chiNhanh', none);
  const [chosen, choose] = useState<ChiNhanh>();
  return [chosen ?? kept, choose, ready];
}
