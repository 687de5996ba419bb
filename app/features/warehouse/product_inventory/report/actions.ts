import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { InventoryReportSlice } from './slice';
import type { ReportFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).InventoryReportSagas);

export const { inventoryReportReceivedDataSuccess: inventoryReportGetDataSuccess } =
  InventoryReportSlice.actions;

export const getInventoryVisualReport = action('GET_INVENTORY_VISUAL_REPORT', (param: ReportFilter) => ({
  param,
}));
