import type { Tone } from '@/components/rows/StateChip';

export const SUBMITTED = 1;
export const APPROVED_1 = 4;
export const APPROVED_2 = 5;

const all = { id: 0, name: 'Tất cả' };

export const PaymentStages = [
  all,
  { id: SUBMITTED, name: 'Trình duyệt' },
  { id: APPROVED_1, name: 'Phê duyệt 1' },
  { id: APPROVED_2, name: 'Phê duyệt 2' },
];

export const EXPORT = 2;
export const ImportExportKinds = [all, { id: 1, name: 'Nhập khẩu' }, { id: EXPORT, name: 'Xuất khẩu' }];

const next: Record<number, number> = { [SUBMITTED]: APPROVED_1, [APPROVED_1]: APPROVED_2 };

/** Which of its approvals a request waits for. */
export const nextApproval = ({ trangThai = 0 }: { trangThai?: number }) =>
  PaymentStages.find(({ id }) => id === next[trangThai])?.name;

const tones: Record<number, Tone> = { [SUBMITTED]: 'waits', [APPROVED_1]: 'waits', [APPROVED_2]: 'done' };

export const toneOf = (state: number): Tone => tones[state] ?? 'refused';
