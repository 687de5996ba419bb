import { Endpoints } from '@/config/endpoints';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { IN_LINE, PREFIX } from '../types';
import { QCLineSlice } from './slice';
import type * as T from './types';

const { creates, transitions } = requestsOf(PREFIX, QCLineSlice);

/** In ms; short, as the next garment is waiting. */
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

const counters = (result: T.QCResult): FormField[] => {
  const { tongKiem, kiemDat, kiemLoi, huyBo, daSua } = result.counters();
  return Object.entries({ tongKiem, kiemDat, kiemLoi, huyBo, daSua });
};

const photo = ({ image }: T.CancelledResult): FormField[] => [
  ['image', image && { uri: image.uri, name: 'image.jpg', type: 'image/jpeg' }],
];

const sendForm = (url: string, fields: FormField[], method: 'post' | 'put' = 'post') =>
  request<unknown>(url, method, formBody(fields), { timeout: TIMEOUT });

export const doTestingLineReached = creates('QC_LINE_SUBMIT_REACHED', (result: T.PassedResult) =>
  sendForm(Endpoints.QC_LINE_REACHED, [
    ...garment(result),
    ['soLuong', result.soLuong],
    ...station(result),
    ...counters(result),
  ]),
);

/** Always sent as an in-line check, whatever the screen's `qcType`. */
export const doTestingEmployeesReached = creates('QC_LINE_SUBMIT_EMPLOYEES', (result: T.EmployeesResult) =>
  sendForm(Endpoints.QC_LINE_EMPLOYEES_REACHED, [
    ...garment(result),
    ['soLuong', 1],
    ['type', IN_LINE],
    ...counters(result),
    ...result.employees().map((employee): FormField => ['employees', employee]),
  ]),
);

export const doTestingEndLineError = creates('QC_LINE_SUBMIT_ERROR', (result: T.ErrorResult) =>
  sendForm(Endpoints.QC_LINE_ERROR, [
    ['tenMaHang', result.tenMaHang],
    ...garment(result),
    ['qrcode', result.qrCode],
    ['ghiChu', result.errorNote],
    ...photo(result),
    ...station(result),
    ['soTheTaiSan', result.soTheTaiSan || undefined],
    ...counters(result),
    ['errors', JSON.stringify(result.errors)],
  ]),
);

export const doTestingLineRemove = creates('QC_LINE_SUBMIT_CANCEL', (result: T.CancelledResult) =>
  sendForm(Endpoints.QC_LINE_CANCEL, [
    ...garment(result),
    ...photo(result),
    ...station(result),
    ...counters(result),
  ]),
);

/** Without a part and an error the whole garment is repaired. */
export const doTestingEndLineFix = transitions(
  'QC_LINE_SUBMIT_FIXED',
  (id: number, phongBanID: number, idChiTiet: number | undefined, maLoi: number | undefined) =>
    sendForm(
      Endpoints.QC_LINE_FIXED,
      [
        ['id', id],
        ['phongBanID', phongBanID],
        ['idChiTiet', idChiTiet || undefined],
        ['maLoi', maLoi || undefined],
      ],
      'put',
    ),
  { staleCheck: 'scanned' },
);
