import { maybe } from '@/store/told';

/** A roll of cotton, as its card shows it. Its quantity and size are texts: they stay as somebody typed them. */
const rollOnCard = {
  id: 0,
  tenLoaiVatTu: '',
  tenMau_VatTu: '',
  donViTinh: '',
  soLuong: '',
  kichThuoc: '',
  /** What its label says. */
  qrcode: '',
  // Each list tells some of these.
  tenBoPhan: maybe(''),
  soPhieuNhapTP: maybe(''),
  tenViTriKho: maybe(''),
  thoiGianTao: maybe(''),
  thoiGianSua: maybe(''),
};
export type RollOnCard = typeof rollOnCard;

export const cottonRoll = { ...rollOnCard, id_LoaiVatTu: 0 };
export type CottonRoll = typeof cottonRoll;

/** Missing before it is put away. */
export const scannedRoll = { ...cottonRoll, id_ViTri: maybe(0) };

/** Null where the roll is on no export bill; left out, nobody knows. */
interface OnBill {
  id_XuatKho_ThanhPham?: number | null;
}
export type ScannedRoll = typeof scannedRoll & OnBill;

const named = {
  tenMau_VatTu: '',
  donViTinh: '',
  soLuong: '',
  kichThuoc: '',
  tenBoPhan: '',
  tenTrangThai: '',
};

/** By its record in the warehouse. */
export const stockRoll = { ...named, id_NhapKho: 0 };
export type StockRoll = typeof stockRoll;

export const rollInStock = {
  ...named,
  tenLoaiVatTu: '',
  heSo_TrongLuong: '',
  /** Either has what its label says. */
  qrcode: '',
  qr_Code: '',
  ngayNhap: '',
  thoiGianTao: '',
  maNS_ID_Tao: '',
  thoiGianSua: '',
  maNS_ID_Sua: '',
};
export type RollInStock = typeof rollInStock;

const receiptHead = {
  id_NhapKho_ThanhPham: 0,
  soPhieuNhapTP: '',
  tenLoaiNhapKho: '',
  ten_LoaiVatTu: '',
  ngayLap: '',
  nguoiLap: '',
  /** The chief accountant and the storekeeper; empty until they have confirmed it. */
  nguoiXacNhan: '',
  thuKho_XacNhan: '',
};

const listedReceipt = { ...receiptHead, tenTrangThai: '' };
export type ListedReceipt = typeof listedReceipt;
export const receipts = [listedReceipt];

const receipt = {
  ...receiptHead,
  trangThai: maybe(0),
  ngayNhap: '',
  ngayXacNhan: '',
  ngayThuKhoXacNhan: '',
  soPhieuXuat: '',
};
export type CottonReceipt = typeof receipt;

/** What a receipt brings: a roll is one of these. */
const materialLine = { id_LoaiVatTu: 0, tenLoaiVatTu: '', soLuong: '' };
export type CottonMaterialLine = typeof materialLine;

export const receiptDetail = { detail: receipt, rolls: [cottonRoll], items: [materialLine] };
export type CottonReceiptDetail = typeof receiptDetail;

/** What is entered of a roll. */
export interface TypedRoll {
  id_LoaiVatTu?: number;
  qrcode: string;
  soLuong: string;
  kichThuoc: string;
  tenMau_VatTu: string;
}

export interface RollEntry extends TypedRoll {
  /** The receipt. */
  id: number;
  maBoPhan: number;
}

const bin = { id_ViTriKho: 0, ten_ViTriKho: '', ma_ViTriKho: '' };
export type CottonBin = typeof bin;
export const bins = [bin];

/** A bin on the board, with what lies in it. */
const inBin = {
  /** The row it stands in, and what it is called there. */
  day: '',
  ngan: '',
  tenLoaiVatTu: '',
  tenMau_VatTu: '',
  soCuon: 0,
  soLuong: 0,
  /** How full it is. */
  phanTram: 0,
};

const compartment = { ...inBin, id_ViTriKho: 0 };
export type CottonCompartment = typeof compartment;
export const board = [compartment];

export const binDetail = {
  result: { ...inBin, maViTriKho: '', ngayNhapKho: '' },
  rolls: [rollOnCard],
};

const listedExport = {
  id_XuatKho_ThanhPham: 0,
  soPhieuXuatTP: '',
  tenKhachHang: '',
  tenLoaiVatTu: '',
  ten_TrangThai: '',
};
export type ListedExport = typeof listedExport;
export const exportsOfDay = [listedExport];

/** A type of cotton that an export bill orders. */
const orderedType = {
  id_LoaiVatTu: 0,
  tenLoaiVatTu: '',
  tenChungLoaiVatTu: '',
  donViTinh: '',
  soDonHang: '',
  soLuong: '',
};
export type OrderedType = typeof orderedType;

export const exportDetail = {
  detail: {
    id_XuatKho_ThanhPham: 0,
    soPhieuXuatTP: '',
    tenLoaiVatTu: '',
    nhom: '',
    tenKhachHang: '',
    tenChiNhanh: '',
    ghiChu: '',
    ngayXacNhan: '',
    nguoiXacNhan: '',
    ngay_ThuKho_XacNhan: '',
    thuKho_XacNhan: '',
    ngayXuat: '',
    trangThai: maybe(0),
  },
  items: [orderedType],
  rolls: [cottonRoll],
};
export type CottonExportDetail = typeof exportDetail;
