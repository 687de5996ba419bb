/*
 * Checks the logic of the laboratory feature without drawing a screen: the query and search for
 * orders, the entering and sending of received quantities, and the tables and filters of reports.
 * Small helpers build tests of an order and turn a table's columns into plain text. The expected
 * values show rounding, defaults and merging at work.
 */
import dayjs from '@/utils/dates';

import { isSought, ordersOf } from './orders';
import { canEnter, type Receipt, receiptOf, receiptToSend, validateReceipt } from './receipt';
import { feesTable, filterOf, linesTable, type ReportChoice, thisMonth, thisYear, withKind } from './reports';
import type { ChiTietTestItem, DonHangLabItem, OrderDetail } from './types';

test('orders are asked for by month and laboratory, whichever of them was chosen', () => {
  const room = { ID: 1, id_ChiNhanh: 'BM', TenDanhMuc: 'Lab' };
  const month = dayjs('2025-02-14');
  expect(ordersOf({ month, room })).toEqual({
    startDate: '2025-02-01 00:00:00',
    endDate: '2025-02-28 23:59:59',
    maChiNhanhRoomLab: 'BM',
  });
  // Without a month the range runs from the first day four months back to the end of this month.
  // That is nearly five months, and diff counts only the four full ones.
  const { startDate, endDate, maChiNhanhRoomLab } = ordersOf({ room });
  expect(maChiNhanhRoomLab).toBe('BM');
  expect(dayjs(endDate).diff(startDate, 'month')).toBe(4);
  expect(startDate).toMatch(/-01 00:00:00$/);
});

// Words may come in any order, with or without accents and with extra spaces between them.
// "2201xuong" matches because isSought joins the fields without a separator, so the end of the
// item code runs into the branch name.
test.each([
  ['', true],
  ['song ak', true],
  ['5001  ÁK-22', true],
  ['2201xuong', true],
  ['ak huế', false],
])('"%s" finds an order: %s', (search, isFound) => {
  const order = { maHang: 'AK-2201', tenChiNhanhMay: 'Xưởng may Sông Hậu', usernameCreate: 'qel000421' };
  expect(isSought({ ...order, id_dmDonHang: 5001 } as DonHangLabItem, search)).toBe(isFound);
});

/**
 * State 9 means that samples are awaited; it is given for the test and for its order separately,
 * as canEnter looks at both.
 */
const sample = (id: number, soLuongThucTe: number | undefined, state: number, orderState: number) =>
  ({
    id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: id,
    soLuongThucTe,
    id_dmTrangThai: state,
    id_dmTrangThai_DH: orderState,
  }) as ChiTietTestItem;

// In the third case the first test already has 3 samples, but the second is still in state 9,
// which opens all quantities. In the last one the quantity is 0, yet the order's state 11 keeps it
// closed.
test.each([
  ['not counted yet', [sample(1, undefined, 10, 9)], true],
  ['counted', [sample(1, 3, 10, 9)], false],
  ['counted, while another one is awaited', [sample(1, 3, 10, 9), sample(2, 0, 9, 9)], true],
  ['of an order that is through', [sample(1, 0, 11, 11)], false],
])('samples %s', (_, tests, can) => expect(canEnter(tests[0], tests)).toBe(can));

test('sends received samples as typed, and only those with a quantity', async () => {
  const list = [sample(1, 3, 10, 9), sample(2, undefined, 9, 9)];
  const detail = { id_dmDonHang: 7, timeEndLabDuKien: '', timeEndKeHoach: '2025-03-01T09:00:00+07:00' };
  const shown = { detail, list } as OrderDetail;
  // Quantities start as "3" and "", and the end falls back to the planned one, as no laboratory
  // end is set.
  const begun = receiptOf(shown);
  const tried: Receipt = { ...begun, 2: '15' };
  // A colleague has recounted the first test. For the second, the user's first request was saved although it
  // got no response.
  const newest = { ...shown, list: [sample(1, 4, 10, 9), sample(2, 15, 10, 9)] };
  // The user left the first test at 3, so the colleague's 4 is taken. The second is now 15, which
  // equals the known earlier attempt and is no conflict, so the newly typed 1.5 is sent.
  const { list: sent, ...head } = await receiptToSend(shown, { ...begun, 2: '1.5' }, [begun, tried], newest);
  expect(head).toEqual({ id_dmDonHang: 7, timeEndLabDuKien: '2025-03-01 09:00:00' });
  expect(sent.map(({ soLuongThucTe }) => soLuongThucTe)).toEqual([4, 1.5]);
  // The second test is empty throughout, so validity hangs on the first: "3" passes, while "" and
  // "0" leave no quantity above zero.
  expect([begun, { ...begun, 1: '' }, { ...begun, 1: '0' }].map(validateReceipt)).toEqual([
    undefined,
    ...Array(2).fill('Vui lòng nhập số lượng thực tế'),
  ]);
});

/**
 * Runs each column's text function over the rows and appends the total as the last entry, which is
 * undefined for a table without one.
 */
const cells = <T>({
  columns,
  rows,
  total,
}: {
  columns: { text: (row: T, at: number) => unknown }[];
  rows: T[];
  total?: unknown;
}) => [...rows.map((row, at) => columns.map(({ text }) => text(row, at))), total];

// The second row lacks the column in capitals and counts as 0 there. Totals add the unrounded
// fees: 4000.4 and 100.4 are shown as 4,000 and 100, but their sum 4100.8 as 4,101.
test('adds up fees, including those of customers with a column of their own', () => {
  const master = [
    { tenDayDu: 'Xưởng may Sông Hậu', idChiNhanh: 2, phiThu: 1500, KISARAGI: '2500.4', khachKhac: null },
    { tenDayDu: 'Xưởng may Đồng Xanh', idChiNhanh: 3, phiThu: 100, khachKhac: 0.4 },
  ];
  expect(cells(feesTable({ master }))).toEqual([
    ['Xưởng Sông Hậu', '1,500', '2,500', '0', '4,000'],
    ['Xưởng Đồng Xanh', '100', '0', '0', '100'],
    ['Tổng', '1,600', '2,500', '0', '4,101'],
  ]);
  expect(feesTable({}).total).toEqual(['Tổng', '0', '0', '0']);
});

// The kind may arrive as the text "1" and is still found; 3 has no name and gives an empty cell.
// Four times 10.4 is 41.6, hence 42.
test('the lines of a report name the kind of sample', () => {
  const details = [0, '1', 2, 3].map(kind => ({ khThanhToanDonNay_New: kind, tongTien: 10.4 }));
  const [first, second, third, fourth, total] = cells(linesTable({ details })) as string[][];
  expect([first, second, third, fourth].map(row => row[2])).toEqual(['Prod', 'Shipment', 'Nội bộ', '']);
  expect(total[4]).toBe('42');
});

test('sends only the filters that the chosen kind of report shows', () => {
  const branch = { maChiNhanh: '11', tenChiNhanh: '' };
  const customer = { ID: 22, TenDanhMuc: '' };
  const room = { ID: 33, TenDanhMuc: '', id_ChiNhanh: '' };
  const all: ReportChoice = { month: thisMonth(), year: thisYear(), branch, customer, room };
  // Each kind starts with all filters set, so whatever is missing from the result was cleared by
  // withKind.
  const sent = [4, 5, 6, 7, 8].map(ID => {
    const filter = filterOf({ ...all, ...withKind(all, { ID, TenDanhMuc: '' }) });
    return [filter.idChiNhanh, filter.idKhachHang, filter.idRoomLab];
  });
  const none = undefined;
  expect(sent).toEqual([
    [none, none, none],
    ['11', 22, none],
    ['11', none, none],
    [none, none, 33],
    [none, none, 33],
  ]);
});
