import type { Decision } from '@/components/documents/DecisionBar';

import { canUpdateOvertime } from '../permissions';
import { acceptOTDetail, updateOTDetailStatus } from './requests';
import { APPROVED, REFUSED, WAITING } from './states';
import type { OTDetail } from './types';

/** Its author changes a request until the first level is signed. */
export const mayEdit = ({ trangThai, maNguoiLap }: OTDetail, maNS: string | undefined) =>
  trangThai <= WAITING && (maNguoiLap === undefined ? canUpdateOvertime() : maNguoiLap === maNS);

const maySign = ({ trangThai, duocDuyet }: OTDetail) =>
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
    send: ({ idThemGio }, onSuccess) =>
      updateOTDetailStatus(idThemGio, REFUSED, () => onSuccess({ message: 'Đã từ chối đề nghị' })),
  },
  {
    label: 'Duyệt',
    visible: maySign,
    send: ({ idThemGio }, onSuccess) =>
      acceptOTDetail(idThemGio, () => onSuccess({ message: 'Đã duyệt đề nghị' })),
  },
];
