import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { BranchChoice, PlannedMaintenance, RequestedRepair } from './types';

/** Paged reports, and the branches to filter them by. All other reports are loaded by their screens. */
export const ReportDeviceSlice = featureSlice('ReportDevice', {
  mantainCalendar: emptyPage<PlannedMaintenance>(),
  listYeuCauSuaChua: emptyPage<RequestedRepair>(),
  listChiNhanh: [] as BranchChoice[],
});
