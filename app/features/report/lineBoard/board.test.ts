/*
 * Pins down the rules of the line board: marks for output against plan, the figure of the
 * clusters, the colours of hours without output, and the totals of a line. The hour tests share
 * four marks of one hour each and a builder for cluster rows, and they pass the time in, so the
 * real clock plays no part.
 */
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';

import { clustersFigure, gapColor, hourColumns, lineTotal, markOf, rowsOf } from './board';

// The limits lie at 95% and 100% of the plan: from 95 up to 100 the mark is 1, above it 2. Without
// a plan, no output is on plan and any output is above it.
test.each([
  [94, 100, 0],
  [95, 100, 1],
  [100, 100, 1],
  [0, 0, 1],
  [101, 100, 2],
  [3, 0, 2],
])('%s made of %s planned has mark %s', (made, plan, mark) => {
  expect(markOf(made, plan)).toBe(mark);
});

test('clusters have their figures by their places, also where one is missing', () => {
  const { series, levels } = clustersFigure({
    congDoan: [{ tenCum: 'Tay' }, { tenCum: 'Cổ' }, { tenCum: 'Ráp' }],
    nangSuat: [
      { nangSuat: 90, chatLuong: 10, keHoach: 100 },
      undefined,
      { nangSuat: 50, chatLuong: 0, keHoach: 80 },
    ],
  });
  // The second series is the output less the first one, 90 - 10 = 80, so that both stacked reach
  // 90. A cluster without figures has undefined there and a 0 in the third series.
  expect(series.map(({ values }) => values)).toEqual([
    [10, 0, 0],
    [80, undefined, 50],
    [undefined, 0, undefined],
    [undefined, undefined, undefined],
  ]);
  // Labels tell the whole output, 90, not the part of 80 that the series draws.
  expect(series[1].labels).toEqual(['90', '', '50']);
  expect(levels).toMatchObject([{ value: 100 }]);
});

describe('hours', () => {
  // A mark is named after its end, and the order number soTT is what links it to a field such as
  // moc1 in a row.
  const mark = (soTT: number, from: string, to: string) => ({
    soTT,
    tenMocGio: to,
    thoiGianBatDau: `2026-07-01T${from}:00+07:00`,
    thoiGianKetThuc: `2026-07-01T${to}:00+07:00`,
  });
  const marks = [
    mark(1, '07:30', '08:30'),
    mark(2, '08:30', '09:30'),
    mark(3, '09:30', '10:30'),
    mark(4, '10:30', '11:30'),
  ];
  // The defaults are 55 made of 80 planned and no hourly output; the second argument adds or
  // replaces fields.
  const row = (stt: number, made: object = {}) => ({
    danChuyenID: 7,
    stt,
    tenCum: `Cụm ${stt}`,
    thucHien: 55,
    keHoach: 80,
    ...made,
  });
  // On a later day than the marks, as only the time counts.
  const now = dayjs('2026-07-05T09:30:00+07:00');

  // At 09:30 the first two hours are over, the second one just now, and the third has begun. A gap
  // in an ended hour is red, but yellow for the first cluster; output or an hour still running
  // leaves no colour.
  test.each([
    ['without output', row(2), 0, AppColors.red],
    ['that ends right now', row(2), 1, AppColors.red],
    ['of the first cluster', row(1), 0, AppColors.yellow],
    ['with output', row(2, { moc1: 5 }), 0, undefined],
    ['that goes on', row(2), 2, undefined],
  ])('an hour %s', (_, cluster, index, color) => {
    expect(gapColor(cluster, marks[index], marks.length, now)).toBe(color);
  });

  test('the last two hours of a shift are no fault, and the hour at hand is marked', () => {
    // By 18:00 the four hours are over, so just their place in the shift decides: the last two are
    // yellow instead of red.
    const evening = dayjs('2026-07-05T18:00:00+07:00');
    expect(marks.map(one => gapColor(row(2), one, marks.length, evening))).toEqual([
      ...[AppColors.red, AppColors.red, AppColors.yellow, AppColors.yellow],
    ]);
    const [first] = hourColumns([row(2)], marks.length, now);
    // At exactly 09:30 the second hour ends and the third begins, and both are marked, so the two
    // ends of an hour count as part of it.
    expect(marks.map(one => first.background!(one))).toEqual([
      ...[undefined, AppColors.yellow, AppColors.yellow, undefined],
    ]);
  });

  test('counts a line’s output at its last cluster', () => {
    // The third row belongs to run 8 and drops out, which makes the second the last cluster. Its
    // 55 counts, not the 70 of the first, and 55 / 80 = 68.75 is rounded to 69.
    const dataMocGio = [row(1, { thucHien: 70 }), row(2), { ...row(3), danChuyenID: 8 }];
    expect(lineTotal(rowsOf({ mocGio: marks, dataMocGio }, 7))).toEqual({
      keHoach: 80,
      thucHien: 55,
      percent: 69,
    });
    // Without rows the percentage is 0 and not NaN.
    expect(lineTotal([])).toEqual({ keHoach: 0, thucHien: 0, percent: 0 });
  });
});
