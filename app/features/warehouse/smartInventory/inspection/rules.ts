import { firstRefusal } from '@/utils/firstRefusal';

import { NO_RIGHT } from '../permissions';
import type { PackingListItem } from '../types';

const stateNames: Record<string, string> = {
  0: 'Đang lập',
  1: 'Trình duyệt',
  3: 'Hủy duyệt',
  4: 'Đã nhập kho',
};

export const stateName = (trangThai: unknown) => stateNames[String(trangThai)] ?? 'N/A';

type Item = Partial<PackingListItem>;

export const isInspected = ({ id_GiamDinhNPL }: Item) => id_GiamDinhNPL != null;

/** The rolls of a batch whose number holds the search text. */
export const shownItems = (
  items: readonly PackingListItem[],
  lot: string | undefined,
  search: string,
): PackingListItem[] =>
  items.filter(
    ({ lot_No, roll_No }) =>
      (lot === undefined || String(lot_No ?? '') === lot) && String(roll_No ?? '').includes(search),
  );

/** Why these rolls can't be put on a location. */
export const placingRefusal = (items: readonly Item[], mayPlace: boolean) =>
  firstRefusal([
    [!mayPlace, NO_RIGHT],
    [!items.length, 'Bạn cần chọn cuộn vải'],
    [!items.every(isInspected), 'Biên bản giám định chưa được xác nhận'],
  ]);

export const withQRCode = <I extends Item>(
  items: readonly I[],
  id_ItemDetail: number,
  qr_Code: string | null,
): I[] => items.map(item => (item.id_ItemDetail === id_ItemDetail ? { ...item, qr_Code } : item));
