import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { TrackingEmployeeSlice } from './slice';
import { cart, gate, type NewPassage, passage, PREFIX, reason, type ReportQuery } from './types';

const TRACKING_EMP_CHECK_QR = main('gate/check');
const TRACKING_EMP_INSERT = main('gate/passages');
const TRACKING_EMP_LAST_INOUT = main('gate/passages/last');
const TRACKING_EMP_LIST_REASON = main('gate/reasons');
const TRACKING_EMP_REPORT_BY_LIST_CHI_NHANH = main('gate/report');

const { reads, readsInPlace, adds } = requestsOf(PREFIX, TrackingEmployeeSlice);

export const getListLyDo = readsInPlace('TRACKING_EMPLOYEE_LIST_REASON', () =>
  told({ results: [reason] }, request(TRACKING_EMP_LIST_REASON)),
);

export const getLastCheckInOut = readsInPlace('TRACKING_EMPLOYEE_LAST_INOUT', () =>
  told({ results: maybe(passage) }, request(TRACKING_EMP_LAST_INOUT)),
);

export const onCheckQr = reads('TRACKING_EMPLOYEE_CHECK_QR', (qrCode: string) =>
  told({ results: gate }, request(TRACKING_EMP_CHECK_QR, 'post', { qrCode })),
);

export const insertTrackingEmp = adds('TRACKING_EMPLOYEE_INSERT', (added: NewPassage) =>
  told({ results: passage }, request(TRACKING_EMP_INSERT, 'post', added)),
);

export const askReport = (query: ReportQuery & { iPage: number }) =>
  told({ results: [cart] }, request(TRACKING_EMP_REPORT_BY_LIST_CHI_NHANH, 'get', query));
