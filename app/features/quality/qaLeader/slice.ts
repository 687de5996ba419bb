import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { QALeaderCheckRow } from './checks/types';
import type { CauseSolution, CheckedItem, CheckedUnit } from './types';

export const QALeaderSlice = featureSlice('QALeader', {
  /** The checks of a unit, or of a team's hour. */
  data: emptyPage<QALeaderCheckRow>(),
  lst_dv_pb: [] as CheckedUnit[],
  maHang_QALeader: [] as CheckedItem[],
  nguyenNhan_GiaiPhap: [] as CauseSolution[],
});
