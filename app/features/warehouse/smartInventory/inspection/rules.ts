/*
 * Holds the rules for delivered rolls and report statuses as pure functions, without requests or
 * store access. The screens use them to filter rolls, name states and refuse a placement.
 */
import type { State } from '@/components/rows/StateChip';
import { firstError } from '@/utils/validation';

import { NO_RIGHT } from '../permissions';
import type { PackingListItem } from '../types';

const states: Record<number, State | undefined> = {
  0: { name: 'Đang lập', tone: 'draft' },
  1: { name: 'Trình duyệt', tone: 'waits' },
  3: { name: 'Hủy duyệt', tone: 'refused' },
  4: { name: 'Đã nhập kho', tone: 'done' },
};

/**
 * A missing status is looked up as -1, which has no entry, so it ends as N/A just like the
 * unlisted 2.
 */
export const stateOf = ({ trangThai }: { trangThai: number | undefined }): State =>
  states[trangThai ?? -1] ?? { name: 'N/A', tone: 'draft' };

type Item = Partial<PackingListItem>;

/**
 * The test is for undefined, not falsiness, so a report id of 0 would still count as inspected.
 */
export const isInspected = ({ id_GiamDinhNPL }: Item) => id_GiamDinhNPL !== undefined;

/** Rolls of a batch whose roll number contains the search text. */
export const shownItems = (
  items: readonly PackingListItem[],
  lot: string | undefined,
  search: string,
): PackingListItem[] =>
  items.filter(({ lot_No, roll_No }) => (lot === undefined || lot_No === lot) && roll_No.includes(search));

/** Returns why these rolls can't be put on a location. */
export const placingRefusal = (items: readonly Item[], mayPlace: boolean) =>
  firstError([
    [!mayPlace, NO_RIGHT],
    [!items.length, 'Bạn cần chọn cuộn vải'],
    [!items.every(isInspected), 'Biên bản giám định chưa được xác nhận'],
  ]);

/**
 * Copies the one matching roll and keeps the other objects as they are. An undefined `qr_Code`
 * takes the label off.
 */
export const withQRCode = (
  items: readonly PackingListItem[],
  id_ItemDetail: number,
  qr_Code: string | undefined,
): PackingListItem[] =>
  items.map(item => (item.id_ItemDetail === id_ItemDetail ? { ...item, qr_Code } : item));
