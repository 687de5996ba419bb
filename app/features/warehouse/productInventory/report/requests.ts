import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { InventoryReportSlice } from './slice';
import { inventoryReport } from './types';

export const getInventoryVisualReport = requestsOf(PREFIX, InventoryReportSlice).reads(
  'GET_INVENTORY_VISUAL_REPORT',
  (branch: { maCN: string }) =>
    responseAs(inventoryReport, request(`${Endpoints.PRODUCT_INVENTORY}report`, 'get', branch)),
);
