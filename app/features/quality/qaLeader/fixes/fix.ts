import type { FilledIn } from '@/components/criteria/rebase';
import { asPhoto, photoPart, sentPhoto } from '@/components/criteria/records';
import type { FormField } from '@/services/formBody';

import type { FixDetail, FixRow, NotifiedFix, OpenedFix, SuaLoiItem } from './types';

/**
 * The fix that a row opens. A message that led to the list can name another solution: for the error it is about, or
 * for all of them where it doesn't say which.
 */
export function openedFix(row: SuaLoiItem, notified: NotifiedFix = {}): OpenedFix {
  const { id_XuLy, id_KiemTra, id_KiemTra_ChiTiet, id_TieuChi, id_NguyenNhan, maNS } = row;
  const { tenPhongBan, maHang, ngayKiemTra } = row;
  const { id_KiemTra_ChiTiet: about = 0, id_GiaiPhap: named = 0 } = notified;
  const isMeant = Number(named) > 0 && (!Number(about) || Number(about) === id_KiemTra_ChiTiet);
  const id_GiaiPhap = isMeant ? Number(named) : row.id_GiaiPhap;
  return {
    id_XuLy,
    id_KiemTra,
    id_KiemTra_ChiTiet,
    id_TieuChi,
    id_NguyenNhan,
    id_GiaiPhap,
    maNS,
    tenPhongBan,
    maHang,
    ngayKiemTra,
  };
}

/** The newest errors stand first; those found together stay in the order they came in. */
export const newestFirst = (rows: readonly SuaLoiItem[]) =>
  [...rows].sort((a, b) => b.id_KiemTra_ChiTiet - a.id_KiemTra_ChiTiet);

/** Repaired by the person responsible. */
export const isMended = ({ maNS, nguoiXuLyLoiChinh }: SuaLoiItem) =>
  nguoiXuLyLoiChinh !== '' && nguoiXuLyLoiChinh === maNS;

/** Repaired by anybody. */
export const isHandled = ({ nguoiXuLyLoiChinh }: SuaLoiItem) => nguoiXuLyLoiChinh !== '';

export const rowsOf = ({ detail, files }: FixDetail): FixRow[] => {
  const photos = (kind: string) => files.filter(({ type_Action }) => type_Action === kind).map(asPhoto);
  return detail
    .slice(0, 1)
    .map(shown => ({ ...shown, files: photos('ERROR'), files_KhacPhuc: photos('REPAIR') }));
};

/** Fields to merge, as the team's leader and the person responsible may both report the repair. */
export const filledIn: FilledIn<FixRow> = {
  entries: [{ fields: ['noiDungKhacPhuc'], textOf: ({ noiDungKhacPhuc }) => noiDungKhacPhuc }],
  photos: ['files_KhacPhuc'],
};

/** The multipart body that stores what was done about an error: all its photos, those of the error first. */
export function fixForm(
  { id_XuLy, id_NguyenNhan, id_GiaiPhap }: OpenedFix,
  row: FixRow,
  isInEndLine: boolean,
): FormField[] {
  const { id_KiemTra, id_TieuChi, files, files_KhacPhuc } = row;
  const filesDetail = [
    ...files.map(photo => sentPhoto(photo, id_KiemTra, id_TieuChi, 'ERROR')),
    ...files_KhacPhuc.map(photo => sentPhoto(photo, id_KiemTra, id_TieuChi, 'REPAIR')),
  ];
  const mended = {
    id_Detail: row.id_KiemTra_ChiTiet,
    noiDungKhacPhuc: row.noiDungKhacPhuc.trim(),
    id_KiemTra,
    id_TieuChi,
    tenTieuChi: row.tenTieuChi,
    id_NhomTieuChi: row.id_NhomTieuChi,
    nhomTieuChi: row.nhomTieuChi,
    nguyenNhan: row.nguyenNhan,
    giaiPhap: row.giaiPhap,
    maLoi: row.maLoi,
    filesDetail,
    id_NguyenNhan,
    id_GiaiPhap,
  };
  return [
    ...filesDetail.map(photoPart),
    ['dataPost', JSON.stringify([mended])],
    ['id_KiemTra', id_KiemTra],
    ['id_XuLy', id_XuLy],
    ['id_GiaiPhap', id_GiaiPhap],
    ['isInEndLine', isInEndLine],
  ];
}
