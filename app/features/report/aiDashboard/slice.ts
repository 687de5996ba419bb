/*
 * Holds the dashboard's state: a paged list of checks, and the units and items that `holdUnits`
 * stores together.
 */
import type { QALeaderCheckRow } from '@/features/quality/qaLeader/checks/types';
import type { CheckedItem, CheckedUnit } from '@/features/quality/qaLeader/types';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

/**
 * The casts give the empty lists an element type, which `[]` alone can't.
 */
export const AIDashboardSlice = featureSlice('AIDashboard', {
  data: emptyPage<QALeaderCheckRow>(),
  lst_dv_pb: [] as CheckedUnit[],
  maHang_AIDashboard: [] as CheckedItem[],
});
