import { type ColumnFigure, sharesOf, summaryOf, valueText } from './figure';
import { depthOf, plotOf, spansOf } from './plot';
import { scaleOf } from './scale';

test.each([
  // values, steps, end, gives
  [[0, 6100], 4, undefined, { min: 0, max: 8000, marks: [0, 2000, 4000, 6000, 8000] }],
  [[-620, 6200], 4, undefined, { min: -2000, max: 8000, marks: [-2000, 0, 2000, 4000, 6000, 8000] }],
  [[0, 0.3], 4, undefined, { min: 0, max: 0.3, marks: [0, 0.1, 0.2, 0.3] }],
  [[0, 120], 4, 100, { min: 0, max: 100, marks: [0, 50, 100] }],
  [[0, 0], 4, undefined, { min: 0, max: 0.5, marks: [0, 0.5] }],
  [[85.5, 95], 0, undefined, { min: 85.5, max: 95, marks: [] }],
  [[7], 0, undefined, { min: 7, max: 8, marks: [] }],
  // An end below all values would turn the axis over.
  [[120, 130], 0, 100, { min: 120, max: 130, marks: [] }],
  [[], 0, undefined, { min: 0, max: 1, marks: [] }],
])('the axis of %j with %j steps to %j', (values, steps, end, scale) => {
  expect(scaleOf(values, steps, end)).toEqual(scale);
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

test('columns stand side by side or on one another, those below 0 under it; a missing value is a gap', () => {
  expect(spansOf(made, 0)).toEqual([
    { from: 0, to: 1200.5 },
    { from: 0, to: 30 },
  ]);
  expect(spansOf({ ...made, stacked: true }, 0)[1]).toEqual({ from: 1200.5, to: 1230.5 });
  expect(spansOf({ ...made, stacked: true }, 1)).toEqual([{ from: 0, to: -20 }, undefined]);
});

test('few columns fill the width, many keep a width that can be read and scroll', () => {
  const figure = (count: number): ColumnFigure => ({
    categories: Array.from({ length: count }, (_, place) => `w${place + 1}`),
    series: [{ name: 'Sức chứa', values: Array.from({ length: count }, () => 88) }],
  });
  expect(plotOf(figure(6), 340, 200)).toMatchObject({
    scrolls: false,
    slot: 56,
    lean: false,
    upright: false,
  });
  const many = plotOf(figure(40), 340, 200);
  expect(many.scrolls).toBe(true);
  expect(many.slot).toBeGreaterThan(15);
});

test('what the axis cuts off ends with it', () => {
  const { main } = plotOf({ ...made, max: 1000 }, 340, 200);
  expect(depthOf(main, 1200.5)).toBe(main.top);
  expect(depthOf(main, -20)).toBe(main.bottom);
});

test('values are written with their unit or their own label, missing ones not at all', () => {
  const series = {
    name: 'Tỷ lệ',
    values: [95.5, null, 'x', 0],
    unit: '%',
    labels: [undefined, 'a', 'b', ''],
  };
  expect([0, 1, 2, 3, 4].map(place => valueText(series, place))).toEqual([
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
    { label: '', from: 0, to: 0 },
    { label: '', from: 0, to: 0 },
  ]);
});

test('a figure is told in words', () => {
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
