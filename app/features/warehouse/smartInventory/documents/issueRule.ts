import type { QuantityRule } from '@/components/quantities/quantities';
import { formatNumber } from '@/utils/numbers';

import type { RollToIssue } from './types';

/** Limits the quantity to issue to the stock of the roll. */
export const issueRule: QuantityRule<RollToIssue> = {
  field: 'soLuong_Xuat',
  lengths: true,
  limitsOf: ({ soLuong_Ton }) => [{ most: soLuong_Ton, note: `Tối đa: ${formatNumber(soLuong_Ton)}` }],
  refusal: 'Nhập quá số lượng thực tế',
};

/** Whether a roll is of this material. */
export const isOf = ({ id_NPL }: Pick<RollToIssue, 'id_NPL'>, asked: number) => id_NPL === asked;
