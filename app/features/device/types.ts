import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/device/';

/** Place where machines stand, such as a sewing line; also used for the location of the phone. */
export const deviceLocation = { id_ViTri: 0, tenViTri: '', maChiNhanh: '', tenChiNhanh: '' };
export type DeviceLocation = typeof deviceLocation;

/** Machine or other asset. Further fields that the back end returns are sent back unchanged. */
export const deviceItem = {
  id_TaiSan: 0,
  /** The number on its tag. */
  soThe_TaiSan: '',
  tenTaiSan: '',
  soMay: '',
  /** Missing or 0 if the machine has no place. */
  id_ViTri: maybe(0),
  tenViTri: '',
  id_NhomTaiSan: 0,
  nhanVienCapNhat: '',
  /** Maintenance is due. */
  choBaoDuong: false,
  /** A repair of the second version is in progress. */
  dangSuaChuaNew: false,
};
export type DeviceItem = typeof deviceItem;

/** Name of a record's machine, for records that don't contain it. */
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
