import { maybe } from '@/store/told';

/** A roll of cotton. Its quantity and size are texts: they stay as somebody typed them. */
export const cottonRoll = {
  id: 0,
  id_NhapKho_ThanhPham: 0,
  /** Its record in the warehouse. */
  id_NhapKho: 0,
  id_LoaiVatTu: 0,
  tenLoaiVatTu: '',
  tenMau_VatTu: '',
  donViTinh: '',
  heSo_TrongLuong: '',
  soLuong: '',
  kichThuoc: '',
  tenBoPhan: '',
  /** What its label says; some replies have it as `qr_Code`. */
  qrcode: '',
  qr_Code: '',
  tenTrangThai: '',
  ngayNhap: '',
  thoiGianTao: '',
  maNS_ID_Tao: '',
  thoiGianSua: '',
  maNS_ID_Sua: '',
  soPhieuNhapTP: '',
  /** Missing before it is put away. */
  id_ViTri: maybe(0),
  tenViTriKho: '',
};
export type CottonRoll = typeof cottonRoll;

/** Null where the roll is on no export bill; left out, nobody knows. */
interface OnBill {
  id_XuatKho_ThanhPham?: number | null;
}
export type ScannedRoll = CottonRoll & OnBill;

const receipt = {
  id_NhapKho_ThanhPham: 0,
  soPhieuNhapTP: '',
  trangThai: maybe(0),
  tenTrangThai: '',
  tenLoaiNhapKho: '',
  ten_LoaiVatTu: '',
  ngayLap: '',
  nguoiLap: '',
  ngayNhap: '',
  /** Of the chief accountant; both are empty until then. */
  ngayXacNhan: '',
  nguoiXacNhan: '',
  ngayThuKhoXacNhan: '',
  thuKho_XacNhan: '',
  soPhieuXuat: '',
};
export type CottonReceipt = typeof receipt;
export const receipts = [receipt];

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
const compartment = {
  id_ViTriKho: 0,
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
export type CottonCompartment = typeof compartment;
export const board = [compartment];

export const binDetail = {
  result: { ...compartment, maViTriKho: '', ngayNhapKho: '' },
  rolls: [cottonRoll],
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
