import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type { CapItem, GioPhoiKienItem } from './types';

/** Rules for the quantities that are issued from each basket. */

/** Quantity of an item that is issued from one basket. Without a basket, its IDs are 0. */
export interface CapBTPItem {
  id_GioPhoiKien: number;
  id_ThuTuTrai: number;
  maQuyCach_VatTu: number;
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong: number;
}

type Parts = Pick<GioPhoiKienItem, 'maQuyCach_VatTu' | 'tenMau_SanPham' | 'tenCo_SanPham'>;

const areOf = (item: CapItem) => (parts: Parts) =>
  parts.maQuyCach_VatTu === item.maQuyCach_VatTuGop &&
  parts.tenMau_SanPham === item.tenMau_SanPham &&
  parts.tenCo_SanPham === item.tenCo_SanPham;

/** Whether two rows are the same parts: a colour and size can be picked twice. */
export const sameItem = (item: CapItem, other: CapItem) =>
  areOf(item)({ ...other, maQuyCach_VatTu: other.maQuyCach_VatTuGop });

const isFrom = (basket: GioPhoiKienItem) => (entry: CapBTPItem) =>
  entry.id_GioPhoiKien === basket.id_GioPhoiKien &&
  entry.id_ThuTuTrai === basket.id_ThuTuTrai &&
  entry.maQuyCach_VatTu === basket.maQuyCach_VatTu &&
  entry.tenMau_SanPham === basket.tenMau_SanPham &&
  entry.tenCo_SanPham === basket.tenCo_SanPham;

export const totalOf = (entries: CapBTPItem[]) => sumOf(entries, ({ soLuong }) => soLuong);
export const totalOfItem = (entries: CapBTPItem[], item: CapItem) => totalOf(entries.filter(areOf(item)));
/** Distinct colours and sizes of the entries. */
export const sizesOf = (entries: CapBTPItem[]) =>
  sectionsBy(entries, ({ tenMau_SanPham, tenCo_SanPham }) => `${tenMau_SanPham} ${tenCo_SanPham}`).map(
    ({ data: [{ tenMau_SanPham, tenCo_SanPham }] }) => ({ tenMau_SanPham, tenCo_SanPham }),
  );
export const quantityFrom = (entries: CapBTPItem[], basket: GioPhoiKienItem) =>
  entries.find(isFrom(basket))?.soLuong ?? 0;

/** Placeholder for an item that is issued without baskets. */
export const noBasket = (item: CapItem): GioPhoiKienItem => ({
  id_GioPhoiKien: 0,
  soGio: '',
  viTri: '',
  id_ThuTuTrai: 0,
  soLuong_SanPham: 0,
  maQuyCach_VatTu: item.maQuyCach_VatTuGop,
  tenMau_SanPham: item.tenMau_SanPham,
  tenCo_SanPham: item.tenCo_SanPham,
  soLuong_DaCap: item.soLuong_DaCap,
  isKhongPhoiKien: true,
});

/** Baskets that are gone, but from which the user has entered a quantity: without a row it couldn't be lowered. */
export const removedBaskets = (
  entries: CapBTPItem[],
  item: CapItem,
  baskets: readonly GioPhoiKienItem[],
): GioPhoiKienItem[] =>
  entries
    .filter(areOf(item))
    .filter(entry => entry.soLuong > 0 && !baskets.some(basket => isFrom(basket)(entry)))
    .map(({ soLuong: _, ...entry }) => ({
      ...noBasket(item),
      ...entry,
      soGio: 'đã bị xóa',
      soLuong_DaCap: 0,
      isKhongPhoiKien: false,
    }));

const leftIn = ({ isKhongPhoiKien, soLuong_SanPham, soLuong_DaCap }: GioPhoiKienItem) =>
  isKhongPhoiKien ? Infinity : soLuong_SanPham - soLuong_DaCap;

/** Maximum quantity from a basket: what it still holds, but no more than the plan and the other baskets leave. */
export function mostFrom(entries: CapBTPItem[], item: CapItem, basket: GioPhoiKienItem): number {
  const others = totalOfItem(entries, item) - quantityFrom(entries, basket);
  const ofPlan = (item.soLuong_KeHoach ?? Infinity) - item.soLuong_DaCap - others;
  return Math.max(0, Math.min(ofPlan, leftIn(basket)));
}

/** Whether the entries exceed the plan, as colleagues may have issued some of the item meanwhile. */
export const isOverPlan = (entries: CapBTPItem[], item: CapItem) =>
  totalOfItem(entries, item) > 0 &&
  item.soLuong_DaCap + totalOfItem(entries, item) > (item.soLuong_KeHoach ?? Infinity);

/** Sets the quantity from a basket, whatever it is: `validateEntries` checks it when it is sent. */
export function withQuantity(entries: CapBTPItem[], basket: GioPhoiKienItem, soLuong: number): CapBTPItem[] {
  const { id_GioPhoiKien, id_ThuTuTrai, maQuyCach_VatTu, tenMau_SanPham, tenCo_SanPham } = basket;
  const entry = { id_GioPhoiKien, id_ThuTuTrai, maQuyCach_VatTu, tenMau_SanPham, tenCo_SanPham, soLuong };
  const isHere = isFrom(basket);
  return entries.some(isHere) ? entries.map(other => (isHere(other) ? entry : other)) : [...entries, entry];
}

/** Returns which entry exceeds its basket or the plan, as far as these have been loaded. */
export function validateEntries(
  entries: CapBTPItem[],
  items: readonly CapItem[],
  baskets: readonly GioPhoiKienItem[],
): string | undefined {
  for (const basket of baskets) {
    const left = leftIn(basket);
    if (quantityFrom(entries, basket) > left)
      return `${basket.tenMau_SanPham}, cỡ ${basket.tenCo_SanPham}: giỏ ${basket.soGio} chỉ còn ${left} sản phẩm`;
  }
  const over = items.find(item => isOverPlan(entries, item));
  return over && `${over.tenMau_SanPham}, cỡ ${over.tenCo_SanPham}: số lượng cấp vượt kế hoạch`;
}

/** Updates the items after the day's issue of one was withdrawn; `soLuong_CapNgay` is what stays issued. */
export const withdrawn = (items: CapItem[], taken: CapItem, soLuong_CapNgay: number) =>
  items.map(item =>
    sameItem(item, taken)
      ? {
          ...item,
          soLuong_DaCap: item.soLuong_DaCap - (item.soLuong_CapNgay - soLuong_CapNgay),
          soLuong_CapNgay,
        }
      : item,
  );
