import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

/** Whether it failed: while it loads, nothing is covered. */
export const InventoryReportSlice = featureSlice('InventoryReport', PREFIX, 'INVENTORY_REPORT', {});
