import type { Branch } from '@/components/select/BranchField';

export interface BoPhan {
  maBoPhan: string;
  tenBoPhan: string;
  maNghiepVu: string;
  phongBanID?: number;
}

/** An item that the line sews. */
export interface MaHang {
  id_danChuyen: number;
  maHang: string;
  tenMaHang: string;
}

export interface NhanSu {
  maNS_ID: number;
  maNS: string;
  hoTen: string;
}

export interface CongDoan {
  id_CongDoan: number;
  tenCongDoan: string;
}

/** A defect, under the cause it belongs to. */
export interface Loi {
  ma_Loi: number;
  ten_Loi_TV: string;
  /** Found on the garment. */
  isError?: boolean;
  ma_Loi_NguyenNhan: number;
  ten_Loi_NguyenNhan_TV: string;
}

/** What was found at a step of a sewing line. */
export interface TrafficLightItem {
  id_Traffic_Light: number;
  ngay: string;
  maHang: string;
  tenBoPhan: string;
  hoTen: string;
  tenCongDoan: string;
  soLuong_SanPham: number;
  soLoi: number;
}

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

export type ChangedTrafficLight = TrafficLightId & Partial<NewTrafficLight>;

export interface CreateData {
  listChiNhanh: Branch[];
  listBoPhan: BoPhan[];
  listMaHang: MaHang[];
  listNhanSu: NhanSu[];
  listCongDoan: CongDoan[];
  listLoi: Loi[];
}

export interface TrafficLightId {
  id_Traffic_Light: number | string;
}
