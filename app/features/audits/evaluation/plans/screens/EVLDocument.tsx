import { AuditMonth } from '@/features/audits/auditPlans/AuditMonth';
import type { AuditPlan } from '@/features/audits/auditPlans/types';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { approvalRealityOfPlan, cancelRealityOfPlan, submitRealityOfPlan } from '../actions';
import { documentButtons } from '../documents';
import { useRights } from '../groups';
import { getListDocumentEvaluation } from '../requests';

const steps = {
  submitResultOfPlan: submitRealityOfPlan,
  approvalResultOfPlan: approvalRealityOfPlan,
  cancelResultOfPlan: cancelRealityOfPlan,
};

const open = ({ idKeHoach, tenDonVi }: AuditPlan, way?: 'update' | 'evaluate') =>
  navigate('EVLDocumentDetail', {
    plan: { idKeHoach, tenDonVi },
    update: way === 'update',
    evaluate: way === 'evaluate',
  });

/** The plans of a month by the documents that belong to them. */
export default function EVLDocument() {
  const { groupID } = useParams<'EVLDocument'>();
  const rights = useRights(groupID);
  return (
    <AuditMonth
      title={Strings.screens.evaluation.document}
      rights={rights}
      read={month => getListDocumentEvaluation(groupID, month.month() + 1, month.year())}
      buttonsOf={plan => documentButtons(plan, rights)}
      steps={steps}
      ways={{ update: plan => open(plan, 'update'), evaluate: plan => open(plan, 'evaluate') }}
      openOf={plan => () => open(plan)}
    />
  );
}
