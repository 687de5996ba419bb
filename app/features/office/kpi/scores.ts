import { restoreRaw } from '@/services/response/rawValues';
import { textMatches } from '@/utils/vietnamese';

import type { KpiManualItem, KpiScores } from './types';

/** As the month's sheet is filled in. */
export interface KpiRow extends KpiManualItem {
  canEdit: boolean;
  /** Score as typed; missing until the user changes it. */
  newDiem: string | undefined;
}

const LEAST = 80;
const MOST = 130;
export const quickScores = [90, 100, 110, 120, 130];

const isGraded = ({ nhomChucDanh, daTinhLuong }: KpiManualItem) =>
  [1, 2].includes(nhomChucDanh) && !daTinhLuong;

/** Those who can still be graded stand first. */
export function rowsOf(results: readonly KpiManualItem[]): KpiRow[] {
  const rows = results.map(item => ({ ...item, canEdit: isGraded(item), newDiem: undefined }));
  return [...rows.filter(({ canEdit }) => canEdit), ...rows.filter(({ canEdit }) => !canEdit)];
}

/** The score as its field shows it. */
export const shownScore = ({ newDiem, diem_ThucHien }: KpiRow) => newDiem ?? String(diem_ThucHien ?? '');

const isWithin = (score: number) => score >= LEAST && score <= MOST;

/** Whether the score is out of range; a missing one isn't. */
export const isOutside = (row: KpiRow) => Number(shownScore(row)) > 0 && !isWithin(Number(shownScore(row)));

/** Whether the new score is valid, and will be saved. */
export const isToSave = ({ newDiem }: KpiRow) => Boolean(newDiem) && isWithin(Number(newDiem));

/** Message about the people whose new scores are invalid, and won't be saved. */
export function leftOut(rows: readonly KpiRow[]): string | undefined {
  const people = rows.filter(row => row.newDiem && !isToSave(row));
  if (!people.length) return undefined;
  const names = people.map(({ hoTen, newDiem }) => `${hoTen} (${newDiem})`);
  return `Chưa lưu vì điểm phải từ ${LEAST} đến ${MOST}:\n${names.join('\n')}`;
}

/** Scores that another leader has saved since the rows were loaded, and that the new ones would replace. */
export const replacedScores = (rows: readonly KpiRow[], newest: readonly KpiManualItem[]) =>
  rows.flatMap(row => {
    const score = newest.find(({ maNS_ID }) => maNS_ID === row.maNS_ID)?.diem_ThucHien;
    const isSame = [row.diem_ThucHien, row.newDiem].some(known => Number(known ?? 0) === Number(score ?? 0));
    return isSame ? [] : [`${row.hoTen}: ${score ?? 'chưa có điểm'}`];
  });

/** Request data for the rows to save; each row contains who grades it. */
export function scoresOf(rows: readonly KpiRow[], month: Pick<KpiScores, 'month' | 'year'>): KpiScores {
  const sent = restoreRaw(rows);
  const [{ iD_ChucDanh_DanhGia, maNS_ID_DanhGia }] = sent;
  return {
    ...month,
    iD_ChucDanh_DanhGia,
    maNS_ID_DanhGia,
    data: sent.map(({ maNS_ID, iD_ChucDanh, trongSo, newDiem }) => ({
      maNS_ID,
      iD_ChucDanh,
      trongSo,
      diem_ThucHien: Number(newDiem),
    })),
  };
}

export const isFound = ({ maNS, hoTen, tenPhongban }: KpiRow, search: string) =>
  textMatches(`${maNS} ${hoTen} ${tenPhongban}`, search);
