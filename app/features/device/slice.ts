import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { MaintenanceItem, PlannedLine } from './maintenance/types';
import type { Repair, RepairRequest } from './repairs/types';
import type { SparePartItem } from './types';

/** Paged lists. Machines and their records are loaded by the screens that show them. */
export const DeviceSlice = featureSlice('Device', {
  listErrorHistory: emptyPage<RepairRequest>(),
  repairHistory: emptyPage<Repair>(),
  listMantainHistory: emptyPage<PlannedLine>(),
  listBaoDuongNew: emptyPage<MaintenanceItem>(),
  listPhuTung: emptyPage<SparePartItem>(),
});
