import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { FigureChart } from '@/components/charts/FigureChart';

import { figures } from '../../tools/gallery/figures';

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
    else if (/NaN|Infinity|undefined/.test(drawn)) faults[name] = drawn;
    await act(async () => chart.unmount());
  }
  expect(faults).toEqual({});
}, 120_000);
