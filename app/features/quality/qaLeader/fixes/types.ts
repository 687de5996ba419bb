import { storedPhoto } from '@/components/criteria/records';
import type { Photo } from '@/utils/photos';

const fix = {
  /** 0 while nobody has begun with it. */
  id_XuLy: 0,
  id_KiemTra: 0,
  id_KiemTra_ChiTiet: 0,
  id_TieuChi: 0,
  id_NguyenNhan: 0,
  id_GiaiPhap: 0,
  maHang: '',
  /** Who has to mend it. */
  maNS: '',
  hoTen: '',
  tenChucVu: '',
  tenDonVi: '',
  tenPhongBan: '',
  ngayKiemTra: '',
  tenTieuChi: '',
  nguyenNhanLoi: '',
  giaiPhapXuLy: '',
  /** Who has mended it; empty until then. */
  nguoiXuLyLoiChinh: '',
  updatedAt: '',
};
/** An error that somebody has to mend. */
export type SuaLoiItem = typeof fix;
export const fixes = { results: [fix] };

/** Which fix is opened. */
export interface OpenedFix extends Pick<
  SuaLoiItem,
  'id_XuLy' | 'id_KiemTra' | 'id_KiemTra_ChiTiet' | 'id_TieuChi' | 'id_NguyenNhan' | 'id_GiaiPhap' | 'maNS'
> {
  tenPhongBan?: string;
  maHang?: string;
  ngayKiemTra?: string;
}

/** What a push message tells of the error it is about. */
export type NotifiedFix = Partial<Pick<SuaLoiItem, 'id_KiemTra_ChiTiet' | 'id_GiaiPhap'>>;

/** A sewing team's fixes in a range of days: "YYYY-MM-DD HH:mm:ss". */
export interface TeamPeriod {
  phongBanId: number;
  from: string;
  to: string;
}

/** Query for the fixes of a team's item, as selected by an inspector of the line. */
export interface InspectedItem {
  phongBanId: number;
  danChuyenID: number;
  typeQC: number;
}

/** Query for the fixes of a team's item in a month, "YYYY-MM". */
export interface MonthItem {
  donViID: number;
  phongBanId: number;
  maHang: string;
  monthYear: string;
}

const detail = {
  id_KiemTra_ChiTiet: 0,
  id_KiemTra: 0,
  id_TieuChi: 0,
  tenTieuChi: '',
  id_NhomTieuChi: 0,
  nhomTieuChi: '',
  nguyenNhan: '',
  giaiPhap: '',
  maLoi: 0,
  noiDungKhacPhuc: '',
};

export const fixDetail = {
  /** Empty if there is no such fix. */
  detail: [detail],
  files: [storedPhoto],
  /** What was reported before. */
  history: [{ maNS: '', hoTen: '', noiDungKhacPhuc: '', updatedAt: '' }],
};
export type FixDetail = typeof fixDetail;

/** A fix as it is filled in. */
export type FixRow = typeof detail & {
  /** Photos of the error. */
  files: Photo[];
  /** Photos of the repair. */
  files_KhacPhuc: Photo[];
};
