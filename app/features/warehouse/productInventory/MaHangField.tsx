import { ChoiceField } from '@/components/select/ChoiceField';
import type { Clearing } from '@/components/select/clearing';
import type { Entries } from '@/components/select/entries';

import type { MaHangItem } from './types';

interface Props<Item> {
  value: Item | undefined;
  onChange: (item: Item) => void;
}

/** Selects an item by its code. An item that several plans ship is listed once for each plan. */
export const MaHangField = <Item extends Partial<MaHangItem> & { maHang: string }>(
  field: Props<Item> & Entries<Item> & Clearing,
) => (
  <ChoiceField
    label="Mã hàng"
    idOf={({ maHang, id_KeHoachXuatHang }) => `${maHang} ${id_KeHoachXuatHang}`}
    textOf={({ maHang }) => maHang}
    {...field}
  />
);
