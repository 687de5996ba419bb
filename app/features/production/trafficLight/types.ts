import { maybe } from '@/services/response/responseAs';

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

/** Defect that was found, and its cause. */
export const foundDefect = { ten_Loi_TV: '', ten_Loi_NguyenNhan_TV: '' };
export type FoundDefect = typeof foundDefect;

/** Defect to select, under the cause that it belongs to. */
export interface Loi extends FoundDefect {
  ma_Loi: number;
  /** The defect was found on the garment. */
  isError: boolean;
  ma_Loi_NguyenNhan: number;
}

/** Inspection at one step of a sewing line. */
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
  /** First day, "YYYY-MM-DD"; the last one has the same format. */
  tuNgay: string;
  denNgay: string;
}

/** Choices that the options of the form's other fields depend on. */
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
  /** Defects that were found. */
  listLoi: Loi[];
}

export const createData = {
  listChiNhanh: [branch],
  listBoPhan: [team],
  listMaHang: [item],
  listNhanSu: [sewer],
  listCongDoan: [step],
  /** Not normalized, as the defects that are found are sent back exactly as received. */
  listLoi: [{} as Loi],
};

export interface TrafficLightId {
  id_Traffic_Light: number | string;
}
