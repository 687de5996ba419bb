import type { Left } from '@/components/criteria/useCriteriaForm';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import type { FilledRow, WCCheckRow, WCKiemTraItem, WCNotice, WCPhoto, WCResult } from './types';

export const PASSED = 1;
export const FAILED = 2;

export const rowsOf = (rows: WCCheckRow[]): FilledRow[] =>
  rows.map(row => ({ ...row, isRecorded: row.ketQua !== 0, photos: [], isToRecheck: false }));

export const idOf = ({ id_KiemTra_ChiTiet }: WCCheckRow) => id_KiemTra_ChiTiet;

export const isDone = (rows: readonly WCCheckRow[]) => rows[0]?.da_KiemTra === 1;

export const isOpen = ({ isRecorded }: FilledRow) => !isRecorded;
const isFailed = ({ ketQua }: FilledRow) => ketQua === FAILED;
/** Whether the row has unsaved data: its result, or a photo that couldn't be uploaded. */
export const isToSend = (row: FilledRow) => isOpen(row) || (isFailed(row) && row.photos.length > 0);

/** Results to save. If a device passes after all, the note about its fault is left out. */
export const resultsOf = (rows: readonly FilledRow[]): WCResult[] =>
  rows.filter(isOpen).map(row => ({
    id_KiemTra_ChiTiet: row.id_KiemTra_ChiTiet,
    ketQua: row.ketQua,
    ghiChu: (isFailed(row) && row.ghiChu.trim()) || undefined,
  }));

export const photosOf = (rows: readonly FilledRow[]): WCPhoto[] =>
  rows
    .filter(isFailed)
    .flatMap(({ id_KiemTra_ChiTiet, photos }) => photos.map(hinhAnh => ({ id_KiemTra_ChiTiet, hinhAnh })));

/** The rows whose photos didn't go up. */
export const photosLeft = (rows: readonly FilledRow[], failed: readonly WCPhoto[]): Left<FilledRow> =>
  failed.flatMap(({ id_KiemTra_ChiTiet, hinhAnh }) => {
    const row = rows.find(other => other.id_KiemTra_ChiTiet === id_KiemTra_ChiTiet);
    return row ? [[row, { photos: [hinhAnh] }]] : [];
  });

/** Whether a colleague has recorded a device differently: their result counts. */
export const isOtherwise = (rows: readonly FilledRow[], told: readonly WCCheckRow[]) =>
  rows.some(row => {
    const recorded = told.find(other => idOf(other) === idOf(row) && other.ketQua !== 0);
    if (!recorded) return false;
    return recorded.ketQua !== row.ketQua || (isFailed(row) && recorded.ghiChu.trim() !== row.ghiChu.trim());
  });

/** Notification for the creator of the check: it is done. */
export const noticeOf = (row: WCCheckRow): WCNotice => ({
  title: 'Kiểm tra vệ sinh 5S',
  message: `${row.ten_KiemTra}- Đã kiểm tra xong!\n${row.tenDonVi}\n${row.viTri_ThongTin}\nLần thứ ${row.lan_KiemTra}/ngày ${formatDate(row.thoiGian_KiemTra, 'DD-MM-YYYY')}`,
  maNS: row.maNS_Tao,
  id_KiemTra: row.id_KiemTra,
  da_KiemTra: 1,
});

/** The checks of a location on one day. */
export interface DayCard {
  key: string;
  viTri_ID: number;
  ten_KiemTra: string;
  viTri_ThongTin: string;
  /** "DD-MM-YYYY" */
  ngayKiemTra: string;
  checks: WCKiemTraItem[];
}

/**
 * Groups checks by location and day, in order of appearance. Locations are distinguished by ID, as two can have
 * the same description.
 */
export function cardsOf(all: readonly WCKiemTraItem[]): DayCard[] {
  const cards = new Map<string, DayCard>();
  for (const check of all) {
    const { id_ViTri: viTri_ID, ten_KiemTra, viTri_ThongTin } = check;
    const ngayKiemTra = formatDate(check.thoiGian_KiemTra, 'DD-MM-YYYY');
    const key = phrase`${viTri_ID} ${ngayKiemTra}`;
    const card = cards.get(key);
    if (card) card.checks.push(check);
    else cards.set(key, { key, viTri_ID, ten_KiemTra, viTri_ThongTin, ngayKiemTra, checks: [check] });
  }
  return [...cards.values()];
}
