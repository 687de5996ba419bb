import { type Section, sectionsBy } from '@/utils/sectionsBy';

import type { Cell } from './types';

/** What a room is looked at for: its batches and how far they are, or how full its places are. */
export type View = 'batches' | 'places';

/** How much stands on a place. */
export const heldOn = ({ soLuong, tongSoLuongNhap }: Cell) => soLuong ?? tongSoLuongNhap;

/** In its room, where it has no name. */
export const placeName = ({ tenViTri, soTT }: Cell) => tenViTri || String(soTT);

/** What the plan of its room tells of a place. */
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

/** Shelves stand in the order in which they come, their rows by the places' numbers. */
export const shelvesOf = (cells: readonly Cell[], view: View): Shelf[] =>
  sectionsBy(cells, ({ day }) => day.charAt(0)).map(({ key, title, data }) => ({
    key,
    title,
    total: data.reduce((sum, cell) => sum + quantityOf[view](cell), 0),
    data: sectionsBy(
      [...data].sort((a, b) => a.soTT - b.soTT),
      ({ day }) => day,
      ({ day }) => day.toUpperCase(),
    ),
  }));
