import { maybe } from '@/services/response/responseAs';

export type TransferId = Record<'id_QuyetDinh', number | string>;
export type ExportBillId = Record<'id_PhieuXuat', number | string>;

const status = { iddmTrangThai: 0, tenTrangThai: '' };
/** Shared by both kinds of document. */
export type HasStatus = typeof status;

/** A decision that moves equipment from one branch to another. */
export const transfer = {
  ...status,
  id_QuyetDinh: 0,
  soQuyetDinh: '',
  tieuDe: '',
  tenChiNhanhGui: '',
  tenChiNhanhNhan: '',
  tenKhoGui: '',
  tenKhoNhan: '',
  tenLoaiDieuChuyen: '',
  ngayLap: '',
  /** Who issued it. */
  tenDayDu: '',
};
export type DieuChuyenThietBiItem = typeof transfer;

/** A bill that takes equipment out of a warehouse, often to carry out a transfer. */
export const exportBill = {
  ...status,
  id_PhieuXuat: 0,
  soPhieuXuat: '',
  tenLoaiPhieuXuat: '',
  /** The transfer it carries out, if any. */
  soQuyetDinh: maybe(''),
  idQuyetDinhDieuChuyen: maybe(0),
  tenKho: '',
  tenChiNhanh: '',
  lyDo: '',
  ngayXuat: '',
  tenNguoiTao: '',
};
export type PhieuXuatThietBiItem = typeof exportBill;

export const asset = { tenTaiSan: '', kyHieu: '', tenHangSX: '', soLuong: 0 };
export type TaiSanItem = typeof asset;

/** One level of a document's approval, in the order of signing. */
export const level = {
  id: 0,
  chucVu: '',
  /** The signer; missing until the level is signed, as is `tenDayDu`. */
  nhanVienDuyet: maybe(''),
  tenDayDu: maybe(''),
  thoiGianDuyet: maybe(''),
  /** Its signature completes the approval. */
  duyetCuoi: false,
};
export type PheDuyetItem = typeof level;

/** What a decision changes of a document: its status, and all fields of the level that signs. */
export interface Signature extends PheDuyetItem {
  iddmTrangThai: number;
  id_Duyet: number;
}

export interface DeviceFilter {
  maCN: string;
  trangThai: number;
  search: string;
}
