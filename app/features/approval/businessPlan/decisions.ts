import type { Decision } from '@/components/documents/DecisionBar';

import { putBusinessPlanDetail } from './requests';
import { isStageKnown, planState, stageOf } from './stages';
import type { OpenPlan } from './types';

const decide = (loaiPheDuyet: string): Decision<OpenPlan>['send'] => {
  return (plan, { tell }) => putBusinessPlanDetail(plan, loaiPheDuyet, tell);
};

export const planDecisions: Decision<OpenPlan>[] = [
  {
    label: 'Huỷ duyệt',
    role: 'refuse',
    visible: plan => !isStageKnown(plan) || Boolean(plan.trinhDuyet1 || plan.giamDocPD || plan.pheDuyet2),
    question: ({ maHang }) => ({
      title: 'Xác nhận',
      text: `Hủy duyệt phương án ${maHang}`,
      yes: 'Xác nhận',
      icon: 'error',
    }),
    send: decide('huyDuyet'),
  },
  {
    label: 'Phê duyệt',
    visible: plan => !isStageKnown(plan) || stageOf(plan) !== undefined,
    question: plan => ({
      title: 'Xác nhận',
      text: `Phê duyệt phương án ${plan.maHang}`,
      yes: 'Xác nhận',
      about: isStageKnown(plan) ? (planState(plan).name ?? undefined) : undefined,
    }),
    send: decide('pheDuyet'),
  },
];
