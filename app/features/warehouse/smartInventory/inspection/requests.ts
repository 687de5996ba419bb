/*
 * Builds the requests for inspection reports and delivered rolls, and ties them to the inspection
 * slice. Reads pass through `responseAs` with a sample of the expected shape, while the writes
 * return a server message. Submitting a report reads it again through `askReport` before posting,
 * so that function serves both ways.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { deliveredRoll, fabricRoll, PREFIX, warehouse } from '../types';
import { InspectionSlice } from './slice';
import * as T from './types';

/**
 * The helpers get the slice, so each request made with them belongs to `InspectionSlice`.
 */
const { reads, deletes, updates } = requestsOf(PREFIX, InspectionSlice);
const pages = pagesOf(InspectionSlice);

/**
 * Just the report's id goes into the address; the packing list's id travels with the query or
 * body.
 */
const ofReport = (address: string, { id_GiamDinhNPL }: T.GiamDinhNPLId) =>
  fillUrl(address, { id: id_GiamDinhNPL });
const ofRoll = (address: string, { id_ItemDetail }: T.ItemDetailId) =>
  fillUrl(address, { id: id_ItemDetail });

/**
 * The rows are paged into `listGiamDinhNPL`, with the report id as the identity of a row. The
 * warehouses arrive in the same response, and `keeps` picks them out for the slice, where the
 * screen's warehouse field reads them.
 */
export const getListInspectionStart = pages('GET_LIST_INSPECTION_START', 'listGiamDinhNPL', {
  ask: (query: T.GiamDinhFilter, page) =>
    responseAs(
      { result: [T.listedReport], listKho: [warehouse] },
      request(Endpoints.SMART_INVENTORY_GIAM_DINH_LIST, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: report => report.id_GiamDinhNPL,
  keeps: ({ listKho }) => ({ listKho }),
});

export const askReport = (report: T.ReportQuery) =>
  responseAs(
    { result: T.openedReport, listItemDetail: [deliveredRoll] },
    request(ofReport(Endpoints.SMART_INVENTORY_GIAM_DINH_DETAIL, report), 'get', report),
  );

/** Submits the rolls of a report for inspection. They are reloaded first, to send their newest labels. */
export const postInspectionDetail = updates(
  'POST_INSPECTION_DETAIL_START',
  async (report: T.GiamDinhNPLId) => {
    // The empty search asks for the rolls without narrowing them by text; a search left in here
    // would post just the matching ones. If this read fails, the await throws and nothing is
    // posted.
    const { listItemDetail } = (await askReport({ ...report, search: '' })).data;
    const address = ofReport(Endpoints.SMART_INVENTORY_GIAM_DINH_UPDATE, report);
    return request<ServerMessage>(address, 'post', { ...report, listItemDetail });
  },
);

export const getPackingListItemDetail = reads('GET_PACKINGLIST_ITEM_DETAIL_START', (roll: T.ItemDetailId) =>
  responseAs(
    { result: deliveredRoll, listTheKhoCuon: [fabricRoll] },
    request(ofRoll(Endpoints.SMART_INVENTORY_ITEM_DETAIL, roll), 'get', roll),
  ),
);

/** Assigns a label to a roll. */
export const putInspectionDetail = updates('PUT_INSPECTION_DETAIL_START', (binding: T.QRCodeBinding) =>
  request<ServerMessage>(ofRoll(Endpoints.SMART_INVENTORY_ITEM_SET_QRCODE, binding), 'put', binding),
);

export const deleteQRCodeItem = deletes('DELETE_QRCODE_PACKINGLIST_ITEM_DETAIL', (roll: T.ItemDetailId) =>
  request<ServerMessage>(ofRoll(Endpoints.SMART_INVENTORY_ITEM_DELETE_QRCODE, roll), 'delete', roll),
);
