import { judged, mended, noted, rebaseCriteria, rebaseFilledIn } from '@/components/criteria/rebase';
import { asPhoto, isSamePhoto, photoPart, sentPhoto } from '@/components/criteria/records';
import { isJudged } from '@/components/criteria/tally';
import type { Filled } from '@/components/criteria/useCriteriaForm';
import { EnvConfig } from '@/config/EnvConfig';
import type { FormField } from '@/services/formBody';
import { randomNumber } from '@/utils/ids';
import { pick } from '@/utils/merge';
import { percentOf, readNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';
import { toComparable } from '@/utils/toComparable';

import { type CheckKind, hasFailed } from './kinds';
import type { CheckRow, Counts, LayCheck } from './types';

/** Percentage of faulty cut parts above which the overall result is "failed". */
const MOST_FAULTY = EnvConfig.MOST_FAULTY_CUT_PARTS;

export const countLabels = {
  chieuCaoLopVai: 'Chiều cao lớp vải',
  soChiTietChinh_KiemCat: 'Chi tiết chính',
  soChiTietPhu_KiemCat: 'Chi tiết phụ',
  soBTP_Loi_KiemCat: 'BTP lỗi',
} satisfies Record<keyof Counts, string>;
const countFields = Object.keys(countLabels) as (keyof Counts)[];

const number = (text = '') => readNumber(text) ?? 0;
const text = (count: number) => (count ? String(count) : '');

/** Counts of a check. Those that the response lacks are taken from `sent`. */
export const countsOf = ({ main }: Pick<LayCheck, 'main'>, sent: Counts = {}): Counts =>
  Object.fromEntries(
    countFields.map(field => {
      const count = main[field];
      return [field, count === undefined ? sent[field] : text(count)];
    }),
  );

/** Counts as they are loaded after saving: "27.0" becomes "27", and 0 becomes empty. */
const asStored = (counts: Counts): Counts =>
  Object.fromEntries(countFields.map(field => [field, text(number(counts[field]))]));

/** Counts that are known once `sent` is saved. Those of this check that were left empty are known to be none. */
export const countsSent = ({ counted }: CheckKind, sent: Counts): Counts => ({
  ...sent,
  ...pick(asStored(sent), counted),
});

/** Counts that were saved with a draft, but are missing in the response and unknown to the phone. */
export const untoldOf = (
  { counted }: CheckKind,
  { lstTieuChi }: Pick<LayCheck, 'lstTieuChi'>,
  known: Counts = {},
) => (lstTieuChi.some(isJudged) ? counted.filter(field => known[field] === undefined) : []);

/** Requires these counts again: left empty they would be saved as 0, and a lay that must fail could pass. */
export const validateMissing = (untold: readonly (keyof Counts)[], counts: Counts) => {
  const missing = untold.filter(field => !counts[field]);
  return missing.length > 0 && `Vui lòng nhập lại: ${missing.map(field => countLabels[field]).join(', ')}`;
};

export const checkedParts = ({ soChiTietChinh_KiemCat, soChiTietPhu_KiemCat }: Counts) =>
  number(soChiTietChinh_KiemCat) + number(soChiTietPhu_KiemCat);

/** Percentage of the checked parts that are faulty; undefined until checked parts are counted. */
export function faultyShare(counts: Counts) {
  const share = percentOf(number(counts.soBTP_Loi_KiemCat), checkedParts(counts));
  return share === undefined ? undefined : rounded(share, 2);
}
export const hasTooManyFaulty = (counts: Counts) => (faultyShare(counts) ?? 0) > MOST_FAULTY;
export const tooManyFaulty = `Tỉ lệ lỗi > ${MOST_FAULTY} % thì kết quả chung sẽ mặc định là KHÔNG ĐẠT`;

/** Rejects a number of faulty parts above that of the checked ones, if those are counted. */
export const validateParts = (counts: Counts) =>
  (faultyShare(counts) ?? 0) > 100 && 'Số BTP lỗi không được lớn hơn số chi tiết đã kiểm';

/** Returns all reasons why a check of the spread can't be saved, in one text. */
export const validateSpread = (rows: readonly CheckRow[], { chieuCaoLopVai }: Counts) =>
  (number(chieuCaoLopVai) > 0 ? '' : '- Chiều cao lớp vải phải > 0') +
  (rows.every(isJudged) ? '' : `\n- ${notAllChecked}`);
export const notAllChecked = 'Bạn phải kiểm hết các tiêu chí';

export const idOf = ({ lanKiem, isKetQuaTong, idTieuChi }: CheckRow) =>
  isKetQuaTong ? `chung ${lanKiem}` : idTieuChi;
export const sectionOf = ({ lanKiem, isKetQuaTong, tenNhomTieuChi }: CheckRow) =>
  lanKiem === 2 ? 'Kiểm lần 2' : isKetQuaTong ? 'Kết quả' : tenNhomTieuChi;

/**
 * Rows of a check: the criteria and the overall result. If the first check was confirmed as failed, the second
 * one comes before them. `opened` is the lay's state in the list that it was opened from.
 */
export function rowsOf(kind: CheckKind, opened: number, check: LayCheck): CheckRow[] {
  const { lstTieuChi, files, main } = check;
  const [first] = lstTieuChi;
  const state = first?.trangThai ?? opened;
  const isOpen = state === kind.waiting;
  const repeats = state === kind.checked && hasFailed(kind, main);
  const [, second] = kind.resultsOf(main);

  const overall: Omit<CheckRow, 'ketQua' | 'tenTieuChi' | 'lanKiem' | 'isOpen'> = {
    isKetQuaTong: true,
    idTieuChi: 0,
    id_NhomTieuChi: first?.id_NhomTieuChi ?? 0,
    tenNhomTieuChi: '',
    ghiChu: '',
    noiDungKhacPhuc: '',
    files: [],
  };
  const rows: CheckRow[] = lstTieuChi.map(criterion => ({
    ...criterion,
    lanKiem: 1,
    isKetQuaTong: false,
    isOpen,
    files: files
      .filter(
        ({ id_TieuChi, type_Action, lanKiem }) =>
          id_TieuChi === criterion.idTieuChi && type_Action === 'ERROR' && (kind.anyPhotos || lanKiem === 1),
      )
      .map(asPhoto),
  }));
  rows.push({ ...overall, lanKiem: 1, tenTieuChi: 'Kết quả chung', ketQua: kind.overallOf(check), isOpen });
  if (repeats || isJudged({ ketQua: second }))
    rows.unshift({
      ...overall,
      lanKiem: 2,
      tenTieuChi: 'Kết quả chung lần 2',
      ketQua: second,
      isOpen: repeats,
      // Random number: the second check has no criterion, but the names of its photos need an ID.
      idTieuChi: Number(randomNumber(4)),
      ghiChu: kind.secondNoteOf(check),
      files: files
        .filter(({ lanKiem, type_Action }) => lanKiem === 2 && type_Action === 'REPAIR')
        .map(asPhoto),
    });
  return rows;
}

const photosOf = (idThuTuTrai: number, row: CheckRow, kind: 'ERROR' | 'REPAIR') =>
  row.files.map(photo => sentPhoto(photo, idThuTuTrai, row.id_NhomTieuChi, row.idTieuChi, kind));

/** Group that a check is saved under: the one of its first criterion. */
const groupOf = ([row]: readonly CheckRow[]) => row?.id_NhomTieuChi || 1;

const countEntries = countFields.map(field => ({
  fields: [field],
  textOf: (counts: Counts) => `${countLabels[field]}: ${counts[field] || 0}`,
}));

/** Merges colleagues' changes into the user's first check, because saving replaces the whole check. */
export function onNewestCheck(
  own: Pick<Filled<CheckRow, Counts>, 'rows' | 'head' | 'baseVersions'>,
  newest: LayCheck,
  { kind, opened }: { kind: CheckKind; opened: number },
) {
  const now = rowsOf(kind, opened, newest).filter(({ lanKiem }) => lanKiem === 1);
  const criteria = rebaseCriteria(own, now, {
    idOf,
    titleOf: ({ tenTieuChi }) => tenTieuChi,
    entries: [judged, noted, mended],
    photos: ['files'],
  });
  const known = own.baseVersions.map(({ head }) => asStored(head));
  const counts = rebaseFilledIn(asStored(own.head), known, asStored(countsOf(newest, known[0])), {
    entries: countEntries,
  });
  return {
    rows: criteria.rows,
    counts: counts.record,
    replaced: [...counts.replaced, ...criteria.replaced],
  };
}

/**
 * Whether the newest check, with the user's input in it, is what the user sees. Unlike a comparison with the loaded
 * check, this recognizes the user's own draft, which may have been saved since.
 */
export function isShown(
  own: Pick<Filled<CheckRow, Counts>, 'rows' | 'head'>,
  { rows, counts, replaced }: ReturnType<typeof onNewestCheck>,
) {
  const filledIn = ({ ketQua, ghiChu, noiDungKhacPhuc }: CheckRow) => [ketQua, ghiChu, noiDungKhacPhuc];
  const isSame = (row: CheckRow) => {
    const shown = own.rows.find(other => idOf(other) === idOf(row));
    return (
      shown !== undefined &&
      toComparable(filledIn(shown)) === toComparable(filledIn(row)) &&
      shown.files.length === row.files.length &&
      shown.files.every(photo => row.files.some(other => isSamePhoto(photo, other)))
    );
  };
  return !replaced.length && rows.every(isSame) && toComparable(counts) === toComparable(asStored(own.head));
}

interface Sent {
  idThuTuTrai: number;
  rows: readonly CheckRow[];
  statusKiem: string;
}

/** Multipart body of a first check: all criteria and all their photos. Saved photos keep their file names. */
export function firstCheckForm({
  idThuTuTrai,
  rows,
  statusKiem,
  counts,
  ketQuaTong = rows.find(({ isKetQuaTong }) => isKetQuaTong)?.ketQua,
}: Sent & { counts: Counts; ketQuaTong?: number }): FormField[] {
  const posted = rows
    .filter(({ isKetQuaTong }) => !isKetQuaTong)
    .map(row => ({
      id_TieuChi: row.idTieuChi,
      tenTieuChi: row.tenTieuChi,
      ketQua: row.ketQua,
      id_NhomTieuChi: row.id_NhomTieuChi,
      nhomTieuChi: row.tenNhomTieuChi,
      filesDetail: photosOf(idThuTuTrai, row, 'ERROR'),
      ghiChu: row.ghiChu,
      noiDungKhacPhuc: row.noiDungKhacPhuc,
    }));
  return [
    ...posted.flatMap(({ filesDetail }) => filesDetail).map(photoPart),
    ['dataPost', JSON.stringify(posted)],
    ['idThuTuTrai', idThuTuTrai],
    ['ketQuaTong', ketQuaTong],
    ['statusKiem', statusKiem],
    ['id_NhomTieuChi', groupOf(rows)],
    ['ghiChu', ''],
    ['soChiTietChinh_KiemCat', number(counts.soChiTietChinh_KiemCat)],
    ['soChiTietPhu_KiemCat', number(counts.soChiTietPhu_KiemCat)],
    ['soBTP_Loi_KiemCat', number(counts.soBTP_Loi_KiemCat)],
    ['tiLeLoi_KiemCat', faultyShare(counts) ?? 0],
    ['chieuCaoLopVai', number(counts.chieuCaoLopVai)],
  ];
}

/** Multipart body of a second check: its result, and photos of the repair. */
export function secondCheckForm({ idThuTuTrai, rows, statusKiem }: Sent): FormField[] {
  const photos = rows.flatMap(row => photosOf(idThuTuTrai, row, 'REPAIR'));
  return [
    ...photos.map(photoPart),
    ['filesDetail', JSON.stringify(photos)],
    ['idThuTuTrai', idThuTuTrai],
    ['ketQuaTong', rows[0].ketQua],
    ['statusKiem', statusKiem],
    ['id_NhomTieuChi', groupOf(rows)],
    ['ghiChu', rows[0].ghiChu],
  ];
}
