import { useStoredChoice } from '@/components/hooks/useStoredChoice';

import type { ChiNhanh } from './types';

export const noBranch: ChiNhanh = { maCN: '0', tenCN: 'Chọn chi nhánh' };

/** The branch last chosen on any screen of the finished goods. What stands for none differs by screen. */
export const useBranch = (none = noBranch.maCN) =>
  useStoredChoice<ChiNhanh>('KHO_THANH_PHAM', { ...noBranch, maCN: none });
