import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { stillThere } from '@/store/restsOn';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { type Receipt, receiptToSend, receivedOf } from './receipt';
import type { LabTestReportFilter } from './reports';
import { config, failedTests, listedOrder, type OrderDetail, orderDetail, report, reportData } from './types';

const { reads, sets, steps } = requestsOf(PREFIX);

export const getDS_Config = reads('LAB_TEST_DS_REPORT', () =>
  told({ results: config }, request(Endpoints.LAB_TEST_DS_REPORT)),
);

export interface OrdersQuery {
  startDate: string;
  endDate: string;
  /** Empty for all. */
  maChiNhanhRoomLab: string;
  tenDangNhap: string;
}
export const getDS_DonHang = reads('LAB_TEST_DM_DON_HANG', (query: OrdersQuery) =>
  told({ results: [listedOrder] }, request(Endpoints.LAB_TEST_DM_DON_HANG, 'get', query)),
);
const askOrder = (idDmDonHang: string) =>
  told({ results: orderDetail }, request(Endpoints.LAB_TEST_CHI_TIET_DON_HANG, 'get', { idDmDonHang }));
export const getChiTiet_DonHang = reads('LAB_TEST_CHI_TIET_DON_HANG', askOrder);
const askNewest = async ({ detail }: OrderDetail) => {
  const { results } = (await askOrder(String(detail.id_dmDonHang))).data;
  stillThere(results.detail);
  return results;
};

/** What came for an order, as it is by now, with what was entered while it was `shown`. */
export const onXacNhan_DonHang = sets(
  'LAB_TEST_XAC_NHAN_DON_HANG',
  (shown: OrderDetail, entered: Receipt, known: readonly Receipt[]) =>
    request<void>(
      Endpoints.LAB_TEST_XAC_NHAN_DON_HANG,
      'post',
      askNewest(shown).then(order => receiptToSend(shown, entered, known, order)),
    ),
);
export const onTuChoi_DonHang = steps(
  'LAB_TEST_TU_CHOI_DON_HANG',
  ({ detail: { id_dmDonHang } }: OrderDetail, lyDo: string) =>
    request<void>(Endpoints.LAB_TEST_TU_CHOI_DON_HANG, 'post', { id_dmDonHang, lyDo }),
  { restsOn: { read: askNewest, seen: receivedOf } },
);

/** Of a year where no month is given. */
export const getReportMain_Lab = reads(
  'LAB_TEST_REPORT_MAIN',
  (period: { month: string | null; year: string }) =>
    told({ results: [report] }, request(Endpoints.LAB_TEST_REPORT_MAIN, 'get', period)),
);
export const getReportDetail_by_IdBaoCao_Lab = reads(
  'LAB_TEST_REPORT_DETAIL_VIEW',
  (stored: { idBaoCao: number; id_dm_loaiBaoCao: number | null }) =>
    told({ results: reportData }, request(Endpoints.LAB_TEST_REPORT_DETAIL_VIEW, 'get', stored)),
);
/** Built from the tests as they are now. */
export const getReportDetail_Online = reads('LAB_TEST_VIEW_REPORT_ONLINE', (filter: LabTestReportFilter) =>
  told({ results: reportData }, request(Endpoints.LAB_TEST_VIEW_REPORT_ONLINE, 'get', filter)),
);
export const getReport_Fail_Detail = reads('LAB_TEST_REPORT_FAIL_DETAIL', (query: object) =>
  told({ results: failedTests }, request(Endpoints.LAB_TEST_REPORT_FAIL_DETAIL, 'get', query)),
);
