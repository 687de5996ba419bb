import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'gemba/';

/** Who made the walk: 1 a manager, 2 a team leader, 3 another employee. */
export type GembaKind = 1 | 2 | 3;
export const KINDS: readonly GembaKind[] = [1, 2, 3];

export const person = { maNS_ID: 0, hoTen: '', tenChucVu: '' };
export type GembaPerson = typeof person;

/** A finding in a list. */
export const finding = {
  id: 0,
  noiDung: '',
  donViID: 0,
  nguoiTao: person,
  thoiGian_Tao: '',
  ngayKiemTra: maybe(''),
  hanXuLy: maybe(''),
  /** 2 and above once all have handled it. */
  trangThai: maybe(0),
  /** The week it counts for. */
  tuan: 0,
};
export type GembaItem = typeof finding;

/** A finding with all its fields. */
export const wholeFinding = {
  ...finding,
  khuVucID: maybe(0),
  mucDoID: maybe(0),
  ghiChu: '',
  xacNhanXuLy: maybe(false),
  loaiGemba: maybe(0),
};

export const employee = { ...person, tenPhongBan: '' };
export type GembaEmployee = typeof employee;

/** A person who has to handle a finding, with their progress. */
export const handler = {
  user: employee,
  thoiGianXacNhan: maybe(''),
  thoiGianXuLy: maybe(''),
  trangThaiXacNhan: false,
  trangThaiXuLy: false,
};
export type GembaHandlerItem = typeof handler;

/** Kinds of photos: of the problem, and of how it was fixed. */
export const PROBLEM = 1;
export const FIX = 2;

export const image = { id: 0, loaiHinhAnh: 0, path: '' };
export type GembaImageItem = typeof image;

export const findingDetail = { detail: wholeFinding, images: [image], users: [handler] };
export type GembaDetail = typeof findingDetail;

/** One finding among those that somebody has to handle. */
export const handlingEntry = {
  vanDe: { id: 0, noiDung: '', hanXuLy: maybe(''), nguoiTao: { hoTen: '', tenChucVu: '' } },
  thoiGianXuLy: maybe(''),
  trangThaiXuLy: false,
};
export type GembaHandlingEntry = typeof handlingEntry;

export const unit = { donViID: 0, tenDonVi: '' };
export type DonViItem = typeof unit;

export const area = { id: 0, donViID: 0, tenKhuVuc: '' };
export type KhuVucItem = typeof area;

/** A finding in a request. Dates are written "DD/MM/YYYY HH:mm". */
export interface GembaRecord {
  noiDung: string;
  donViID: number;
  khuVucID?: number;
  mucDoID?: number;
  hanXuLy: string;
  ngayKiemTra: string;
  ghiChu: string;
  xacNhanXuLy?: boolean;
  /** Who handles it, by `maNS_ID`. */
  users: number[];
  loaiGemba?: number;
}

const reported = { hoTen: '', tenChucVu: '', tenDonVi: '', stt_DonVi: 0 };

export const entryRow = { ...reported, daNhap: false, soLuong: 0 };
export type GembaEntryRow = typeof entryRow;

export const handlingRow = { ...reported, maNS_ID: 0, chuaXuLy: 0, daXuLy: 0, soLuongXacNhan: 0 };
export type GembaHandlingRow = typeof handlingRow;

export const notEnteredRow = { tenDonVi: '', hoTen: '', maNS: '', tenChucVu: '', soTien: 0 };
export type GembaNotEnteredRow = typeof notEnteredRow;

const counts = { donViID: 0, soLuong: 0, daXuLy: 0 };

export const branchReport = {
  donVi: [{ ...counts, tenDonVi: '' }],
  phongBan: [{ ...counts, tenPhongBan: '' }],
  khuVuc: [{ ...counts, tenKhuVuc: '' }],
};
export type GembaBranchReport = typeof branchReport;
export type GembaBranchRow = GembaBranchReport['donVi'][number];
