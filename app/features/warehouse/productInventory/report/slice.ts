import { featureSlice } from '@/store/featureSlice';

/** Only used for errors: the screen shows no loading indicator of this slice. */
export const InventoryReportSlice = featureSlice('InventoryReport', {});
