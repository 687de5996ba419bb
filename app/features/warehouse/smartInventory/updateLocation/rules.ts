/*
 * Contains the logic of the list of rolls to place, free of store and screen: merging a scan,
 * counting, wording the result and deciding whether a move is allowed. The two kinds of rolls stay
 * in separate lists throughout.
 */
import { gathered } from '@/components/scan/gathered';
import { firstError } from '@/utils/validation';

import type { CodeReply } from '../lookUp';
import { NO_RIGHT } from '../permissions';
import type { RollsToPlace } from './types';

/** Adds the rolls with a scanned label to the list; returns undefined if there are none. */
export function withScanned(held: RollsToPlace, found: CodeReply): RollsToPlace | undefined {
  // The label of a location also counts as no rolls, and so does an empty result.
  if (found.type === 'location' || !found.result.length) return undefined;
  const { listItemDetail, listTheKhoCuon } = held;
  // Only the list of the kind that was found changes, the other is passed on as it is.
  return found.type === 'the_kho_cuon'
    ? { listItemDetail, listTheKhoCuon: gathered(listTheKhoCuon, found.result, roll => roll.id_TheKhoCuon) }
    : { listTheKhoCuon, listItemDetail: gathered(listItemDetail, found.result, item => item.id_ItemDetail) };
}

export const countOf = ({ listItemDetail, listTheKhoCuon }: RollsToPlace) =>
  listItemDetail.length + listTheKhoCuon.length;

/** Message about the rolls that a scan has added. */
export function whatCame(before: RollsToPlace, now: RollsToPlace) {
  const rollsOf = ({ listItemDetail, listTheKhoCuon }: RollsToPlace) => [
    ...listTheKhoCuon,
    ...listItemDetail,
  ];
  // Compares objects, not IDs, so a roll counts as added if its object wasn't in the earlier
  // lists.
  const held = new Set<unknown>(rollsOf(before));
  const added = rollsOf(now).filter(roll => !held.has(roll));
  return added.length
    ? `Đã thêm cây ${added.map(({ roll_No }) => roll_No).join(', ')}`
    : 'Cây này đã có trong danh sách';
}

export const movingRefusal = (rolls: RollsToPlace, isPlaced: boolean, mayMove: boolean) =>
  firstError([
    [!mayMove, NO_RIGHT],
    [!countOf(rolls), 'Bạn cần chọn cuộn vải'],
    [!isPlaced, 'Vui lòng chọn vị trí'],
  ]);
