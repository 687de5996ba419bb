import { AuditMonth } from '@/features/audits/auditPlans/AuditMonth';
import { buttonsFor, stateOf } from '@/features/audits/auditPlans/steps';
import type { AuditPlan } from '@/features/audits/auditPlans/types';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { canApproval1IQA, canApproval2IQA, canUpdateIQA } from '../permissions';
import * as requests from '../requests';

const steps = {
  submitPlan: requests.onSubmitPlanDetail,
  approvalPlan: requests.onApprovalPlanDetail,
  cancelPlan: requests.onCancelPlanDetail,
  deletePlan: requests.onDeletePlanDetail,
  submitResult: requests.onSubmitResultDetail,
  approvalResult: requests.onApprovalResultDetail,
  cancelResult: requests.onCancelResultDetail,
};

const show = ({ idKeHoach, tenDonVi }: AuditPlan, as: 'view' | 'update') =>
  navigate('IQADetail', { idKeHoach, tenDonVi, mode: as });

export default function IQAPlan() {
  const { mode } = useParams<'IQAPlan'>();
  const texts = Strings.screens.iqa;
  const rights = { update: canUpdateIQA(), approve: canApproval1IQA() || canApproval2IQA() };
  const mayPlan = rights.update || rights.approve;
  const chooseCriteria = ({ idKeHoach, tenDonVi }: AuditPlan) => navigate('IQANew', { idKeHoach, tenDonVi });
  return (
    <AuditMonth
      title={texts.label}
      rights={rights}
      stateOf={plan => stateOf(plan, mode, rights)}
      buttonsOf={plan => buttonsFor(plan, mode, rights)}
      listOf={month => ({ mode, month: month.month() + 1, year: month.year() })}
      read={requests.getListIQA}
      steps={steps}
      askScores={requests.getIQADetails}
      askDelete={{ title: texts.deleteTitle, text: texts.deleteMessage }}
      ways={{
        criteria: chooseCriteria,
        scores: plan => show(plan, 'update'),
      }}
      openOf={plan => {
        if (plan.idBoTieuChi) return () => show(plan, 'view');
        return mayPlan ? () => chooseCriteria(plan) : undefined;
      }}
      add={
        mode === 'plan' && mayPlan ? day => navigate('IQANew', { date: day.format('YYYY-MM-DD') }) : undefined
      }
    />
  );
}
