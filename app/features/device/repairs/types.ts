import { maybe } from '@/services/response/responseAs';

import { sparePart } from '../types';

/** Machine of the record; empty if the response doesn't name it. */
const machine = { tenTaiSan: '', soMay: '' };

/** A repair of the first version. */
export const repairRequest = {
  ...machine,
  id_YeuCau: 0,
  /** Status: 15 requested, 16 in progress, 17 done, 18 cancelled. */
  iddmTrangThai: 0,
  tenTrangThai: '',
  moTaLoi: '',
  tenViTri: '',
  thoiGianYeuCau: '',
  hoTenNhanVien: maybe(''),
  th_ThoiGianHoanThanh: maybe(''),
  ghiChu: '',
};
export type RepairRequest = typeof repairRequest;

/** A repair of the second version. */
export const repair = {
  ...machine,
  id_SuaChua: 0,
  /** Status: 1 requested, 2 in progress, 3 done. */
  trangThai: 0,
  ten_TrangThai: '',
  loiThuongGap: '',
  tenViTri: '',
  thoiGianYeuCau: '',
  thoiGianBatDau: maybe(''),
  thoiGianKetThuc: maybe(''),
  maChiNhanh: '',
  /** Comment by quality control when the machine was handed back. */
  xacNhan_QC: '',
};
export type Repair = typeof repair;
export type RepairId = Pick<Repair, 'id_SuaChua' | 'maChiNhanh'>;

/** Usual fault of a group of machines; `timeXuLy` is its repair time in minutes. */
export const repairNorm = { id_DinhMucTime_SC: 0, loiThuongGap: '', noiDung_SC: '', timeXuLy: 0 };
export type RepairNormItem = typeof repairNorm;

/** Spare parts issued to a repair, in either version. */
export const partOfRequest = { ...sparePart, id_CapPhuTung: 0, khoiLuong: 0 };
export const partOfRepair = { ...sparePart, id_SuaChua_PT: 0, soLuong_ThucTe: 0 };
