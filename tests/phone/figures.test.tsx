import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { FigureChart } from '@/components/charts/FigureChart';
import type { TooltipLine } from '@/components/layers/Tooltip';

import { figures } from '../../tools/gallery/figures';

const mockShow = jest.fn<void, [TooltipLine[]]>();
jest.mock('@/components/layers/Tooltip', () => ({
  useBubble: () => ({ anchor: { current: null }, show: mockShow, bubble: null }),
}));

test('draws every kind of figure', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  let chart!: ReactTestRenderer;
  const faults: Record<string, unknown> = {};
  for (const [name, figure] of Object.entries(figures)) {
    await act(async () => {
      chart = create(<FigureChart figure={figure} />);
    });
    const drawn = JSON.stringify(chart.toJSON());
    if (complaints.mock.calls.length) faults[name] = complaints.mock.calls.splice(0);
    else if (!/RNSVGPath|Không có dữ liệu/.test(drawn)) faults[name] = 'not drawn';
    else if (/NaN|Infinity|undefined/.test(drawn)) faults[name] = drawn;
    await act(async () => chart.unmount());
  }
  expect(faults).toEqual({});
}, 300_000);

/** Moves a finger from the first place to the last; a single place is a tap. */
const touch = (...places: number[]) =>
  act(async () => {
    const at = (x: number, state: State) => ({ state, x, y: 100 });
    const [first, last] = [places[0], places[places.length - 1]];
    fireGestureHandler(getByGestureTestId(places.length > 1 ? 'chart-pan' : 'chart-tap'), [
      at(first, State.BEGAN),
      ...places.map(x => at(x, State.ACTIVE)),
      at(last, State.END),
    ]);
  });

test('a finger moves a wide chart along, and pressing a column tells its values', async () => {
  const days = Array.from({ length: 200 }, (_, index) => `N${index}`);
  const figure = { categories: days, series: [{ name: 'Sản lượng', values: days.map((_, index) => index) }] };
  let chart!: ReactTestRenderer;
  await act(async () => {
    chart = create(<FigureChart figure={figure} />);
  });
  await touch(20);
  expect(mockShow).toHaveBeenLastCalledWith([
    ['N0', ''],
    ['Sản lượng', '0'],
  ]);
  await touch(300, 250, 200, 150, 100, 50);
  expect(mockShow).toHaveBeenCalledTimes(1);
  await touch(20);
  const [[[day]]] = mockShow.mock.lastCall!;
  expect(Number(day.slice(1))).toBeGreaterThan(5);
  await act(async () => chart.unmount());
});
