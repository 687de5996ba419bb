import { firstRefusal } from '@/utils/firstRefusal';
import { type Numeric, readNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import { isOf } from '../documents/issueRule';
import type { TheKhoCuonItem } from '../types';

type Roll = Pick<TheKhoCuonItem, 'roll_No' | 'lot_No'>;

const numbersOf = ({ roll_No, lot_No }: Roll) => [roll_No, lot_No];

/** Whether the search is a part of the roll's or the batch's number. */
export const holds = (roll: Roll, search: string) => numbersOf(roll).some(text => text.includes(search));

/** Whether it is one of the two as a whole. */
export const isCalled = (roll: Roll, search: string) => !search || numbersOf(roll).includes(search);

/** Whether a roll isn't listed because another material is shown; 0 shows all. */
export const isHidden = (roll: Pick<TheKhoCuonItem, 'id_NPL'>, shown: number) =>
  shown !== 0 && !isOf(roll, shown);

/** Why this much of a roll can't come back. */
export function returnRefusal(typed: Numeric, issued: number) {
  const quantity = rounded(readNumber(String(typed ?? '')) ?? 0);
  return firstRefusal([
    [!(quantity > 0), 'Vui lòng nhập số lượng nhập lại'],
    [quantity > rounded(issued), 'Đã nhập quá số lượng xuất'],
  ]);
}
