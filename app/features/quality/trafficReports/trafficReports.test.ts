/*
 * Checks the pure parts of the traffic light reports: sorting checks into slots, choosing a light,
 * filtering by place, and building the export request. No component is rendered and nothing is
 * sent.
 */
import { everywhere, placesIn, rowsIn } from './places';
import { reportOf } from './report';
import { lightOf, slotsOf } from './slots';

/**
 * A check at a clock time in UTC+7; without `soLoi` its count is missing.
 */
const at = (time: string, soLoi?: number) => ({ thoiGianTao: `2024-03-05T${time}:00+07:00`, soLoi });

// The times sit on the edges of slots: a start belongs to its slot, an end to the next. 07:29 is
// before the first one.
test.each([
  ['07:29', undefined],
  ['07:30', 0],
  ['11:30', 2],
  ['16:59', 3],
  ['17:00', 4],
])('a check at %s belongs to slot %s', (time, slot) => {
  // The single check has 1 error, so the slot with that count is the one it fell into. `findIndex`
  // gives -1 if there is none.
  const found = slotsOf([at(time, 1)]).findIndex(({ soLoi }) => soLoi === 1);
  expect(found).toBe(slot ?? -1);
});

test('a slot shows its first check, and only a missing count is green or grey', () => {
  // Both checks fall into the first slot. The 0 errors of 08:00 must win over the 5 of 09:00, and
  // the second slot stays empty.
  const [first, second] = slotsOf([at('08:00', 0), at('09:00', 5)]);
  expect([first.soLoi, first.light.name, second.light.name]).toEqual([0, 'Đèn vàng', 'Chưa kiểm']);
  expect([undefined, 0, 1, 2].map(soLoi => lightOf(soLoi).name)).toEqual([
    ...['Đèn xanh', 'Đèn vàng', 'Đèn vàng', 'Đèn đỏ'],
  ]);
});

test('filters rows by branch and department, and offers the departments of the chosen branch', () => {
  const row = (maChiNhanh: string, phongBanID?: string) => ({ maChiNhanh, phongBanID, tenPhongBan: 'Tổ' });
  // Out of order on purpose of the sorting checks below. The last row has no department: it counts
  // for branch 01 but adds no choice.
  const rows = [row('02', '7'), row('01', '9'), row('01', '3'), row('01')];
  const branch = { ...everywhere, branch: '01' };
  expect(rowsIn(rows, everywhere)).toHaveLength(4);
  expect(rowsIn(rows, branch)).toHaveLength(3);
  expect(rowsIn(rows, { ...branch, department: '3' })).toEqual([rows[2]]);
  const { branches, departments } = placesIn(rows, branch, ({ maChiNhanh }) => maChiNhanh);
  expect([branches, departments].map(places => places.map(({ id }) => id))).toEqual([
    ['01', '02'],
    ['3', '9'],
  ]);
});

test('the spreadsheet is asked for with its month as a plain number, in address and body', () => {
  const { url, body, title } = reportOf({ month: 3, year: 2024, maNS: 'QEL000405' });
  // Query values are always text, hence '3' here and the number 3 in the body; "03" would fail.
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({
    month: '3',
    year: '2024',
    maNS: 'QEL000405',
  });
  expect(body).toEqual({ month: 3, year: 2024, maNS: 'QEL000405' });
  expect(title).toContain('tháng 3, năm 2024');
});
