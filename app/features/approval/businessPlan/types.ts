import { maybe } from '@/services/response/responseAs';

export interface BangTinhId {
  maHang_ID: number | string;
}

/** The costing of an item. */
export const planItem = {
  maHang_ID: 0,
  maHang: '',
  tenKieuDangSanPham: '',
  giaCM: 0,
  ngayLap: '',
  /** Cancellation requested. */
  deNghi_HuyDuyet: false,
  /** Submitted for the first approval; this and the next two stay set as the plan moves on. */
  trinhDuyet1: false,
  giamDocPD: false,
  pheDuyet2: false,
};
export type BangTinhItem = typeof planItem;

/** What one piece sells for and costs, in dollars. */
const prices = {
  giaFOB: maybe(0),
  giaNPL: maybe(0),
  giaVanChuyen: maybe(0),
  giaCM: maybe(0),
  chiPhiMay: maybe(0),
  loiNhuan: maybe(0),
};
export type BangGia = typeof prices;
/** The plan's sheet, whose prices are those of its first variant, P1. */
export const planRecord = {
  ...planItem,
  ...prices,
  trinhDuyet1: maybe(false),
  giamDocPD: maybe(false),
  pheDuyet2: maybe(false),
  hinhAnh: maybe(''),
};

/** The second variant, P2, created once the first is approved. */
export const secondVariant = { ...prices, daDuyet: maybe(false) };

/** A plan with the id it was opened by. */
export type OpenPlan = Omit<typeof planRecord, 'maHang_ID'> &
  BangTinhId & { thongTinP2: typeof secondVariant | undefined };

export const material = {
  tenChungLoaiVatTu: '',
  dinhMuc_DatHang: maybe(0),
  donGia: maybe(0),
  thanhTien: maybe(0),
  tenNhaCungCap: '',
};
export type VatTuItem = typeof material;

export interface BangTinhFilter {
  maCN: string;
  trangThai: number;
  search: string;
}
