/*
 * Holds the requests of the gate screens, which share one slice. Samples from `types.ts` describe
 * the replies, whose content is wrapped in `results`. Registering goes in order: `onCheckQr` turns
 * a scanned code into a gate, then `insertTrackingEmp` records the passage.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { TrackingEmployeeSlice } from './slice';
import { cart, gate, type NewPassage, passage, reason, type ReportQuery } from './types';

const { reads, readsInPlace, creates } = requestsOf('app/features/tracking_employee/', TrackingEmployeeSlice);
const pages = pagesOf(TrackingEmployeeSlice);

export const getListLyDo = readsInPlace('TRACKING_EMPLOYEE_LIST_REASON', () =>
  responseAs({ results: [reason] }, request(Endpoints.TRACKING_EMP_LIST_REASON)),
);

/**
 * `results` may be missing, for someone without an earlier passage.
 */
export const getLastCheckInOut = readsInPlace('TRACKING_EMPLOYEE_LAST_INOUT', () =>
  responseAs({ results: maybe(passage) }, request(Endpoints.TRACKING_EMP_LAST_INOUT)),
);

export const onCheckQr = reads('TRACKING_EMPLOYEE_CHECK_QR', (qrCode: string) =>
  responseAs({ results: gate }, request(Endpoints.TRACKING_EMP_CHECK_QR, 'post', { qrCode })),
);

/**
 * The reply is the recorded passage, which the screen then shows as the last one.
 */
export const insertTrackingEmp = creates('TRACKING_EMPLOYEE_INSERT', (added: NewPassage) =>
  responseAs({ results: passage }, request(Endpoints.TRACKING_EMP_INSERT, 'post', added)),
);
export const getReportByListChiNhanh = pages('TRACKING_EMPLOYEE_REPORT_LIST_CHI_NHANH', 'data', {
  // `iPage` comes after the spread, so it wins over a field of that name in the query.
  ask: (query: ReportQuery, iPage) =>
    responseAs(
      { results: [cart] },
      request(Endpoints.TRACKING_EMP_REPORT_BY_LIST_CHI_NHANH, 'get', { ...query, iPage }),
    ),
  rowsOf: ({ results }) => results,
});
