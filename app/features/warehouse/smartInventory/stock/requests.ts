import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX, warehouse } from '../types';
import { SmartInventorySlice } from './slice';
import { type KhoId, overview, stockItem } from './types';

const { reads } = requestsOf(PREFIX, SmartInventorySlice);

export const getInfomationReport = reads('GET_INFOMATION_REPORT_INVENTORY', (kho: KhoId) =>
  responseAs(overview, request(`${Endpoints.SMART_INVENTORY}bao-cao-tong-quan`, 'get', kho)),
);

export const getPackingListStock = pagesOf(SmartInventorySlice)('GET_PACKINGLIST_DETAIL_STOCK', 'listStock', {
  ask: (kho: KhoId) =>
    responseAs(
      { result: [stockItem], listKho: [warehouse] },
      request(`${Endpoints.SMART_INVENTORY}the-kho-cuon-stock`, 'get', kho),
    ),
  rowsOf: ({ result }) => result,
  keeps: ({ listKho }) => ({ listKho }),
  isWhole: true,
});
