import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { DeviceSlice } from '../slice';
import { PREFIX } from '../types';
import { ReceivingSlice } from './slice';
import { type ReceivedAsset, receivingDetail, receivingRecord } from './types';

export const RECORDS = `${Endpoints.DEVICE}bien-ban-tiep-nhan`;
const RECORD = `${RECORDS}/{id_BienBan}`;

// Uses `DeviceSlice`, as these screens also look up machines: both kinds of requests then share a loading
// indicator.
const { reads, creates, deletes } = requestsOf(PREFIX, DeviceSlice);

export interface ReceivingQuery {
  maCN: string;
  search: string;
  /** Both "DD/MM/YYYY". */
  tuNgay: string;
  denNgay: string;
}

const askRecords = (query: ReceivingQuery, page: number) =>
  responseAs(
    { result: [receivingRecord], listChiNhanh: [{ maCN: '', tenCN: '' }] },
    request(RECORDS, 'get', { ...query, page }),
  );
/** Receiving records, and the branches to filter them by. */
export const getListBienBanTiepNhan = pagesOf(ReceivingSlice)(
  'GET_LIST_BIEN_BAN_TIEP_NHAN',
  'listBienBan_TiepNhan',
  {
    ask: askRecords,
    rowsOf: ({ result }) => result,
    keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
  },
);

export const getBienBanTiepNhanDetail = reads('GET_BIEN_BAN_TIEP_NHAN_DETAIL', (id_BienBan: number) =>
  responseAs(receivingDetail, request(fillUrl(RECORD, { id_BienBan }))),
);

interface NewRecord {
  /** 0 while no branch is chosen. */
  maCN: string | 0;
  tenBienBan: string;
  ghiChu: string;
  listTaiSan: ReceivedAsset[];
}

export const postBienBanTiepNhanCreate = creates('POST_BIEN_BAN_TIEP_NHAN_CREATE', (added: NewRecord) =>
  request<ServerMessage>(`${Endpoints.DEVICE}tao-bien-ban-tiep-nhan`, 'post', added),
);

export const postTaiSanToBienBan = creates(
  'POST_TAI_SAN_TO_BIEN_BAN',
  (added: ReceivedAsset & { id_BienBan: number }) =>
    request<ServerMessage>(fillUrl(RECORD, { id_BienBan: added.id_BienBan }), 'post', added),
);

export const deleteTaiSanFromBienBan = deletes(
  'DELETE_TAI_SAN_FROM_BIEN_BAN',
  (line: { id_BienBan: number; id_ChiTiet: number }) =>
    request<ServerMessage>(fillUrl(RECORD, { id_BienBan: line.id_BienBan }), 'delete', line),
);

export const deleteBienBanTiepNhan = deletes('DELETE_BIEN_BAN_TIEP_NHAN', (id_BienBan: number) =>
  request<ServerMessage>(`${Endpoints.DEVICE}xoa-bien-ban`, 'delete', { id_BienBan }),
);
