import type { PieFigure } from '@/components/charts/figure';
import { percentOf, sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import type { LocationStockRow, StockTimeClass } from './types';

const sum = (amounts: number[]) => sumOf(amounts, amount => amount);

/** Chart of the stock by age. */
export function stockTimeFigure(classes: readonly StockTimeClass[]): PieFigure {
  const total = sum(classes.map(({ soLuong }) => soLuong));
  return {
    slices: classes.map(({ ten_StockTime, soLuong, maMau }) => ({
      name: ten_StockTime,
      value: soLuong,
      color: maMau || undefined,
      label: `${toDecimals(percentOf(soLuong, total) ?? 0, 2)}%`,
    })),
  };
}

export function shelfTotals(classes: readonly StockTimeClass[], shelves: readonly LocationStockRow[]) {
  const used = shelves.filter(({ soLuong }) => soLuong > 0).length;
  return {
    used,
    all: shelves.length,
    soLuong: sum(classes.map(({ soLuong }) => soLuong)),
    soLuong_Thung: sum(shelves.map(({ soLuong_Thung }) => soLuong_Thung)),
    percent: percentOf(used, shelves.length) ?? 0,
  };
}
