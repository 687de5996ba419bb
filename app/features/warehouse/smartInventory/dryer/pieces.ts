import { passedLimits, type QuantityRule } from '@/components/quantities/quantities';
import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type { Piece, SentItem } from './types';

/** Pieces of a colour, or of a colour and size; `most` is the maximum quantity. */
export interface Offered extends Piece {
  most: number;
  /** Further figures, for the columns of the table. */
  figures: readonly number[];
}

/** Entered quantities. Their keys come from `keysOf`, so they still fit the pieces after a reload. */
export type Entries = Readonly<Record<string, number>>;

export const hasPieces = (entries: Entries) => Object.values(entries).some(quantity => quantity > 0);

export interface Typed extends Offered {
  nhap: number;
}

const TOO_MANY = 'Số lượng nhập không thể lớn hơn số lượng có sẵn';

export const rule: QuantityRule<Typed> = {
  field: 'nhap',
  whole: true,
  limitsOf: ({ most }) => [{ most, note: TOO_MANY }],
};

/** Old records have the text "null" if there is no size. */
const sizeOf = ({ tenCo_SanPham }: Piece) => (tenCo_SanPham === 'null' ? undefined : tenCo_SanPham);

export function nameOf(piece: Piece): string {
  const size = sizeOf(piece);
  return size ? `${piece.tenMau_SanPham} / ${size}` : piece.tenMau_SanPham;
}

/** Keys of the lines: their names, numbered if several lines have the same name. */
function keysOf(lines: readonly Piece[]): string[] {
  const names = lines.map(nameOf);
  return names.map((name, index) => {
    const before = names.slice(0, index).filter(other => other === name).length;
    return before ? `${name} (${before + 1})` : name;
  });
}

/** Merges lines with the same pieces, which a place can have after two moves, so that they are entered once. */
export const joined = (lines: readonly (Piece & { soLuongNhap: number })[]): Offered[] =>
  sectionsBy(lines, nameOf).map(({ data }) => {
    const most = sumOf(data, ({ soLuongNhap }) => soLuongNhap);
    return { ...data[0], most, figures: [most] };
  });

export function typedOf(offered: readonly Offered[], entries: Entries): Typed[] {
  const keys = keysOf(offered);
  return offered.map((line, index) => ({ ...line, nhap: entries[keys[index]] ?? 0 }));
}

/** Reverses `typedOf`. */
export function entriesOf(lines: readonly Typed[]): Entries {
  const keys = keysOf(lines);
  return Object.fromEntries(lines.map(({ nhap }, index) => [keys[index], nhap]));
}

/** Entries with the maximum quantity of each line. */
export const wholeOf = (offered: readonly Offered[]) =>
  entriesOf(offered.map(line => ({ ...line, nhap: line.most })));

/** Returns the lines with a quantity, and the reason if they can't be sent. */
export function toSend(offered: readonly Offered[], entries: Entries, none: string) {
  const lines = typedOf(offered, entries).filter(({ nhap }) => nhap > 0);
  const tooMany = lines.some(line => passedLimits(line, rule).length > 0);
  return { lines, refusal: lines.length ? (tooMany ? TOO_MANY : undefined) : none };
}

export const itemsOf = (lines: readonly Typed[]): SentItem[] =>
  lines.map(({ tenMau_SanPham, tenCo_SanPham, nhap }) => ({
    TenMau_SanPham: tenMau_SanPham,
    TenCo_SanPham: tenCo_SanPham ?? null,
    SoLuongNhap: String(nhap),
  }));
