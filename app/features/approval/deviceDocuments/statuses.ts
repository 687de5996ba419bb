import type { State, Tone } from '@/components/rows/StateChip';

import type { HasStatus } from './types';

const all = { id: 0, name: 'Tất cả' };

export const TransferStatuses = [
  all,
  { id: 49, name: 'Chờ duyệt 1' },
  { id: 50, name: 'Chờ duyệt 2' },
  { id: 51, name: 'Chờ duyệt 3' },
  { id: 53, name: 'Đã duyệt' },
];

export const ExportBillStatuses = [
  all,
  { id: 62, name: 'Chờ duyệt 1' },
  { id: 63, name: 'Chờ duyệt 2' },
  { id: 64, name: 'Chờ duyệt 3' },
  { id: 65, name: 'Chờ duyệt 4' },
  { id: 66, name: 'Đã duyệt' },
];

export const TRANSFER = { cancelled: 48, approved: 53 };
export const EXPORT_BILL = { cancelled: 61, approved: 66 };

/** Status after a signature; `last` is true if the signature completes the approval. */
export function transferStatusAfter(status: number, last: boolean): number {
  if (last) return TRANSFER.approved;
  return status > TRANSFER.cancelled && status < TRANSFER.approved ? status + 1 : status;
}

export const exportBillStatusAfter = (status: number, last: boolean): number =>
  last || status === EXPORT_BILL.approved ? EXPORT_BILL.approved : status + 1;

const tones: Record<number, Tone> = {
  [TRANSFER.cancelled]: 'refused',
  [EXPORT_BILL.cancelled]: 'refused',
  [TRANSFER.approved]: 'done',
  [EXPORT_BILL.approved]: 'done',
};

export const stateOf = ({ iddmTrangThai, tenTrangThai }: HasStatus): State => ({
  name: tenTrangThai,
  tone: tones[iddmTrangThai] ?? 'waits',
});
