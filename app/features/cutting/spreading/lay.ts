import type { State, Tone } from '@/components/rows/StateChip';

import type { VatTuGocItem } from './types';

/** Spread and cut: the inspectors' turn. */
export const CUT = 1;

const states: Record<number, [name: string, tone: Tone]> = {
  1: ['Đã cắt', 'waits'],
  2: ['Huỷ kiểm trải', 'refused'],
  3: ['Kiểm trải', 'done'],
  4: ['Huỷ kiểm cắt', 'refused'],
  5: ['Kiểm cắt', 'done'],
  6: ['Đã phối kiện', 'done'],
};

export function layState(trangThai: number): State {
  const [name, tone] = states[trangThai] ?? ['Đang trải', 'draft'];
  return { name, tone };
}

/**
 * Which material is chosen once those of a lay date are known: the one chosen before as long as the day has it, else
 * the one that is stored. Only where nothing is stored the first one is taken.
 */
export function originOn(offered: VatTuGocItem[], chosen: VatTuGocItem | null, stored = 0) {
  const find = (id: number | undefined) => offered.find(({ id_NPL }) => id_NPL === id);
  if (!offered.length) return null;
  return find(chosen?.id_NPL) ?? (stored > 0 ? (find(stored) ?? chosen) : offered[0]);
}
