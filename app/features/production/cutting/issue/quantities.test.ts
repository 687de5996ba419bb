import {
  mostFrom,
  noBasket,
  quantityFrom,
  removedBaskets,
  totalOfItem,
  validateEntries,
  withdrawn,
  withQuantity,
} from './quantities';
import { type CapItem, capItem, type GioPhoiKienItem, gioPhoiKienItem } from './types';

const item: CapItem = { ...capItem, maQuyCach_VatTuGop: 7, soLuong_KeHoach: 100, soLuong_DaCap: 90 };
const basket = (id_GioPhoiKien: number, fields: Partial<GioPhoiKienItem>): GioPhoiKienItem => ({
  ...gioPhoiKienItem,
  maQuyCach_VatTu: 7,
  id_GioPhoiKien,
  id_ThuTuTrai: 1,
  ...fields,
});
const used = basket(1, { soLuong_SanPham: 10, soLuong_DaCap: 8 });
const full = basket(2, { soLuong_SanPham: 50 });
const five = withQuantity([], full, 5);

test.each<[string, GioPhoiKienItem, number, number, string | undefined]>([
  // The 5 entered before don't count against the new quantity, as it replaces them.
  ['all that the plan leaves', full, 10, 10, undefined],
  ['more than the plan leaves', full, 11, 10, ', cỡ : số lượng cấp vượt kế hoạch'],
  ['all that a basket still holds', used, 2, 2, undefined],
  ['more than a basket still holds', used, 3, 2, ', cỡ : giỏ  chỉ còn 2 sản phẩm'],
  ['without baskets, as much as the plan leaves', noBasket(item), 5, 5, undefined],
])('keeps what is typed, and refuses to send too much: %s', (_, from, quantity, most, refusal) => {
  const entries = withQuantity(five, from, quantity);
  expect(entries.at(-1)?.soLuong).toBe(quantity);
  expect(mostFrom(entries, item, from)).toBe(most);
  expect(validateEntries(entries, [item], [used, full])).toBe(refusal);
});

test('a quantity from a basket that a colleague has removed can still be lowered', () => {
  const [removed] = removedBaskets(five, item, [used]);
  expect(removedBaskets(five, item, [full])).toEqual([]);
  expect(quantityFrom(five, removed)).toBe(5);
  expect(mostFrom(five, item, removed)).toBe(0);
  expect(totalOfItem(withQuantity(five, removed, 0), item)).toBe(0);
});

test('an item without a plan has no limit but its baskets', () => {
  const unplanned = { ...item, soLuong_KeHoach: undefined };
  expect(validateEntries(withQuantity([], full, 50), [unplanned], [full])).toBeUndefined();
  expect(validateEntries(withQuantity([], full, 51), [unplanned], [full])).toContain('chỉ còn 50');
});

test('subtracts a withdrawn quantity only from the item it was issued for', () => {
  const other = { ...item, tenCo_SanPham: 'M' };
  const issued = [{ ...item, soLuong_DaCap: 95, soLuong_CapNgay: 5 }, other];
  expect(withdrawn(issued, issued[0], 2)).toEqual([
    { ...item, soLuong_DaCap: 92, soLuong_CapNgay: 2 },
    other,
  ]);
});
