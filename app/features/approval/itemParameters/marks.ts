import type { ConflictLabels } from '@/conflicts/resolveConflicts';
import { pick } from '@/utils/merge';

import { type ItemMarks, marks, type ThongSoMaHangItem } from './types';

/** Labels of the item's switches, in display order. */
export const markNames: Record<keyof ItemMarks, string> = {
  thayDoi_VatTu: 'Thay đổi vật tư',
  thayDoi_GiaFOB: 'Thay đổi giá FOB',
  thayDoi_GiaCM: 'Thay đổi giá CM',
  huy_PheDuyet2: 'Huỷ phê duyệt 2',
};
export const allMarks = Object.keys(marks) as (keyof ItemMarks)[];

export const marksOf = (item: ThongSoMaHangItem) => pick<ItemMarks>(item, allMarks) as ItemMarks;

/** Describes a colleague's change in a conflict: the label of the switch, and yes or no. */
export const markTexts = Object.fromEntries(
  allMarks.map(mark => [mark, (theirs: ItemMarks) => `${markNames[mark]}: ${theirs[mark] ? 'có' : 'không'}`]),
) as ConflictLabels<ItemMarks>;
