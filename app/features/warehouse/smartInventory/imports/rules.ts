import { type Numeric, readNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';
import { firstError } from '@/utils/validation';

import { isOf } from '../documents/issueRule';
import type { TheKhoCuonItem } from '../types';

type Roll = Pick<TheKhoCuonItem, 'roll_No' | 'lot_No'>;

const numbersOf = ({ roll_No, lot_No }: Roll) => [roll_No, lot_No];

/** Whether the number of the roll or of its batch contains the search text. */
export const holds = (roll: Roll, search: string) => numbersOf(roll).some(text => text.includes(search));

/** Whether the number of the roll or of its batch equals the search text. */
export const isCalled = (roll: Roll, search: string) => !search || numbersOf(roll).includes(search);

/** Whether a roll isn't listed because another material is shown; 0 shows all. */
export const isHidden = (roll: Pick<TheKhoCuonItem, 'id_NPL'>, shown: number) =>
  shown !== 0 && !isOf(roll, shown);

/** Returns why this quantity of a roll can't be returned. */
export function returnRefusal(typed: Numeric, issued: number) {
  const quantity = rounded(readNumber(String(typed ?? '')) ?? 0);
  return firstError([
    [!(quantity > 0), 'Vui lòng nhập số lượng nhập lại'],
    [quantity > rounded(issued), 'Đã nhập quá số lượng xuất'],
  ]);
}
