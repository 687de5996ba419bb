import { isOmitted } from '@/services/response/rawValues';
import { maybe } from '@/services/response/responseAs';
import { asText } from '@/utils/common';

/** Drying room; `id_PhongSay` is 0 if none is chosen. */
export const room = { id_PhongSay: 0, tenPhongSay: '', maChiNhanh: '' };
export type PhongSayItem = typeof room;

/** Progress of a batch, or of a part of it. */
const progress = {
  /** Result of the check: 1 passed, 0 failed; missing until the batch is checked. */
  ketQua: maybe(0),
  /** 1 drying for the first time, 2 drying again. */
  tonTai: 0,
  thoiGian_BatDau: '',
  thoiGian_KetThucTe: '',
};
export type Progress = typeof progress;

/** Place in a drying room. */
export const cell = {
  id_ViTri: 0,
  /** Letter of the shelf, followed by the number of its row. */
  day: '',
  soTT: 0,
  tenViTri: '',
  /** Capacity in pieces. */
  sucChua: maybe(0),
  /** Number of pieces put in so far. `soLuong` are those there now, which may be missing in a list of batches. */
  tongSoLuongNhap: 0,
  soLuong: maybe(0),
};
export type Cell = typeof cell & Partial<BatchCell>;

/** Place with its first batch. */
export const batchCell = { ...cell, maHang: maybe(''), ...progress };
export type BatchCell = typeof batchCell;

/** Pieces of a colour, or of a colour and size. */
const piece = { tenMau_SanPham: '', tenCo_SanPham: maybe('') };
export type Piece = typeof piece;

const line = { id_LoSayChiTiet: 0, ...piece, soLuongNhap: 0, ...progress };
export type DryerBatchLine = typeof line;

/** A batch on a place. */
export const group = {
  detail: { id_LoSay: 0, maHang: '', pO: maybe(''), id_PhongSay: 0, id_ViTri: 0 },
  items: [line],
};
export type DryerLocationGroup = typeof group;

export const scanned = { detail: { id_ViTri: 0, id_PhongSay: 0 } };

export const batchRecord = {
  idLoSay: 0,
  ketQua: maybe(0),
  thoiGianKetThucThucTe: '',
  doAmThucTe: maybe(0),
};
export type DryerBatchRecord = typeof batchRecord;

export const product = { id_DanChuyen: 0, maHang: '', pO: '' };
export type Product = typeof product;

export const productLine = { ...piece, soLuong_KeHoach: 0, soLuong_RC: 0, soLuong_DaSay: 0 };
export type ProductLine = typeof productLine;

/** Batch with the place that it is on. */
export interface Batch {
  id_LoSay: number;
  id_PhongSay: number;
  maHang: string;
  pO: string | undefined;
  id_ViTri: number;
  tenViTri: string;
  tenPhongSay: string;
  maChiNhanh: string;
}

export const enteredLine = { ...piece, soLuongNhap: 0 };
export const passedLine = { ...piece, soLuongDat: 0 };

/** Pieces in a request. */
export interface SentItem {
  TenMau_SanPham: string;
  TenCo_SanPham: string | null;
  SoLuongNhap: string;
}

/** Times as "DD/MM/YYYY HH:mm". `thoiGian_TieuChuan`, the standard end, always equals the actual one. */
export interface DryingTime {
  thoiGian_BatDau: string;
  thoiGian_KetThucThucTe: string;
  thoiGian_TieuChuan: string;
}

export interface DryerNotifyRequest {
  message: string;
  title: string;
  id_Vitri: number;
  maChiNhanh: string;
  id_LoSay: number;
}

export const roomCheck = {
  id_KiemTraPS: 0,
  nhietDo_KiemTra: maybe(0),
  doAm_KiemTra: maybe(0),
  ghiChu: maybe(''),
};

export type RoomCheck = typeof roomCheck;

/** Form values of a check; empty for a new one. If the response lacks the note, the one of `known` is used. */
export const typedOf = (check?: RoomCheck, known?: Pick<RoomCheck, 'ghiChu'>) => ({
  nhietDo_KiemTra: asText(check?.nhietDo_KiemTra),
  doAm_KiemTra: asText(check?.doAm_KiemTra),
  ghiChu: check && isOmitted(check, 'ghiChu') ? known?.ghiChu : check?.ghiChu,
});

/** Values of a check as they are saved: "27.0" becomes 27. */
export const measuredOf = ({ nhietDo_KiemTra, doAm_KiemTra, ghiChu }: ReturnType<typeof typedOf>) => ({
  nhietDo_KiemTra: nhietDo_KiemTra ? Number(nhietDo_KiemTra) : undefined,
  doAm_KiemTra: doAm_KiemTra ? Number(doAm_KiemTra) : undefined,
  ghiChu,
});
export type Measured = ReturnType<typeof measuredOf>;

export const measuredTexts = {
  nhietDo_KiemTra: 'Nhiệt độ (°C)',
  doAm_KiemTra: 'Độ ẩm (%)',
  ghiChu: 'Ghi chú',
};

export const pastCheck = { hoTen: '', nhietDo_KiemTra: 0, doAm_KiemTra: 0, mocGio_KiemTra: '' };
export type PastCheck = typeof pastCheck;

export const marksRow = { id_PhongSay: 0, tenPhongSay: '', moc8: '', moc10: '', moc14: '', moc16: '' };
export type MarksRow = typeof marksRow;

/** Checks of a room on a day; `hoanThanh` is "done/due". */
export const dayCell = { id_PhongSay: 0, tenPhongSay: '', ngay: 0, hoanThanh: '' };
export type DayCell = typeof dayCell;

export const stockRow = {
  maHang: '',
  ngayLap: maybe(''),
  nhap: 0,
  xuat: 0,
  thoiGian: 0,
  tenViTri: '',
};
export type StockRow = typeof stockRow;

export const timeRow = {
  id: 0,
  maHang: '',
  tong: 0,
  thoiGian: 0,
  thoiGianHT: 0,
  /** Standard humidity in percent. */
  doAm: maybe(0),
  tenViTri: '',
  id_ViTri: 0,
  sucChua: 0,
  id_LoSay: 0,
};
export type TimeRow = typeof timeRow;

export const overview = {
  gioSay: [{ trangThai1: '', tongNhap: 0 }],
  doAm: [{ trangThai2: '', tongKQ: 0 }],
  sucChua: [{ sucChua: 0, dangSay: 0 }],
};
export type Overview = typeof overview;
