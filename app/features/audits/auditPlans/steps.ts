import type { ButtonRole } from '@/components/buttons/AppButton';
import type { State } from '@/components/rows/StateChip';

import type { AuditMode, AuditPlan } from './types';

export interface AuditRights {
  /** Plans, scores and submits. */
  update: boolean;
  approve: boolean;
  /** No approval is needed: submitting is the last step. */
  unapproved?: boolean;
  /** Criteria are chosen when the plan is created, not afterwards. */
  whole?: boolean;
}

/** What is sent about a plan, or about its result. */
export type StepName =
  | 'submitPlan'
  | 'approvalPlan'
  | 'cancelPlan'
  | 'deletePlan'
  | 'submitResult'
  | 'approvalResult'
  | 'cancelResult';

interface Button {
  label: string;
  role?: ButtonRole;
}

/** Button that opens a screen. */
interface Way<Name> extends Button {
  opens: Name;
}

interface Step extends Button {
  step: StepName;
  /** How the plan changes in the list after the step; missing if it is deleted. */
  becomes?: Partial<AuditPlan>;
}

/** What can be done about an audit on its list. */
export type AuditButton<WayName> = Way<WayName> | Step;

/** A button, with the right and the status that it requires. */
export type Offered<WayName> = AuditButton<WayName> & {
  right: 'update' | 'approve';
  fits: (plan: AuditPlan, rights: AuditRights) => boolean;
};

const hasCriteria = ({ idBoTieuChi }: AuditPlan, { whole }: AuditRights) =>
  whole === true || Boolean(idBoTieuChi);
const isNew = (plan: AuditPlan, rights: AuditRights) =>
  !hasCriteria(plan, rights) || plan.trangThaiKeHoach === 0;
const isUnderWay = ({ trangThaiKeHoach }: AuditPlan, { unapproved }: AuditRights) =>
  trangThaiKeHoach === 4 || (unapproved === true && trangThaiKeHoach === 1);

/** An audit's way from plan to result, in the order of its buttons. */
const buttons: (Offered<'criteria' | 'scores'> & { mode: AuditMode })[] = [
  {
    label: 'Chọn tiêu chí',
    mode: 'plan',
    right: 'update',
    opens: 'criteria',
    fits: (plan, rights) => !hasCriteria(plan, rights),
  },
  {
    label: 'Trình duyệt KH',
    mode: 'plan',
    right: 'update',
    step: 'submitPlan',
    fits: (plan, rights) => hasCriteria(plan, rights) && isNew(plan, rights),
    becomes: { trangThaiKeHoach: 1 },
  },
  {
    label: 'Xoá KH',
    role: 'refuse',
    mode: 'plan',
    right: 'update',
    step: 'deletePlan',
    fits: isNew,
  },
  {
    label: 'Phê duyệt KH',
    mode: 'plan',
    right: 'approve',
    step: 'approvalPlan',
    fits: ({ trangThaiKeHoach }) => trangThaiKeHoach === 1 || trangThaiKeHoach === 3,
    becomes: { trangThaiKeHoach: 4 },
  },
  {
    label: 'Huỷ PD KH',
    role: 'other',
    mode: 'plan',
    right: 'approve',
    step: 'cancelPlan',
    fits: (plan, rights) =>
      isUnderWay(plan, rights) && plan.trangThaiThucTe !== 1 && plan.trangThaiThucTe !== 4,
    becomes: { trangThaiKeHoach: 3 },
  },
  {
    label: 'Cập nhật điểm',
    role: 'other',
    mode: 'evaluate',
    right: 'update',
    opens: 'scores',
    fits: (plan, rights) => isUnderWay(plan, rights) && plan.trangThaiThucTe < 4,
  },
  {
    label: 'Trình duyệt KQ',
    mode: 'evaluate',
    right: 'update',
    step: 'submitResult',
    fits: (plan, rights) =>
      isUnderWay(plan, rights) && plan.trangThaiThucTe === 0 && plan.idThucTe !== undefined,
    becomes: { trangThaiThucTe: 1 },
  },
  {
    label: 'Phê duyệt KQ',
    mode: 'evaluate',
    right: 'approve',
    step: 'approvalResult',
    fits: (plan, rights) => isUnderWay(plan, rights) && plan.trangThaiThucTe >= 1 && plan.trangThaiThucTe < 4,
    becomes: { trangThaiThucTe: 4, trangThaiKeHoach: 7 },
  },
  {
    label: 'Huỷ PD KQ',
    role: 'other',
    mode: 'evaluate',
    right: 'approve',
    step: 'cancelResult',
    fits: ({ trangThaiThucTe }) => trangThaiThucTe === 4 || trangThaiThucTe === 7,
    becomes: { trangThaiThucTe: 3, trangThaiKeHoach: 4 },
  },
];

export const offeredOf = <B extends Offered<string>>(
  all: readonly B[],
  plan: AuditPlan,
  rights: AuditRights,
) => all.filter(({ right, fits }) => rights[right] && fits(plan, rights));

export const buttonsFor = (plan: AuditPlan, mode: AuditMode, rights: AuditRights) =>
  offeredOf(
    buttons.filter(button => button.mode === mode),
    plan,
    rights,
  );

/** Names of the statuses, for plans and for results. */
const states: Partial<Record<number, State>> = {
  0: { name: 'Chưa trình', tone: 'draft' },
  1: { name: 'Chờ duyệt', tone: 'waits' },
  3: { name: 'Đã hủy duyệt', tone: 'refused' },
  4: { name: 'Đã duyệt', tone: 'done' },
  7: { name: 'Đã đánh giá', tone: 'done' },
};

export function stateOf(
  { trangThaiKeHoach, trangThaiThucTe }: AuditPlan,
  mode: AuditMode,
  { unapproved }: AuditRights,
) {
  const state = mode === 'plan' ? trangThaiKeHoach : trangThaiThucTe;
  return unapproved && state === 1 ? { name: 'Đã trình', tone: 'done' as const } : states[state];
}

/** Tabs above a list; each shows the statuses of one `tone`. */
export const stateTabs = ({ unapproved }: AuditRights): { id: State['tone'] | 'all'; name: string }[] => [
  { id: 'all', name: 'Tất cả' },
  { id: 'draft', name: 'Chưa trình' },
  ...(unapproved
    ? [{ id: 'done' as const, name: 'Đã trình' }]
    : [
        { id: 'waits' as const, name: 'Chờ duyệt' },
        { id: 'done' as const, name: 'Đã duyệt' },
        { id: 'refused' as const, name: 'Hủy duyệt' },
      ]),
];

/** Whether the result is final. */
export const isJudged = ({ trangThaiKeHoach, trangThaiThucTe }: AuditPlan, { unapproved }: AuditRights) =>
  (trangThaiThucTe === 4 && trangThaiKeHoach === 7) || (unapproved === true && trangThaiThucTe === 1);
