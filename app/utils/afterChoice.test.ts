import { afterChoice, type Dependents } from './afterChoice';

interface Filter {
  chiNhanh?: number;
  boPhan?: number;
  maHang?: string;
  search?: string;
}

const dependents: Dependents<Filter> = { chiNhanh: ['boPhan'], boPhan: ['maHang'] };
const held: Filter = { chiNhanh: 1, boPhan: 11, maHang: 'AK-01', search: 'áo' };

test.each<[string, Partial<Filter>, Filter]>([
  ['another branch', { chiNhanh: 2 }, { chiNhanh: 2, search: 'áo' }],
  [
    'another branch with its department',
    { chiNhanh: 2, boPhan: 21 },
    { chiNhanh: 2, boPhan: 21, search: 'áo' },
  ],
  ['the same branch', { chiNhanh: 1 }, held],
  ['another department', { boPhan: 12 }, { chiNhanh: 1, boPhan: 12, search: 'áo' }],
  ['another search', { search: '' }, { ...held, search: '' }],
])('%s empties what belonged to the former choice alone', (_, chosen, next) =>
  expect(afterChoice(held, chosen, dependents)).toEqual(next),
);
