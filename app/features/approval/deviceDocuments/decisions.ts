import type { Decision } from '@/components/documents/DecisionBar';
import type { ServerMessage } from '@/components/documents/showServerMessage';
import type { AppAction } from '@/store/createReducer';
import { phrase } from '@/utils/phrase';

import { putDeviceExportBillDetail, putDeviceTransferDetail } from './requests';
import { EXPORT_BILL, exportBillStatusAfter, TRANSFER, transferStatusAfter } from './statuses';
import type {
  DieuChuyenThietBiItem,
  HasStatus,
  PheDuyetItem,
  PhieuXuatThietBiItem,
  Signature,
} from './types';

/** What differs between the kinds of document when they are decided. */
interface Kind<T> {
  ends: { cancelled: number; approved: number };
  /** If true, buttons that no longer apply to a finished document are hidden instead of disabled. */
  hides: boolean;
  approval: (document: T, level: PheDuyetItem) => Signature;
  cancellation: (level: PheDuyetItem) => Signature;
  put: (document: T, signature: Signature, onSuccess: (reply: ServerMessage) => void) => AppAction;
}

export const transferKind: Kind<DieuChuyenThietBiItem> = {
  ends: TRANSFER,
  hides: true,
  approval: (transfer, level) => ({
    ...level,
    iddmTrangThai: transferStatusAfter(transfer.iddmTrangThai, level.duyetCuoi),
    id_Duyet: level.id,
  }),
  cancellation: level => ({
    ...level,
    iddmTrangThai: TRANSFER.cancelled,
    id_Duyet: level.id,
    duyetCuoi: false,
  }),
  put: putDeviceTransferDetail,
};

export const exportBillKind: Kind<PhieuXuatThietBiItem> = {
  ends: EXPORT_BILL,
  hides: false,
  approval: (bill, level) => ({
    iddmTrangThai: exportBillStatusAfter(bill.iddmTrangThai, level.duyetCuoi),
    id_Duyet: level.id,
    ...level,
  }),
  cancellation: level => ({
    iddmTrangThai: EXPORT_BILL.cancelled,
    id_Duyet: level.id,
    ...level,
  }),
  put: putDeviceExportBillDetail,
};

/** A button to cancel, and one for each approval level. */
export function deviceDecisions<T extends HasStatus>(
  { ends, hides, approval, cancellation, put }: Kind<T>,
  levels: PheDuyetItem[],
): Decision<T>[] {
  const ended = ({ iddmTrangThai }: T) => Object.values(ends).includes(iddmTrangThai);
  const next = levels.find(({ nhanVienDuyet }) => nhanVienDuyet == null);
  return [
    {
      label: 'Huỷ',
      role: 'refuse',
      visible: document => !hides || !ended(document),
      disabled: document => !next || ended(document),
      question: { title: 'Hủy duyệt', text: 'Bạn muốn hủy duyệt?', yes: 'Hủy duyệt', icon: 'error' },
      send: (document, { tell }) => next && put(document, cancellation(next), tell),
      leaves: true,
    },
    ...levels.map((level): Decision<T> => ({
      label: level.chucVu || 'Phê duyệt',
      visible: ({ iddmTrangThai }) => !hides || iddmTrangThai !== ends.cancelled,
      disabled: () => level.nhanVienDuyet != null,
      question: { title: 'Phê duyệt', text: phrase`Bạn muốn ${level.chucVu} phê duyệt?`, yes: 'Phê duyệt' },
      send: (document, { tell }) => put(document, approval(document, level), tell),
    })),
  ];
}
