import type { State } from '@/components/rows/StateChip';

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

const nameOf = (stage: number | undefined) => PaymentStages.find(({ id }) => id && id === stage)?.name;

/** Name of the approval that a request waits for. */
export const nextApproval = ({ stage = 0 }: { stage?: number }) => nameOf(next[stage]);

/** `undefined` for an unknown stage. */
export const stateOf = (stage: number | undefined): State | undefined => {
  const name = nameOf(stage);
  return name ? { name, tone: stage === APPROVED_2 ? 'done' : 'waits' } : undefined;
};
