import type { Decision } from '@/components/documents/DecisionBar';
import { codeFirst } from '@/components/documents/replyNotice';

import { deleteSupportCongDoanDetail, putSupportCongDoanDetail } from './requests';
import type { WholeOpinion } from './types';

const moveTo =
  (trangThai: number): Decision<WholeOpinion>['send'] =>
  ({ id_Support, thoiGian_HoanThanh }, onSuccess) =>
    // The time is the back end's. As it was, another try after a lost answer says the same again.
    putSupportCongDoanDetail(id_Support, { trangThai, thoiGian_HoanThanh }, reply =>
      onSuccess(codeFirst(reply)),
    );

export const opinionDecisions: Decision<WholeOpinion>[] = [
  {
    label: 'Xóa',
    role: 'refuse',
    disabled: ({ trangThai }) => trangThai === 2,
    question: { title: 'Xác nhận xóa', text: 'Bạn muốn xóa ý kiến này?', yes: 'Xoá' },
    send: (opinion, onSuccess) => deleteSupportCongDoanDetail(opinion, reply => onSuccess(codeFirst(reply))),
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
