/*
 * Checks how rows from the back end become figures: which rows count, in what order they stand,
 * and when numbers are rounded. The inputs are small reports made by local row builders, and the
 * expected values are worked out by hand. Much depends on rounding before adding or dividing, so
 * the numbers are chosen to give another result if that order changes.
 */
import { kindsFigure, unitsFigure } from './attendance';
import { yearFigure } from './capacity';
import {
  branchFigure,
  efficienciesOf,
  efficiencyLook,
  plansOf,
  revenueLook,
  salesLook,
  totalFigure,
} from './plans';
import { branchesOf, markOf, periodsFigure } from './productivity';

/**
 * The name is made from the code, so the categories of a figure show which rows were kept.
 */
const plan = (maCN: string, keHoach: number, thucHien: number) => ({
  maCN,
  tenCN: `CN ${maCN}`,
  keHoach,
  thucHien,
});

describe('plan and actual', () => {
  // "XK" and "13" have to disappear. "02" has a plan of 0, which can't be divided by.
  const rows = [plan('01', 4000, 4210), plan('XK', 9000, 9000), plan('02', 0, 300), plan('13', 1, 1)];
  const report = plansOf({ month: rows, year: [], monthNumber: 7, yearNumber: 2026 });

  test('leaves out rows that aren’t branches, and shows 0% for a plan of 0', () => {
    const figure = branchFigure(report.month, report.monthTitle, revenueLook);
    expect(figure).toMatchObject({ title: 'THÁNG 7/2026', categories: ['CN 01', 'CN 02'] });
    // Values are in thousands: 4000 becomes 4 and 4210 becomes 4.21. The share is 4210 / 4000 =
    // 105.25%, rounded to 105.3.
    expect(figure.series.map(({ values }) => values)).toEqual([
      [4, 0],
      [4.21, 0.3],
      [105.3, 0],
    ]);
  });

  test('calculates the total from the rounded figures of the branches', () => {
    const [keHoach, thucHien, percent] = totalFigure(
      [plan('01', 1_234_600, 1_000_400), plan('02', 2_000_400, 2_000_400)].map(row => ({ ...row, name: '' })),
      'NĂM 2026',
      salesLook,
    ).series;
    // Each branch is rounded to thousandths of a million first. The actual figures 1.0004 and
    // 2.0004 become 1 and 2, together 3, where the raw sum would round to 3.001. The share is 3 /
    // 3.235 = 92.7%; from the raw sums it would be 92.8%.
    expect([keHoach.values, thucHien.values, percent.values]).toEqual([[3.235], [3], [92.7]]);
    expect(keHoach.labels).toEqual(['3.2']);
    expect(totalFigure([], 'NĂM 2026', salesLook).series).toEqual([]);
    // A loss against a plan of 0: the plan gets an empty label, and the share is 0% instead of a
    // division by zero.
    const loss = totalFigure([{ name: '', keHoach: 0, thucHien: -1_234_000 }], 'NĂM 2026', efficiencyLook);
    expect(loss.series.map(({ labels }) => labels)).toEqual([[''], ['-1,234'], ['0%']]);
  });

  test('the year tells which branches an efficiency has, in their order', () => {
    const row = (maChiNhanh: string, tenChiNhanh: string, stt: number, thucHien: number) => ({
      maChiNhanh,
      tenChiNhanh,
      maCN: maChiNhanh,
      stt,
      thang: 7,
      nam: 2026,
      keHoach: 100,
      thucHien,
    });
    // The month has one branch of the three rows of the year, and writes its name differently.
    const { branches } = efficienciesOf({
      month: [row('02', 'SÔNG HẬU', 2, -20)],
      year: [row('15', 'Kho', 0, 1), row('02', 'Sông Hậu', 2, 90), row('01', 'Bình Minh', 1, 80)],
    });
    // "Bình Minh" has no row in the month and gets zeros, so that month and year show the same
    // branches. Names are those of the year, and `stt` gives the order; "Kho" is left out.
    expect(branches.month).toEqual([
      { name: 'Bình Minh', keHoach: 0, thucHien: 0 },
      { name: 'Sông Hậu', keHoach: 100, thucHien: -20 },
    ]);
    // Without rows there is no month number to take, and the title is the bare word.
    expect(efficienciesOf({ month: [], year: [] }).total).toMatchObject({ month: [], monthTitle: 'THÁNG' });
  });
});

test('only the workers of the newest day count, whatever blanks stand around their kind', () => {
  const row = (
    ngay: string,
    tenLoaiLaoDong: string,
    soLuong: number,
    tenDonVi: string,
    stt_DonVi: number,
  ) => ({
    ngay,
    tenLoaiLaoDong,
    soLuong,
    tenDonVi,
    stt_DonVi,
  });
  // The 900 of 1 July must not count. Of 2 July, 40 + 5 + 30 = 75 remain, including the row whose
  // kind differs in case and has blanks around it.
  const report = {
    loaiLaoDong: ['Công nhân', 'Gián tiếp'],
    results: [
      row('2026-07-01T00:00:00+07:00', 'Công nhân', 900, 'Sông Hậu', 2),
      row('2026-07-02T00:00:00+07:00', ' công nhân ', 40, 'Sông Hậu', 2),
      row('2026-07-02T00:00:00+07:00', 'Công nhân', 5, 'Sông Hậu', 2),
      row('2026-07-02T00:00:00+07:00', 'Công nhân', 30, 'Bình Minh', 1),
    ],
  };
  expect(kindsFigure(report)).toMatchObject({
    title: 'Ngày 02/07/2026',
    slices: [{ value: 75 }, { value: 0 }],
  });
  // The units stand by `stt_DonVi`, not in the order of the rows, and the two rows of "Sông Hậu"
  // add up to 45. A kind without workers keeps its series, filled with zeros.
  const { categories, series } = unitsFigure(report);
  expect(categories).toEqual(['BÌNH MINH', 'SÔNG HẬU']);
  expect(series.map(({ values }) => values)).toEqual([
    [30, 45],
    [0, 0],
  ]);
  // The same moments as numbers have to give the same figure.
  const inNumbers = report.results.map(row => ({ ...row, ngay: Date.parse(row.ngay) }));
  expect(kindsFigure({ ...report, results: inNumbers })).toEqual(kindsFigure(report));
  expect(kindsFigure({ ...report, results: [] }).slices).toEqual([]);
});

test('the share of a year is that of its whole totals', () => {
  // The totals are rounded before they are divided: 1400 becomes 1 and 1600 becomes 2, which makes
  // 200%. The raw numbers would give 114%.
  const { series } = yearFigure({ yearNumber: 2026, results: [{ thang: 1, keHoach: 1400, doanhSo: 1600 }] });
  expect(series.map(({ values }) => values)).toEqual([[1], [2], [200]]);
});

describe('productivity', () => {
  // Mark 1 reaches from 95% of the average up to the average itself. 1.14 of 1.2 is just 95%, but
  // neither number is exact in binary, so that row guards the comparison at the edge. Above an
  // average of 0, a value has mark 2.
  test.each([
    [94.9, 100, 0],
    [1.14, 1.2, 1],
    [100, 100, 1],
    [100.1, 100, 2],
    [5, 0, 2],
  ])('%s against an average of %s has mark %s', (value, average, mark) => {
    expect(markOf(value, average)).toBe(mark);
  });

  test('the best branch stands first, and one without an adjacent value has no share of it', () => {
    const row = (tenChiNhanh: string, nangSuat: number, maChiNhanh = tenChiNhanh) => ({
      maChiNhanh,
      tenChiNhanh,
      nangSuat,
    });
    // "Bình quân" is the average and not a branch. "C" has no adjacent row, and the names differ
    // in case between the periods.
    const report = {
      month: [row('Bình quân', 10, '0'), row('A', 8), row('B', 12), row('C', 5)],
      adjacent: [row('Bình quân', 9, '0'), row('a', 10), row('b', 0)],
      samePeriod: [],
      monthTitle: 'T7',
      adjacentTitle: 'T6',
      sameTitle: 'T7/2025',
    };
    expect(branchesOf(report).map(({ name }) => name)).toEqual(['b', 'a']);
    // "b" had 0 in the adjacent period, so its share is undefined; "a" has 8 of 10, which is 80%.
    expect(periodsFigure(report).series.at(-1)!.values).toEqual([undefined, 80]);
  });
});
