import { columnOption } from './columnOption';
import { type ColumnFigure, detailsOf, sharesOf, summaryOf, valueText } from './figure';
import { pieOption } from './pieOption';
import { roomOf } from './room';
import { scaleOf, shiftsOf } from './scales';

test.each([
  // values, length, above, below, gives
  [[0, 80], 100, 20, 0, { min: 0, max: 100 }],
  [[-40, 40], 100, 10, 10, { min: -50, max: 50 }],
  [[7], 100, 0, 0, { min: 7, max: 8 }],
  [[], 100, 0, 0, { min: 0, max: 1 }],
])('the axis of %j on %d points, %d and %d of them free', (values, length, above, below, scale) => {
  expect(scaleOf(values, length, above, below)).toMatchObject(scale);
});

test('texts of points that lie close move apart, the lowest under its point', () => {
  const depths = [50, undefined, 52, 48];
  const shifts = shiftsOf(depths);
  const texts = depths.flatMap((depth, index) => (depth === undefined ? [] : depth + shifts[index]));
  const [first, second, third] = texts.sort((a, b) => a - b);
  expect(first).toBe(48);
  expect(Math.min(second - first, third - second)).toBeGreaterThan(10);
});

test('few categories fill the width, many keep a width that can be read and scroll', () => {
  const figure = (count: number): ColumnFigure => ({
    categories: Array.from({ length: count }, (_, index) => `w${index + 1}`),
    series: [{ name: 'Sức chứa', values: Array.from({ length: count }, () => 88) }],
  });
  expect(roomOf(figure(6), 340)).toMatchObject({ shown: 6, lean: false, upright: false });
  const { shown } = roomOf(figure(40), 340);
  expect(shown).toBeGreaterThan(6);
  expect(340 / shown).toBeGreaterThan(15);
});

const made: ColumnFigure = {
  title: 'Sản lượng',
  categories: ['Tổ 1', 'Tổ 2'],
  series: [
    { name: 'Đạt', values: [1200.5, -20] },
    { name: 'Lỗi', values: ['30', null] },
    { name: 'Tỷ lệ', values: [2.4], draw: 'line', unit: '%', ownAxis: true },
  ],
  levels: [{ name: 'Kế hoạch', value: 1000 }],
};

test('cuts a column at the end of the axis but keeps its number, and leaves a gap for a missing value', () => {
  const { series } = columnOption({ ...made, max: 1000 }, 340, 200) as any;
  expect(series[0].data[0].value).toBe(1000);
  expect(series[0].label.formatter({ dataIndex: 0 })).toBe('1,200.5');
  expect(series[1].data[1]).toBe('-');
});

test('puts a vertical number at the foot of its column if a line would cross it', () => {
  const weeks = Array.from({ length: 20 }, (_, index) => `w${index}`);
  const placesOf = (levels?: ColumnFigure['levels']) => {
    const series = [{ name: 'Sức chứa', unit: '%', values: weeks.map((_, index) => (index ? 88.5 : 5)) }];
    const drawn = columnOption({ categories: weeks, series, levels, max: 100 }, 340, 200) as any;
    return drawn.series[0].data.slice(0, 2).map(({ label }: any) => label.position);
  };
  expect(placesOf([{ name: 'Ngưỡng', value: 90 }])).toEqual(['top', 'insideBottom']);
  expect(placesOf()).toEqual(['top', 'top']);
});

test('a number too high for its piece of a column stands above the column, clear of a level', () => {
  const figure: ColumnFigure = {
    stacked: true,
    categories: ['7h', '8h', '9h'],
    series: [
      { name: 'Lỗi', values: [3, 0, 40] },
      { name: 'Đạt', values: [97, 100, 60] },
      { name: 'Huỷ', values: [1, null, null] },
    ],
    levels: [{ name: 'Kế hoạch', value: 102 }],
  };
  const { series, yAxis } = columnOption(figure, 340, 200) as any;
  const [{ min, max }] = yAxis;
  const pointsOf = (value: number) => (value * 200) / (max - min);
  const footOf = (one: number, top: number) => pointsOf(top) - series[one].data[0].label.offset[1];
  expect(footOf(0, 3)).toBeCloseTo(pointsOf(102));
  expect(footOf(2, 101) - footOf(0, 3)).toBeGreaterThan(10);
  expect(footOf(2, 101) + 10).toBeLessThan(200);
  expect(series[1].data.map(({ label }: any) => label.position)).toEqual(['inside', 'inside', 'inside']);
  expect(series[0].data[2].label.position).toBe('inside');
});

test('values are written with their unit or their own label, missing ones not at all', () => {
  const series = {
    name: 'Tỷ lệ',
    values: [95.5, null, 'x', 0],
    unit: '%',
    labels: [undefined, 'a', 'b', ''],
  };
  expect([0, 1, 2, 3, 4].map(index => valueText(series, index))).toEqual([
    '95.5%',
    undefined,
    undefined,
    '',
    undefined,
  ]);
});

test('shares of nothing are blank, and less than nothing is no slice', () => {
  const slices = (...values: (number | null)[]) => sharesOf(values.map(value => ({ name: '', value })));
  expect(slices(30, 10, null).map(({ label }) => label)).toEqual(['75%', '25%', '0%']);
  expect(slices(1, 2, -5).map(({ label }) => label)).toEqual(['33.3%', '66.7%', '0%']);
  expect(slices(0, 0)).toMatchObject([
    { label: '', percent: 0 },
    { label: '', percent: 0 },
  ]);
});

test('shows a percentage only if its slice is wide enough', () => {
  const written = (ring: boolean, height: number, values = [80, 17, 3]) => {
    const slices = values.map(value => ({ name: '', value }));
    const { series } = pieOption({ slices, ring }, height) as {
      series: { data: { label: { show: boolean } }[] };
    };
    return series.data.map(({ label }) => label.show);
  };
  expect(written(true, 300)).toEqual([true, true, true]);
  expect(written(true, 90)).toEqual([false, false, false]);
  expect(written(false, 90)).toEqual([true, false, false]);
  // A text fits into a smaller slice at the side of the pie than at its top.
  expect(written(false, 200, [6.3, 93.7])).toEqual([false, true]);
  expect(written(false, 200, [21.8, 6.3, 71.9])).toEqual([true, true, true]);
});

test('shows a value that is missing on the chart when its column is pressed', () => {
  const errors = { name: 'Lỗi', values: [0, null], labels: ['', ''], unit: '%' };
  const figure = { categories: ['7h', '8h'], series: [errors] };
  expect([0, 1].map(index => detailsOf(figure, index)[1])).toEqual([
    ['Lỗi', '0%'],
    ['Lỗi', undefined],
  ]);
});

test('describes a chart in words', () => {
  expect(summaryOf(made)).toBe(
    'Sản lượng. Tổ 1: Đạt 1,200.5, Lỗi 30, Tỷ lệ 2.4%. Tổ 2: Đạt -20. Kế hoạch 1,000',
  );
  expect(
    summaryOf({
      slices: [
        { name: 'Đủ', value: 3 },
        { name: 'Chưa đủ', value: 1 },
      ],
    }),
  ).toBe('Đủ: 3 75%. Chưa đủ: 1 25%');
});
