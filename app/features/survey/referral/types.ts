import { maybe } from '@/services/response/responseAs';

/** Somebody who looks for work, as the colleague who knows him has entered it. */
export const referred = {
  id: 0,
  hoTen: '',
  namSinh: maybe(0),
  soDienThoai: '',
  hocVan: '',
  diaChi: '',
  viTriCongViec: '',
  /** Work area that the person would like. */
  idKhuVucLV: maybe(0),
  gioiThieuBanThan: '',
  createdAt: '',
  /** Who entered it. */
  created_MaNS_ID: 0,
  hoTen_NguoiGioiThieu: '',
  tenDonViCha_NguoiGioiThieu: '',
};
export type GTNSItem = typeof referred;

export const workArea = { id: 0, tenKhuVuc: '' };
export type WorkArea = typeof workArea;

/** As it is saved, where some fields have other names than in the list. */
export interface SavedReferral {
  /** A new one has none. */
  id?: number;
  hoTen: string;
  namSinh: number;
  soDienThoai: string;
  hocVan: string;
  diaChi: string;
  viTriCV: string;
  khuVuc: number;
  gioiThieu: string;
}
