import type { QuantityRule } from '@/components/quantities/quantities';
import { formatNumber } from '@/utils/numbers';

export interface PackedAmounts {
  /** Quantity that the inspection found, or that the bill states. */
  planned: number;
  /** Quantity that is in cartons already. */
  packed: number;
}

const written = (amount: number) => formatNumber(amount);

/** Limits the quantity of a line to what isn't in cartons yet. */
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
