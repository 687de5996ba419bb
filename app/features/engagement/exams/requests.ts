import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { attendance, type BaiThiItem, type NewAttendance } from './types';

const PAPERS = `${Endpoints.CHECKIN}baithi`;

const { reads, sets, steps } = requestsOf('checkIn/');

export const getDataTestWithQRCode = reads('GET_DATA_TEST_WITH_QRCODE', (qrcode: string) =>
  told({ result: maybe({} as BaiThiItem) }, request(PAPERS, 'get', { qrcode })),
);
export const postDataTestWithQRCode = steps(
  'POST_DATA_TEST_WITH_QRCODE',
  (paper: BaiThiItem) => request<Answer>(PAPERS, 'post', paper),
  { restsOn: 'scanned' },
);

export const getListDataDiemDanh = reads('GET_LIST_DATA_DIEM_DANH', () =>
  told({ result: [attendance] }, request(`${Endpoints.DIEM_DANH_DANG_VIEN}list`)),
);
/** Whoever is registered already stays so. */
export const postDataDiemDanh = sets('POST_DATA_DIEM_DANH', (member: NewAttendance) =>
  request<Answer>(`${Endpoints.DIEM_DANH_DANG_VIEN}create`, 'post', member),
);
