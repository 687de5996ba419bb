/*
 * Builds the actions that read and change supply bills on the server and ties them to the
 * SupplyBill slice. Paged reads go through `pages`, which names the slice field for the rows. The
 * other actions come from `requestsOf`, grouped by whether they read, create or delete. Replies to
 * the bill reads are described by sample objects from the types module.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { scanToIssueAt, suggestionsAt } from '../documents/requests';
import { PREFIX, warehouse } from '../types';
import { SupplyBillSlice } from './slice';
import * as T from './types';

const { reads, creates, deletes } = requestsOf(PREFIX, SupplyBillSlice);
const pages = pagesOf(SupplyBillSlice);

/**
 * Accepts any object that carries the bill's ID, so route params, added rolls and a roll on a bill
 * can all be passed whole.
 */
const of = (address: string, { id_PhieuXuatKho }: T.PhieuXuatKhoId) =>
  fillUrl(address, { id: id_PhieuXuatKho });

export const getInventoryListSupplyBill = pages('GET_INVENTORY_LIST_SUPPLY_BILL_START', 'listPhieuXuatKho', {
  // `page` comes after the spread, so it wins over a field of that name in the query.
  ask: (query: T.PhieuXuatKhoFilter, page) =>
    responseAs(
      { result: [T.listedBill], listKho: [warehouse] },
      request(Endpoints.SMART_INVENTORY_PHIEU_XUAT_LIST, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: bill => bill.id_PhieuXuatKho,
  // The warehouses arrive with the bills and are kept beside the rows, as the list screen needs
  // them for its filter.
  keeps: ({ listKho }) => ({ listKho }),
});

export const getSupplyBill = reads('GET_SUPPLY_BILL_START', (bill: T.PhieuXuatKhoParams) =>
  responseAs(
    {
      result: T.openedBill,
      listPhieuXuat_ChiTiet: [T.billLine],
      listPhieuXuat_TheKhoCuon: [T.rollOnBill],
    },
    request(of(Endpoints.SMART_INVENTORY_PHIEU_XUAT_DETAIL, bill), 'get', bill),
  ),
);

export const getListSupplySuggesstion = pages(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUPPLY_BILL_SUGGESTION',
  'listTheKhoCuon_Suggest',
  suggestionsAt(Endpoints.SMART_INVENTORY_PHIEU_XUAT_SUGGEST),
);

export const supplyBillScanQRCode = reads(
  'GET_SUPPLY_SCAN_QRCODE_START',
  scanToIssueAt(Endpoints.SMART_INVENTORY_PHIEU_XUAT_SCAN),
);

export const postAddTheKhoCuonToSupplyBill = creates(
  'POST_ADD_THE_KHO_CUON_TO_SUPPLY_BILL',
  (added: T.AddedRolls) =>
    request<ServerMessage>(of(Endpoints.SMART_INVENTORY_PHIEU_XUAT_ADD, added), 'post', added),
);

/**
 * The roll has to carry `id_PhieuXuatKho`, because the address is built from the roll itself.
 */
export const deletePhieuXuatTheKhoCuon = deletes('DELETE_PHIEU_XUAT_THE_KHO_CUON', (roll: T.RollOnBill) =>
  request<ServerMessage>(of(Endpoints.SMART_INVENTORY_PHIEU_XUAT_REMOVE, roll), 'delete', roll),
);
