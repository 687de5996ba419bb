import type { QuantityRule } from '@/components/quantities/quantities';
import { formatNumber } from '@/utils/numbers';

export interface PackedAmounts {
  /** What the inspection found, or the bill says. */
  planned: number;
  /** What is in cartons already. */
  packed: number;
}

const written = (amount: number) => formatNumber(amount);

/** No more of a line goes into cartons than there is of it. */
export const packingRule = <Line>(
  field: keyof Line,
  amountsOf: (line: Line) => PackedAmounts,
  options?: Pick<QuantityRule<Line>, 'sendsZeros'>,
): QuantityRule<Line> => ({
  field,
  limitsOf: line => {
    const { planned, packed } = amountsOf(line);
    const note = `Nhập quá số lượng, Đã nhập: ${written(packed)} , Thực tế: ${written(planned)}`;
    return [{ most: planned - packed, note }];
  },
  refusal: 'Nhập quá số lượng thực tế',
  ...options,
});
