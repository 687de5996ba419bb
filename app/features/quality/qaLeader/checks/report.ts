import { main } from '@/config/endpoints';

import type { OpenedCheck } from './types';

const QA_LEADER_REPORT_EXCEL = main('qa-leader/checks/export');

export type ExportedCheck = Pick<
  OpenedCheck,
  'id_KiemTra' | 'ngayKiemTra' | 'maHang' | 'donViID' | 'phongBanId'
>;

/** The spreadsheet of a check, as `shareReport` brings it. */
export function reportOf({
  id_KiemTra,
  ngayKiemTra = '',
  maHang = '______',
  donViID = 0,
  phongBanId = 0,
}: ExportedCheck) {
  return {
    url: `${QA_LEADER_REPORT_EXCEL}?id_KiemTra=${id_KiemTra}`,
    method: 'POST' as const,
    body: { id_KiemTra, ngayKiemTra, maHang, donViID, phongBanId },
    name: `qc_report_QALeader_id_${id_KiemTra}_date_${ngayKiemTra}.xls`,
    title: `Báo cáo QALeader theo mã hàng ngày ${ngayKiemTra}`,
  };
}
