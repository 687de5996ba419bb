import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/truck/';

/** Truck at the gate, as returned with the list. */
export const truckItem = {
  id: 0,
  bienSoXe: '',
  noiDung: '',
  /** Unit whose gate the truck came through. */
  tenDonVi: '',
  gioVaoCongTy: '',
  linkHinhAnh: '',
  /** Day of the entry, already formatted. */
  ngayLap: '',
};
export type TruckItem = typeof truckItem & {
  /** Not part of the response: set by the list that the truck is in. */
  hasLeft?: boolean;
};

/** States that the list can be filtered by. */
export const IN_COMPANY = 1;
export const GONE_OUT = 2;

/** Export bill of a warehouse or of the device store. */
export const truckBill = {
  id: 0,
  soPhieu: '',
  ngayXuat: '',
  noiDi: '',
  startLocation: '',
  noiDen: '',
  endLocation: '',
  noiDung: '',
  trangThai: 0,
};
export type TruckBill = typeof truckBill;

export const truckPhotos = { result: [{ linkHinhAnh: '' }] };

/** Further data of a truck: its photos, the driver, and the bills it leaves with. */
export const truckFollowUp = {
  ...truckPhotos,
  truckDetail: { tenLaiXe: maybe(''), soCMT: maybe(''), ghiChu: maybe('') },
  dsPhieuXuat: [truckBill],
};
export type TruckFollowUp = typeof truckFollowUp;
export type FollowedTruck = TruckFollowUp & { hasLeft: boolean };

export const billLine = {
  maHang: '',
  maSo: '',
  donViTinhID: '',
  soLuong: maybe(0),
  tenChungLoaiVT: '',
  tenQuyCach: '',
  soLuongXuat: maybe(0),
  maTS: '',
  tenTaiSan: '',
  soMay: '',
  donViTinh: '',
};
export type BillLine = typeof billLine;

export interface TruckQuery {
  /** "DD/MM/YYYY". */
  dateTime: string;
  trangThai: number;
  search: string;
}

export interface ReportQuery {
  maDonVi: string;
  page: number;
  /** First day, "DD/MM/YYYY"; the last one has the same format. */
  batDau: string;
  ketThuc: string;
}
