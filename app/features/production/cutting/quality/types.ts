import { checkPhoto } from '@/components/criteria/records';
import { maybe } from '@/store/told';
import type { Photo } from '@/utils/photos';

import { thuTuTraiItem } from '../types';

/** How far a lay is on its way through the inspectors' hands. */
export const trangThaiKiemTraCut = {
  CHUA_KIEM_TRAI: 1,
  XAC_NHAN_DA_KIEM_TRAI: 3,
  XAC_NHAN_DA_KIEM_CAT: 5,
};

/** What both checks of a lay gave, the first time and after the repair: 1 passed, 0 failed. */
const results = {
  ketQua_KiemTrai: maybe(0),
  ketQua_KiemTrai_Lan2: maybe(0),
  ketQua_KiemCat: maybe(0),
  ketQua_KiemCat_Lan2: maybe(0),
};
export type Results = typeof results;

export const checkedLay = { ...thuTuTraiItem, ...results, tenChiNhanh: '' };
export type CheckedLay = typeof checkedLay;

export interface LaysQuery {
  iTrangThai: number;
  /** "YYYY-MM-DD HH:mm:ss" */
  startDate: string;
  endDate: string;
}

const criterion = {
  idTieuChi: 0,
  tenTieuChi: '',
  id_NhomTieuChi: 0,
  tenNhomTieuChi: '',
  ketQua: maybe(0),
  ghiChu: '',
  noiDungKhacPhuc: '',
  /** These two are the whole check's; the first criterion tells them. */
  ketQuaTong: maybe(0),
  trangThai: maybe(0),
};

/** Not every back end tells what it was sent. */
const counts = {
  chieuCaoLopVai: maybe(0),
  soChiTietChinh_KiemCat: maybe(0),
  soChiTietPhu_KiemCat: maybe(0),
  soBTP_Loi_KiemCat: maybe(0),
};

export const layCheck = {
  lstTieuChi: [criterion],
  files: [{ ...checkPhoto, lanKiem: 0 }],
  main: { idThuTuTrai: 0, ...results, ...counts, ghiChu_KiemTrai_Lan2: '', ghiChu_KiemCat_Lan2: '' },
};
export type LayCheck = typeof layCheck;

/** What is measured and counted beside the criteria, as it is typed. Missing where nobody has told it. */
export type Counts = Partial<Record<keyof typeof counts, string>>;

/** A criterion as it is filled in, or the overall result of a check. */
export interface CheckRow extends Pick<
  typeof criterion,
  'idTieuChi' | 'tenTieuChi' | 'id_NhomTieuChi' | 'tenNhomTieuChi' | 'ketQua' | 'ghiChu' | 'noiDungKhacPhuc'
> {
  lanKiem: 1 | 2;
  /** No criterion: what the inspector thinks of the whole. */
  isKetQuaTong: boolean;
  /** The check it belongs to is yet to be made or confirmed. */
  isOpen: boolean;
  files: Photo[];
}
