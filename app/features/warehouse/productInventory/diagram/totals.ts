import { sumOf } from '@/utils/numbers';

import { piecesIn } from '../mauCo';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

export const piecesOf = (rows: readonly TrucQuanMauCoItem[]) => sumOf(rows, row => row.soLuong_SanPham);

/** Number of cartons, and of the pieces in all of them. */
export const cartonsOf = (rows: readonly TrucQuanCartonItem[]) => ({
  cartons: sumOf(rows, row => row.soLuong_ConLai),
  pieces: sumOf(rows, row => piecesIn(row.mauCo) * row.soLuong_ConLai),
});
