/*
 * Shows a month of plans with the steps that concern their documents. `AuditMonth` does the
 * listing; this screen supplies the request, the rights of the group, the buttons for each plan
 * and the requests behind them. A plan opens in `EVLDocumentDetail`, where two flags decide what
 * can be done.
 */
import { AuditMonth } from '@/features/audits/auditPlans/AuditMonth';
import type { AuditPlan } from '@/features/audits/auditPlans/types';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { documentButtons } from '../documents';
import { useRights } from '../groups';
import {
  approvalRealityOfPlan,
  cancelRealityOfPlan,
  getListDocumentEvaluation,
  submitRealityOfPlan,
} from '../requests';

const steps = {
  submitResult: submitRealityOfPlan,
  approvalResult: approvalRealityOfPlan,
  cancelResult: cancelRealityOfPlan,
};

/**
 * Without a `way` both flags are false and the documents are opened just to be looked at. At most
 * one flag is true.
 */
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
  // `month()` counts from 0, hence the 1 added below: January is asked for as `thang` 1.
  return (
    <AuditMonth
      title={Strings.screens.evaluation.document}
      rights={rights}
      listOf={month => ({ groupID, thang: month.month() + 1, nam: month.year() })}
      read={getListDocumentEvaluation}
      buttonsOf={plan => documentButtons(plan, rights)}
      steps={steps}
      ways={{ update: plan => open(plan, 'update'), evaluate: plan => open(plan, 'evaluate') }}
      openOf={plan => () => open(plan)}
    />
  );
}
