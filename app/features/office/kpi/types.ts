import { maybe } from '@/services/response/responseAs';

const item = {
  maNS_ID: 0,
  maNS: '',
  hoTen: '',
  tenPhongban: '',
  tenDonVi: '',
  donViID: 0,
  iD_ChucDanh: 0,
  ten_ChucDanh: '',
  /** The group that the position belongs to. */
  nhomChucDanh: 0,
  trongSo: maybe(0),
  /** The score that is stored for the month. */
  diem_ThucHien: maybe(0),
  /** The month's salary is worked out: its score stands. */
  daTinhLuong: false,
  /** Who grades: position and person. */
  iD_ChucDanh_DanhGia: maybe(0),
  maNS_ID_DanhGia: maybe(0),
};
/** Somebody whose month is graded. */
export type KpiManualItem = typeof item;
export const graded = { results: [item] };

export interface KpiQuery {
  month: number;
  year: number;
  /** 1 if the list is loaded for editing. */
  edit: 0 | 1;
}

export interface KpiScores
  extends Omit<KpiQuery, 'edit'>, Pick<KpiManualItem, 'iD_ChucDanh_DanhGia' | 'maNS_ID_DanhGia'> {
  data: (Pick<KpiManualItem, 'maNS_ID' | 'iD_ChucDanh' | 'trongSo'> & { diem_ThucHien: number })[];
}
