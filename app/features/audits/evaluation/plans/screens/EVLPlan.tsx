/*
 * Shows a month of plans, either for planning or for their results, depending on `isPlan`. That
 * flag picks the title, the request and the mode from which states and buttons are worked out,
 * while `AuditMonth` runs the chosen step. Tapping a plan opens its sheet to read, and the way to
 * the scores opens the same sheet to edit.
 */
import { AuditMonth } from '@/features/audits/auditPlans/AuditMonth';
import { buttonsFor, stateOf, stateTabs } from '@/features/audits/auditPlans/steps';
import type { AuditPlan } from '@/features/audits/auditPlans/types';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';

import { useRights } from '../groups';
import * as requests from '../requests';

/**
 * Wrapped, unlike the other steps, to add a message. `onSuccess` runs before the toast, and
 * neither happens unless the request reports success.
 */
const deletePlan = (plan: AuditPlan, list: requests.MonthOf, onSuccess: () => void) =>
  requests.onDeletePlan(plan, list, () => {
    onSuccess();
    AppGlobals.showToast({ type: 'success', text1: Strings.screens.evaluation.deleteSuccess });
  });

/**
 * Holds the steps of both modes; which of them a plan offers is decided by `buttonsFor`.
 */
const steps = {
  submitPlan: requests.submitPlan,
  approvalPlan: requests.approvalPlan,
  cancelPlan: requests.cancelPlan,
  deletePlan,
  submitResult: requests.submitReality,
  approvalResult: requests.approvalReality,
  cancelResult: requests.cancelReality,
};

const show = ({ idKeHoach, tenDonVi }: AuditPlan, mode: 'view' | 'update') =>
  navigate('EVLDetail', { idKeHoach, tenDonVi, mode });

export default function EVLPlan() {
  const { groupID, isPlan } = useParams<'EVLPlan'>();
  const rights = useRights(groupID);
  const texts = Strings.screens.evaluation;
  const mode = isPlan ? 'plan' : 'evaluate';
  // New plans can be added only in plan mode and with the right to update. The chosen day travels
  // as text such as '2025-03-14', which `EVLCreate` parses again.
  return (
    <AuditMonth
      title={isPlan ? texts.listPlan : texts.listReality}
      rights={rights}
      listOf={month => ({ groupID, thang: month.month() + 1, nam: month.year() })}
      read={isPlan ? requests.loadListPlan : requests.loadListReality}
      stateOf={plan => stateOf(plan, mode, rights)}
      tabs={stateTabs(rights)}
      buttonsOf={plan => buttonsFor(plan, mode, rights)}
      steps={steps}
      askScores={requests.getDetail}
      ways={{ scores: plan => show(plan, 'update') }}
      openOf={plan => () => show(plan, 'view')}
      add={
        isPlan && rights.update
          ? day => navigate('EVLCreate', { groupID, date: day.format('YYYY-MM-DD') })
          : undefined
      }
      askDelete={{ title: 'Xoá kế hoạch', text: 'Xác nhận xoá kế hoạch đánh giá' }}
    />
  );
}
