import type { State, Tone } from '@/components/rows/StateChip';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { Strings } from '@/i18n';
import type { FormField } from '@/services/formBody';
import dayjs, { type Day } from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import { planDay } from '../plans/plans';
import type { KeHoachCatItem, ThuTuTraiItem } from '../types';
import type { LaysQuery } from './requests';
import type { VatTuGocItem, Worker } from './types';

/** State of a lay that is spread and cut, and waits for the inspectors. */
export const CUT = 1;

const states: Record<number, [name: string, tone: Tone]> = {
  1: ['Đã cắt', 'waits'],
  2: ['Huỷ kiểm trải', 'refused'],
  3: ['Kiểm trải', 'done'],
  4: ['Huỷ kiểm cắt', 'refused'],
  5: ['Kiểm cắt', 'done'],
  6: ['Đã phối kiện', 'done'],
};

export function layState(trangThai: number): State {
  const [name, tone] = states[trangThai] ?? ['Đang trải', 'draft'];
  return { name, tone };
}

/**
 * Material to select once those of the lay's date are loaded: the one chosen before, if it is among them, or
 * else the saved one. A new lay gets the first one.
 */
export function originOn(offered: VatTuGocItem[], chosen: VatTuGocItem | null, stored = 0) {
  const find = (id: number | undefined) => offered.find(({ id_NPL }) => id_NPL === id);
  if (!offered.length) return null;
  return find(chosen?.id_NPL) ?? (stored > 0 ? (find(stored) ?? chosen) : offered[0]);
}

/** Query for the lays of a plan. */
export const laysOf = (plan: App.Routes['SpreadingList']): LaysQuery => ({
  id_SoDo: plan.id_SoDo,
  id_GhepCo_KeHoach: plan.id_GhepCo_KeHoach,
  tenMau_VatTu: plan.tenMau_VatTu,
  dauBan: plan.dauBan,
  tenMau: plan.tenMau_SanPham,
  ngay: planDay(plan.ngayKeHoach) || null,
});

export interface LayForm {
  ngayTrai: Day;
  thuTu: string;
  nguoiTrai: Worker | null;
  /** The first one is the main cutter. */
  nguoiCat: Worker[];
  vatTuGoc: VatTuGocItem | null;
}

export const layForm = (lay: ThuTuTraiItem | undefined, nguoiCat: Worker[]): LayForm =>
  lay
    ? {
        ngayTrai: dayjs(lay.ngayTrai),
        thuTu: String(lay.thuTuTrai),
        nguoiTrai:
          lay.id_NhanSu_Trai > 0
            ? {
                maNS_ID: lay.id_NhanSu_Trai,
                maNS: lay.maNS_NhanSu_Trai,
                hoTen: lay.ten_NhanSu_Trai,
                tenChucVu: '',
              }
            : null,
        nguoiCat,
        vatTuGoc: {
          id_NPL: lay.id_NPL,
          tenChungLoaiVatTu: lay.tenChungLoaiVatTu_Goc,
          itemCode_VatTu: lay.itemCode_VatTu,
          tenMau_VatTu: lay.tenMau_VatTu,
          tenMau_SanPham: lay.tenMau_SanPham,
        },
      }
    : { ngayTrai: dayjs(), thuTu: '', nguoiTrai: null, nguoiCat, vatTuGoc: null };

export function validateLay({ thuTu, nguoiTrai, nguoiCat, vatTuGoc }: LayForm) {
  const required = Strings.common.errors.thisIsRequired;
  return collectErrors({
    thuTu: [!thuTu.trim(), required],
    nguoiTrai: [!nguoiTrai, required],
    nguoiCat: [!nguoiCat.length, required],
    vatTuGoc: [!vatTuGoc, required],
  });
}

export const fieldsOfLay = (
  { ngayTrai, thuTu, nguoiTrai, nguoiCat, vatTuGoc }: LayForm,
  plan: KeHoachCatItem,
  idThuTuTrai: number | undefined,
): FormField[] => [
  ['ngayTrai', planDay(ngayTrai)],
  ['ngayKeHoach', planDay(plan.ngayKeHoach)],
  ['thuTu', Number(thuTu)],
  ['id_NhanSu_Trai', nguoiTrai?.maNS_ID],
  ['id_NhanSu_Cat', nguoiCat[0]?.maNS_ID],
  ['id_GhepCo_KeHoach', plan.id_GhepCo_KeHoach],
  ['id_SoDo', plan.id_SoDo],
  ['vatTuGop', plan.maQuyCach_Gop],
  ['vatTuGoc', vatTuGoc?.id_NPL],
  ['tenMau_VatTu', vatTuGoc?.tenMau_VatTu],
  ['tenMau_SanPham', vatTuGoc?.tenMau_SanPham],
  ['ngayKeHoachTime', plan.ngayKeHoach],
  ['dauBan', plan.dauBan],
  ['lanCat', plan.lanCat],
  ['xacNhan', false],
  ['userCats', nguoiCat.map(({ maNS_ID }) => maNS_ID).join(',')],
  ['idThuTuTrai', idThuTuTrai],
];

/** Returns the fields of a saved lay to send, with colleagues' changes merged in. */
export async function newestLay(
  own: LayForm,
  known: readonly LayForm[],
  stored: LayForm,
  plan: KeHoachCatItem,
  id: number,
): Promise<FormField[]> {
  // Not a conflict: the day's list can name other colours of the same material than the lay does.
  const inItsColours = (lay: LayForm) =>
    lay.vatTuGoc?.id_NPL === stored.vatTuGoc?.id_NPL ? { ...lay, vatTuGoc: stored.vatTuGoc } : lay;
  const asSent = (lay: LayForm): Partial<Record<string, unknown>> =>
    Object.fromEntries(fieldsOfLay(inItsColours(lay), plan, id));
  const texts = {
    ngayTrai: 'Ngày trải',
    thuTu: () => `${Strings.screens.Spreading.spreadingNo}: ${stored.thuTu}`,
    vatTuGoc: () => `${Strings.screens.Spreading.originItem}: ${stored.vatTuGoc?.tenChungLoaiVatTu}`,
    id_NhanSu_Trai: () => `Người trải: ${stored.nguoiTrai?.hoTen}`,
    userCats: () => `Người cắt: ${stored.nguoiCat.map(({ hoTen }) => hoTen).join(', ')}`,
  };
  const together = [
    ['ngayTrai', 'vatTuGoc', 'tenMau_VatTu', 'tenMau_SanPham'],
    ['userCats', 'id_NhanSu_Cat'],
  ];
  return Object.entries(
    await resolveConflicts(asSent(own), known.map(asSent), asSent(stored), texts, together),
  ) as FormField[];
}
