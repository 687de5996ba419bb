/*
 * Adds up the goods in the given rows, as pieces or as cartons with their contents. For example, 3
 * cartons of 20 pieces and 2 of 10 give 5 cartons and 80 pieces.
 */
import { checkAnd_GetNumber } from '@/utils/numbers';

import { piecesIn } from '../mauCo';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

/**
 * Starts from 0, which is also the result for no rows.
 */
const sum = <T>(rows: T[], countOf: (row: T) => unknown) =>
  rows.reduce((total, row) => total + checkAnd_GetNumber(countOf(row)), 0);

export const piecesOf = (rows: TrucQuanMauCoItem[]) => sum(rows, row => row.soLuong_SanPham);

/** Cartons, and the pieces in all of them. */
export const cartonsOf = (rows: TrucQuanCartonItem[]) => ({
  cartons: sum(rows, row => row.soLuong_ConLai),
  pieces: sum(rows, row => piecesIn(row.mauCo) * checkAnd_GetNumber(row.soLuong_ConLai)),
});
