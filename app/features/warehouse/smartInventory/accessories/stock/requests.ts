import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { type KhoPL, PREFIX, warehouse } from '../types';
import { shelf, stockRow, stockTime } from './types';

const { KHO_PL } = Endpoints;
const { reads } = requestsOf(PREFIX);

export const askStock = (kho: KhoPL) =>
  told({ listStock: [stockRow], listKho: [warehouse] }, request(`${KHO_PL}report-stock`, 'get', kho));

export const getListReportAttachmentInventory = reads('GET_LIST_REPORT_ATTACHMENT_INVENTORY', (kho: KhoPL) =>
  told(
    { result: [stockTime], listTrucQuan: [shelf], listKho: [warehouse] },
    request(`${KHO_PL}report-attachment-inventory`, 'get', kho),
  ),
);
