import type { Decision } from '@/components/documents/DecisionBar';

import { putPXD_ExportBillDetail } from './requests';
import type { OpenPXD, PXDRecord } from './types';

/** Who confirms a bill, in this order. */
const pxdApprovalLevels = [
  { id: 1, key: 'tpXacNhan', name: 'Trưởng phòng chi nhánh' },
  { id: 2, key: 'kttXacNhan', name: 'KTT chi nhánh' },
  { id: 3, key: 'gdcnXacNhan', name: 'GĐ chi nhánh' },
  { id: 4, key: 'vpctXacNhan', name: 'Văn phòng công ty' },
  { id: 5, key: 'ptgdXacNhan', name: 'PTGĐ Công ty' },
];

/** `undefined` once all have confirmed: from then on the bill can't be cancelled either. */
const nextLevel = ({ stt_PheDuyet }: Pick<PXDRecord, 'stt_PheDuyet'>) =>
  pxdApprovalLevels.find(({ id }) => id === parseInt(stt_PheDuyet, 10) + 1);

const shared: Pick<Decision<OpenPXD>, 'visible' | 'disabled'> = {
  visible: ({ trangThai }) => trangThai > 0,
  disabled: ({ trangThai }) => trangThai === 3 || trangThai === 5,
};

export const pxdDecisions: Decision<OpenPXD>[] = [
  {
    ...shared,
    label: 'Huỷ duyệt',
    role: 'refuse',
    question: { title: 'Hủy duyệt', text: 'Bạn muốn hủy duyệt?', yes: 'Xác nhận', icon: 'error' },
    send: (bill, { tell }) => nextLevel(bill) && putPXD_ExportBillDetail(bill, 'huyDuyet', tell),
  },
  {
    ...shared,
    label: 'Phê duyệt',
    question: bill => ({ title: 'Xác nhận', text: `${nextLevel(bill)?.name} phê duyệt`, yes: 'Xác nhận' }),
    send: (bill, { tell }) => {
      const level = nextLevel(bill);
      return level && putPXD_ExportBillDetail(bill, level.key, tell);
    },
  },
];
