import type { ConflictLabels } from '@/conflicts/resolveConflicts';
import { pick } from '@/utils/merge';

import { type ItemMarks, marks, type ThongSoMaHangItem } from './types';

/** What can be switched about an item, in the order of its switches. */
export const markNames: Record<keyof ItemMarks, string> = {
  thayDoi_VatTu: 'Thay đổi vật tư',
  thayDoi_GiaFOB: 'Thay đổi giá FOB',
  thayDoi_GiaCM: 'Thay đổi giá CM',
  huy_PheDuyet2: 'Huỷ phê duyệt 2',
};
export const allMarks = Object.keys(marks) as (keyof ItemMarks)[];

export const marksOf = (item: ThongSoMaHangItem) => pick<ItemMarks>(item, allMarks) as ItemMarks;

/** What others have set reads like a switch. */
export const markTexts = Object.fromEntries(
  allMarks.map(mark => [mark, (theirs: ItemMarks) => `${markNames[mark]}: ${theirs[mark] ? 'có' : 'không'}`]),
) as ConflictLabels<ItemMarks>;
