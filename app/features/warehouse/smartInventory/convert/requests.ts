/*
 * Requests for transfer notes: the paged list, one note with its lines and rolls, the lookup of a
 * scanned code, and putting rolls on a note or taking them off. The last two and the reading of a
 * note share one URL, built by `at`, and differ in method and data.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { scanQRCode } from '../lookUp';
import { PREFIX, warehouse } from '../types';
import { ConvertSlice } from './slice';
import * as T from './types';

const NOTES = `${Endpoints.SMART_INVENTORY}phieu-chuyen-ma`;

const { reads, creates, deletes } = requestsOf(PREFIX, ConvertSlice);
const pages = pagesOf(ConvertSlice);

/**
 * For ID 7 this is `NOTES` followed by `/7`. It takes whatever carries `id_PhieuXuatKho`, so added
 * and transferred rolls can be passed as they are.
 */
const at = ({ id_PhieuXuatKho }: T.PhieuXuatChuyenId) => fillUrl(`${NOTES}/{id}`, { id: id_PhieuXuatKho });

export const getListBillConvert = pages('GET_LIST_BILL_CONVERT', 'listPhieuXuatChuyen', {
  ask: (query: T.PhieuXuatChuyenFilter, page) =>
    responseAs({ result: [T.transferNote], listKho: [warehouse] }, request(NOTES, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
  idOf: note => note.id_PhieuXuatKho,
  keeps: ({ listKho }) => ({ listKho }),
});

export const getBillConvertDetail = reads('GET_BILL_CONVERT_DETAIL', (note: T.PhieuXuatChuyenId) =>
  responseAs(
    {
      result: T.transferNoteDetail,
      listPhieuXuat_ChiTiet: [T.transferLine],
      listPhieuXuat_TheKhoCuon: [T.transferredRoll],
    },
    request(at(note), 'get', note),
  ),
);

export const getPackingListItemWithQRCode = reads('GET_PACKINGLIST_ITEM_WITH_QRCODE', scanQRCode);

export const postListPackingListItem = creates('POST_LIST_PACKINGLIST_ITEM', (added: T.AddedRolls) =>
  request<ServerMessage>(at(added), 'post', added),
);

/**
 * The URL only names the note; which roll to take off is told by the data sent along.
 */
export const deletePackingListItemDetail = deletes(
  'DELETE_PACKINGLIST_ITEM_DETAIL',
  (roll: T.TransferredRoll) => request<ServerMessage>(at(roll), 'delete', roll),
);
