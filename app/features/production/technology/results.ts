import { judged, mended, noted, rebaseCriteria } from '@/components/criteria/rebase';
import {
  asMember,
  asPhoto,
  nameOf,
  NOBODY,
  photoPart,
  sentMember,
  sentPhoto,
} from '@/components/criteria/records';
import { isJudged, tallyOf } from '@/components/criteria/tally';
import type { Filled } from '@/components/criteria/useCriteriaForm';
import type { FormField } from '@/services/formBody';
import dayjs from '@/utils/dates';
import { checkAnd_GetNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import {
  type CheckCriterionRow,
  type CheckedTeam,
  type CheckKind,
  type CheckResults,
  IMPROVEMENTS,
} from './types';

export const idOf = ({ id_TieuChi }: CheckCriterionRow) => id_TieuChi;
export const sectionOf = ({ nhomTieuChi }: CheckCriterionRow) => nhomTieuChi;

export const titleOf = ({ tenTieuChi, tenTieuChiPhu }: CheckCriterionRow) =>
  phrase`${tenTieuChi} - ${tenTieuChiPhu}`;

/** ID of the saved check, which can already exist when the criteria for a new one are loaded. */
export const storedId = ({ results }: CheckResults) =>
  results.find(({ id_KiemTra }) => id_KiemTra > 0)?.id_KiemTra;

export const rowsOf = (
  { results, files, selectedNhanSuLoi }: CheckResults,
  kind: CheckKind,
): CheckCriterionRow[] =>
  results.map(criterion => {
    const isItsOwn = ({ id_TieuChi }: { id_TieuChi: number }) => id_TieuChi === criterion.id_TieuChi;
    const photos = files.filter(isItsOwn);
    const photosOf = (set: string) => photos.filter(({ type_Action }) => type_Action === set).map(asPhoto);
    const atFault = selectedNhanSuLoi.find(isItsOwn);
    return {
      ...criterion,
      // Photos of improvements aren't divided into faults and repairs.
      files: kind === IMPROVEMENTS ? photos.map(asPhoto) : photosOf('ERROR'),
      files_KhacPhuc: kind === IMPROVEMENTS ? [] : photosOf('REPAIR'),
      nhanVienSelected: atFault && asMember(atFault),
    };
  });

/** Whether anything besides the result was entered. */
export const isFilled = ({
  ghiChu,
  noiDungKhacPhuc,
  files,
  files_KhacPhuc,
  nhanVienSelected,
}: CheckCriterionRow) =>
  Boolean(ghiChu || noiDungKhacPhuc || files.length || files_KhacPhuc.length || nhanVienSelected);

/** Shortens a criterion for messages, as some are whole paragraphs. */
function briefly(row: CheckCriterionRow) {
  const [line] = titleOf(row).split('\n');
  return line.length > 45 ? `${line.slice(0, 45).replace(/[,;:.]?\s+\S*$/, '')}…` : line;
}

/** Requires a result if anything else was entered, as criteria without a result aren't saved. */
export const validateRow = (row: CheckCriterionRow) =>
  !isJudged(row) && isFilled(row) && `Chưa chọn kết quả: ${briefly(row)}`;

/** Returns the criteria to send. All of them are sent, so colleagues' changes are merged in. */
export const onNewestCheck = (
  own: Pick<Filled<CheckCriterionRow>, 'rows' | 'baseVersions'>,
  newest: CheckResults,
  kind: CheckKind,
) =>
  rebaseCriteria(own, rowsOf(newest, kind), {
    idOf,
    titleOf: briefly,
    entries: [
      judged,
      noted,
      mended,
      {
        fields: ['nhanVienSelected'],
        textOf: ({ nhanVienSelected: member }) => (member ? nameOf(member) : NOBODY),
      },
    ],
    photos: ['files', 'files_KhacPhuc'],
  });

/** Multipart body that saves a check: all criteria with a result, and all their photos. */
export function resultForm(team: CheckedTeam, idKiemTra: number, rows: readonly CheckCriterionRow[]) {
  const judged = rows.filter(isJudged).map(row => {
    const { id_TieuChi, ketQua, ghiChu, noiDungKhacPhuc } = row;
    const errorSet = team.idLoaiKiem === IMPROVEMENTS ? [] : ['ERROR'];
    const filesDetail = [
      ...row.files.map(photo => sentPhoto(photo, idKiemTra, id_TieuChi, ...errorSet)),
      ...row.files_KhacPhuc.map(photo => sentPhoto(photo, idKiemTra, id_TieuChi, 'REPAIR')),
    ];
    const nhanVienSelected = sentMember(row.nhanVienSelected);
    return {
      id_KiemTra: idKiemTra,
      id_TieuChi,
      ketQua,
      ghiChu,
      noiDungKhacPhuc,
      filesDetail,
      nhanVienSelected,
    };
  });
  const photos = judged.flatMap(({ filesDetail }) => filesDetail);
  const fields: FormField[] = [
    ...photos.map(photoPart),
    ['dataPost', JSON.stringify(judged)],
    ['donViID', team.donViID],
    ['maDonVi', team.maDonVi ?? ''],
    ['maHang', team.maHang],
    ['ngayKiemTra', team.ngayKiemTra ?? dayjs().format('YYYY-MM-DD')],
    ['phongBanId', team.phongBanId],
    ['id_MaHang', checkAnd_GetNumber(team.id_MaHang)],
    ['id_KiemTra', idKiemTra],
    ['ketQua_phanTram', tallyOf(rows.filter(isJudged)).ti_le_phan_tram],
    ['id_LoaiKiem', team.idLoaiKiem],
  ];
  return fields;
}
