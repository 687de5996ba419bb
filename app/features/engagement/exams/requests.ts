import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { attendance, type BaiThiItem, type NewAttendance } from './types';

const PAPERS = `${Endpoints.CHECKIN}baithi`;

const { reads, updates, transitions } = requestsOf('checkIn/');

export const getDataTestWithQRCode = reads('GET_DATA_TEST_WITH_QRCODE', (qrcode: string) =>
  responseAs({ result: maybe({} as BaiThiItem) }, request(PAPERS, 'get', { qrcode })),
);
export const postDataTestWithQRCode = transitions(
  'POST_DATA_TEST_WITH_QRCODE',
  (paper: BaiThiItem) => request<ServerMessage>(PAPERS, 'post', paper),
  { staleCheck: 'scanned' },
);

export const getListDataDiemDanh = reads('GET_LIST_DATA_DIEM_DANH', () =>
  responseAs({ result: [attendance] }, request(`${Endpoints.DIEM_DANH_DANG_VIEN}list`)),
);
/** Registering a member twice does no harm. */
export const postDataDiemDanh = updates('POST_DATA_DIEM_DANH', (member: NewAttendance) =>
  request<ServerMessage>(`${Endpoints.DIEM_DANH_DANG_VIEN}create`, 'post', member),
);
