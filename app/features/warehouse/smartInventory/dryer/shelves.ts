import { sumOf } from '@/utils/numbers';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import type { Cell } from './types';

/** Views of a room: the state of its batches, or the fill levels of its places. */
export type View = 'batches' | 'places';

/** Number of pieces on a place. */
export const heldOn = ({ soLuong, tongSoLuongNhap }: Cell) => soLuong ?? tongSoLuongNhap;

/** Name of a place or, if it has none, its number in the room. */
export const placeName = ({ tenViTri, soTT }: Cell) => tenViTri || String(soTT);

/** Name and capacity of a place, from the plan of its room. */
export function namedIn(cells: readonly Cell[], id_ViTri: number) {
  const cell = cells.find(other => other.id_ViTri === id_ViTri);
  return { tenViTri: cell ? placeName(cell) : String(id_ViTri), sucChua: cell?.sucChua };
}

const quantityOf = { batches: ({ tongSoLuongNhap }: Cell) => tongSoLuongNhap, places: heldOn };

/** A shelf with its rows of places. */
export interface Shelf {
  key: string;
  title: string;
  total: number;
  data: Section<Cell>[];
}

/** Groups the places by shelf, in the order of the response, and by row, in the order of their numbers. */
export const shelvesOf = (cells: readonly Cell[], view: View): Shelf[] =>
  sectionsBy(cells, ({ day }) => day.charAt(0)).map(({ key, title, data }) => ({
    key,
    title,
    total: sumOf(data, cell => quantityOf[view](cell)),
    data: sectionsBy(
      [...data].sort((a, b) => a.soTT - b.soTT),
      ({ day }) => day,
      ({ day }) => day.toUpperCase(),
    ),
  }));
