import { checkPhoto } from '@/components/criteria/records';
import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

import { thuTuTraiItem } from '../types';

/** States of a lay during its two checks. */
export const trangThaiKiemTraCut = {
  CHUA_KIEM_TRAI: 1,
  XAC_NHAN_DA_KIEM_TRAI: 3,
  XAC_NHAN_DA_KIEM_CAT: 5,
};

/** Results of both checks of a lay, first and after the repair ("_Lan2"): 1 passed, 0 failed. */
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
  /** This field and the next belong to the whole check, but come with its first criterion. */
  ketQuaTong: maybe(0),
  trangThai: maybe(0),
};

/** The response may lack these counts, although they were saved. */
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

/** Measurements and counts besides the criteria, as entered. Undefined if unknown, empty if there are none. */
export type Counts = Partial<Record<keyof typeof counts, string>>;

/** Criterion in the form, or the overall result of a check. */
export interface CheckRow extends Pick<
  typeof criterion,
  'idTieuChi' | 'tenTieuChi' | 'id_NhomTieuChi' | 'tenNhomTieuChi' | 'ketQua' | 'ghiChu' | 'noiDungKhacPhuc'
> {
  lanKiem: 1 | 2;
  /** The row is the overall result, not a criterion. */
  isKetQuaTong: boolean;
  /** The row can be edited, as its check isn't confirmed yet. */
  isOpen: boolean;
  files: Photo[];
}
