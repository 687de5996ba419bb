/*
 * Ties the laboratory tests' endpoints to typed requests: what the screens read, and the two ways
 * of answering an order, by confirming or by refusing it. Each read pairs an endpoint with a
 * sample from `types.ts` that tells `responseAs` what to expect. Confirming and refusing both use
 * `askNewest`, so a decision made on an older copy of the order is weighed against the order as it
 * is now.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { stillThere } from '@/store/staleCheck';

import { PREFIX } from '../types';
import { type Receipt, receiptToSend, receivedOf } from './receipt';
import type { LabTestReportFilter } from './reports';
import { config, failedTests, listedOrder, type OrderDetail, orderDetail, report, reportData } from './types';

const { reads, updates, transitions } = requestsOf(PREFIX);

export const getDS_Config = reads('LAB_TEST_DS_REPORT', () =>
  responseAs({ results: config }, request(Endpoints.LAB_TEST_DS_REPORT)),
);

export interface OrdersQuery {
  startDate: string;
  endDate: string;
  /** Empty for all. */
  maChiNhanhRoomLab: string;
  /**
   * Sent along with the filter's values, whatever the filter is.
   */
  tenDangNhap: string;
}
export const getDS_DonHang = reads('LAB_TEST_DM_DON_HANG', (query: OrdersQuery) =>
  responseAs({ results: [listedOrder] }, request(Endpoints.LAB_TEST_DM_DON_HANG, 'get', query)),
);
/**
 * Kept apart from the declared read below so that `askNewest` can ask for the same order inside
 * another request.
 */
const askOrder = (idDmDonHang: string) =>
  responseAs({ results: orderDetail }, request(Endpoints.LAB_TEST_CHI_TIET_DON_HANG, 'get', { idDmDonHang }));
export const getChiTiet_DonHang = reads('LAB_TEST_CHI_TIET_DON_HANG', askOrder);
/**
 * Reads the order again by the id in the copy the user saw; the id is a number there, but
 * `askOrder` takes a string. `stillThere` comes before the return, so callers get the order only
 * after that check.
 */
const askNewest = async ({ detail }: OrderDetail) => {
  const { results } = (await askOrder(String(detail.id_dmDonHang))).data;
  stillThere(results.detail);
  return results;
};

/**
 * Confirms the received samples. `shown` is the order as the user saw it; colleagues' changes since then are
 * merged in.
 */
export const onXacNhan_DonHang = updates(
  'LAB_TEST_XAC_NHAN_DON_HANG',
  (shown: OrderDetail, entered: Receipt, known: readonly Receipt[]) =>
    request<void>(
      Endpoints.LAB_TEST_XAC_NHAN_DON_HANG,
      'post',
      askNewest(shown).then(order => receiptToSend(shown, entered, known, order)),
    ),
);
/**
 * Here the newest order isn't merged but compared: only what `receivedOf` takes from an order
 * counts as a change, not every field.
 */
export const onTuChoi_DonHang = transitions(
  'LAB_TEST_TU_CHOI_DON_HANG',
  ({ detail: { id_dmDonHang } }: OrderDetail, lyDo: string) =>
    request<void>(Endpoints.LAB_TEST_TU_CHOI_DON_HANG, 'post', { id_dmDonHang, lyDo }),
  { staleCheck: { read: askNewest, compareBy: receivedOf } },
);

/** Reports of a month, or of the whole year if `month` is null. */
export const getReportMain_Lab = reads(
  'LAB_TEST_REPORT_MAIN',
  (period: { month: string | null; year: string }) =>
    responseAs({ results: [report] }, request(Endpoints.LAB_TEST_REPORT_MAIN, 'get', period)),
);
export const getReportDetail_by_IdBaoCao_Lab = reads(
  'LAB_TEST_REPORT_DETAIL_VIEW',
  (stored: { idBaoCao: number; id_dm_loaiBaoCao: number | null }) =>
    responseAs({ results: reportData }, request(Endpoints.LAB_TEST_REPORT_DETAIL_VIEW, 'get', stored)),
);
/** Built from the tests as they are now. */
export const getReportDetail_Online = reads('LAB_TEST_VIEW_REPORT_ONLINE', (filter: LabTestReportFilter) =>
  responseAs({ results: reportData }, request(Endpoints.LAB_TEST_VIEW_REPORT_ONLINE, 'get', filter)),
);
export const getReport_Fail_Detail = reads('LAB_TEST_REPORT_FAIL_DETAIL', (query: object) =>
  responseAs({ results: failedTests }, request(Endpoints.LAB_TEST_REPORT_FAIL_DETAIL, 'get', query)),
);
