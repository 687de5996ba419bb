/*
 * Builds the demo data of the drying rooms: rooms, their places, the products that can be dried,
 * and a store of batches whose lines lie at places. `dryingRooms` keeps the changing state, so
 * each call starts with new batches. A product's orders give the planned quantity, a fixed share
 * of it is ready, and the lines of the batches tell how much of that has been dried. `add` and
 * `move` change the same batch records that `toDry` and `on` read, so their results show at the
 * next call.
 */
import type { SentItem } from '@/features/warehouse/smartInventory/dryer/types';

import { branches, items, orderLines } from '../../../company';
import { times } from '../../../demo';
import { Refusal } from '../../../http';
import { records } from '../../../records';

const HOUR = 3_600_000;
export const STANDARD_HUMIDITY = 12;
const CAPACITY = 300;

/**
 * The first branch gets two rooms and each other branch one. The id combines both numbers: the
 * first branch has rooms 1 and 2, the second has room 11.
 */
export const rooms = branches.flatMap(({ maCN, tenCN }, branch) =>
  times(branch ? 1 : 2, number => ({
    id_PhongSay: 10 * branch + number,
    tenPhongSay: `Phòng sấy ${number} - ${tenCN.replace('Xưởng may ', '')}`,
    maChiNhanh: maCN,
  })),
);

/** Three shelves with two rows of three places each. */
export const places = rooms.flatMap(({ id_PhongSay }) =>
  times(18, soTT => {
    // Letter is the shelf, digit the row. Place 8: floor(7 / 6) = 1 gives B, floor(7 / 3) % 2 = 0
    // gives row 1, and 7 % 3 = 1 gives the second place, so its name is B1-2.
    const day = `${'ABC'[Math.floor((soTT - 1) / 6)]}${1 + (Math.floor((soTT - 1) / 3) % 2)}`;
    return {
      id_ViTri: 100 * id_PhongSay + soTT,
      id_PhongSay,
      soTT,
      day,
      sucChua: CAPACITY,
      tenViTri: `${day}-${1 + ((soTT - 1) % 3)}`,
    };
  }),
);
type Place = (typeof places)[number];

/**
 * One product per order number of an item. The ids stay distinct as long as no item has more than
 * ten order numbers.
 */
export const products = items.flatMap(({ maHang_ID, maHang, pos }) =>
  pos.map((pO, index) => ({ id_DanChuyen: 10 * maHang_ID + index, maHang, pO })),
);
type Product = (typeof products)[number];

/**
 * What tells pieces apart within a product. An undefined size means that they are counted by
 * colour alone.
 */
interface Pieces {
  tenMau_SanPham: string;
  tenCo_SanPham: string | undefined;
}

export interface Line extends Pieces {
  id_LoSayChiTiet: number;
  id_ViTri: number;
  /**
   * Pieces that came in on this line. `move` lowers it at the old place and adds the same number
   * at the new one, so the sum over a batch stays equal.
   */
  nhap: number;
  xuat: number;
  /** Number of pieces still here that have passed. */
  dat: number;
}

export interface Batch extends Product {
  id_LoSay: number;
  start: number;
  end: number;
  tonTai: number;
  /**
   * Stays undefined until the humidity is measured; `resultOf` takes that as not yet checked.
   */
  doAmThucTe?: number;
  lines: Line[];
}

export const left = ({ nhap, xuat }: Line) => nhap - xuat;
export const sumOf = <T>(rows: readonly T[], of: (row: T) => number) =>
  rows.reduce((sum, row) => sum + of(row), 0);
/**
 * Two missing sizes are equal, but a missing size does not match a named one.
 */
export const isSame = (a: Pieces, b: Pieces) =>
  a.tenMau_SanPham === b.tenMau_SanPham && (a.tenCo_SanPham ?? '') === (b.tenCo_SanPham ?? '');

/** Result of a batch: null before the check, 0 if nothing has passed, otherwise 1. */
export const resultOf = ({ doAmThucTe, lines }: Batch) =>
  doAmThucTe === undefined ? null : lines.some(({ dat }) => dat > 0) ? 1 : 0;

/** Pieces of a product that have to be dried, by colour or by colour and size. */
export function finished({ maHang, pO }: Product, bySize: boolean) {
  const all: (Pieces & { soLuong: number })[] = [];
  for (const { maHang: item, po_No, tenMau, tenCo, soLuong } of orderLines) {
    if (item !== maHang || po_No !== pO) continue;
    const pieces = { tenMau_SanPham: tenMau, tenCo_SanPham: bySize ? tenCo : undefined };
    const held = all.find(other => isSame(other, pieces));
    // Adds to the entry made here, not to the order line. By colour, 100 pieces in S and 150 in M
    // of one colour become a single entry of 250 without a size.
    if (held) held.soLuong += soLuong;
    else all.push({ ...pieces, soLuong });
  }
  return all;
}

export const piecesOf = ({ TenMau_SanPham, TenCo_SanPham }: SentItem): Pieces => ({
  tenMau_SanPham: TenMau_SanPham,
  tenCo_SanPham: TenCo_SanPham ?? undefined,
});

/**
 * The place is a number within a room, the product an index, and both times are in hours. Without
 * `passed` the batch has no humidity yet. The first seed started 1.5 hours ago and runs for 4, so
 * it ends in 2.5 hours; the second ended an hour ago and still waits for its check.
 */
type Seed = [place: number, product: number, startedAgo: number, hours: number, passed?: boolean];
const seeds: Seed[] = [
  [1, 0, 1.5, 4],
  [2, 3, 5, 4],
  [4, 5, 7, 5, false],
  [7, 2, 8, 6, true],
  [9, 8, 0.2, 6],
  [13, 6, 26, 8],
];

/** The drying rooms and their batches. */
export function dryingRooms() {
  // Shared by the seeds, `add` and `move`, so a line id is not used twice within one call of
  // `dryingRooms`.
  let lastLine = 0;
  const newLine = (id_ViTri: number, pieces: Pieces, nhap: number): Line => ({
    id_LoSayChiTiet: ++lastLine,
    id_ViTri,
    nhap,
    xuat: 0,
    dat: 0,
    ...pieces,
  });
  const invented = rooms.flatMap(({ id_PhongSay }, room) =>
    seeds.map(([place, at, startedAgo, hours, passed], number): Batch => {
      // Shifts the product by the room, so that one seed gives neighbouring rooms different
      // products; the remainder keeps the index within the list.
      const product = products[(at + room) % products.length];
      const start = Date.now() - startedAgo * HOUR;
      const lines = finished(product, number % 2 === 1)
        .slice(0, 3)
        .map((pieces, at) => {
          // Takes the ordered quantity out, since `newLine` spreads the pieces and would copy it
          // into the line.
          const { soLuong: _, ...named } = pieces;
          // Gives 40 to 70 pieces. The third line of the second seed has at = 2 and number = 1, so
          // 40 + 10 * 3 = 70.
          const line = newLine(100 * id_PhongSay + place, named, 40 + 10 * ((at + number) % 4));
          return { ...line, dat: passed ? line.nhap : 0 };
        });
      return {
        id_LoSay: 10 * room + number + 1,
        ...product,
        start,
        end: start + hours * HOUR,
        tonTai: 1,
        lines,
        doAmThucTe: passed === undefined ? undefined : passed ? 11.4 : 15.2,
      };
    }),
  );
  const batches = records(invented, 'id_LoSay', 'DR_404', 'Không tìm thấy lô sấy');

  // Counts what came in, not what is left, so pieces that have gone out again still count as
  // dried. Without a size, all lines of the colour are added up, whether or not they name a size.
  const driedOf = (product: Product, pieces: Pieces) =>
    sumOf(
      batches.all.filter(({ id_DanChuyen }) => id_DanChuyen === product.id_DanChuyen),
      ({ lines }) =>
        sumOf(
          lines.filter(line =>
            pieces.tenCo_SanPham ? isSame(line, pieces) : line.tenMau_SanPham === pieces.tenMau_SanPham,
          ),
          ({ nhap }) => nhap,
        ),
    );
  const toDry = (product: Product, bySize: boolean) =>
    finished(product, bySize).map(({ soLuong, ...pieces }) => ({
      ...pieces,
      soLuong_KeHoach: soLuong,
      // The lines have only sewn a part of the order so far.
      soLuong_RC: Math.round(soLuong * 0.4),
      soLuong_DaSay: driedOf(product, pieces),
    }));

  /** Batches at a place, each with its lines there. */
  const on = ({ id_ViTri }: Place) =>
    batches.all.flatMap(batch => {
      // Lines with nothing left drop out, and a batch without other lines here is left out too.
      // The lines are the batch's own objects, not copies.
      const lines = batch.lines.filter(line => line.id_ViTri === id_ViTri && left(line) > 0);
      return lines.length ? [{ batch, lines }] : [];
    });

  return {
    batches,
    toDry,
    on,
    add(id_ViTri: number, id_DanChuyen: number, start: number, end: number, entered: SentItem[]) {
      const product = products.find(other => other.id_DanChuyen === id_DanChuyen);
      if (!product || !entered.length) throw new Refusal(400, 'DR_400', 'Lô sấy không có hàng');
      // Checks all items before the first line is made, so a refusal leaves the batches and the
      // line ids as they were.
      for (const item of entered) {
        const pieces = piecesOf(item);
        const found = toDry(product, Boolean(pieces.tenCo_SanPham)).find(line => isSame(line, pieces));
        // Compares with what is ready and not yet dried: of 200 ordered pieces 80 are ready, and
        // if 50 have been dried, 30 can still enter.
        if (!found || Number(item.SoLuongNhap) > found.soLuong_RC - found.soLuong_DaSay) {
          throw new Refusal(400, 'DR_01', `${pieces.tenMau_SanPham}: không còn đủ hàng chờ sấy`);
        }
      }
      const lines = entered.map(item => newLine(id_ViTri, piecesOf(item), Number(item.SoLuongNhap)));
      const id_LoSay = batches.newId();
      batches.all.push({ id_LoSay, ...product, start, end, tonTai: 1, lines });
      return id_LoSay;
    },
    /** Moves pieces to another place; they stay in their batch. */
    move(batch: Batch, target: Place, pieces: Pieces, count: number) {
      let rest = count;
      // Walks through a copy, because the loop adds the new lines to `batch.lines`.
      for (const line of [...batch.lines]) {
        if (!isSame(line, pieces) || line.id_ViTri === target.id_ViTri) continue;
        // Takes from one matching line after the other. To move 50 from lines with 30 and 40 left,
        // it takes 30 and then 20, which makes two new lines. Once `rest` is 0, nothing more is
        // taken.
        const taken = Math.min(rest, left(line));
        if (!taken) continue;
        rest -= taken;
        // Passed pieces go first: if 20 are taken from a line with 15 passed, the new line gets
        // all 15 and the old one keeps none.
        const passed = Math.min(taken, line.dat);
        line.nhap -= taken;
        line.dat -= passed;
        batch.lines.push({ ...newLine(target.id_ViTri, pieces, taken), dat: passed });
      }
      if (rest) throw new Refusal(400, 'DR_02', 'Lô sấy không còn đủ hàng để chuyển');
    },
  };
}
