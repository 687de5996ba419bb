import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { IdeasReportSlice } from './slice';
import { personTotals } from './types';

const { reads, adds, deletes, steps } = requestsOf(PREFIX, IdeasReportSlice);
const ofExchange = { per: (id: number) => id };

export const getDiemTongDoiQua_IdeasReport = reads('IDEAS_REPORT_GET_DIEM_TOTAL', (maNS: string) =>
  told(personTotals, request(Endpoints.IDEAS_REPORT_DIEM_TOTAL, 'get', { maNS })),
);

/** The points go out as they were typed; what comes back are the totals after it. */
export const requestDoiQua_IdeasReport = adds('IDEAS_REPORT_REQUEST_DOI_QUA', (diem: string) =>
  told(personTotals, request(Endpoints.IDEAS_REPORT_REQUEST_DOI_QUA, 'post', { diem })),
);

export const cancelDoiQua_IdeasReport = deletes(
  'IDEAS_REPORT_CANCEL_DOI_QUA',
  (id: number) => request<void>(fillUrl(Endpoints.IDEAS_REPORT_CANCEL_DOI_QUA, { id }), 'post'),
  ofExchange,
);

export const confirmDoiQua_IdeasReport = steps(
  'IDEAS_REPORT_CONFIRM_DOI_QUA',
  (id: number) => request<void>(fillUrl(Endpoints.IDEAS_REPORT_CONFIRM_DOI_QUA, { id }), 'post'),
  ofExchange,
);
