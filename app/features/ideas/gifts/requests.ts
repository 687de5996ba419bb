import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { IdeasReportSlice } from './slice';
import { type ExchangeQuery, exchanges, personTotals, scoredIdeas } from './types';

const { reads, adds, deletes, steps } = requestsOf(PREFIX, IdeasReportSlice);
const pages = pagesOf(IdeasReportSlice);
const ofExchange = { per: (id: number) => id };

/** One person's own, or those that are to be confirmed. */
const listOf = ({ type }: ExchangeQuery) => (type === 'user' ? 'data' : 'dataDuyet');

export const getListDoiQua_IdeasReport = pages('IDEAS_REPORT_GET_LIST_DOI_QUA', listOf, {
  ask: (query: ExchangeQuery, iPage) =>
    told(exchanges, request(Endpoints.IDEAS_REPORT_LIST_DOI_QUA, 'get', { ...query, iPage })),
  rowsOf: ({ results }) => results,
  idOf: ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua,
});

export const getIdeaListTotal_IdeasReport = pages('IDEAS_REPORT_GET_LIST_DIEM_TOTAL', 'listIdeaTotal', {
  ask: (query: { maNS: string }, iPage) =>
    told(scoredIdeas, request(Endpoints.IDEAS_REPORT_LIST_IDEA_RATE_TOTAL, 'get', { ...query, iPage })),
  rowsOf: ({ results }) => results,
  // They have no number.
  idOf: () => undefined,
});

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
