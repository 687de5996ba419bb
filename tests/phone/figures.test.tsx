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

/** A finger that goes from the first place to the last. */
async function touch(chart: ReactTestRenderer, ...places: number[]) {
  const { props } = chart.root.findByProps({ testID: 'pan-responder-handler' });
  const at = (x: number, time: number) => {
    const place = { locationX: x, locationY: 100, pageX: x, pageY: 100 };
    const touchHistory = { numberActiveTouches: 0, mostRecentTimeStamp: time, touchBank: [] };
    return { nativeEvent: { ...place, touches: [place] }, touchHistory };
  };
  await act(async () => {
    props.onResponderGrant(at(places[0], 0));
    places.forEach((x, time) => props.onResponderMove(at(x, time + 1)));
    props.onResponderRelease(at(places[places.length - 1], places.length + 1));
  });
}

test('a finger moves a wide chart along, and pressing a column tells its values', async () => {
  const days = Array.from({ length: 200 }, (_, place) => `N${place}`);
  const figure = { categories: days, series: [{ name: 'Sản lượng', values: days.map((_, place) => place) }] };
  let chart!: ReactTestRenderer;
  await act(async () => {
    chart = create(<FigureChart figure={figure} />);
  });
  await touch(chart, 20);
  expect(mockShow).toHaveBeenLastCalledWith([
    ['N0', ''],
    ['Sản lượng', '0'],
  ]);
  await touch(chart, 300, 250, 200, 150, 100, 50);
  expect(mockShow).toHaveBeenCalledTimes(1);
  await touch(chart, 20);
  const [[[day]]] = mockShow.mock.lastCall!;
  expect(Number(day.slice(1))).toBeGreaterThan(5);
  await act(async () => chart.unmount());
});
