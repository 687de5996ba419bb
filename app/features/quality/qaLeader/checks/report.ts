import { Endpoints } from '@/config/endpoints';

import type { OpenedCheck } from './types';

export type ExportedCheck = Pick<
  OpenedCheck,
  'id_KiemTra' | 'ngayKiemTra' | 'maHang' | 'donViID' | 'phongBanId'
>;

/** Params for `shareReport` to get a check's spreadsheet; `asker` becomes part of its name. */
export function reportOf(
  { id_KiemTra, ngayKiemTra = '', maHang = '______', donViID = 0, phongBanId = 0 }: ExportedCheck,
  asker: string,
) {
  return {
    url: `${Endpoints.QA_LEADER_REPORT_EXCEL}?id_KiemTra=${id_KiemTra}`,
    method: 'POST' as const,
    body: { id_KiemTra, ngayKiemTra, maHang, donViID, phongBanId },
    name: `qc_report_${asker}_id_${id_KiemTra}_date_${ngayKiemTra}.xls`,
    title: `Báo cáo ${asker} theo mã hàng ngày ${ngayKiemTra}`,
  };
}
