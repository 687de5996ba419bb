import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { deliveredRoll, fabricRoll, PREFIX, warehouse } from '../types';
import { InspectionSlice } from './slice';
import * as T from './types';

const { reads, deletes, sets } = requestsOf(PREFIX, InspectionSlice);
const pages = pagesOf(InspectionSlice);

const ofReport = (address: string, { id_GiamDinhNPL }: T.GiamDinhNPLId) =>
  fillUrl(address, { id: id_GiamDinhNPL });
const ofRoll = (address: string, { id_ItemDetail }: T.ItemDetailId) =>
  fillUrl(address, { id: id_ItemDetail });

export const getListInspectionStart = pages('GET_LIST_INSPECTION_START', 'listGiamDinhNPL', {
  ask: (query: T.GiamDinhFilter, page) =>
    told(
      { result: [T.listedReport], listKho: [warehouse] },
      request(Endpoints.SMART_INVENTORY_GIAM_DINH_LIST, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: report => report.id_GiamDinhNPL,
  keeps: ({ listKho }) => ({ listKho }),
});

export const askReport = (report: T.ReportQuery) =>
  told(
    { result: T.openedReport, listItemDetail: [deliveredRoll] },
    request(ofReport(Endpoints.SMART_INVENTORY_GIAM_DINH_DETAIL, report), 'get', report),
  );

/** Submits the rolls of a report for inspection. They are reloaded first, to send their newest labels. */
export const postInspectionDetail = sets('POST_INSPECTION_DETAIL_START', async (report: T.GiamDinhNPLId) => {
  const { listItemDetail } = (await askReport({ ...report, search: '' })).data;
  const address = ofReport(Endpoints.SMART_INVENTORY_GIAM_DINH_UPDATE, report);
  return request<Answer>(address, 'post', { ...report, listItemDetail });
});

export const getPackingListItemDetail = reads('GET_PACKINGLIST_ITEM_DETAIL_START', (roll: T.ItemDetailId) =>
  told(
    { result: deliveredRoll, listTheKhoCuon: [fabricRoll] },
    request(ofRoll(Endpoints.SMART_INVENTORY_ITEM_DETAIL, roll), 'get', roll),
  ),
);

/** Assigns a label to a roll. */
export const putInspectionDetail = sets('PUT_INSPECTION_DETAIL_START', (binding: T.QRCodeBinding) =>
  request<Answer>(ofRoll(Endpoints.SMART_INVENTORY_ITEM_SET_QRCODE, binding), 'put', binding),
);

export const deleteQRCodeItem = deletes('DELETE_QRCODE_PACKINGLIST_ITEM_DETAIL', (roll: T.ItemDetailId) =>
  request<Answer>(ofRoll(Endpoints.SMART_INVENTORY_ITEM_DELETE_QRCODE, roll), 'delete', roll),
);
