import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { BranchChoice, PlannedMaintenance, RequestedRepair } from './types';

/** The reports that come page by page, and the branches they can be about. The others belong to their screens. */
export const ReportDeviceSlice = featureSlice('ReportDevice', {
  mantainCalendar: emptyPage<PlannedMaintenance>(),
  listYeuCauSuaChua: emptyPage<RequestedRepair>(),
  listChiNhanh: [] as BranchChoice[],
});
