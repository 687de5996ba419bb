import type { Decision } from '@/components/documents/DecisionBar';

import { putPhieuXuatRaCongDetail } from './requests';
import type { PhieuRaCongRecord } from './types';

/** Label of the next approval, by the current state of the pass. Later states are final. */
const approvals = ['Trình duyệt', 'Phê duyệt 2', 'Phê duyệt 3', 'Phê duyệt 4'];

const stateOf = (pass: PhieuRaCongRecord) => parseInt(String(pass.id_TrangThai), 10);

/** Signed by all approvers. Compares the number, as earlier states can have the same name. */
export const isSigned = (pass: PhieuRaCongRecord) => stateOf(pass) === approvals.length;

/** Changes the state by this number of steps. */
const move = (steps: number): Decision<PhieuRaCongRecord>['send'] => {
  return (pass, { tell }) => putPhieuXuatRaCongDetail(pass, stateOf(pass) + steps, tell);
};

export const gatePassDecisions: Decision<PhieuRaCongRecord>[] = [
  {
    label: 'Hủy',
    role: 'refuse',
    visible: pass => approvals[stateOf(pass)] !== undefined,
    question: { title: 'Hủy duyệt', text: 'Xác nhận hủy duyệt', yes: 'Huỷ duyệt' },
    send: move(5),
  },
  ...approvals.map((label, state) => ({
    label,
    visible: (pass: PhieuRaCongRecord) => stateOf(pass) === state,
    send: move(1),
  })),
];
