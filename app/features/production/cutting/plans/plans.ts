import type { Tone } from '@/components/rows/StateChip';
import { Strings } from '@/i18n';
import { type DateLike, formatDate } from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import type { BranchItem, KeHoachCatItem } from '../types';
import type { GhepCoItem, PlanPictures, SoDoItem } from './types';

/** Formats a date like the field `ngay` of a plan. */
export const planDay = (date: DateLike) => formatDate(date, 'DD/MM/YYYY');

type Marked = Pick<KeHoachCatItem, 'id_SoDo' | 'id_GhepCo_KeHoach'>;
const sameMarker = (a: Marked, b: Marked) =>
  a.id_SoDo === b.id_SoDo && a.id_GhepCo_KeHoach === b.id_GhepCo_KeHoach;

/** Finds a plan by its marker, table and day, as the same marker can be planned for several days and tables. */
export const findPlan = (
  plans: KeHoachCatItem[],
  { ngayKeHoach, dauBan, ...marked }: Marked & { ngayKeHoach?: DateLike; dauBan: string },
) =>
  plans.find(
    plan =>
      sameMarker(plan, marked) &&
      plan.dauBan === dauBan &&
      (ngayKeHoach == null || plan.ngay === planDay(ngayKeHoach)),
  );

/** ID of a plan. Its day is formatted, as some lists have it as a date and others as a number. */
export const planId = ({
  id_SoDo,
  id_GhepCo_KeHoach,
  ngayKeHoach,
  dauBan,
}: Marked & { ngayKeHoach?: DateLike; dauBan: string }) => [
  id_SoDo,
  id_GhepCo_KeHoach,
  planDay(ngayKeHoach),
  dauBan,
];

/** Plans of a branch on a day. The slice may also hold a new plan of another day or branch. */
export const plansOn = (plans: KeHoachCatItem[], maChiNhanh: string, ngay: string) =>
  plans.filter(plan => plan.maChiNhanh === maChiNhanh && plan.ngay === ngay);

/** Adds pictures to all plans with this marker and these sizes, whatever their day. */
export const withPictures = (plans: KeHoachCatItem[], of: Marked, pictures: Partial<PlanPictures>) =>
  plans.map(plan => (sameMarker(plan, of) ? { ...plan, ...pictures } : plan));

const tones: Record<string, Tone> = { 'đã duyệt': 'done', 'chờ duyệt': 'waits' };
export const planState = (trangThai: string) => ({
  name: trangThai,
  tone: tones[trangThai.toLowerCase()] ?? 'draft',
});

export interface NewPlan {
  branch: BranchItem | null;
  maHang: string;
  ghepCo: GhepCoItem | null;
  soDo: SoDoItem | null;
  tenMau_SanPham: string;
  dauBan: string;
  soLa: string;
  ngay: DateLike;
}

/** Selects a marker. The garment gets the colour of the fabric, unless the user has entered another one. */
export const withMarker = (held: NewPlan, soDo: SoDoItem | null): Partial<NewPlan> => ({
  soDo,
  ...(held.tenMau_SanPham === (held.soDo?.tenMau_VatTu ?? '') && {
    tenMau_SanPham: soDo?.tenMau_VatTu ?? '',
  }),
});

/** Turns the form into a plan, as the list shows it. */
export function planOf({
  branch,
  maHang,
  ghepCo,
  soDo,
  tenMau_SanPham,
  dauBan,
  soLa,
  ngay,
}: NewPlan): KeHoachCatItem {
  const { maQuyCach_VatTu, tenChungLoaiVatTu, ...marker } = soDo!;
  return {
    ...marker,
    ...ghepCo!,
    dauBan: String(Number(dauBan)),
    ngayKeHoach: Number(ngay),
    ngay: planDay(ngay),
    soLaKeHoach: 0,
    soLaKeHoach_Ngay: Number(soLa),
    ngayTrai: undefined,
    soLa_DaCat: 0,
    maChiNhanh: branch!.maChiNhanh,
    tenChiNhanh: branch!.tenChiNhanh,
    maHang: maHang.trim(),
    maQuyCach_Gop: maQuyCach_VatTu,
    tenQuyCach_Gop: tenChungLoaiVatTu,
    tenMau_SanPham: tenMau_SanPham.trim(),
    trangThai: 'Đang cắt',
    xacNhan: false,
    hinhAnhSoDo: undefined,
    hinhAnhLenhCat: undefined,
  };
}

export function validatePlan({ branch, maHang, ghepCo, soDo, tenMau_SanPham, dauBan, soLa }: NewPlan) {
  const required = Strings.common.errors.thisIsRequired;
  return collectErrors({
    branch: [!branch, required],
    maHang: [!maHang.trim(), required],
    ghepCo: [!ghepCo, required],
    soDo: [!soDo, required],
    tenMau_SanPham: [!tenMau_SanPham.trim(), required],
    dauBan: [!(Number(dauBan) > 0), required],
    soLa: [!(Number(soLa) > 0), required],
  });
}
