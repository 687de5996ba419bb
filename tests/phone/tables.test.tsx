import { ScrollView } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { scaleSize, widthShare } from '@/theme';

type Row = { name: string };

const rows = Array.from({ length: 400 }, (_, index) => ({ name: `Row ${index}` }));
const columns: WideColumn<Row>[] = [
  { title: 'Name', width: 24, text: ({ name }) => name },
  ...Array.from({ length: 31 }, (_, day) => ({
    title: String(day + 1),
    width: 12,
    text: ({ name }: Row) => `${name}, ${day + 1}`,
  })),
];

test('only the cells near the screen are set up, wherever it is scrolled', async () => {
  let table!: ReactTestRenderer;
  await act(async () => {
    table = create(<WideTable columns={columns} rows={rows} />);
  });
  const has = (text: string) => JSON.stringify(table.toJSON()).includes(`"${text}"`);
  const [down, across] = table.root.findAllByType(ScrollView);
  const layoutMeasurement = { width: 390, height: 800 };
  const contentSize = { width: 4000, height: 400 * scaleSize(36) * 1.5 };
  const scroll = (list: typeof down, x: number, y: number) =>
    act(async () =>
      list.props.onScroll({ nativeEvent: { contentOffset: { x, y }, contentSize, layoutMeasurement } }),
    );

  expect([has('Row 0'), has('Row 0, 1'), has('Row 0, 31'), has('Row 300')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // The mock phone has a large font size: rows and columns are 1.5 times as large.
  await scroll(down, 0, 300 * scaleSize(36) * 1.5);
  expect([has('Row 0'), has('Row 300'), has('Row 300, 1')]).toEqual([false, true, true]);
  await scroll(across, widthShare(300) * 1.5, 0);
  expect([has('Row 300'), has('Row 300, 1'), has('Row 300, 31')]).toEqual([true, false, true]);
});
