/*
 * Defines the requests for issuing accessories: paged lists, details, posting of issued items,
 * removal, stock suggestions and history. The three kinds of bill each have a base path, used
 * alone for the list and with an id for reading or posting one bill. Reads pass through
 * `responseAs` with the expected shape, built from the descriptions in `types`. The paged lists
 * put their rows into a slice, while the details are used through `useFetch` by the screens.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import type { BillQuery } from '../bills/types';
import { PREFIX, warehouse } from '../types';
import { AccessoryConvertSlice, InternalSlice, SupplySlice } from './slices';
import * as T from './types';

const { KHO_PL } = Endpoints;
const { reads, creates, deletes } = requestsOf(PREFIX);

/**
 * Base paths of the three kinds of bill; the list requests use them as they are, and the functions
 * ending in `At` append an id.
 */
const ORDERS = `${KHO_PL}lenh-cap-npl`;
const CONVERTS = `${KHO_PL}xuat-chuyen-ma`;
const INTERNALS = `${KHO_PL}xuat-noi-bo`;

/**
 * Parts of the expected shape that several responses share: the warehouses in the lists, the
 * issued items in the details.
 */
const listKho = [warehouse];
const listXuatKho_ItemDetai = [T.exportedItem];

/**
 * The second argument names the field of the slice that holds the rows; it must match the one the
 * list screen reads.
 */
export const getListRequestProvidingAttachment = pagesOf(SupplySlice)(
  'GET_LIST_REQUEST_PROVIDING_ATTACHMENT',
  'listRequestProviding',
  {
    // `page` is added after the spread, so it wins over a field of the same name in the query.
    ask: (query: BillQuery, page) =>
      responseAs({ result: [T.supplyOrder], listKho }, request(ORDERS, 'get', { ...query, page })),
    rowsOf: ({ result }) => result,
    // Orders are identified by `id_LenhCap`, the two other lists by `id_PhieuXuatKho`.
    idOf: ({ id_LenhCap }) => id_LenhCap,
    // Keeps the warehouses of the response next to the rows, since the list screen needs both.
    keeps: ({ listKho }) => ({ listKho }),
  },
);
export const getListExportConvertBill = pagesOf(AccessoryConvertSlice)(
  'GET_LIST_EXPORT_CONVERT_BILL',
  'listPhieuXuat',
  {
    ask: (query: BillQuery, page) =>
      responseAs({ result: [T.listedBill], listKho }, request(CONVERTS, 'get', { ...query, page })),
    rowsOf: ({ result }) => result,
    idOf: ({ id_PhieuXuatKho }) => id_PhieuXuatKho,
    keeps: ({ listKho }) => ({ listKho }),
  },
);
/**
 * Uses the same field name as the convert bills, but in a slice of its own, so the two lists don't
 * overwrite each other.
 */
export const getListExportInternalTransferBill = pagesOf(InternalSlice)(
  'GET_LIST_EXPORT_INTERNAL_TRANSFER_BILL',
  'listPhieuXuat',
  {
    ask: (query: BillQuery, page) =>
      responseAs({ result: [T.listedBill], listKho }, request(INTERNALS, 'get', { ...query, page })),
    rowsOf: ({ result }) => result,
    idOf: ({ id_PhieuXuatKho }) => id_PhieuXuatKho,
    keeps: ({ listKho }) => ({ listKho }),
  },
);

/**
 * Puts the id into the path: 3 gives the base path of the orders followed by `/3`.
 */
const orderAt = (id: number) => fillUrl(`${ORDERS}/{id}`, { id });
const convertAt = (id: number) => fillUrl(`${CONVERTS}/{id}`, { id });
const internalAt = (id: number) => fillUrl(`${INTERNALS}/{id}`, { id });

/** The response only has the items issued of the material `id_NPL`; 0 returns those of all materials. */
export const getRequestProvidingAttachmentDetail = reads(
  'GET_REQUEST_PROVIDING_ATTACHMENT_DETAIL',
  (id_LenhCap: number, id_NPL: number) =>
    responseAs(
      { result: T.supplyOrder, listLenhCap_ChiTiet: [T.orderLine], listXuatKho_ItemDetai },
      request(orderAt(id_LenhCap), 'get', { id_LenhCap, id_NPL }),
    ),
);
/**
 * The bill screen passes 0 as `id_NPL` to see all issued items, while the line screen passes its
 * own material. `result` is the bill itself, `phieuXuat_ChiTiet` its requested lines.
 */
export const getExportConvertBillDetail = reads(
  'GET_EXPORT_CONVERT_BILL_DETAIL',
  (id_PhieuXuatKho: number, id_NPL: number) =>
    responseAs(
      { result: T.exportBill, phieuXuat_ChiTiet: [T.convertLine], listXuatKho_ItemDetai },
      request(convertAt(id_PhieuXuatKho), 'get', { id_PhieuXuatKho, id_NPL }),
    ),
);
/**
 * Differs from the convert bill in the path and in the shape of the lines, `internalLine`.
 */
export const getExportInternalTransferBillDetail = reads(
  'GET_EXPORT_INTERNAL_TRANSFER_BILL_DETAIL',
  (id_PhieuXuatKho: number, id_NPL: number) =>
    responseAs(
      { result: T.exportBill, phieuXuat_ChiTiet: [T.internalLine], listXuatKho_ItemDetai },
      request(internalAt(id_PhieuXuatKho), 'get', { id_PhieuXuatKho, id_NPL }),
    ),
);

/**
 * One path for all three kinds of bill, which is why a removal needs just `id_XuatKhoPL`.
 */
const ISSUED = `${KHO_PL}xoa-item-xuat-kho`;

/**
 * The id of the order is sent twice, in the path and in the body, because the whole argument is
 * posted.
 */
export const postRequestProvidingAttachmentDetail = creates(
  'POST_REQUEST_PROVIDING_ATTACHMENT_DETAIL',
  (order: { id_LenhCap: number; listXuatKho: T.SentItem[] }) =>
    request<ServerMessage>(orderAt(order.id_LenhCap), 'post', order),
);
/**
 * `id_NPL_Nhap` stands once beside the items, so a request can issue to one target material only.
 * Items for another line need a request of their own.
 */
export const postExportConvertBillDetail = creates(
  'POST_EXPORT_CONVERT_BILL_DETAIL',
  (bill: { id_PhieuXuatKho: number; id_NPL_Nhap: number; listXuatChuyen: T.SentItem[] }) =>
    request<ServerMessage>(convertAt(bill.id_PhieuXuatKho), 'post', bill),
);
export const postExportInternalTransferBillDetail = creates(
  'POST_EXPORT_INTERNAL_TRANSFER_BILL_DETAIL',
  (bill: {
    id_PhieuXuatKho: number;
    /**
     * Here the target material belongs to each item, so one request can serve several lines of the
     * bill.
     */
    listXuatKho: (T.SentItem & { id_NPL_Nhap: number; id_LenhXuatNPL?: number })[];
  }) => request<ServerMessage>(internalAt(bill.id_PhieuXuatKho), 'post', bill),
);

/** Removes an item from its bill, of whichever kind that is. */
export const deleteItemInRequestProvidingAttachment = deletes(
  'DELETE_ITEM_IN_REQUEST_PROVIDING_ATTACHMENT',
  (id_XuatKhoPL: number) => request<ServerMessage>(ISSUED, 'delete', { id_XuatKhoPL }),
);

/** Stock of a material in a warehouse, in the order in which it should be issued. */
export const getListAttachmentSuggest = reads(
  'GET_LIST_ATTACHMENT_SUGGEST',
  (id_Kho: number, id_NPL: number) =>
    responseAs({ result: [T.suggestedItem] }, request(`${KHO_PL}suggest`, 'get', { id_Kho, id_NPL })),
);

/**
 * Takes the route's params as the query, so the type of the route also fixes what can be asked.
 */
export const getListTruyVetPL = reads('GET_LIST_TRUY_VET_PL', (query: App.Routes['KhoPL_LichSuXuat']) =>
  responseAs({ result: [T.exportRecord] }, request(Endpoints.KHO_PL_LICH_SU_XUAT, 'get', query)),
);
