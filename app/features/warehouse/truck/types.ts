import { maybe } from '@/store/told';

export const PREFIX = 'app/features/truck/';

/** A truck at the gate, as the list tells of it. */
export const truckItem = {
  id: 0,
  bienSoXe: '',
  noiDung: '',
  /** The unit whose gate it came through. */
  tenDonVi: '',
  gioVaoCongTy: '',
  linkHinhAnh: '',
  /** The day of the entry, as a text to show. */
  ngayLap: '',
};
export type TruckItem = typeof truckItem & {
  /** No truck tells that of itself: it is known by the list it stands in. */
  hasLeft?: boolean;
};

/** The states by which the list is asked for. */
export const IN_COMPANY = 1;
export const GONE_OUT = 2;

/** An export bill of a warehouse or of the device store. */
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

/** What the gate has noted of a truck beyond its row: its photos, the driver, and the bills it leaves with. */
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
  /** These two "DD/MM/YYYY". */
  batDau: string;
  ketThuc: string;
}
