/*
 * Checks the sums, percentages, chart series and branch choice on three small rows: one below its
 * plan, one without a plan and one with almost no sales. Code 99 stands for a chosen branch that
 * has no row.
 */
import { type Choice, monthFigure, reachedText, revenueChoice, summaryOf, toggled } from './comparison';

/**
 * Next month's 9000 exceeds the sales in `data`, so it is easy to tell where it is drawn.
 */
const row = (maCN: string, thucHien: number, keHoach: number) => ({
  maCN,
  thucHien,
  keHoach,
  cungKy: 0,
  lienKe: 0,
  tiepTheo: 9000,
});
const branch = (maCN: string) => ({ maCN, tenTat: `CN ${maCN}` });
const data = [row('01', 8345, 10000), row('02', 4000, 0), row('03', 1, 3000)];

test('the sums are those of the compared branches that have figures', () => {
  // Code 99 adds nothing: 8345 + 1 = 8346 against 10000 + 3000 = 13000, which is 64.2%.
  const cases: [string[], string][] = [
    [['01', '03', '99'], 'TH: 8,346 | KH: 13,000 | 64.2%'],
    [['02'], 'TH: 4,000 | KH: 0 | 0%'],
    [[], 'TH: 0 | KH: 0 | 0%'],
  ];
  for (const [codes, text] of cases) expect(summaryOf(data, codes.map(branch))).toBe(text);
});

test('sales without a plan have reached it in the table', () => {
  expect([data[0], data[1], row('04', 0, 0), undefined].map(reachedText)).toEqual([
    ...['83.5%', '100.0%', '0.0%', '0.0%'],
  ]);
});

test('the whole plan lies level with the highest line, and next month has none', () => {
  const branches = ['01', '02', '99'].map(branch);
  const { series } = monthFigure(data, branches, ['keHoach', 'tiepTheo'], 2);
  expect(series.map(({ name }) => name)).toEqual(['TH', 'KH', '% KH']);
  // The highest value is the plan of 10000, so 83.45% lies at 8345, while the label is rounded.
  expect(series[2]).toMatchObject({ values: [8345, 0, 0], labels: ['83%', '0%', '0%'] });
  expect(monthFigure(data, branches, ['tiepTheo'], 1).series[1].values).toEqual([9000, 9000, 0]);
});

test('the compared branches keep their order, and a month without them offers others', () => {
  const rows = ['01', '02', '03'].map(maCN => ({ ...row(maCN, 1, 1), tenCN: maCN, isCNMay: maCN !== '02' }));
  const codes = ({ chosen }: Choice) => chosen.map(({ maCN }) => maCN);
  let choice = revenueChoice({ offered: [], chosen: [] }, { unit: '', data: rows });
  expect(codes(choice)).toEqual(['01', '03']);
  // The chosen codes go from 01, 03 to 03, then 02, 03, then all three in list order.
  choice = toggled(toggled(toggled(choice, '01'), '02'), '01');
  expect(codes(choice)).toEqual(['01', '02', '03']);
  // Closed since: it stays without figures until another is chosen.
  choice = revenueChoice(choice, { unit: '', data: rows.slice(1) });
  expect(codes(choice)).toEqual(['01', '02', '03']);
  // Toggling filters the offered branches, so 01, no longer among them, drops out too.
  expect(codes(toggled(choice, '02'))).toEqual(['03']);
});
