import { maybe } from '@/services/response/responseAs';

/** Roll of cotton on a card. Quantity and size are texts, exactly as a user has entered them. */
const rollOnCard = {
  id: 0,
  tenLoaiVatTu: '',
  tenMau_VatTu: '',
  donViTinh: '',
  soLuong: '',
  kichThuoc: '',
  /** Code on the label. */
  qrcode: '',
  // Each list returns only some of the fields below.
  tenBoPhan: maybe(''),
  soPhieuNhapTP: maybe(''),
  tenViTriKho: maybe(''),
  thoiGianTao: maybe(''),
  thoiGianSua: maybe(''),
};
export type RollOnCard = typeof rollOnCard;

export const cottonRoll = { ...rollOnCard, id_LoaiVatTu: 0 };
export type CottonRoll = typeof cottonRoll;

/** `id_ViTri` is missing until the roll is put into a bin. */
export const scannedRoll = { ...cottonRoll, id_ViTri: maybe(0) };

/** `null` if the roll isn't on an export bill; undefined if the response doesn't say. */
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

/** Roll with the ID of its warehouse record. */
export const stockRoll = { ...named, id_NhapKho: 0 };
export type StockRoll = typeof stockRoll;

export const rollInStock = {
  ...named,
  tenLoaiVatTu: '',
  heSo_TrongLuong: '',
  /** Code on the label, either in this field or in the next one. */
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
  /** Chief accountant, and below the storekeeper; empty until they have confirmed the receipt. */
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

/** Material of a receipt. Each of its rolls consists of one of them. */
const materialLine = { id_LoaiVatTu: 0, tenLoaiVatTu: '', soLuong: '' };
export type CottonMaterialLine = typeof materialLine;

export const receiptDetail = { detail: receipt, rolls: [cottonRoll], items: [materialLine] };
export type CottonReceiptDetail = typeof receiptDetail;

/** Form values of a roll. */
export interface TypedRoll {
  id_LoaiVatTu?: number;
  qrcode: string;
  soLuong: string;
  kichThuoc: string;
  tenMau_VatTu: string;
}

export interface RollEntry extends TypedRoll {
  /** ID of the receipt. */
  id: number;
  maBoPhan: number;
}

const bin = { id_ViTriKho: 0, ten_ViTriKho: '', ma_ViTriKho: '' };
export type CottonBin = typeof bin;
export const bins = [bin];

/** Bin on the diagram, with its contents. */
const inBin = {
  /** Row that the bin is in; `ngan` is its name in the row. */
  day: '',
  ngan: '',
  tenLoaiVatTu: '',
  tenMau_VatTu: '',
  soCuon: 0,
  soLuong: 0,
  /** Fill level in percent. */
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
