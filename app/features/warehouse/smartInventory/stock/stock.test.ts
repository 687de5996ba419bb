import { AppColors } from '@/theme';

import { stockAgeStyle, stockSections } from './stock';
import type { StockItem } from './types';

test('a search keeps item codes that hold it as it was typed, each with all its rows', () => {
  const rows = ['AB-1', 'ab-2', 'XAB', 'AB-1', ''].map((maHang, soCuon) => ({ maHang, soCuon }) as StockItem);
  const found = (search: string) =>
    stockSections(rows, search).map(({ title, data }) => `${title} ${data.map(row => row.soCuon)}`);
  expect(found('AB')).toEqual(['AB-1 0,3', 'XAB 2']);
  expect(found('')).toEqual(['AB-1 0,3', 'ab-2 1', 'XAB 2']);
});

test.each([
  [366, '#ff5732'],
  [365, AppColors.goldAccent],
  [181, AppColors.goldAccent],
  [180, undefined],
])('fabric in stock for %i days', (days, backgroundColor) =>
  expect(stockAgeStyle(days) || {}).toEqual(backgroundColor ? { backgroundColor } : {}),
);
