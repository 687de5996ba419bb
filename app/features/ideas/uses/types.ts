import { maybe } from '@/services/response/responseAs';

/** Somebody wants to use another one's idea. */
const item = {
  id_ytuong_dangkysudung: 0,
  id_YTuong: 0,
  tieuDe: '',
  nguoiTao: '',
  tenNguoiTao: '',
  maDonVi_NguoiTao: '',
  tenDonVi_NguoiTao: '',
  tenNguoiDangKy: '',
  tenPhongBan_NguoiDK: '',
  maDonVi_NguoiDK: '',
  tenDonVi_NguoiDK: '',
  ngayDK: maybe(''),
  isDuyet: false,
  ngayDuyet: maybe(''),
};
export type DangKySuDungItem = typeof item;
export const registrations = { results: [item] };

export interface Confirmation {
  idYTuong_DangKySuDung: number;
  tieude: string;
  nguoiTaoYTuong: string;
  nguoiDuyet: string;
  /** "CANCEL" withdraws a confirmation: the registration is pending again. */
  type: 'CONFIRM' | 'CANCEL';
}

const decided = { id_YTuong_DangKySuDung: 0, isDuyet: false, updatedDuyet_at: maybe('') };
export type Decided = typeof decided;
export const decision = { results: decided };
