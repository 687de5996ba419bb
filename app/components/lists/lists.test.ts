import { nearsEnd } from './useRefreshAndLoadMore';
import { rowAt } from './useScrollToLocation';

// 1,000 of content, 400 of it visible, more is asked for 30 before the end.
test.each([
  ['far from the end', 0, 500, false],
  ['just near enough', 500, 570, true],
  ['a little too far', 500, 569, false],
  ['pulled beyond the end', 500, 640, true],
  ['back up near the end', 600, 590, false],
  ['not moved', 600, 600, false],
])('%s: a drag from %d to %d asks for more: %p', (_name, from, y, asks) => {
  const place = {
    contentOffset: { x: 0, y },
    contentSize: { height: 1000, width: 0 },
    layoutMeasurement: { height: 400, width: 0 },
  };
  expect(nearsEnd(place, from, 30)).toBe(asks);
});

test('the platform counts headers and footers as rows', () => {
  const sections = [{ data: ['a', 'b'] }, { data: [] }, { data: ['c'] }];
  const rows = Array.from({ length: 9 }, (_, index) => rowAt(sections, index));
  expect(rows.map(({ sectionIndex, itemIndex }) => `${sectionIndex}.${itemIndex}`)).toEqual([
    ...['0.0', '0.0', '0.1', '0.2'],
    ...['1.0', '1.0'],
    ...['2.0', '2.0', '2.1'],
  ]);
});
