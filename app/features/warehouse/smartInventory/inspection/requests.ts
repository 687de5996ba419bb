import type { Answer } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { SMART_INVENTORY } from '../endpoints';
import { deliveredRoll, PREFIX, rollCard, warehouse } from '../types';
import { InspectionSlice } from './slice';
import * as T from './types';

const REPORTS = `${SMART_INVENTORY}giam-dinh-npl`;

const { reads, adds, deletes, sets } = requestsOf(PREFIX, InspectionSlice);

const reportAt = ({ id_GiamDinhNPL }: T.GiamDinhNPLId) => fillUrl(`${REPORTS}/{id}`, { id: id_GiamDinhNPL });
const rollAt = ({ id_ItemDetail }: T.ItemDetailId) =>
  fillUrl(`${SMART_INVENTORY}packing-list-item/{id}`, { id: id_ItemDetail });

export const askReports = (query: T.GiamDinhFilter & { page: number }) =>
  told({ result: [T.inspectionReport], listKho: [warehouse] }, request(REPORTS, 'get', query));

export const askReport = (report: T.ReportQuery) =>
  told(
    { result: T.inspectionReport, listItemDetail: [deliveredRoll] },
    request(reportAt(report), 'get', report),
  );

/** Sends the rolls of a report to be inspected. */
export const postInspectionDetail = adds('POST_INSPECTION_DETAIL_START', (update: T.GiamDinhUpdate) =>
  request<Answer>(reportAt(update), 'post', update),
);

export const getPackingListItemDetail = reads('GET_PACKINGLIST_ITEM_DETAIL_START', (roll: T.ItemDetailId) =>
  told({ result: deliveredRoll, listTheKhoCuon: [rollCard] }, request(rollAt(roll), 'get', roll)),
);

/** Binds the label that was stuck on a roll to it. */
export const putInspectionDetail = sets('PUT_INSPECTION_DETAIL_START', (binding: T.QRCodeBinding) =>
  request<Answer>(rollAt(binding), 'put', binding),
);

export const deleteQRCodeItem = deletes('DELETE_QRCODE_PACKINGLIST_ITEM_DETAIL', (roll: T.ItemDetailId) =>
  request<Answer>(`${rollAt(roll)}/qr-code`, 'delete', roll),
);
