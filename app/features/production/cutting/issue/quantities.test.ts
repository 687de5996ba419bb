import {
  mostFrom,
  noBasket,
  quantityFrom,
  removedBaskets,
  totalOfItem,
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
const five = withQuantity([], item, full, 5);

test.each<[string, GioPhoiKienItem, number, number]>([
  ['more than a basket still holds', used, 3, 5],
  ['all that it still holds', used, 2, 7],
  ['less than nothing', full, -1, 5],
  ['half a garment', full, 2.5, 5],
  // The 5 entered before don't count against the new quantity, as it replaces them.
  ['all that the plan leaves', full, 10, 10],
  ['more than the plan leaves', full, 11, 5],
  ['nothing any more', full, 0, 0],
  ['without baskets, as much as the plan leaves', noBasket(item), 5, 10],
  ['without baskets, more than that', noBasket(item), 6, 5],
])('%s', (_, from, quantity, total) =>
  expect(totalOfItem(withQuantity(five, item, from, quantity), item)).toBe(total),
);

test('a quantity from a basket that a colleague has removed can still be lowered', () => {
  const [removed] = removedBaskets(five, item, [used]);
  expect(removedBaskets(five, item, [full])).toEqual([]);
  expect(quantityFrom(five, removed)).toBe(5);
  expect(mostFrom(five, item, removed)).toBe(0);
  expect(totalOfItem(withQuantity(five, item, removed, 0), item)).toBe(0);
});

test('an item without a plan has no limit but its baskets', () =>
  expect(withQuantity([], { ...item, soLuong_KeHoach: undefined }, full, 50)).toHaveLength(1));

test('what is taken back counts for its parts alone', () => {
  const other = { ...item, tenCo_SanPham: 'M' };
  const issued = [{ ...item, soLuong_DaCap: 95, soLuong_CapNgay: 5 }, other];
  expect(withdrawn(issued, issued[0], 2)).toEqual([
    { ...item, soLuong_DaCap: 92, soLuong_CapNgay: 2 },
    other,
  ]);
});
