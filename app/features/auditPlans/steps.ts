/*
 * Decides which buttons a plan shows, from one table that runs from choosing criteria to
 * withdrawing an approved result. An entry either opens a screen or names a step to send, and a
 * step also carries the statuses the plan takes on afterwards. Those statuses are what the
 * conditions of other entries test, so a change to one `becomes` has to be checked against the
 * `fits` of the rest.
 */
import type { ButtonRole } from '@/components/buttons/AppButton';

import type { AuditMode, AuditPlan } from './types';

export interface AuditRights {
  /** Plans, scores and submits. */
  update: boolean;
  approve: boolean;
}

/** What is sent about a plan, by its `idKeHoach`, or about its result, by its `idThucTe`. */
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
  mode: AuditMode;
  right: keyof AuditRights;
  fits: (plan: AuditPlan) => boolean;
}

/** Leads to a screen where more has to be said. */
interface Way extends Button {
  opens: 'criteria' | 'scores';
}

export interface Step extends Button {
  step: StepName;
  /** What has become of the plan then; missing where it is gone. */
  becomes?: Partial<AuditPlan>;
}

/**
 * A plan without a set of criteria counts as new whatever its status says.
 */
const isNew = ({ idBoTieuChi, trangThaiKeHoach }: AuditPlan) => !idBoTieuChi || trangThaiKeHoach === 0;
const isUnderWay = ({ trangThaiKeHoach }: AuditPlan) => trangThaiKeHoach === 4;

/** An audit's way from plan to result, in the order of its buttons. */
const buttons: (Way | Step)[] = [
  {
    label: 'Chọn tiêu chí',
    mode: 'plan',
    right: 'update',
    opens: 'criteria',
    fits: ({ idBoTieuChi }) => !idBoTieuChi,
  },
  {
    label: 'Trình duyệt KH',
    mode: 'plan',
    right: 'update',
    step: 'submitPlan',
    // `isNew` is also true without criteria, so the first test is what narrows this to status 0
    // with a set chosen.
    fits: plan => Boolean(plan.idBoTieuChi) && isNew(plan),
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
    // Status 3 is what 'cancelPlan' leaves behind, so a plan whose approval was withdrawn can be
    // approved again without being submitted anew.
    fits: ({ trangThaiKeHoach }) => trangThaiKeHoach === 1 || trangThaiKeHoach === 3,
    becomes: { trangThaiKeHoach: 4 },
  },
  {
    label: 'Huỷ PD KH',
    role: 'other',
    mode: 'plan',
    right: 'approve',
    step: 'cancelPlan',
    // Once a result is submitted (1) or approved (4), the plan under it can't be withdrawn; with a
    // result withdrawn to 3 it can.
    fits: plan => isUnderWay(plan) && plan.trangThaiThucTe !== 1 && plan.trangThaiThucTe !== 4,
    becomes: { trangThaiKeHoach: 3 },
  },
  {
    label: 'Cập nhật điểm',
    role: 'other',
    mode: 'evaluate',
    right: 'update',
    opens: 'scores',
    fits: plan => isUnderWay(plan) && plan.trangThaiThucTe < 4,
  },
  {
    label: 'Trình duyệt KQ',
    mode: 'evaluate',
    right: 'update',
    step: 'submitResult',
    fits: plan => isUnderWay(plan) && plan.trangThaiThucTe === 0 && plan.idThucTe !== undefined,
    becomes: { trangThaiThucTe: 1 },
  },
  {
    label: 'Phê duyệt KQ',
    mode: 'evaluate',
    right: 'approve',
    step: 'approvalResult',
    // Takes in 3, the status 'cancelResult' sets, so a withdrawn result can be approved again.
    fits: plan => isUnderWay(plan) && plan.trangThaiThucTe >= 1 && plan.trangThaiThucTe < 4,
    becomes: { trangThaiThucTe: 4, trangThaiKeHoach: 7 },
  },
  {
    label: 'Huỷ PD KQ',
    role: 'other',
    mode: 'evaluate',
    right: 'approve',
    step: 'cancelResult',
    // Approving a result moves the plan on to 7, so testing `isUnderWay` here would hide this
    // button.
    fits: ({ trangThaiThucTe }) => trangThaiThucTe === 4 || trangThaiThucTe === 7,
    becomes: { trangThaiThucTe: 3, trangThaiKeHoach: 4 },
  },
];

export const buttonsFor = (plan: AuditPlan, mode: AuditMode, rights: AuditRights) =>
  buttons.filter(button => button.mode === mode && rights[button.right] && button.fits(plan));
