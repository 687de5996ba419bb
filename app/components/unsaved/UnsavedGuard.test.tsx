import { useState } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AuthSlice } from '@/features/account/auth/slice';
import { AppStore, startStore } from '@/store/AppStore';
import dayjs from '@/utils/dates';

import { useDay } from '../hooks/useDay';
import { useForm } from '../hooks/useForm';
import { BottomSheet } from '../layers/BottomSheet';
import { UnsavedGuard } from './UnsavedGuard';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IS_REACT_NATIVE_TEST_ENVIRONMENT: true });
startStore([AuthSlice]);

const mockScreen = { isFocused: true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockScreen.isFocused,
  useNavigation: () => ({}),
  usePreventRemove: () => {},
}));

const useScreen = () => {
  const [day, chooseDay] = useDay();
  const [isSheetOpen, openSheet] = useState(false);
  const form = useForm(() => ({ note: '', until: dayjs() }), { send: () => ({ type: 'plans/SAVE' }) });
  return { day, chooseDay, isSheetOpen, openSheet, form };
};
let screen: ReturnType<typeof useScreen>;

function Screen() {
  screen = useScreen();
  return (
    <BottomSheet visible={screen.isSheetOpen} onClose={() => {}}>
      {null}
    </BottomSheet>
  );
}

let record: { id: number; store: (id: number) => void };
/** Stays open once its new record is saved. */
function RecordScreen() {
  const [id, store] = useState(0);
  record = { id, store };
  const begin = () => ({ day: dayjs() });
  useForm(id ? begin() : begin, { send: () => undefined });
  return null;
}

let drawn: ReactTestRenderer | undefined;
const draw = (shown = <Screen />) =>
  act(async () => {
    const content = (
      <Provider store={AppStore}>
        <UnsavedGuard route="Plans">{shown}</UnsavedGuard>
      </Provider>
    );
    if (drawn) drawn.update(content);
    else drawn = create(content);
  });

const pass = (hours: number) => act(async () => jest.advanceTimersByTime(hours * 3_600_000));
const days = () => [screen.day, screen.form.value.until].map(day => day.format('DD/MM'));

beforeEach(async () => {
  jest.useFakeTimers({ now: dayjs('2026-12-31T23:30:00+07:00').valueOf() });
  drawn = undefined;
  mockScreen.isFocused = true;
  await draw();
});
afterEach(async () => {
  await act(async () => drawn!.unmount());
  jest.useRealTimers();
});

test.each<[string, () => void, atOne: string, atNine: string]>([
  ['nothing was touched', () => {}, '01/01', '01/01'],
  ['the same day was picked again', () => screen.chooseDay(screen.day), '31/12', '01/01'],
  ['a sheet was opened', () => screen.openSheet(true), '31/12', '01/01'],
  ['something was typed', () => screen.form.change({ note: 'Gấp' }), '31/12', '31/12'],
])('on a new day the whole screen starts anew or stays: %s', async (_, touch, atOne, atNine) => {
  await act(async () => touch());
  await pass(1.5);
  expect(days()).toEqual([atOne, atOne]);
  await pass(8);
  expect(days()).toEqual([atNine, atNine]);
});

test('a form that was typed the evening before stays while it is being sent', async () => {
  await act(async () => screen.form.change({ note: 'Gấp' }));
  await pass(9);
  await act(async () => screen.form.submit());
  await pass(0.1);
  expect(screen.form).toMatchObject({ sending: true, unsaved: false, value: { note: 'Gấp' } });
});

test('a record that was saved on the screen stays open on a new day', async () => {
  await draw(<RecordScreen />);
  await act(async () => record.store(7));
  await pass(9);
  expect(record.id).toBe(7);
});

test('resets a screen behind another one only when the user returns to it', async () => {
  mockScreen.isFocused = false;
  await draw();
  await pass(1.5);
  expect(days()).toEqual(['31/12', '31/12']);
  mockScreen.isFocused = true;
  await draw();
  expect(days()).toEqual(['01/01', '01/01']);
});

test('resets a screen for a new day as soon as there is a network', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get');
  const turn = async (event: 'offline' | 'online') => {
    online.mockReturnValue(event === 'online');
    await act(async () => void window.dispatchEvent(new Event(event)));
  };
  await turn('offline');
  await pass(1.5);
  expect(days()).toEqual(['31/12', '31/12']);
  await turn('online');
  online.mockRestore();
  expect(days()).toEqual(['01/01', '01/01']);
});
