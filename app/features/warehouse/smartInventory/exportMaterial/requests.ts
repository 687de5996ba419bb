import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { scanToIssueAt, suggestionsAt } from '../documents/requests';
import { issuedRoll, PREFIX, warehouse } from '../types';
import { LenhCapNguyenLieuSlice } from './slice';
import * as T from './types';

const { reads, creates, deletes } = requestsOf(PREFIX, LenhCapNguyenLieuSlice);
const pages = pagesOf(LenhCapNguyenLieuSlice);

const of = (address: string, { id_LenhCapNguyenLieu }: T.LenhCapId) =>
  fillUrl(address, { id: id_LenhCapNguyenLieu });

export const getListExportMaterial = pages('GET_LIST_EXPORT_MATERRIAL_START', 'listLenhCapNguyenLieu', {
  ask: (query: T.LenhCapFilter, page) =>
    responseAs(
      { result: [T.issueOrder], listKho: [warehouse] },
      request(Endpoints.SMART_INVENTORY_LENH_CAP_LIST, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: order => order.id_LenhCapNguyenLieu,
  keeps: ({ listKho }) => ({ listKho }),
});

export const getExportMaterialDetail = reads('GET_LENH_CAP_NGUYEN_LIEU_DETAIL_START', (order: T.LenhCapId) =>
  responseAs(
    {
      result: T.issueOrderDetail,
      listLenhCap_ChiTiet: [T.orderLine],
      listLenhCap_TheKhoCuon: [issuedRoll],
    },
    request(of(Endpoints.SMART_INVENTORY_LENH_CAP_DETAIL, order), 'get', order),
  ),
);

export const getListExportSuggesstion = pages(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUGGESTION',
  'listTheKhoCuon_Suggest',
  suggestionsAt(Endpoints.SMART_INVENTORY_LENH_CAP_SUGGEST),
);

export const exportMaterialScanQRCode = reads(
  'GET_LENH_CAP_NGUYEN_LIEU_SCAN_QRCODE_START',
  scanToIssueAt(Endpoints.SMART_INVENTORY_LENH_CAP_SCAN),
);

export const postAddTheKhoCuonVaoLenhCapNguyenLieu = creates(
  'POST_ADD_THE_KHO_CUON_VAO_LENH_CAP_NGUYEN_LIEU',
  (added: T.AddedRolls) =>
    request<ServerMessage>(of(Endpoints.SMART_INVENTORY_LENH_CAP_ADD, added), 'post', added),
);

export const deleteClothRollExportMaterial = deletes(
  'DELETE_CLOTH_ROLL_LENH_CAP_NGUYEN_LIEU',
  (roll: T.RollOnOrder) =>
    request<ServerMessage>(of(Endpoints.SMART_INVENTORY_LENH_CAP_REMOVE, roll), 'delete', roll),
);
