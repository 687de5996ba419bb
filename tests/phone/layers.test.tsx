import { type ReactElement, useState } from 'react';
import { DeviceEventEmitter, Keyboard, StyleSheet, Text, View, type ViewInstance } from 'react-native';
import { act, create, type ReactTestRenderer, type ReactTestRendererNode } from 'react-test-renderer';

import { BottomSheet } from '@/components/layers/BottomSheet';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { PortalHost } from '@/components/layers/Portal';
import { Tooltip } from '@/components/layers/Tooltip';
import { UnderLayers } from '@/components/layers/UnderLayers';
import { UnsavedTracker, UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { AboveKeyboard, FormScrollView } from '@/platform/keyboard';

test('a layer puts the keyboard away, and screen readers stay in the one that lies on top', async () => {
  const app = (...open: string[]) => (
    <>
      <UnderLayers>
        <Text>screen</Text>
      </UnderLayers>
      {['sheet', 'question'].map(name => (
        <ModalLayer key={name} visible={open.includes(name)} slide={0} inPlace>
          <Text>{name}</Text>
        </ModalLayer>
      ))}
    </>
  );
  let drawn!: ReactTestRenderer;
  /** Texts that Android's screen reader finds. The iPhone's skips covered layers by itself. */
  const textsIn = (node: ReactTestRendererNode): string[] =>
    typeof node === 'string'
      ? [node]
      : node.props.importantForAccessibility === 'no-hide-descendants'
        ? []
        : (node.children ?? []).flatMap(textsIn);
  const read = () => [drawn.toJSON() ?? []].flat().flatMap(textsIn);
  const show = (...open: string[]) =>
    act(async () => (drawn ? drawn.update(app(...open)) : void (drawn = create(app(...open)))));
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await show();
  expect(read()).toEqual(['screen']);
  expect(dismiss).not.toHaveBeenCalled();
  await show('sheet');
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(read()).toEqual(['sheet']);
  await show('sheet', 'question');
  expect(read()).toEqual(['question']);
  await show('sheet');
  expect(read()).toEqual(['sheet']);
  await show();
  expect(read()).toEqual(['screen']);
  await act(async () => drawn.unmount());
}, 120_000);

test('keeps the screen open while a layer above it has unsaved input', async () => {
  const holder = new UnsavedTracker();
  const form = { unsaved: true, reset: () => {} };
  const layer = (visible: boolean) => (
    <UnsavedTrackerContext value={holder}>
      <ModalLayer visible={visible} slide={0} inPlace form={form}>
        <Text>ticked</Text>
      </ModalLayer>
    </UnsavedTrackerContext>
  );
  let drawn!: ReactTestRenderer;
  await act(async () => void (drawn = create(layer(true))));
  expect(holder.holds()).toBe(true);
  await act(async () => drawn.update(layer(false)));
  expect(holder.holds()).toBe(false);
  await act(async () => drawn.unmount());
}, 120_000);

const STATUS_BAR = 24;

/** Makes every view report this position and height. */
function standAt(y: number, height: number) {
  const { prototype } = View as unknown as { prototype: Pick<ViewInstance, 'measureInWindow'> };
  jest.spyOn(prototype, 'measureInWindow').mockImplementation(tell => tell(0, y, 360, height));
}

/** Renders an element and reports its layout. */
async function drawnAt(y: number, height: number, element: ReactElement) {
  standAt(y, height);
  let drawn!: ReactTestRenderer;
  await act(async () => void (drawn = create(element)));
  const layout = { x: 0, y: 0, width: 360, height };
  await act(async () =>
    drawn.root
      .findAll(({ type, props }) => typeof type === 'string' && props.onLayout)
      .forEach(({ props }) => props.onLayout({ persist: () => {}, nativeEvent: { layout } })),
  );
  return drawn;
}

const styleOf = ({ props }: { props: { style?: object } }) => StyleSheet.flatten(props.style ?? {}) as any;

test.each([
  ['a chat', <AboveKeyboard key="chat" />],
  [
    'a form in a sheet',
    <ModalLayer key="sheet" visible slide={0} inPlace>
      <FormScrollView />
    </ModalLayer>,
  ],
])(
  '%s makes room for the keyboard once, and takes it back',
  async (_name, element) => {
    const drawn = await drawnAt(0, 800, element);
    const room = () =>
      drawn.root
        .findAll(({ type }) => (type as unknown) === 'View')
        .reduce((sum, view) => sum + (styleOf(view).paddingBottom ?? 0), 0);
    const tell = (event: string, screenY: number) =>
      act(async () =>
        ['Will', 'Did'].forEach(when =>
          DeviceEventEmitter.emit(`keyboard${when}${event}`, { duration: 0, endCoordinates: { screenY } }),
        ),
      );
    expect(room()).toBe(0);
    await tell('Show', 500);
    expect(room()).toBe(300);
    // On Android this event has the height of the visible area, without the status bar.
    await tell('Hide', 800 - STATUS_BAR);
    expect(room()).toBe(0);
    await act(async () => drawn.unmount());
  },
  120_000,
);

test('shows a tooltip below what was tapped, and closes it after a tap beside it', async () => {
  const drawn = await drawnAt(
    100,
    40,
    <>
      <Tooltip lines={[['Đạt', 12]]}>
        <Text>Xem</Text>
      </Tooltip>
      <PortalHost />
    </>,
  );
  const hosts = (match: (node: { props: any }) => unknown) =>
    drawn.root.findAll(node => typeof node.type === 'string' && !!match(node));
  const press = (node: { props: any }) => act(async () => node.props.onClick({ stopPropagation: () => {} }));
  await press(hosts(({ props }) => props.onClick)[0]);
  expect(hosts(node => styleOf(node).paddingTop === 140)).toHaveLength(1);
  // iPhones send no touches to views that are almost transparent.
  const [backdrop] = hosts(
    node => node.props.onClick && styleOf(node).opacity !== 0 && node.props.accessible === false,
  );
  await press(backdrop);
  expect(hosts(({ props }) => props.role === 'dialog' && props['aria-hidden'] !== true)).toHaveLength(0);
  await act(async () => drawn.unmount());
}, 120_000);

const opened = async (element: ReactElement) => {
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(
      <>
        {element}
        <PortalHost />
      </>,
    );
  });
  return drawn;
};

test('a sheet that can’t be drawn is closed by its user, and opens again once it can be', async () => {
  let show = (_: { open: boolean; sound?: boolean }) => {};
  const Content = ({ sound }: { sound?: boolean }) => {
    if (!sound) throw new TypeError('undefined is not an object');
    return <Text>content</Text>;
  };
  function Screen() {
    const [{ open, sound }, setShown] = useState({ open: true, sound: false } as Parameters<typeof show>[0]);
    show = setShown;
    return (
      <>
        <Text>{open ? 'open' : 'closed'}</Text>
        <ModalLayer visible={open} slide={0} onBack={() => setShown({ open: false })}>
          <Content sound={sound} />
        </ModalLayer>
      </>
    );
  }
  const drawn = await opened(<Screen />);
  const texts = () => drawn.root.findAllByType(Text).map(({ props }) => props.children);
  expect(texts()).toContain('open');
  await act(async () => drawn.root.findByProps({ label: 'Đóng' }).props.onPress());
  expect(texts()).toContain('closed');
  await act(async () => show({ open: true, sound: true }));
  expect(texts()).toEqual(['open', 'content']);
  await act(async () => drawn.unmount());
}, 120_000);

test('a sheet pulled down by its head closes, and stays after a short pull', async () => {
  const onClose = jest.fn();
  const drawn = await opened(
    <BottomSheet visible onClose={onClose} title="Chọn kho">
      <Text>content</Text>
    </BottomSheet>,
  );
  const head = drawn.root.find(
    ({ type, props }) => typeof type === 'string' && props.onMoveShouldSetResponder,
  ).props;
  /** Touch event of React Native for a finger that was at height `former` a moment ago. */
  const finger = (former: number, y: number, time: number) => ({
    nativeEvent: { touches: [{}] },
    touchHistory: {
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      numberActiveTouches: 1,
      touchBank: [
        {
          touchActive: true,
          currentPageX: 0,
          currentPageY: y,
          currentTimeStamp: time,
          previousPageX: 0,
          previousPageY: former,
          previousTimeStamp: time - 100,
        },
      ],
    },
  });
  const pull = (way: number) =>
    act(async () => {
      head.onStartShouldSetResponder(finger(0, 0, 0));
      head.onMoveShouldSetResponderCapture(finger(0, 10, 100));
      expect(head.onMoveShouldSetResponder(finger(0, 10, 100))).toBe(true);
      head.onResponderGrant(finger(10, 10, 100));
      head.onResponderMove(finger(10, 10 + way, 1000));
      head.onResponderRelease(finger(10, 10 + way, 1000));
    });
  await pull(30);
  expect(onClose).not.toHaveBeenCalled();
  await pull(200);
  expect(onClose).toHaveBeenCalledTimes(1);
  await act(async () => drawn.unmount());
}, 120_000);
