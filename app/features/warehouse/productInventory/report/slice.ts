import { featureSlice } from '@/store/featureSlice';

/** Whether it failed: while it loads, nothing is covered. */
export const InventoryReportSlice = featureSlice('InventoryReport', {});
