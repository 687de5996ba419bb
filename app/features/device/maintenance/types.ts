import { maybe } from '@/services/response/responseAs';

import { sparePart } from '../types';

/** Text or milliseconds, as the back end returns it; sent back unchanged. */
const time = maybe(undefined as string | number | undefined);

/** A day on which somebody noted a maintenance. */
export const notedDate = { thoiGian: time };
export type NotedDate = typeof notedDate;

/** A maintenance of the first version. */
export const plannedLine = {
  tenTaiSan: '',
  soMay: '',
  id_LichBaoDuong_ChiTiet: 0,
  ngayKeHoach: time,
  /** Work that was done; empty until the maintenance is completed. */
  noiDung_BaoDuong: '',
  nguoi_ThucHien: '',
  thoiGianBatDau: time,
  thoiGianHoanThanh: time,
  ghiChu: '',
};
export type PlannedLine = typeof plannedLine;

/** A maintenance of the second version. */
export const maintenance = {
  tenTaiSan: '',
  soMay: '',
  id_BaoDuong_CT: 0,
  id_BaoDuong: 0,
  id_TaiSan: 0,
  id_NhomTaiSan: 0,
  id_CapBD: 0,
  capBD: '',
  ngayBaoDuong: time,
  batDauBD: time,
  ketThucBD: time,
  soLuongYC: 0,
  hoTen_NhanVienBD: '',
  ghiChu: '',
};
export type MaintenanceItem = typeof maintenance;
export type MaintenanceId = Pick<MaintenanceItem, 'id_BaoDuong_CT' | 'id_CapBD'>;

export const job = { tenCongViec: '', noiDung: '', thoiGianThucHien: maybe(0) };
export type Job = typeof job;

export const neededPart = { ...sparePart, soLuongYC: 0 };
export type NeededPart = typeof neededPart;

/** Spare part from the catalogue for a group of machines, with the quantity that the user enters. */
export const offeredPart = { ...sparePart, id_CapBD: 0, soLuong_YeuCau: 0 as number | string };
export type OfferedPart = typeof offeredPart;
