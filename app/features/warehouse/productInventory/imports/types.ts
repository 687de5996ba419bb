import type { State } from '@/components/rows/StateChip';
import { maybe } from '@/services/response/responseAs';

import { branch, location, plannedItem } from '../types';

/** States that the list of imports can be filtered by. */
export const LIST_STATUS_IMPORT = [
  { id: 0, name: 'Chờ xác nhận', tone: 'waits' },
  { id: 4, name: 'Đã xác nhận', tone: 'done' },
] satisfies (State & { id: number })[];

/** An import that was deleted can still be opened, but not changed. */
export const DELETED = { id: 3, name: 'Đã xóa', tone: 'refused' } satisfies State & { id: number };

export interface NhapKhoId {
  id_NhapKho: number;
}

/** Import: finished goods of one PO that came into the warehouse together. */
export const imported = {
  id_NhapKho: 0,
  ngay_NhapKho: '',
  maHang: '',
  po_No: '',
  ma_ViTriKho: '',
  /** Hanging goods are counted by piece, the others by carton. */
  hangTreo: false,
  soLuong_SanPham: 0,
  soLuong_Thung: 0,
  ten_LoaiNhapKho: maybe(''),
  /** State: 0 waiting for confirmation, 4 confirmed, 3 deleted. */
  trangThai: 0,
};
export type NhapKhoTPItem = typeof imported;

const line = {
  id: 0,
  ma_ViTriKho: '',
  soLuong_KeHoach: maybe(0),
  /** Quantity that other imports have brought. */
  soLuong_DaNhap: maybe(0),
};

/** A colour and size of an import of hanging goods. */
export const importedPieces = { ...line, tenMau_SanPham: '', tenCo_SanPham: '', soLuong_SanPham: 0 };
export type NhapKhoMauCoItem = typeof importedPieces;

/** One kind of carton of an import. */
export const importedCartons = { ...line, mauCo: maybe(''), id_ViTriKho: 0, soLuong: 0 };
export type NhapKhoCartonItem = typeof importedCartons;

/** Import with its lines, and the locations that its cartons can be put on. */
export const importReply = {
  result: imported,
  listMauCo: [importedPieces],
  listCarton: [importedCartons],
  listViTri: [location],
};
export type ImportReply = typeof importReply;

export type ImportedLines = Pick<ImportReply, 'listMauCo' | 'listCarton'>;

/** The request contains the whole import, with its day as "DD/MM/YYYY". */
export type ImportUpdate = NhapKhoTPItem & ImportedLines;

/** Fields of an import that can be changed, besides its lines. */
export type ImportChange = Partial<Pick<NhapKhoTPItem, 'trangThai' | 'ngay_NhapKho'>>;

export interface ImportFilter {
  maCN: string;
  status: number;
  search: string;
  /** First day, "YYYY-MM-DD"; the last one has the same format. */
  tuNgay: string;
  denNgay: string;
}

/** Choices for a new import. Those that aren't made yet are left out. */
export interface CreateFilter {
  maCN: string;
  maHang?: string;
  id_KeHoachXuatHang?: number;
  id_thongTinPO?: number;
}

const order = { id: 0, po_No: '', hangTreo: false };
export type POItem = typeof order;

/** A colour and size of a PO's plan. */
const plannedPieces = {
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  keHoach: maybe(0),
  daNhap: 0,
  /** Quantity that comes in now; 0 until it is entered. */
  soLuong_SanPham: 0,
};
export type MauCoKeHoachItem = typeof plannedPieces;

/** One kind of carton of a PO's plan. */
const plannedCartons = {
  mauCo: maybe(''),
  soLuong_Carton_KH: maybe(0),
  soLuong_DaNhap: 0,
  /** The plan doesn't contain this carton any more. */
  huyOrXoa: false,
  /** Number of cartons that come in now; 0 until it is entered. */
  soLuong_Nhap: 0,
};
export type CartonKeHoachItem = typeof plannedCartons;

/** Size of a carton in centimetres. */
const size = { chieuDai: '', chieuRong: '', chieuCao: '' };
export type KichThuoc = typeof size;

export const toImport = {
  listChiNhanh: [branch],
  listMaHang: [plannedItem],
  listPO: [order],
  listViTri: [location],
  kichThuoc: size,
  listMauCo: [plannedPieces],
  listCarton: [plannedCartons],
};

export interface ImportRequest extends KichThuoc {
  maCN: string;
  id_thongTinPO: number;
  id_ViTriKho: number;
  /** Volume in cubic metres, with two decimals. */
  cbm: string;
  listMauCo: readonly MauCoKeHoachItem[];
  listCarton: readonly CartonKeHoachItem[];
}
