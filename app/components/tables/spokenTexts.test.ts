/*
 * Checks what a screen reader is told for a table row and for a single cell that can be pressed.
 */
import { spokenCell, spokenRow } from './spokenTexts';
import type { Column } from './TableCells';

const column = (title: string, text: string | number | null): Column<object> => ({
  title,
  width: 20,
  text: () => text,
});

// Null and "-" both come out empty, so their titles go too, while 0 becomes "0" and stays. "File"
// is skipped because its column has a press action of its own.
test('says each value of a row after its column title, and nothing for a missing value', () => {
  const row = [
    column('Ngày\ncông:', 26),
    column('', 'Đã duyệt.'),
    column('Thưởng', null),
    column('Phạt', '-'),
    column('Nghỉ', 0),
    column('Giờ làm', '08:00\n17:00'),
    { ...column('File', 'Excel'), pressed: () => ({ label: 'Xuất Excel', onPress: () => {} }) },
  ];
  expect(spokenRow(row, {}, 0)).toBe('Ngày công: 26, Đã duyệt, Nghỉ: 0, Giờ làm: 08:00, 17:00');
});

test('says the common heading of a cell, and the headings alone if the cell is empty', () => {
  expect(spokenCell({ group: 'HÔM TRƯỚC\n12/05', title: 'TH' }, 5)).toBe('HÔM TRƯỚC 12/05 TH: 5');
  expect(spokenCell({ title: '12/05' }, '')).toBe('12/05');
});
