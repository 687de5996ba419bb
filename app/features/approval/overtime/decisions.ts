import type { Decision } from '@/components/documents/DecisionBar';

import { canUpdateOvertime } from '../permissions';
import { acceptOTDetail, refuseOTDetail } from './requests';
import { APPROVED, SIGNED_1, SIGNED_2, WAITING } from './states';
import type { OTDetail } from './types';

/** Its author changes a request until the first level is signed. Where its state isn't told, nobody knows whether it is. */
export const mayEdit = ({ trangThai = Infinity, maNguoiLap }: OTDetail, maNS: string | undefined) =>
  trangThai <= WAITING && (maNguoiLap === undefined ? canUpdateOvertime() : maNguoiLap === maNS);

const maySign = ({ trangThai = Infinity, duocDuyet }: OTDetail) =>
  duocDuyet !== false && trangThai >= WAITING && trangThai < APPROVED;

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
    send: (request, { tell }) => refuseOTDetail(request, () => tell({ message: 'Đã từ chối đề nghị' })),
  },
  ...[WAITING, SIGNED_1, SIGNED_2].map((state, place): Decision<OTDetail> => ({
    label: `Duyệt ${place + 1}`,
    visible: request => maySign(request) && request.trangThai === state,
    send: (request, { tell }) => acceptOTDetail(request, () => tell({ message: 'Đã duyệt đề nghị' })),
  })),
];
