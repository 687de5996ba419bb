import { AuditMonth } from '@/features/auditPlans/AuditMonth';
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

export default function IQAPlan() {
  const { mode } = useParams<'IQAPlan'>();
  const texts = Strings.screens.iqa;
  return (
    <AuditMonth
      title={texts.label}
      mode={mode}
      rights={{ update: canUpdateIQA(), approve: canApproval1IQA() || canApproval2IQA() }}
      read={month => requests.getListIQA(mode, month.month() + 1, month.year())}
      steps={steps}
      askDelete={{ title: texts.deleteTitle, text: texts.deleteMessage }}
      add={day => navigate('IQANew', { date: day.format('YYYY-MM-DD') })}
      chooseCriteria={({ idKeHoach }) => navigate('IQANew', { idKeHoach })}
      openScores={({ idKeHoach }, editable) =>
        navigate('IQADetail', { idKeHoach, mode: editable ? 'update' : 'view' })
      }
    />
  );
}
