/*
 * Builds a lookup that tells, for one combination of `maHang`, `tenMau` and `tenCo`, how much is
 * ordered, in stock and sewn. Stock is added up once, and `ofKind` then combines it with the order
 * lines and the inspections.
 */
import { shared } from '../area';
import { orderLines } from '../company';
import { sewn as onLines } from '../quality/catalogue';
import { inspections } from '../quality/inspections';
import { stockOf } from '../warehouse/productInventory/stock';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Progress of the orders: how much is ordered, sewn, and in the warehouse. */
export const outputOf = shared(accounts => {
  const { goods, imported } = stockOf(accounts);
  const { noted } = inspections(accounts);
  const packed = new Map<string, number>();
  for (const one of goods.all)
    for (const { TenMau_SanPham, TenCo_SanPham, SoLuong_SanPham } of one.contents) {
      // This key must be joined from the same fields in the same order as in `ofKind`, or the
      // stock lookup falls back to 0.
      const key = [one.order.maHang, TenMau_SanPham, TenCo_SanPham].join();
      packed.set(key, (packed.get(key) ?? 0) + imported(one) * SoLuong_SanPham);
    }

  const ofKind = (maHang: string, tenMau: string, tenCo: string) => {
    const asked = orderLines.filter(
      line => line.maHang === maHang && line.tenMau === tenMau && line.tenCo === tenCo,
    );
    const ordered = sum(asked.map(({ soLuong }) => soLuong));
    const inStock = packed.get([maHang, tenMau, tenCo].join()) ?? 0;
    const passed = noted.filter(
      look =>
        [look.outcome === 'passed', look.loaiKiem === 1, look.tenMau === tenMau, look.tenCo === tenCo].every(
          Boolean,
        ) && onLines.find(({ id }) => id === look.danChuyenID)?.item.maHang === maHang,
    );
    // Assumes 40% of what is not yet in stock is already sewn: 1000 ordered with 300 in stock
    // gives 300 + 280 = 580. Passed inspections are added on top.
    const before = inStock + Math.round((ordered - inStock) * 0.4);
    return { ordered, inStock, sewn: before + sum(passed.map(({ soLuong }) => soLuong)) };
  };
  return { ofKind };
});
