import type { ReactNode } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';

import { TimeField } from '@/components/dates/TimeField';
import { PortalHost } from '@/components/layers/Portal';
import { FoldingSections } from '@/components/lists/FoldingSections';
import { SwipeRow } from '@/components/lists/SwipeRow';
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

test('a time that was never told can be entered', async () => {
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
  expect(change.mock.lastCall[0].format('HH:mm')).toBe('17:00');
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
