import { getListThuTuTrai_KiemCat, getListThuTuTrai_KiemTrai, type StatusView } from './requests';
import { type Counts, type LayCheck, type Results, trangThaiKiemTraCut } from './types';

type Result = number | undefined;

/** The spread check and the cut check are one, but for this. */
export interface CheckKind {
  status_view: StatusView;
  /** The states of lays that wait for the check, and of those that have had it. */
  waiting: number;
  checked: number;
  list: 'titleKiemTrai' | 'titleKiemCat';
  title: 'detailTrai' | 'detailCat';
  detail: 'KiemTraiDetail' | 'KiemCatDetail';
  askLays: typeof getListThuTuTrai_KiemTrai;
  confirmed: string;
  resultsOf: (results: Results) => [first: Result, second: Result];
  /** Where a check tells the overall result that it was saved with. */
  overallOf: (check: LayCheck) => Result;
  secondNoteOf: (check: LayCheck) => string;
  /** What is measured or counted for it. */
  counted: (keyof Counts)[];
  /** Photos of a fault belong to a criterion whichever time it was checked. */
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

/** The second check counts where there is one. */
export function hasFailed({ resultsOf }: CheckKind, results: Results) {
  const [first, second] = resultsOf(results);
  return (second === 0 || second === 1 ? second : first) === 0;
}
