import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

const places = {
  donvi: [{ donViID: 0, maDonVi: '', tenTat: '' }],
  phongban: [{ phongBanID: 0, maDonVi: '', tenBoPhan: '' }],
};

/** An item code as a line sews it. */
const run = { id: 0, maHang: '' };
export type Run = typeof run;

const clusters = {
  congDoan: [{ tenCum: '' }],
  /** In the same order as the clusters in `congDoan`. */
  nangSuat: [maybe({ nangSuat: 0, chatLuong: 0, keHoach: 0 })],
};
export type Clusters = typeof clusters;

const hours = {
  mocGio: [{ soTT: 0, tenMocGio: '', thoiGianBatDau: '', thoiGianKetThuc: '' }],
  /** `moc1`, `moc2` … are what was made in the hour mark with that number. */
  dataMocGio: [{ danChuyenID: 0, stt: 0, tenCum: '', thucHien: 0, keHoach: 0 }],
};
export type Hours = typeof hours;

const { readsInPlace: reads, updates } = requestsOf('app/features/report/lineBoard/');

export const getReportCBCDonViPhongBan = reads('REPORT_CBC_GET_DV_BP', () =>
  responseAs(places, request(Endpoints.QC_DS_DV_PB)),
);

export const getReportCBCMaHang = reads('REPORT_CBC_GET_MA_HANG', (phongBanID: number, ngay: string) =>
  responseAs({ data: [run] }, request(fillUrl(Endpoints.CBC_MA_HANG, { id: phongBanID }), 'get', { ngay })),
);

export const getReportCBCData = reads(
  'REPORT_CBC_GET_DATA',
  (mahang: number, phongban: number, ngay: string) =>
    responseAs({ data: clusters }, request(Endpoints.CBC_DATA, 'get', { phongban, mahang, ngay })),
);

export const getReportCBCMocGioCum = reads('REPORT_CBC_MOC_GIO_CUM', (phongBanID: number, ngay: string) =>
  responseAs(hours, request(Endpoints.CBC_MOC_GIO_CUM, 'get', { phongBanID, ngay })),
);

/** Makes the back end recalculate the line's figures for an item code. */
export const syncReportCBCMaHang = updates('REPORT_CBC_SYNC_MA_HANG', (maHang: string) =>
  request<void>(Endpoints.CBC_SYNC, 'post', { maHang }),
);
