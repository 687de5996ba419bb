/*
 * Decides which buttons a plan offers for its documents and its result, from the plan's two
 * states, its first day and the user's rights. A button either opens something or sends a step,
 * whose `becomes` names the states that follow. Submitting takes the result from 0 to 1, approval
 * to 4, and cancelling the approval back to 3.
 */
import dayjs from '@/utils/dates';

import { type AuditRights, type Offered, offeredOf } from '../../auditPlans/steps';
import type { AuditPlan } from '../../auditPlans/types';

const isApproved = ({ trangThaiKeHoach }: AuditPlan) => trangThaiKeHoach === 4;
/** Whether the plan begins today or later. */
const isToCome = ({ ngayBatDau }: AuditPlan) => !dayjs(ngayBatDau || null).isBefore(dayjs(), 'day');

/** What can be done about the documents of a plan, and about the result that rests on them. */
const buttons: Offered<'update' | 'evaluate'>[] = [
  {
    label: 'Cập nhật HS',
    role: 'other',
    right: 'update',
    opens: 'update',
    // A plan without a start date counts as still to come, since an invalid date is never before
    // today.
    fits: plan => isApproved(plan) && plan.trangThaiThucTe < 4 && isToCome(plan),
  },
  {
    label: 'Trình duyệt HS',
    right: 'update',
    step: 'submitResult',
    fits: plan => isApproved(plan) && plan.trangThaiThucTe === 0 && isToCome(plan),
    becomes: { trangThaiThucTe: 1 },
  },
  {
    label: 'Đánh giá HS',
    role: 'other',
    right: 'update',
    opens: 'evaluate',
    // The start date isn't asked for, so scoring stays possible after the plan has begun.
    fits: plan => isApproved(plan) && plan.trangThaiThucTe === 1,
  },
  {
    label: 'Phê duyệt KQ',
    right: 'approve',
    step: 'approvalResult',
    // Covers the result states 1 to 3, so a result whose approval was cancelled, which sets 3, can
    // be approved again.
    fits: plan => isApproved(plan) && plan.trangThaiThucTe >= 1 && plan.trangThaiThucTe < 4,
    becomes: { trangThaiThucTe: 4, trangThaiKeHoach: 7 },
  },
  {
    label: 'Huỷ PD KQ',
    role: 'other',
    right: 'approve',
    step: 'cancelResult',
    // Doesn't ask for `isApproved`, because the approval has moved the plan's own state from 4 to
    // 7.
    fits: ({ trangThaiThucTe }) => trangThaiThucTe === 4 || trangThaiThucTe === 7,
    becomes: { trangThaiThucTe: 3, trangThaiKeHoach: 4 },
  },
];

export const documentButtons = (plan: AuditPlan, rights: AuditRights) => offeredOf(buttons, plan, rights);
