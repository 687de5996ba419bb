import type { Decision } from '@/components/documents/DecisionBar';

import { acceptOTDetail, rejectOTDetail } from './requests';
import { APPROVED, SIGNED_1, SIGNED_2, WAITING } from './states';
import type { OTDetail } from './types';

/**
 * A request can be changed until the first level is signed, and not if its state is unknown. Only the back end
 * knows who wrote a request and who signs which level: it rejects everyone else.
 */
export const isUnsigned = ({ trangThai = Infinity }: OTDetail) => trangThai <= WAITING;

const maySign = ({ trangThai = Infinity }: OTDetail) => trangThai >= WAITING && trangThai < APPROVED;

export const overtimeDecisions: Decision<OTDetail>[] = [
  {
    label: 'Không duyệt',
    role: 'refuse',
    visible: maySign,
    question: {
      title: 'Không duyệt',
      text: 'Xác nhận không duyệt đề nghị làm thêm giờ?',
      yes: 'Không duyệt',
      no: 'Huỷ',
    },
    send: (request, { tell }) => rejectOTDetail(request, () => tell({ message: 'Đã từ chối đề nghị' })),
  },
  ...[WAITING, SIGNED_1, SIGNED_2].map((state, index): Decision<OTDetail> => ({
    label: `Duyệt ${index + 1}`,
    visible: request => maySign(request) && request.trangThai === state,
    send: (request, { tell }) => acceptOTDetail(request, () => tell({ message: 'Đã duyệt đề nghị' })),
  })),
];
