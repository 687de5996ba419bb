import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { InventoryReportSlice } from './slice';
import { inventoryReport } from './types';

export const getInventoryVisualReport = requestsOf(PREFIX, InventoryReportSlice).reads(
  'GET_INVENTORY_VISUAL_REPORT',
  (branch: { maCN: string }) =>
    told(inventoryReport, request(`${Endpoints.PRODUCT_INVENTORY}report`, 'get', branch)),
);
