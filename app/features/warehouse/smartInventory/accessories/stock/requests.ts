import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { type KhoPL, PREFIX, warehouse } from '../types';
import { StockReportSlice } from './slice';
import { shelf, stockRow, stockTime } from './types';

const { KHO_PL } = Endpoints;
const { reads } = requestsOf(PREFIX);

export const getListStockReportInventoryAttachment = pagesOf(StockReportSlice)(
  'GET_LIST_STOCK_REPORT_INVENTORY_ATTACHMENT',
  'listStock',
  {
    ask: (kho: KhoPL) =>
      responseAs(
        { listStock: [stockRow], listKho: [warehouse] },
        request(`${KHO_PL}report-stock`, 'get', kho),
      ),
    rowsOf: ({ listStock }) => listStock,
    keeps: ({ listKho }) => ({ listKho }),
    isWhole: true,
  },
);

export const getListReportAttachmentInventory = reads('GET_LIST_REPORT_ATTACHMENT_INVENTORY', (kho: KhoPL) =>
  responseAs(
    { result: [stockTime], listTrucQuan: [shelf], listKho: [warehouse] },
    request(`${KHO_PL}report-attachment-inventory`, 'get', kho),
  ),
);
