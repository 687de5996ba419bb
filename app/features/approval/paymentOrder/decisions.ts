import type { Decision } from '@/components/documents/DecisionBar';

import { putPaymentOrderDetail } from './requests';
import { APPROVED_1, APPROVED_2, nextApproval, SUBMITTED } from './states';
import type { OpenDeNghi } from './types';

const isIn =
  (...states: (number | undefined)[]): Decision<OpenDeNghi>['visible'] =>
  ({ stage }) =>
    states.includes(stage);

const decide = (loaiPheDuyet: string): Decision<OpenDeNghi>['send'] => {
  return (order, { tell }) => putPaymentOrderDetail(order, loaiPheDuyet, tell);
};

export const paymentDecisions: Decision<OpenDeNghi>[] = [
  {
    label: 'Huỷ duyệt',
    role: 'refuse',
    visible: isIn(SUBMITTED, APPROVED_1, APPROVED_2, undefined),
    question: { title: 'Xác nhận', text: 'Huỷ duyệt thanh toán', yes: 'Xác nhận', icon: 'error' },
    send: decide('huyDuyet'),
  },
  {
    label: 'Phê duyệt',
    visible: isIn(SUBMITTED, APPROVED_1),
    question: order => ({
      title: 'Xác nhận',
      text: 'Phê duyệt thanh toán',
      yes: 'Xác nhận',
      about: nextApproval(order),
    }),
    send: decide('pheDuyet'),
  },
];
