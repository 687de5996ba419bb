import {
  type FilledIn,
  judged,
  mended,
  noted,
  rebaseCriteria,
  rebaseFilledIn,
} from '@/components/criteria/rebase';
import { asMember, asPhoto, nameOf, photoPart, sentMember, sentPhoto } from '@/components/criteria/records';
import { isJudged, tallyOf } from '@/components/criteria/tally';
import type { Version } from '@/components/criteria/useCriteriaForm';
import type { FormField } from '@/services/formBody';
import { restoreRaw } from '@/services/response/rawValues';
import { isEqual_OBJECT } from '@/utils/common';
import dayjs from '@/utils/dates';
import { checkAnd_GetNumber, readNumber } from '@/utils/numbers';

import type { CauseSolution } from '../types';
import type { CheckHead, CheckResults, OpenedCheck, QALeaderCriterionRow } from './types';

export const idOf = ({ id_TieuChi }: QALeaderCriterionRow) => id_TieuChi;
export const sectionOf = ({ nhomTieuChi }: QALeaderCriterionRow) => nhomTieuChi;

export const rowsOf = ({ results, files, selectedNhanSuLoi }: CheckResults): QALeaderCriterionRow[] =>
  results.map(criterion => {
    const photos = (kind: string) =>
      files
        .filter(({ id_Detail, type_Action }) => id_Detail === criterion.id_Detail && type_Action === kind)
        .map(asPhoto);
    const atFault = selectedNhanSuLoi.find(({ id_TieuChi }) => id_TieuChi === criterion.id_TieuChi);
    return {
      ...criterion,
      ketQua: isJudged(criterion) ? criterion.ketQua : undefined,
      files: photos('ERROR'),
      files_KhacPhuc: photos('REPAIR'),
      nhanVienSelected: atFault && asMember(atFault),
    };
  });

/** Whether the user has entered more than the result: such criteria are sent even if they have passed. */
export const isFilled = (row: QALeaderCriterionRow) =>
  Boolean(row.ghiChu || row.noiDungKhacPhuc || row.nhanVienSelected) ||
  row.dataGiaiPhap.length + row.files.length + row.files_KhacPhuc.length > 0;

export const headOf = ({ dataEndLine_AQL }: CheckResults): CheckHead => ({
  so_sanPhamLoi_ThucTe: String(dataEndLine_AQL.so_sanPhamLoi_ThucTe ?? ''),
});

const names = (all: string[]) => [...new Set(all)].join(', ');

/** What a criterion says of the solutions that were chosen for it. */
export const solvedBy = (dataGiaiPhap: CauseSolution[]) => ({
  dataGiaiPhap,
  nguyenNhan: names(dataGiaiPhap.map(({ nguyenNhan }) => nguyenNhan)),
  giaiPhap: names(dataGiaiPhap.map(({ giaiPhap }) => giaiPhap)),
});

/** Why the number of defective pieces can't be saved. */
export function validateCount({ so_sanPhamLoi_ThucTe }: CheckHead, { dataEndLine_AQL }: CheckResults) {
  const count = readNumber(so_sanPhamLoi_ThucTe);
  const { so_SanPhamMau } = dataEndLine_AQL;
  if (!so_sanPhamLoi_ThucTe.trim() || count === undefined || count < 0) return 'Chưa nhập số sản phẩm lỗi';
  return count > so_SanPhamMau && `Số sản phẩm lỗi không được vượt quá số mẫu, tối đa là: ${so_SanPhamMau}`;
}

/** The input to be sent. */
export interface Filled {
  /** Missing until it was first saved. */
  id: number | undefined;
  rows: readonly QALeaderCriterionRow[];
  changed: readonly QALeaderCriterionRow[];
  head: CheckHead;
  /** The check as it was loaded, to detect changes. */
  loaded: CheckResults;
}

/** The multipart body that stores a check: all criteria of a new one, then those that changed, with all their photos. */
export function resultForm(check: OpenedCheck, { id = 0, rows, changed, head, loaded }: Filled): FormField[] {
  const before = rowsOf(loaded);
  const items = (id ? changed : rows).map(row => {
    const { id_TieuChi, ketQua = -1, files, files_KhacPhuc } = row;
    const held = before.find(other => other.id_TieuChi === id_TieuChi);
    return {
      id_Detail: row.id_Detail,
      noiDungKhacPhuc: row.noiDungKhacPhuc.trim(),
      ghiChu: row.ghiChu.trim(),
      id_KiemTra: id,
      id_TieuChi,
      tenTieuChi: row.tenTieuChi,
      ketQua,
      filesDetail: [
        ...files.map(photo => sentPhoto(photo, id, id_TieuChi, 'ERROR')),
        ...files_KhacPhuc.map(photo => sentPhoto(photo, id, id_TieuChi, 'REPAIR')),
      ],
      nhanVienSelected: sentMember(row.nhanVienSelected),
      id_NhomTieuChi: row.id_NhomTieuChi,
      nhomTieuChi: row.nhomTieuChi,
      nguyenNhan: row.nguyenNhan,
      giaiPhap: row.giaiPhap,
      dataGiaiPhap: row.dataGiaiPhap,
      maLoi: row.maLoi,
      isChangeStatus: row.ketQua !== held?.ketQua,
      isChangeFiles: !isEqual_OBJECT(files, held?.files),
      isChangeFilesKhacPhuc: !isEqual_OBJECT(files_KhacPhuc, held?.files_KhacPhuc),
    };
  });
  const sample = loaded.dataEndLine_AQL;
  return [
    ...items.flatMap(({ filesDetail }) => filesDetail).map(photoPart),
    ['dataPost', JSON.stringify(restoreRaw(items))],
    ['donViID', check.donViID ?? 0],
    ['donViID_Cha', check.donViID_Cha ?? 0],
    ['maHang', check.maHang],
    ['ngayKiemTra', check.ngayKiemTra ?? dayjs().format('YYYY-MM-DD')],
    ['phongBanId', check.phongBanId],
    ['id_MaHang', checkAnd_GetNumber(check.id_MaHang)],
    ['id_KiemTra', id],
    ['ketQua_phanTram', tallyOf(rows).ti_le_phan_tram],
    ['id_LoaiKiem', check.idLoaiKiem ?? 0],
    ['mocGio', sample.mocGio],
    ['so_sp_mau', sample.so_SanPhamMau],
    ['soLuong_Enline', sample.sl_Endline],
    ['so_sanPhamLoi_ThucTe', head.so_sanPhamLoi_ThucTe],
    ['maKhachHang', sample.maKhachHang],
    ['loi_cho_phep', sample.loi_cho_phep],
    ['id_MocGio', sample.id_MocGio],
  ];
}

const filledIn: FilledIn<QALeaderCriterionRow> = {
  entries: [
    judged,
    noted,
    mended,
    {
      fields: ['nhanVienSelected'],
      textOf: ({ nhanVienSelected: member }) => (member ? nameOf(member) : 'Chưa chọn nhân viên'),
    },
    {
      fields: ['dataGiaiPhap', 'nguyenNhan', 'giaiPhap'],
      textOf: ({ giaiPhap }) => `Giải pháp "${giaiPhap}"`,
    },
  ],
  photos: ['files', 'files_KhacPhuc'],
};
const counted: FilledIn<CheckHead> = {
  entries: [
    {
      fields: ['so_sanPhamLoi_ThucTe'],
      textOf: ({ so_sanPhamLoi_ThucTe }) => `Số sản phẩm lỗi thực tế: ${so_sanPhamLoi_ThucTe}`,
    },
  ],
};

/**
 * Merges the user's input into the check as it is saved now. `replaced` lists the colleagues' changes that are
 * overwritten.
 */
export function onNewestCheck(
  own: Filled,
  known: readonly Version<QALeaderCriterionRow, CheckHead>[],
  newest: CheckResults,
) {
  const now = rowsOf(newest);
  const { rows, replaced } = rebaseCriteria({ rows: own.rows, baseVersions: known }, now, {
    ...filledIn,
    idOf,
    titleOf: ({ tenTieuChi }) => tenTieuChi,
  });
  const count = rebaseFilledIn(
    own.head,
    known.map(({ head }) => head),
    headOf(newest),
    counted,
  );
  const filled: Filled = {
    id: own.id,
    rows,
    changed: rows.filter((row, index) => row !== now[index]),
    head: count.record,
    loaded: newest,
  };
  return { filled, replaced: [...count.replaced, ...replaced] };
}
