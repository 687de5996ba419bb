/*
 * Prepares the list of inspection plans for display: filters it, offers the filter choices and
 * words each plan's state. A chosen plan is then turned by `planOf` into the one that the detail
 * screen works with. All functions leave the plans they are given unchanged.
 */
import type { State } from '@/components/rows/StateChip';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { kindName, type PreFinalPlan, type PreFinalPlanItem } from './types';

/** As the back end numbers them. */
export const statuses = [
  { id: 0, name: 'Tất cả' },
  { id: 1, name: 'Chưa kiểm' },
  { id: 2, name: 'Đạt' },
  { id: 3, name: 'Không đạt' },
];

interface Choice {
  id: string;
  name: string;
}

export interface PlansFilter {
  byTrangThai: number;
  from: Day;
  to: Day;
  /** Missing for all. */
  branch?: Choice;
  customer?: Choice;
}

/**
 * A function, so that "today" is taken at the time of the call: from the first of the month until
 * now.
 */
export const everything = (): PlansFilter => ({
  byTrangThai: 0,
  from: dayjs().startOf('month'),
  to: dayjs(),
});

/**
 * The period doesn't count as narrowing, since there always is one.
 */
export const isNarrowed = ({ byTrangThai, branch, customer }: PlansFilter) =>
  byTrangThai !== 0 || branch !== undefined || customer !== undefined;

const fits = (wanted: Choice | undefined, code: string) => wanted === undefined || wanted.id === code;

/**
 * Applies only branch, customer and the search in `maHang`, which ignores case. The status and the
 * period of the filter have no effect here.
 */
export const plansFor = (plans: PreFinalPlanItem[], filter: PlansFilter, search: string) =>
  plans.filter(
    plan =>
      fits(filter.branch, plan.maChiNhanh) &&
      fits(filter.customer, plan.maKhachHang) &&
      plan.maHang.toLowerCase().includes(search.toLowerCase()),
  );

/** Distinct choices, in order of appearance. */
const choicesIn = (plans: PreFinalPlanItem[], choiceOf: (plan: PreFinalPlanItem) => Choice) => [
  ...new Map(plans.map(choiceOf).map(choice => [choice.id, choice])).values(),
];

/** Filters by branch and customer; they offer what occurs in the list. */
export const narrower = [
  {
    field: 'branch',
    label: 'Chi nhánh',
    choicesOf: (plans: PreFinalPlanItem[]) =>
      choicesIn(plans, ({ maChiNhanh, tenChiNhanh }) => ({ id: maChiNhanh, name: tenChiNhanh })),
  },
  {
    field: 'customer',
    label: 'Khách hàng',
    choicesOf: (plans: PreFinalPlanItem[]) =>
      choicesIn(plans, ({ maKhachHang, tenKhachHang }) => ({ id: maKhachHang, name: tenKhachHang })),
  },
] as const;

const tones = { pass: 'done', fail: 'refused' } as const;

export function stateOf({ ketQua_KiemTra_Text: result, loai }: PreFinalPlanItem): State {
  // An empty or unfamiliar result falls back to "draft".
  const tone = tones[result.toLowerCase() as keyof typeof tones] ?? 'draft';
  // Without a result the name stays empty, even if the kind is known.
  return { name: result && phrase`${loai ? kindName(loai) : ''} ${result}`, tone };
}

/** `loai_KiemTra` is the kind of inspection that the user has chosen, not that of the last inspection. */
export const planOf = (item: PreFinalPlanItem, loai_KiemTra: number): PreFinalPlan => ({
  ...item,
  ngayXuatHang: item.ngayXuatHang || dayjs().toISOString(),
  loai_KiemTra,
});

export function inspectedOn({ ngay_KiemTra, lanKiemTra }: PreFinalPlanItem) {
  // Either a date or a round number is enough to count as inspected. Round 2 on 5 March 2026 reads
  // "Ngày kiểm: 05/03/2026 - L2".
  if (!ngay_KiemTra && lanKiemTra === undefined) return 'Chưa kiểm';
  return `Ngày kiểm: ${formatDate(ngay_KiemTra, 'DD/MM/YYYY')}${lanKiemTra === undefined ? '' : ` - L${lanKiemTra}`}`;
}
