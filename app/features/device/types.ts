import { maybe } from '@/store/told';

export const PREFIX = 'app/features/device/';

/** A place where machines stand, such as a sewing line, and where the phone says that it is. */
export const deviceLocation = { id_ViTri: 0, tenViTri: '', maChiNhanh: '', tenChiNhanh: '' };
export type DeviceLocation = typeof deviceLocation;

/** A machine or another asset. The back end can tell more of it, and gets that back unchanged. */
export const deviceItem = {
  id_TaiSan: 0,
  /** The number on its tag. */
  soThe_TaiSan: '',
  tenTaiSan: '',
  soMay: '',
  /** Missing or 0 while it has no place. */
  id_ViTri: maybe(0),
  tenViTri: '',
  id_NhomTaiSan: 0,
  nhanVienCapNhat: '',
  /** A maintenance waits. */
  choBaoDuong: false,
  /** A repair of the second version is under way. */
  dangSuaChuaNew: false,
};
export type DeviceItem = typeof deviceItem;

/** Which machine a record is about, for those that don't tell it themselves. */
export type MachineName = Pick<DeviceItem, 'tenTaiSan' | 'soMay'>;

export const machineOf = (record: MachineName, known: MachineName = record) =>
  record.tenTaiSan ? record : known;

/** A spare part, as catalogues have it. */
export const sparePart = {
  id_ChungLoaiTS: 0,
  kyHieu: '',
  tenTaiSan: '',
  donViTinh: '',
};
export type SparePartItem = typeof sparePart;
