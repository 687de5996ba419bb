/*
 * Opens screens inside `guardScreen` and checks what is left after one of them throws while
 * rendering. The faults come from data: stored drafts and slice fields are given a shape that the
 * components can't render, and are written to storage before the store starts. `open` draws a
 * screen and returns handles to read it, press its retry button and unmount it. The tests share
 * one store and one storage, so each uses a draft id or slice of its own.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationRouteContext } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Provider, useSelector } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { useForm } from '@/components/hooks/useForm';
import { LayerGuard } from '@/components/layers/LayerGuard';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { LayerContext } from '@/components/layers/openLayers';
import { PortalHost } from '@/components/layers/Portal';
import { SliceStatusOverlay } from '@/components/screens/SliceStatusOverlay';
import { DRAFTS } from '@/components/unsaved/drafts';
import { updateAuthState } from '@/features/account/auth/actions';
import { AuthSlice } from '@/features/account/auth/slice';
import type { Feature } from '@/features/manifest';
import { features } from '@/features/registered';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore, startStore } from '@/store/AppStore';
import { featureSlice } from '@/store/featureSlice';
import { NOT_RESTORED } from '@/store/persistAcrossRestarts';
import { toComparable } from '@/utils/toComparable';

import { guardScreen } from './lazyScreen';

// The rest of the module stays real, as the tests provide `NavigationRouteContext` themselves. The
// replaced hooks would need a navigator around the screen.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
  usePreventRemove: () => {},
}));

const NoteSlice = featureSlice('Note', { note: { lines: ['sound'] } as any });
const { updateNoteState } = NoteSlice.actions;

/**
 * Throws while rendering if a line isn't a string. The overlay is the one place here that is given
 * the slice itself.
 */
function Note() {
  const { note } = useSelector((state: any) => state.NoteReducer);
  return (
    <>
      {note.lines.map((line: string) => line.trim())}
      <SliceStatusOverlay slice={NoteSlice} />
    </>
  );
}

const ScanSlice = featureSlice('Scan', { rolls: [] as string[] }, { entered: ({ rolls }) => ({ rolls }) });
// `Scan` draws no `SliceStatusOverlay`, so this entry is what links it to its slice: after a crash
// `slicesBehind('Scan')` looks the route name up in `features`.
features.push({ key: 'scan', slices: [ScanSlice], routes: { Scan: () => ({ default: Scan }) } } as Feature);

function Scan() {
  const { rolls } = useSelector((state: any) => state.ScanReducer);
  return <>{rolls.map((roll: string) => roll.trim()).join() || 'nothing scanned'}</>;
}

/**
 * Written by the boundary around the whole screen. A failed sheet shows another text, so the tests
 * can tell which guard caught the error.
 */
const FAILED = 'Không mở được màn hình này';

/**
 * The route's name is also its key. The guard reports a failure by that key, so it has to equal
 * the one in `NavigationRouteContext`.
 */
async function open(route: string, screen: ReactElement) {
  const navigation = { canGoBack: () => false, goBack: () => {} };
  let drawn!: ReactTestRenderer;
  await act(async () => {
    // By default the test renderer gives null for refs to host elements; `createNodeMock` gives
    // them a DOM element.
    drawn = create(
      <Provider store={AppStore}>
        {guardScreen({ route: { key: route, name: route }, navigation, children: screen })}
      </Provider>,
      { createNodeMock: () => document.createElement('div') },
    );
  });
  return {
    text: () => JSON.stringify(drawn.toJSON()),
    // `findByProps` throws unless exactly one element has the label, so this also checks that the
    // retry button is there.
    tryAgain: () => act(async () => drawn.root.findByProps({ label: 'Thử lại' }).props.onPress()),
    leave: () => act(async () => drawn.unmount()),
  };
}

/** A draft of the roll with this id. */
const draft = (id: number, names: unknown, unconfirmed?: unknown): [string, string] => {
  const value = { names };
  const held = { value, saved: value, start: value, startedAt: Date.now(), untouched: [], unconfirmed };
  // User, route name and record id identify the draft. They must agree with the `maNS` signed in
  // below and with the `about` of the form, or the draft wouldn't be found.
  return [`${DRAFTS} ${id}`, JSON.stringify([toComparable(['QEL000001', 'Roll', id, '']), held])];
};

const scanned: [string, string] = [
  'fields.1 scan',
  JSON.stringify([toComparable(['QEL000001', 'ScanReducer']), { rolls: [{ name: 'Cây 1' }] }]),
];

beforeAll(async () => {
  // An earlier version of the app had other names.
  const old = [1, 3].map(id => draft(id, [{ first: 'Cây' }]));
  // Draft 4 is as unreadable as 1 and 3, but also holds an update that was never confirmed. Draft
  // 2 has plain strings and renders well.
  const sent = draft(4, [{ first: 'Cây' }], { kind: 'update', versions: [{ names: [] }] });
  await AsyncStorage.multiSet([...old, sent, draft(2, ['Cây 2']), scanned]);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  startStore([AuthSlice, NoteSlice, ScanSlice]);
  AppStore.dispatch(
    updateAuthState({ user: { maNS: 'QEL000001' }, tokenObj: { refreshToken: '' }, withoutStore: true }),
  );
});

test('resets the data of a screen that couldn’t be rendered when the user retries', async () => {
  const { text, tryAgain } = await open('Note', <Note />);
  expect(text()).toContain('sound');
  // `null.trim()` throws in the rendering that this causes. The boundary resets the slice at once,
  // but its card stays until the retry clears `failed`.
  await act(async () => void AppStore.dispatch(updateNoteState({ note: { lines: [null] } })));
  expect(text()).toContain(FAILED);
  await tryAgain();
  expect(text()).toContain('sound');
});

let isBroken = false;
function Roll({ id }: { id: number }) {
  const start = { names: ['nothing entered'] };
  const { value } = useForm(start, { about: id, send: () => undefined });
  // Comes after `useForm`, so the screen fails with its draft already in use, though the draft
  // isn't at fault.
  if (isBroken) throw new Error('This screen has another fault');
  return value.names.map(name => name.trim());
}
const openRoll = (id: number) =>
  open(
    'Roll',
    <NavigationRouteContext value={{ key: 'Roll', name: 'Roll' }}>
      <Roll id={id} />
    </NavigationRouteContext>,
  );

test('leaves out a draft after its screen failed to render, and restores it if the draft wasn’t the cause', async () => {
  const old = await openRoll(1);
  expect(old.text()).toContain(FAILED);
  await old.tryAgain();
  expect(old.text()).toContain('nothing entered');
  await old.leave();
  // The draft stays left out after unmounting: otherwise `{ first: 'Cây' }.trim()` would throw
  // again.
  expect((await openRoll(1)).text()).toContain('nothing entered');

  isBroken = true;
  const sound = await openRoll(2);
  // The first failure puts the blame on draft 2. This retry goes without it and fails too, which
  // clears the draft, so the next retry shows 'Cây 2' again.
  await sound.tryAgain();
  expect(sound.text()).toContain(FAILED);
  isBroken = false;
  await sound.tryAgain();
  expect(sound.text()).toContain('Cây 2');
});

test('leaves out a draft when its sheet is reopened after it failed to render', async () => {
  const sheet = (
    <NavigationRouteContext value={{ key: 'Roll', name: 'Roll' }}>
      <LayerContext value="sheet">
        <LayerGuard layer="sheet">
          <Roll id={3} />
        </LayerGuard>
      </LayerContext>
    </NavigationRouteContext>
  );
  const old = await open('Roll', sheet);
  // The guard within the sheet catches the error, so the screen's own boundary never shows its
  // card.
  expect(old.text()).toContain('Không mở được phần này');
  await old.leave();
  expect((await open('Roll', sheet)).text()).toContain('nothing entered');
});

test('a sheet opens without the draft that it can’t show if its form is outside the sheet', async () => {
  // Throws inside the layer, while the form that holds the draft lives outside it. `ModalLayer`
  // gets to know that form through its `form` prop.
  const Names = ({ names }: { names: string[] }) => names.map(name => name.trim());
  function RollSheet() {
    const form = useForm({ names: ['nothing entered'] }, { about: 4, send: () => undefined });
    return (
      <ModalLayer visible form={form}>
        <Names names={form.value.names} />
      </ModalLayer>
    );
  }
  const sheet = (
    <>
      <NavigationRouteContext value={{ key: 'Roll', name: 'Roll' }}>
        <RollSheet />
      </NavigationRouteContext>
      <PortalHost />
    </>
  );
  const old = await open('Roll', sheet);
  expect(old.text()).toContain('Không mở được phần này');
  await old.leave();
  // Set up after the first opening, so that only a toast from the second one counts.
  const tell = jest.spyOn(AppGlobals, 'showToast');
  expect((await open('Roll', sheet)).text()).toContain('nothing entered');
  expect(tell).toHaveBeenCalledWith({ type: 'info', text1: NOT_RESTORED });
});

test('deletes a slice’s persisted data if its screen can’t render it', async () => {
  const { text, tryAgain } = await open('Scan', <Scan />);
  expect(text()).toContain(FAILED);
  await tryAgain();
  // With `rolls` back to `[]`, the joined text is '' and the fallback appears.
  expect(text()).toContain('nothing scanned');
});
