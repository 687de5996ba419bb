import { AppColors } from '@/theme';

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

const colors: Record<number, string> = {
  [SUBMITTED]: AppColors.mangoTango,
  [APPROVED_1]: AppColors.secondary2,
  [APPROVED_2]: AppColors.green,
};

export const stateColor = (state: number) => colors[state] ?? AppColors.danger;
