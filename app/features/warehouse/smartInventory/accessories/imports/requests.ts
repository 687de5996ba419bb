import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import type { ChosenKho } from '../../WarehouseField';
import type { BillQuery } from '../bills/types';
import { attachmentItem, cartonItem, PREFIX, warehouse } from '../types';
import { ArrivalsSlice, ReturnsSlice } from './slices';
import { importBill, type ImportLine, importLine } from './types';

const { KHO_PL } = Endpoints;
const { reads, creates } = requestsOf(PREFIX);

const RETURNS = `${KHO_PL}nhap-lai-sau-sx`;
const ARRIVALS = `${KHO_PL}nhap-chuyen-noi-bo`;

const listPhieuNhap_ChiTiet = [importLine];
const bills = { result: [importBill], listKho: [warehouse] };
const bill = { result: importBill, listPhieuNhap_ChiTiet, listCarton: [cartonItem] };
const carton = { result: cartonItem, listItemDetail: [attachmentItem], listPhieuNhap_ChiTiet };
export type ImportDetail = typeof bill;
export type ImportCarton = typeof carton;

const at = (url: string, id: number) => fillUrl(`${url}/{id}`, { id });

export const getListImportInventoryBill = pagesOf(ReturnsSlice)(
  'GET_LIST_IMPORT_INVENTORY_BILL',
  'listPhieuNhap',
  {
    ask: (query: BillQuery, page) => responseAs(bills, request(RETURNS, 'get', { ...query, page })),
    rowsOf: ({ result }) => result,
    idOf: ({ id_PhieuNhapKho }) => id_PhieuNhapKho,
    keeps: ({ listKho }) => ({ listKho }),
  },
);
export const getListImportFromBranchBill = pagesOf(ArrivalsSlice)(
  'GET_LIST_IMPORT_FROM_BRANCH_BILL',
  'listPhieuNhap',
  {
    ask: (query: BillQuery, page) => responseAs(bills, request(ARRIVALS, 'get', { ...query, page })),
    rowsOf: ({ result }) => result,
    idOf: ({ id_PhieuNhapKho }) => id_PhieuNhapKho,
    keeps: ({ listKho }) => ({ listKho }),
  },
);

export const getImportInventoryBillDetail = reads(
  'GET_IMPORT_INVENTORY_BILL_DETAIL',
  (id_PhieuNhapKho: number) =>
    responseAs(bill, request(at(RETURNS, id_PhieuNhapKho), 'get', { id_PhieuNhapKho })),
);
export const getImportFromBranchBillDetail = reads(
  'GET_IMPORT_FROM_BRANCH_BILL_DETAIL',
  (query: { id_PhieuNhapKho: number; id_Kho?: number }) =>
    responseAs(bill, request(at(ARRIVALS, query.id_PhieuNhapKho), 'get', query)),
);

export const getListItemDetailInCartonNhapSauSX = reads(
  'GET_LIST_ITEM_DETAIL_IN_CARTON_NHAP_SAU_SX',
  (query: App.Routes['NhapSauSX_CartonDetail']) =>
    responseAs(carton, request(at(`${KHO_PL}carton-nhap-lai-sau-sx`, query.id_Carton), 'get', query)),
);
export const getListItemDetailFromCarton = reads(
  'GET_LIST_ITEM_DETAIL_FROM_CARTON',
  (query: App.Routes['NhapNoiBo_CartonDetail']) =>
    responseAs(carton, request(at(`${KHO_PL}carton-nhap-noi-bo`, query.id_Carton), 'get', query)),
);

/** Carton to create; `id` is its index among those created together. */
interface NewCarton {
  id: number;
  id_Kho: ChosenKho;
  id_PhieuNhapKho?: number;
}

/** Creates cartons, for both kinds of bills. */
export const postCreateCartonImportFromBranch = creates(
  'POST_CREATE_CARTON_IMPORT_FROM_BRANCH',
  (made: { id_PhieuNhapKho: number; id_Kho?: ChosenKho; listCarton: NewCarton[] }) =>
    request<ServerMessage>(at(ARRIVALS, made.id_PhieuNhapKho), 'post', made),
);

/** Puts accessories into cartons, for both kinds of bills. */
export const postImportInventoryBillDetail = creates(
  'POST_IMPORT_INVENTORY_BILL_DETAIL',
  (id_PhieuNhapKho: number, listItemDetail: (ImportLine & { id_Carton: number })[]) =>
    request<ServerMessage>(at(RETURNS, id_PhieuNhapKho), 'post', { id_PhieuNhapKho, listItemDetail }),
);
