import type { Decision } from '@/components/documents/DecisionBar';
import { codeFirst } from '@/components/documents/showServerMessage';

import { deleteSupportCongDoanDetail, moveSupportCongDoan } from './requests';
import type { WholeOpinion } from './types';

const moveTo =
  (trangThai: number): Decision<WholeOpinion>['send'] =>
  (opinion, { tell }) =>
    moveSupportCongDoan(opinion, trangThai, reply => tell(codeFirst(reply)));

export const opinionDecisions: Decision<WholeOpinion>[] = [
  {
    label: 'Xóa',
    role: 'refuse',
    disabled: ({ trangThai }) => trangThai === 2,
    question: { title: 'Xác nhận xóa', text: 'Bạn muốn xóa ý kiến này?', yes: 'Xoá' },
    send: ({ id_Support }, { tell }) =>
      deleteSupportCongDoanDetail(id_Support, reply => tell(codeFirst(reply))),
    leaves: true,
  },
  { label: 'Đang xử lý', disabled: ({ trangThai }) => trangThai !== 0, send: moveTo(1) },
  {
    label: 'Hoàn thành',
    visible: ({ trangThai }) => trangThai !== 0,
    disabled: ({ trangThai }) => trangThai !== 1,
    send: moveTo(2),
  },
];
