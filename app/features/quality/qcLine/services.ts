import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import { IN_LINE } from '../types';
import type * as T from './types';

export const getUnits = () =>
  request<{ donvi: T.DonViItem[]; phongban: T.PhongBanItem[] }>(Endpoints.QC_DS_DV_PB);

export const getTeams = (donvi: number | undefined) =>
  request<T.PhongBanItem[]>(Endpoints.QC_DS_TO_MAY, 'get', { donvi });

export const getItems = (phongban: number) =>
  request<T.MaHangItem[]>(Endpoints.QC_DS_MA_HANG, 'get', { phongban });

export const getErrors = () => request<T.CatalogueError[]>(Endpoints.QC_ERRORS);
export const getAssigned = () => request<T.AssignedLine | null>(Endpoints.QC_LINE_ASSIGNED);
export const getClusters = () => request<T.CumKCS[]>(Endpoints.QC_LINE_CUM_IN_END);

const ofItem =
  <Reply>(url: string) =>
  ({ danChuyenID, phongBanID }: T.SewnItem) =>
    request<Reply>(url, 'get', { danChuyenID, phongBanID });

export const getSizesAndColors = ofItem<T.SizesAndColors>(Endpoints.DS_SIZE_COLOR);
export const getDetails = ofItem<T.ChiTietItem[]>(Endpoints.DS_DETAILS);
export const getTally = ofItem<T.TallyEntry[]>(Endpoints.QC_TESTING_ERRORS);
export const getSetUp = ofItem<T.LineSetUp>(Endpoints.QC_LINE_CONFIG);
export const getStaff = ofItem<T.LineStaff[]>(Endpoints.QC_DS_NHAN_SU);
export const getMeasured = ofItem<T.MeasuredQuantity[]>(Endpoints.QC_MEASURE_DA_KIEM);

export const getCounters = ({ danChuyenID, phongBanID, loaiKiem }: T.SewnItem & { loaiKiem: number }) =>
  request<Partial<T.LineCounters> | null>(Endpoints.QC_TESTING, 'get', { danChuyenID, phongBanID, loaiKiem });

export const getCumulative = (query: T.SewnItem & { tenMau: string; tenCo: string }) =>
  request<T.LuyKeMauCo>(Endpoints.QC_LINE_MAU_CO_LK, 'get', query);

export const scan = (qrcode: string, phongBanID: number | undefined) =>
  request<T.ScannedCode>(Endpoints.QC_LINE_SCAN_QR_CODE, 'get', { qrcode, phongBanID });

/** The next garment waits: who hears nothing for this long sends again, which does no harm. */
const TIMEOUT = 30_000;

const garment = ({ phongBanID, maHang, color, size }: T.QCResult): FormField[] => [
  ['phongBanID', phongBanID],
  ['danChuyenID', maHang],
  ['tenMau', color],
  ['tenCo', size],
];

const station = ({ qcType, cumKCS }: T.QCResult): FormField[] => [
  ['type', qcType],
  ['cumKCS', cumKCS || undefined],
];

/** As they stood before this result. */
const counters = ({ tongKiem, kiemDat, kiemLoi, huyBo, daSua }: T.QCResult): FormField[] => [
  ['tongKiem', tongKiem],
  ['kiemDat', kiemDat],
  ['kiemLoi', kiemLoi],
  ['huyBo', huyBo],
  ['daSua', daSua],
];

const photo = ({ image }: T.CancelledResult): FormField[] => [
  ['image', image && { uri: image.uri, name: 'image.jpg', type: 'image/jpeg' }],
];

const post = (url: string, fields: FormField[]) =>
  request(url, 'post', formBody(fields), true, null, { timeout: TIMEOUT });

export const sendPassed = (result: T.PassedResult) =>
  post(Endpoints.QC_LINE_REACHED, [
    ...garment(result),
    ['soLuong', result.soLuong],
    ...station(result),
    ...counters(result),
  ]);

/** People are only passed while they sew, whatever the screen checks. */
export const sendEmployees = (result: T.EmployeesResult) =>
  post(Endpoints.QC_LINE_EMPLOYEES_REACHED, [
    ...garment(result),
    ['soLuong', 1],
    ['type', IN_LINE],
    ...counters(result),
    ...result.employees.map((employee): FormField => ['employees', employee]),
  ]);

export const sendError = (result: T.ErrorResult) =>
  post(Endpoints.QC_LINE_ERROR, [
    ['tenMaHang', result.tenMaHang],
    ...garment(result),
    ['qrcode', result.qrCode],
    ['ghiChu', result.errorNote],
    ...photo(result),
    ...station(result),
    ['soTheTaiSan', result.soTheTaiSan || undefined],
    ...counters(result),
    ['errors', JSON.stringify(result.errors)],
  ]);

export const sendCancelled = (result: T.CancelledResult) =>
  post(Endpoints.QC_LINE_CANCEL, [
    ...garment(result),
    ...photo(result),
    ...station(result),
    ...counters(result),
  ]);

interface Fix {
  id: number;
  phongBanID: number;
  idChiTiet?: number;
  maLoi?: number;
}

export const sendFixed = ({ id, phongBanID, idChiTiet, maLoi }: Fix) =>
  request(
    Endpoints.QC_LINE_FIXED,
    'put',
    formBody([
      ['id', id],
      ['phongBanID', phongBanID],
      ['idChiTiet', idChiTiet || undefined],
      ['maLoi', maLoi || undefined],
    ]),
    true,
    null,
    { timeout: TIMEOUT },
  );
