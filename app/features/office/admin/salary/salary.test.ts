/*
 * Checks how the salary rows are searched and grouped, and which colour a status gets.
 */
import { departmentsOf } from './departments';
import { statusColor } from './statusColors';
import type { AdminSalaryItem } from './types';

/**
 * The cast allows rows with just the three fields that `departmentsOf` reads. The last one covers
 * an empty name and department.
 */
const rows = [
  { maNS: 'QEL1', hoTen: 'Lê Bình', tenPhongban: 'Tổ cắt' },
  { maNS: 'QEL2', hoTen: 'Hồ Châu', tenPhongban: 'Kho' },
  { maNS: 'QEL3', hoTen: 'Võ Mai', tenPhongban: 'Tổ cắt' },
  { maNS: 'QEL4', hoTen: 'Lý Sương', tenPhongban: 'Tổ Cắt' },
  { maNS: 'QEL5', hoTen: '', tenPhongban: '' },
] as AdminSalaryItem[];

test.each([
  ['  ', { 'Tổ cắt': [1, 3], Kho: [2], 'Tổ Cắt': [4], '': [5] }],
  [' Tổ cắt ', { 'Tổ cắt': [1, 3] }],
  ['Châu', { Kho: [2] }],
  ['châu', {}],
  ['QEL4', { 'Tổ Cắt': [4] }],
])('the search "%s" leaves %j', (search, departments) => {
  const sections = departmentsOf(rows, search);
  // Compares pairs in order, because "Tổ cắt" and "Tổ Cắt" are separate sections with the same
  // upper-case title; as object keys they would merge.
  expect(sections.map(({ title, data }) => [title, data.map(({ maNS }) => Number(maNS[3]))])).toEqual(
    Object.entries(departments).map(([name, people]) => [name.toUpperCase(), people]),
  );
});

test('only a known status has a colour', () =>
  expect([0, 5, 6, undefined].map(statusColor)).toEqual(['red', '#A0CE63', '#000', '#000']));
