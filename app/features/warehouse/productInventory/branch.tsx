import { usePersistedState } from '@/components/hooks/usePersistedState';

import type { ChiNhanh } from './types';

export const noBranch: ChiNhanh = { maCN: '0', tenCN: 'Chọn chi nhánh' };

/** Branch last chosen on any screen of the finished goods. `none`: code for no branch, which differs by screen. */
export const useBranch = (none = noBranch.maCN) =>
  usePersistedState<ChiNhanh>('KHO_THANH_PHAM', { ...noBranch, maCN: none });
