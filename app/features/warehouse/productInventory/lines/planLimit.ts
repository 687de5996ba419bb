import type { Limit } from '@/components/quantities/quantities';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

/** Limits a quantity to what is left of the plan. Lines without a plan have no limit. */
export const planLimit = (keHoach: number | undefined, daNhap = 0): Limit[] =>
  keHoach === undefined
    ? []
    : [
        {
          most: keHoach - daNhap,
          note:
            'Nhập quá số lượng theo kế hoạch!\n' +
            `Đã nhập = ${formatNumberWithoutDecimal(daNhap)}, Kế hoạch = ${formatNumberWithoutDecimal(keHoach)}`,
        },
      ];
