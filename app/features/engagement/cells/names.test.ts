import { cellName, memberCell } from './names';

test('names of cells are shortened, in the list by the first word of each kind alone', () => {
  expect(cellName('Chi bộ Khối sản xuất khối 2')).toBe('SẢN XUẤT KHỐI 2');
  expect(memberCell('Chi bộ Khối sản xuất khối 2')).toBe('SẢN XUẤT 2');
  expect(cellName('')).toBe('');
});
