import type { Target } from '@/features/warehouse/productInventory/diagram/types';
import type { CartonMauCo } from '@/features/warehouse/productInventory/types';

import { branches, items, orderLines } from '../../company';
import { times } from '../../demo';
import { Refusal } from '../../http';

/** Finished goods that can be in the warehouse, and its locations. */

const AISLES = ['A', 'B', 'C', 'D', 'E'];
const BINS = 8;

export interface Location extends Target {
  day: string;
  /** Capacity in pieces. */
  sucChua: number;
  /** Code on the location's plate. */
  qr_Code: string;
}

/** Each branch has aisles with bins in them. */
export const locations: Location[] = branches.flatMap(({ maCN }, branch) =>
  AISLES.flatMap((aisle, index) =>
    times(BINS, bin => ({
      id: (branch * AISLES.length + index) * BINS + bin,
      maViTri: `TP-${aisle}${bin}`,
      maChiNhanh: maCN,
      day: `Dãy ${aisle}`,
      sucChua: 600,
      qr_Code: `TP-${maCN}-${aisle}${bin}`,
    })),
  ),
);

/** The POs, two for each item. Jackets and dresses hang (`hangTreo`), the others are packed in cartons. */
export const orders = items.flatMap(({ maHang_ID, maHang, tenKhachHang, tenKieuDangSanPham, pos }) =>
  pos.map((po_No, index) => {
    const id = (maHang_ID - 1) * pos.length + index + 1;
    return {
      id,
      po_No,
      maHang,
      maHang_ID,
      tenKhachHang,
      tenKieuDangSanPham,
      id_KeHoachXuatHang: 500 + maHang_ID,
      /** ID of the packing list. */
      id_ListXuat: 100 + id,
      hangTreo: /Áo khoác|Váy/.test(tenKieuDangSanPham),
    };
  }),
);
export type Order = (typeof orders)[number];

/** A unit of goods: a garment on its hanger, or a carton with its contents. */
export interface Goods {
  id: number;
  order: Order;
  contents: CartonMauCo[];
  /** `contents` as JSON, in which format the back end sends them. */
  mauCo: string;
  /** Number of pieces in one unit. */
  pieces: number;
  /** Number of units ordered. */
  keHoach: number;
}

const CARTONS = 60;

const entry = (line: (typeof orderLines)[number], SoLuong_SanPham: number): CartonMauCo => ({
  TenMau_SanPham: line.tenMau,
  TenCo_SanPham: line.tenCo,
  SoLuong_SanPham,
});

/** All ordered goods: hanging ones by colour and size, the others in cartons with two sizes each. */
export const allGoods: Goods[] = orders
  .flatMap(order => {
    const lines = orderLines.filter(({ po_No }) => po_No === order.po_No);
    if (order.hangTreo) {
      return lines.map(line => ({ order, contents: [entry(line, 1)], keHoach: line.soLuong }));
    }
    return times(lines.length / 2, pair => ({
      order,
      contents: lines.slice(pair * 2 - 2, pair * 2).map(line => entry(line, line.soLuong / CARTONS)),
      keHoach: CARTONS,
    }));
  })
  .map((goods, index) => ({
    id: index + 1,
    ...goods,
    mauCo: JSON.stringify(goods.contents),
    pieces: goods.contents.reduce((sum, { SoLuong_SanPham }) => sum + SoLuong_SanPham, 0),
  }));

export const goodsOf = (order: Order) => allGoods.filter(goods => goods.order === order);

/** Finds the goods of a PO that a submitted line refers to. */
export function goodsIn(
  order: Order | undefined,
  line: { mauCo?: string } | { tenMau_SanPham: string; tenCo_SanPham: string },
) {
  const found =
    order &&
    goodsOf(order).find(goods => {
      const { tenMau_SanPham, tenCo_SanPham } = colourAndSize(goods);
      return 'tenMau_SanPham' in line
        ? line.tenMau_SanPham === tenMau_SanPham && line.tenCo_SanPham === tenCo_SanPham
        : line.mauCo === goods.mauCo;
    });
  if (!found) throw new Refusal(404, 'SP_404', 'Không tìm thấy mã hàng');
  return found;
}

/** Colour and size of hanging goods. */
export const colourAndSize = ({ contents: [{ TenMau_SanPham, TenCo_SanPham }] }: Goods) => ({
  tenMau_SanPham: TenMau_SanPham,
  tenCo_SanPham: TenCo_SanPham,
});
