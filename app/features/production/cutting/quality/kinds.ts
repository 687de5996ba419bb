import { getListThuTuTrai_KiemCat, getListThuTuTrai_KiemTrai, type StatusView } from './requests';
import { type Counts, type LayCheck, type Results, trangThaiKiemTraCut } from './types';

type Result = number | undefined;

/** Differences between the check of the spread fabric and the check of the cut parts. */
export interface CheckKind {
  status_view: StatusView;
  /** State of lays that wait for the check; `checked` is the state of those that have had it. */
  waiting: number;
  checked: number;
  list: 'titleKiemTrai' | 'titleKiemCat';
  title: 'detailTrai' | 'detailCat';
  detail: 'KiemTraiDetail' | 'KiemCatDetail';
  askLays: typeof getListThuTuTrai_KiemTrai;
  confirmed: string;
  resultsOf: (results: Results) => [first: Result, second: Result];
  /** Returns the overall result that the check was saved with. */
  overallOf: (check: LayCheck) => Result;
  secondNoteOf: (check: LayCheck) => string;
  /** Measurements and counts that belong to this check. */
  counted: (keyof Counts)[];
  /** Criteria show photos of faults from both the first and the second check, not only from the first. */
  anyPhotos: boolean;
}

const { CHUA_KIEM_TRAI, XAC_NHAN_DA_KIEM_TRAI, XAC_NHAN_DA_KIEM_CAT } = trangThaiKiemTraCut;

export const spreadCheck: CheckKind = {
  status_view: 'kiem_trai',
  waiting: CHUA_KIEM_TRAI,
  checked: XAC_NHAN_DA_KIEM_TRAI,
  list: 'titleKiemTrai',
  title: 'detailTrai',
  detail: 'KiemTraiDetail',
  askLays: getListThuTuTrai_KiemTrai,
  confirmed: 'xac_nhan_kiem_trai',
  resultsOf: ({ ketQua_KiemTrai, ketQua_KiemTrai_Lan2 }) => [ketQua_KiemTrai, ketQua_KiemTrai_Lan2],
  overallOf: ({ lstTieuChi }) => lstTieuChi[0]?.ketQuaTong,
  secondNoteOf: ({ main }) => main.ghiChu_KiemTrai_Lan2,
  counted: ['chieuCaoLopVai'],
  anyPhotos: false,
};

export const cutCheck: CheckKind = {
  status_view: 'kiem_cat',
  waiting: XAC_NHAN_DA_KIEM_TRAI,
  checked: XAC_NHAN_DA_KIEM_CAT,
  list: 'titleKiemCat',
  title: 'detailCat',
  detail: 'KiemCatDetail',
  askLays: getListThuTuTrai_KiemCat,
  confirmed: 'xac_nhan_kiem_cat',
  resultsOf: ({ ketQua_KiemCat, ketQua_KiemCat_Lan2 }) => [ketQua_KiemCat, ketQua_KiemCat_Lan2],
  overallOf: ({ main }) => main.ketQua_KiemCat,
  secondNoteOf: ({ main }) => main.ghiChu_KiemCat_Lan2,
  counted: ['soChiTietChinh_KiemCat', 'soChiTietPhu_KiemCat', 'soBTP_Loi_KiemCat'],
  anyPhotos: true,
};

/** Whether a lay has failed the check. If there is a second check, only its result counts. */
export function hasFailed({ resultsOf }: CheckKind, results: Results) {
  const [first, second] = resultsOf(results);
  return (second === 0 || second === 1 ? second : first) === 0;
}
