import type { Decision } from '@/components/documents/DecisionBar';

import { putPaymentOrderDetail } from './requests';
import { APPROVED_1, APPROVED_2, nextApproval, SUBMITTED } from './states';
import type { orderRecord } from './types';

/** A payment request with the ID that it was opened by. */
export type OpenDeNghi = Omit<typeof orderRecord, 'id_DeNghiThanhToan'> & {
  id_DeNghiThanhToan: number | string;
  /**
   * `undefined` if unknown: then all decisions are offered, and the back end rejects those that aren't
   * possible.
   */
  stage?: number;
};

const isIn =
  (...states: number[]): Decision<OpenDeNghi>['visible'] =>
  ({ stage }) =>
    stage === undefined || states.includes(stage);

const decide = (loaiPheDuyet: string): Decision<OpenDeNghi>['send'] => {
  return (order, { tell }) => {
    const { id_DeNghiThanhToan, loaiXNK } = order;
    return putPaymentOrderDetail(order, { id_DeNghiThanhToan, loaiXNK }, loaiPheDuyet, tell);
  };
};

export const paymentDecisions: Decision<OpenDeNghi>[] = [
  {
    label: 'Huỷ duyệt',
    role: 'refuse',
    visible: isIn(SUBMITTED, APPROVED_1, APPROVED_2),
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
