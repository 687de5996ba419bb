import { valueText } from '@/components/charts/figure';

import { capacityFigure } from './capacityFigure';

test('shows each forecast in whole percent or as written, on an axis that ends at 100 %', () => {
  const weeks = [
    { tuan: 'Tuần 5', sucChua: '95%' },
    { tuan: 'Tuần 6', sucChua: '85.7%' },
    { tuan: 'Tuần 7', sucChua: '120%' },
    { tuan: 'Tuần 8', sucChua: 'chưa rõ' },
  ];
  const texts = (asWritten: boolean) => {
    const { categories, series, max } = capacityFigure(weeks, asWritten);
    expect(max).toBe(100);
    return categories.map((category, index) => `${category} ${valueText(series[0], index)}`);
  };
  expect(texts(false)).toEqual(['w5 95%', 'w6 85%', 'w7 120%', 'w8 undefined']);
  expect(texts(true)).toEqual(['w5 95%', 'w6 85.7%', 'w7 120%', 'w8 undefined']);
});
