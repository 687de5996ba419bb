import { piecesIn } from '../mauCo';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

const sum = <T>(rows: readonly T[], countOf: (row: T) => number) =>
  rows.reduce((total, row) => total + countOf(row), 0);

export const piecesOf = (rows: readonly TrucQuanMauCoItem[]) => sum(rows, row => row.soLuong_SanPham);

/** Number of cartons, and of the pieces in all of them. */
export const cartonsOf = (rows: readonly TrucQuanCartonItem[]) => ({
  cartons: sum(rows, row => row.soLuong_ConLai),
  pieces: sum(rows, row => piecesIn(row.mauCo) * row.soLuong_ConLai),
});
