import { shared } from '../../area';
import { branches, type Person } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { shipmentsOf } from '../../quality/shipments';
import { part, records } from '../../records';
import { allGoods, type Goods, goodsOf, type Location, locations, type Order, orders } from './goods';

/** The stock of finished goods. All imports, moves and shipments change these records. */

/** Goods at a location; `left` returns how many are still there. */
export interface Shelved {
  goods: Goods;
  location: Location;
  daNhap: number;
  daXuat: number;
  /** Day on which the first of them arrived. */
  since: string;
}

/** A line of an import or an export. */
export interface Moved {
  id: number;
  goods: Goods;
  location: Location;
  /** Number of pieces for hanging goods, otherwise of cartons. */
  soLuong: number;
}

interface Document {
  maCN: string;
  order: Order;
  lines: Moved[];
}

export interface Import extends Document {
  id_NhapKho: number;
  ngay_NhapKho: string;
  /** 0 waiting for confirmation, 4 confirmed and in stock, 3 deleted. */
  trangThai: number;
  ten_LoaiNhapKho: string;
}

export const LoaiXuatKho = { shipped: 1, converted: 2 };
const namesOfExports: Record<number, string> = { 1: 'Xuất hàng', 2: 'Xuất chuyển PO' };

export interface Export extends Document {
  id_XuatKho: number;
  ngayXuat: string;
  id_LoaiXuatKho: number;
  ten_LoaiXuatKho: string;
  /** ID of the import into the other PO; only set if the goods were moved to another one. */
  id_NhapKho?: number;
}

export const left = ({ daNhap, daXuat }: Shelved) => daNhap - daXuat;
export const piecesOf = (lines: Pick<Moved, 'goods' | 'soLuong'>[]) =>
  lines.reduce((sum, { goods, soLuong }) => sum + goods.pieces * soLuong, 0);

export const piecesLeft = (held: Shelved[]) =>
  piecesOf(held.map(it => ({ goods: it.goods, soLuong: left(it) })));

/** Locations of lines, as a text for the lists of documents. */
export const placesOf = (lines: Pick<Moved, 'location'>[]) =>
  [...new Set(lines.map(({ location }) => location.maViTri))].join(', ');

export const locationsOf = (maCN: unknown) => locations.filter(({ maChiNhanh }) => maChiNhanh === maCN);

/** Locations of a branch, with the fields for pickers. */
export const offeredLocations = (branch: unknown) =>
  locationsOf(branch).map(held => part(held, 'id', 'maViTri'));

/** Returns the requested branch, or the user's own if none is chosen. */
export const branchOf = (asked: string | undefined, user: Person) =>
  branches.find(({ maCN }) => maCN === asked)?.maCN ?? user.maChiNhanh!;

const IMPORTS = 400;

/**
 * Generates an import. Each PO has one a day, mostly in the first branch; some recent ones aren't confirmed
 * yet.
 */
function sampleImport(number: number): Import {
  const daysAgo = Math.floor((IMPORTS - number) / orders.length);
  const { maCN } = pick(branches, Math.max(0, (daysAgo % 10) - 6));
  const order = pick(orders, number);
  const location = pick(locationsOf(maCN), Math.floor(order.id * 2.4) + (daysAgo % 3));
  const goods = goodsOf(order);
  return {
    id_NhapKho: number,
    maCN,
    order,
    ngay_NhapKho: day(-daysAgo),
    trangThai: daysAgo < 4 && number % 3 ? 0 : 4,
    ten_LoaiNhapKho: 'Nhập sản xuất',
    lines: [0, 3].map((index, line) => ({
      id: number * 10 + line,
      goods: pick(goods, daysAgo + index),
      location,
      soLuong: order.hangTreo ? 12 + 6 * (number % 4) : 2 + (number % 3),
    })),
  };
}

export const stockOf = shared(accounts => {
  const shelved: Shelved[] = [];
  /** Imports, newest first. */
  const imports = records(
    times(IMPORTS, number => sampleImport(IMPORTS + 1 - number)),
    'id_NhapKho',
    'NK_404',
    'Không tìm thấy phiếu nhập kho',
  );
  const exports = records<Export>([], 'id_XuatKho', 'XK_404', 'Không tìm thấy phiếu xuất kho');

  const at = (goods: Goods, location: Location) =>
    shelved.find(held => held.goods === goods && held.location === location);

  /** Returns the goods at a location; refused if there aren't enough. */
  function enough({ goods, location, soLuong }: Omit<Moved, 'id'>): Shelved {
    const held = at(goods, location);
    if (!held || !(soLuong >= 0) || soLuong > left(held)) {
      throw new Refusal(409, 'TP_409', `Vị trí ${location.maViTri} chỉ còn ${held ? left(held) : 0}`);
    }
    return held;
  }

  const goods = records(allGoods, 'id', 'SP_404', 'Không tìm thấy mã hàng');

  const stock = {
    orders: records(orders, 'id', 'PO_404', 'Không tìm thấy PO'),
    goods,
    locations: records(locations, 'id', 'VT_404', 'Không tìm thấy vị trí'),
    imports,
    exports,
    /** Goods in stock, in one branch or in all. */
    shelved: (maCN?: string) =>
      shelved.filter(held => left(held) > 0 && (!maCN || held.location.maChiNhanh === maCN)),
    /** Quantity imported so far, whether confirmed or not; `besides` is left out. */
    imported: (goods: Goods, besides?: Import) =>
      imports.all
        .filter(held => held !== besides && held.trangThai !== 3)
        .flatMap(({ lines }) => lines)
        .reduce((sum, line) => sum + (line.goods === goods ? line.soLuong : 0), 0),

    /** Adds goods to their locations, as a confirmed import does. */
    put(lines: Omit<Moved, 'id'>[], since = day(0)) {
      for (const { goods, location, soLuong } of lines) {
        const held = at(goods, location);
        if (held) held.daNhap += soLuong;
        else shelved.push({ goods, location, daNhap: soLuong, daXuat: 0, since });
      }
    },
    /** Reverts an import; refused if some of the goods have left their location. */
    takeBack(lines: Omit<Moved, 'id'>[]) {
      lines.forEach(enough);
      for (const line of lines) enough(line).daNhap -= line.soLuong;
    },
    move(lines: Omit<Moved, 'id'>[], to: Location) {
      stock.takeBack(lines);
      stock.put(lines.map(line => ({ ...line, location: to })));
    },
    /** Removes goods from stock and records the export. */
    ship(
      { lines, ...about }: Omit<Document, 'lines'> & { lines: Omit<Moved, 'id'>[]; id_NhapKho?: number },
      id_LoaiXuatKho = LoaiXuatKho.shipped,
      ngayXuat = day(0),
    ): Export {
      lines.forEach(enough);
      for (const line of lines) enough(line).daXuat += line.soLuong;
      const id_XuatKho = exports.newId();
      const shipped = {
        ...about,
        id_XuatKho,
        ngayXuat,
        id_LoaiXuatKho,
        ten_LoaiXuatKho: namesOfExports[id_LoaiXuatKho],
        lines: lines.map((line, index) => ({ ...line, id: id_XuatKho * 10 + index })),
      };
      exports.all.unshift(shipped);
      return shipped;
    },
    /** Cancels an export and returns the goods to their locations. */
    giveBack(id_XuatKho: unknown) {
      const { lines } = exports.remove(id_XuatKho);
      for (const { goods, location, soLuong } of lines) at(goods, location)!.daXuat -= soLuong;
    },
  };

  const confirmed = imports.all.filter(({ trangThai }) => trangThai === 4).reverse();
  for (const { lines, ngay_NhapKho } of confirmed) stock.put(lines, ngay_NhapKho);
  // Half of the goods that were in stock at the time left with the first shipments that had passed inspection.
  const { of, isReleased } = shipmentsOf(accounts);
  for (const { lines, ngay_NhapKho, maCN, order } of confirmed) {
    const [{ lanXuat, ngayXuatHang }] = of(order.po_No);
    if (ngay_NhapKho > ngayXuatHang || !isReleased(order.po_No, lanXuat)) continue;
    const half = lines.map(line => ({ ...line, soLuong: Math.floor(line.soLuong / 2) }));
    stock.ship({ maCN, order, lines: half }, LoaiXuatKho.shipped, ngayXuatHang);
  }
  return stock;
});
