/*
 * Talks to the endpoints for points and gift exchanges and binds each call to `IdeasReportSlice`
 * through the store helpers. The two lists are read page by page into fields of the slice; the
 * other calls read totals or create, cancel and confirm an exchange. Replies with content go
 * through `responseAs` with a sample of their shape, while cancelling and confirming expect none.
 * `askExchanges` serves both the paged list and the check made for a confirmation.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { formatDate } from '@/utils/dates';

import { PREFIX } from '../types';
import { IdeasReportSlice } from './slice';
import { type DoiQuaItem, type ExchangeQuery, exchanges, personTotals, scoredIdeas } from './types';

const { reads, creates, deletes, transitions } = requestsOf(PREFIX, IdeasReportSlice);
const pages = pagesOf(IdeasReportSlice);

/** Slice field: `data` for one person's exchanges, `dataDuyet` for those to be confirmed. */
const listOf = ({ type }: ExchangeQuery) => (type === 'user' ? 'data' : 'dataDuyet');

/**
 * Fetches a single page: the query's fields and the page number go out together as parameters.
 */
const askExchanges = (query: ExchangeQuery, iPage: number) =>
  responseAs(exchanges, request(Endpoints.IDEAS_REPORT_LIST_DOI_QUA, 'get', { ...query, iPage }));
/**
 * `listOf` picks the field from the query, so reading one's own exchanges doesn't overwrite those
 * to be confirmed.
 */
export const getListDoiQua_IdeasReport = pages('IDEAS_REPORT_GET_LIST_DOI_QUA', listOf, {
  ask: askExchanges,
  rowsOf: ({ results }) => results,
  idOf: ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua,
});

/**
 * All queries share the field `listIdeaTotal`, whichever person they ask for.
 */
export const getIdeaListTotal_IdeasReport = pages('IDEAS_REPORT_GET_LIST_DIEM_TOTAL', 'listIdeaTotal', {
  ask: (query: { maNS: string }, iPage) =>
    responseAs(scoredIdeas, request(Endpoints.IDEAS_REPORT_LIST_IDEA_RATE_TOTAL, 'get', { ...query, iPage })),
  rowsOf: ({ results }) => results,
  // These rows have no ID.
  idOf: () => undefined,
});

export const getDiemTongDoiQua_IdeasReport = reads('IDEAS_REPORT_GET_DIEM_TOTAL', (maNS: string) =>
  responseAs(personTotals, request(Endpoints.IDEAS_REPORT_DIEM_TOTAL, 'get', { maNS })),
);

/** Exchanges `diem` points for a gift; the response has the totals after it. */
export const requestDoiQua_IdeasReport = creates('IDEAS_REPORT_REQUEST_DOI_QUA', (diem: string) =>
  responseAs(personTotals, request(Endpoints.IDEAS_REPORT_REQUEST_DOI_QUA, 'post', { diem })),
);

/**
 * The ID goes into the address and the request is a POST without a body.
 */
export const cancelDoiQua_IdeasReport = deletes('IDEAS_REPORT_CANCEL_DOI_QUA', (id: number) =>
  request<void>(fillUrl(Endpoints.IDEAS_REPORT_CANCEL_DOI_QUA, { id }), 'post'),
);

/**
 * Takes the whole record, not just its ID, because the stale check needs the applicant, unit and
 * day to find the exchange again.
 */
export const confirmDoiQua_IdeasReport = transitions(
  'IDEAS_REPORT_CONFIRM_DOI_QUA',
  ({ id_YTuong_DoiQua: id }: DoiQuaItem) =>
    request<void>(fillUrl(Endpoints.IDEAS_REPORT_CONFIRM_DOI_QUA, { id }), 'post'),
  {
    keyOf: ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua,
    staleCheck: {
      // Finds the current record by searching the list rather than by ID. Using the registration
      // day for both `dateFrom` and `dateTo` narrows the search to one day of one person in one
      // unit, and `find` then matches the ID on page 1. The result is undefined if that page
      // doesn't hold it.
      read: async ({ id_YTuong_DoiQua: id, nguoiDK, maDonVi, ngayDK }) => {
        const day = formatDate(ngayDK, 'YYYY-MM-DD');
        const query = { type: 'all', maNS: nguoiDK, maChiNhanh: maDonVi, dateFrom: day, dateTo: day };
        return (await askExchanges(query, 1)).data.results.find(
          ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua === id,
        );
      },
      // Only the points and the confirmation flag are compared; differences in other fields, such
      // as a name, don't count.
      compareBy: ({ diem, isDuyet }) => [diem, isDuyet],
    },
  },
);
