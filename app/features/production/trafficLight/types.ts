import { maybe } from '@/store/told';

export const branch = { maCN: '', tenCN: '' };
export type ChiNhanh = typeof branch;

export const team = { maBoPhan: '', tenBoPhan: '', maNghiepVu: '', phongBanID: 0 };
export type BoPhan = typeof team;

/** An item that the line sews. */
const item = { id_danChuyen: 0, maHang: '', tenMaHang: '' };
export type MaHang = typeof item;

const sewer = { maNS_ID: 0, maNS: '', hoTen: '' };
export type NhanSu = typeof sewer;

const step = { id_CongDoan: 0, tenCongDoan: '' };
export type CongDoan = typeof step;

/** What was found, and its cause. */
export const foundDefect = { ten_Loi_TV: '', ten_Loi_NguyenNhan_TV: '' };
export type FoundDefect = typeof foundDefect;

/** A defect to tick, under the cause it belongs to. */
export interface Loi extends FoundDefect {
  ma_Loi: number;
  /** Found on the garment. */
  isError: boolean;
  ma_Loi_NguyenNhan: number;
}

/** What was found at a step of a sewing line. */
export const lightItem = {
  id_Traffic_Light: 0,
  ngay: maybe(''),
  maHang: '',
  tenBoPhan: maybe(''),
  hoTen: maybe(''),
  tenCongDoan: maybe(''),
  soLuong_SanPham: 0,
  soLoi: maybe(0),
};
export type TrafficLightItem = typeof lightItem;

export interface TrafficLightFilter {
  maChiNhanh: string;
  maBoPhan: string;
  search: string;
  /** "YYYY-MM-DD", as the last day. */
  tuNgay: string;
  denNgay: string;
}

/** What the choices of the form depend on. */
export interface CreateQuery {
  maChiNhanh: string;
  maBoPhan: string;
  phongBanID: number;
  id_DanChuyen: number;
  maNS_ID: number;
  maHang: string;
}

export interface NewTrafficLight extends CreateQuery {
  id_CongDoan: number;
  /** Those that were found. */
  listLoi: Loi[];
}

export const createData = {
  listChiNhanh: [branch],
  listBoPhan: [team],
  listMaHang: [item],
  listNhanSu: [sewer],
  listCongDoan: [step],
  /** They stay as they came, since those that are found go back. */
  listLoi: [{} as Loi],
};

export interface TrafficLightId {
  id_Traffic_Light: number | string;
}
