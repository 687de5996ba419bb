/*
 * A `ChoiceField` for any kind of item that has a `maHang`, which serves both as identity and as
 * shown text.
 */
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Told } from '@/utils/common';

interface Props<Item> {
  items: Told<Item>;
  value: Item | undefined;
  onChange: (item: Item) => void;
}

/** Chooses an item by its code. */
export const MaHangField = <Item extends { maHang: string }>(field: Props<Item>) => (
  <ChoiceField label="Mã hàng" idOf={({ maHang }) => maHang} textOf={({ maHang }) => maHang} {...field} />
);
