import { maybe } from '@/store/told';

import { sparePart } from '../types';

/** Which machine it is, where the back end tells it along with the record. */
const machine = { tenTaiSan: '', soMay: '' };

/** A repair of the first version. */
export const repairRequest = {
  ...machine,
  id_YeuCau: 0,
  /** 15 asked for, 16 begun, 17 done, 18 cancelled. */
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
  /** 1 asked for, 2 begun, 3 done. */
  trangThai: 0,
  ten_TrangThai: '',
  loiThuongGap: '',
  tenViTri: '',
  thoiGianYeuCau: '',
  thoiGianBatDau: maybe(''),
  thoiGianKetThuc: maybe(''),
  maChiNhanh: '',
  /** What quality control said when the machine was handed back. */
  xacNhan_QC: '',
};
export type Repair = typeof repair;
export type RepairId = Pick<Repair, 'id_SuaChua' | 'maChiNhanh'>;

/** What breaks in the machines of a group, and how many minutes it takes to mend. */
export const repairNorm = { id_DinhMucTime_SC: 0, loiThuongGap: '', noiDung_SC: '', timeXuLy: 0 };
export type RepairNormItem = typeof repairNorm;

/** Spare parts issued to a repair, in either version. */
export const partOfRequest = { ...sparePart, id_CapPhuTung: 0, khoiLuong: 0 };
export const partOfRepair = { ...sparePart, id_SuaChua_PT: 0, soLuong_ThucTe: 0 };
