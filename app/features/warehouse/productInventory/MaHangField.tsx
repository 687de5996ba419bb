import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';

interface Props<Item> {
  value: Item | undefined;
  onChange: (item: Item) => void;
}

/** Chooses an item by its code. */
export const MaHangField = <Item extends { maHang: string }>(field: Props<Item> & Entries<Item>) => (
  <ChoiceField label="Mã hàng" idOf={({ maHang }) => maHang} textOf={({ maHang }) => maHang} {...field} />
);
