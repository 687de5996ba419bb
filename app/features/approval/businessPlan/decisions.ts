import type { Decision } from '@/components/documents/DecisionBar';

import { putBusinessPlanDetail } from './requests';
import { planState, stageOf } from './stages';
import type { OpenPlan } from './types';

const decide = (loaiPheDuyet: string): Decision<OpenPlan>['send'] => {
  return (plan, { tell }) => putBusinessPlanDetail(plan, loaiPheDuyet, tell);
};

export const planDecisions: Decision<OpenPlan>[] = [
  {
    label: 'Huỷ duyệt',
    role: 'refuse',
    visible: ({ trinhDuyet1, giamDocPD, pheDuyet2 }) => trinhDuyet1 || giamDocPD || pheDuyet2,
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
    visible: plan => stageOf(plan) !== undefined,
    question: plan => ({
      title: 'Xác nhận',
      text: `Phê duyệt phương án ${plan.maHang}`,
      yes: 'Xác nhận',
      about: planState(plan).name ?? undefined,
    }),
    send: decide('pheDuyet'),
  },
];
