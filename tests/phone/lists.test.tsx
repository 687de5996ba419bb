import type { ReactNode } from 'react';
import { Text, TextInput, TouchableOpacity } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import { TimeField } from '@/components/dates/TimeField';
import { NumberField } from '@/components/inputs/NumberField';
import { PortalHost } from '@/components/layers/Portal';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { asForm } from '@/components/lists/asForm';
import { FoldingSections } from '@/components/lists/FoldingSections';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { UnsavedTracker, UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { coerceTo } from '@/services/response/responseAs';
import dayjs from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ renderRightActions }: { renderRightActions: () => ReactNode }) => renderRightActions(),
}));

const person = { id: 0, hoTen: '', tenDonVi: '' };

test('folds rows without data like the others', async () => {
  const people = coerceTo([person], [{}, { id: 1, hoTen: 'Lan', tenDonVi: 'Tổ 1' }]);
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(
      <FoldingSections
        sections={sectionsBy(people, ({ tenDonVi }) => tenDonVi)}
        search=""
        renderItem={({ item }) => <Text>{`row ${item.hoTen}`}</Text>}
      />,
    );
  });
  const texts = drawn.root.findAllByType(Text).map(({ props }) => props.children);
  expect(texts).toContain('Tổ 1');
  expect(texts.filter(text => /^row/.test(text))).toEqual([]);
});

test('keeps a number that can’t be read when its row is scrolled away in a long form', async () => {
  jest.useFakeTimers();
  const rows = Array.from({ length: 150 }, (_, id) => ({ id }));
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(
      <UnsavedTrackerContext value={new UnsavedTracker()}>
        <AppFlatList
          data={rows}
          renderItem={({ item }) => (
            <NumberField inLine label={`Cỡ ${item.id}`} value="" onChange={() => {}} />
          )}
          flatListProps={asForm}
        />
      </UnsavedTrackerContext>,
    );
  });
  // The platform never unmounts the rows at the top.
  const field = () =>
    drawn.root.findAll(({ type, props }) => type === TextInput && props['aria-label'] === 'Cỡ 20')[0];

  const [width, height, rowHeight] = [390, 700, 50];
  const layout = (y: number, tall: number) => ({ nativeEvent: { layout: { x: 0, y, width, height: tall } } });
  const list = () =>
    drawn.root.find(
      ({ props, type }) =>
        type !== AppFlatList && props.onContentSizeChange && props.onScroll && props.onLayout,
    );
  const scrollTo = (y: number) =>
    act(async () => {
      const cells = drawn.root.findAll(({ props }) => props.cellKey !== undefined && props.onCellLayout);
      const contentSize = { width, height: cells.length * rowHeight };
      list().props.onLayout(layout(0, height));
      for (const { props } of cells)
        props.onCellLayout(layout(props.index * rowHeight, rowHeight), props.cellKey, props.index);
      list().props.onContentSizeChange(width, contentSize.height);
      list().props.onScroll({
        timeStamp: y / 10,
        nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: { width, height } },
      });
      jest.advanceTimersByTime(1000);
    });
  for (let y = 0; y < 5000; y += height) {
    await scrollTo(y);
    if (y === height) await act(async () => field().props.onChangeText('1.2.3'));
  }
  expect(field()?.props.value).toBe('1.2.3');
  // Once it is corrected, only the rows near the screen are mounted, or typing would be slow.
  await act(async () => field().props.onChangeText('12'));
  await scrollTo(5000);
  expect(field()).toBeUndefined();
  await act(async () => drawn.unmount());
  jest.useRealTimers();
});

test('lets the user enter a time that the back end didn’t return, and reports it once', async () => {
  const change = jest.fn();
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(
      <>
        <TimeField label="Bắt đầu" value={dayjs('')} onChange={change} />
        <PortalHost />
      </>,
    );
  });
  const press = (label: string) =>
    act(async () => {
      const buttons = drawn.root.findAllByType(TouchableOpacity);
      buttons.find(({ props }) => props['aria-label'] === label)!.props.onPress();
    });
  await press('Bắt đầu: Chưa chọn');
  await press('17 giờ');
  await press('30 phút');
  await press('Bắt đầu: Chưa chọn');
  await press('18 giờ');
  await press('Đóng');
  expect(change.mock.calls.map(([time]) => time.format('HH:mm'))).toEqual(['17:30', '18:00']);
  await act(async () => drawn.unmount());
});

test('hides the buttons behind a row from screen readers until a swipe uncovers them', async () => {
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(<SwipeRow buttons={[{ name: 'Xoá', onPress: () => {} }]} />);
  });
  const isRead = () => {
    let node: ReactTestInstance | null = drawn.root.findByProps({ children: 'Xoá' });
    while (node && !node.props['aria-hidden']) node = node.parent;
    return !node;
  };
  const { onSwipeableWillOpen, onSwipeableWillClose } = drawn.root.findByType(Swipeable).props;
  expect(isRead()).toBe(false);
  await act(async () => onSwipeableWillOpen());
  expect(isRead()).toBe(true);
  await act(async () => onSwipeableWillClose());
  expect(isRead()).toBe(false);
  await act(async () => drawn.unmount());
});
