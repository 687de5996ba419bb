import { AppGlobals } from '@/notices/AppGlobals';

import { AppStore, startStore, startWatchers, STORE_RESET } from './AppStore';
import { createReducer } from './createReducer';
import { call, put } from './effects';
import { featureSlice } from './featureSlice';
import { abandon, endOtherWorkers, every, first, latest } from './watchers';
import { globalWorker, sliceWorker } from './workers';

const NoteSlice = featureSlice('Note', 'app/features/note/', 'NOTE', { notes: [] as string[] });
const { updateNoteState, showNoteError, dismissNoteMessage } = NoteSlice.actions;
const TestSlice = createReducer({}, { TEST_DUMMY: () => ({}) });

/** Replies that the test gives when it wants to. */
const waiting = new Map<string, (text: string) => void>();
const reply = (name: string) => new Promise<string>(resolve => waiting.set(name, resolve));

const add = sliceWorker<string>(NoteSlice, function* (name) {
  const text = yield* call(reply, name);
  if (text === 'fail') throw new Error('Hỏng rồi');
  yield* put({ type: 'ADDED', payload: text });
});

const refused = globalWorker(function* () {
  yield* call(reply, 'refused');
  throw new Error('Hỏng rồi');
});

const seen: string[] = [];
const note = () => (AppStore.getState() as any).NoteReducer;

beforeAll(() => {
  startStore({ NoteReducer: NoteSlice, testReducer: TestSlice });
  startWatchers([
    [
      latest('READ', add),
      first('SEND', add),
      every('MESSAGE', add),
      latest('OPEN', add, String),
      every('REFUSED', refused),
    ],
    [
      every('ADDED', function* ({ payload }) {
        seen.push(payload);
      }),
      latest('LEAVE', function* () {
        yield* call(endOtherWorkers, 'LEAVE');
      }),
    ],
  ]);
});
beforeEach(() => {
  AppStore.dispatch({ type: STORE_RESET });
  seen.length = 0;
});

const settle = () => new Promise(resolve => setTimeout(resolve));

test.each([
  ['READ', ['b'], 'a newer read makes the first reply count for nothing'],
  ['SEND', ['a'], 'a second press is no second send'],
  ['MESSAGE', ['a', 'b'], 'every message runs'],
  ['OPEN', ['a', 'b'], 'records opened side by side leave each other alone'],
])('%s: %j', async (type, expected) => {
  AppStore.dispatch({ type, payload: 'a' });
  AppStore.dispatch({ type, payload: 'b' });
  expect(note().requesting).toBe(true);
  for (const name of ['a', 'b']) waiting.get(name)?.(name);
  await settle();
  expect(seen).toEqual(expected);
  expect(note().requesting).toBe(false);
});

test('the busy sign stays until the last of two loads has ended', async () => {
  AppStore.dispatch({ type: 'MESSAGE', payload: 'a' });
  AppStore.dispatch({ type: 'MESSAGE', payload: 'b' });
  waiting.get('a')!('a');
  await settle();
  expect(note().requesting).toBe(true);
  waiting.get('b')!('b');
  await settle();
  expect(note().requesting).toBe(false);
});

test('a failure shows in the slice, and its worker goes on answering', async () => {
  AppStore.dispatch({ type: 'READ', payload: 'a' });
  waiting.get('a')!('fail');
  await settle();
  expect(note()).toMatchObject({ requesting: false, errorCode: 500, errorMessage: 'Hỏng rồi' });
  AppStore.dispatch({ type: 'READ', payload: 'a' });
  expect(note().errorMessage).toBe('');
  waiting.get('a')!('again');
  await settle();
  expect(seen).toEqual(['again']);
});

test('without a slice the app itself shows that it is busy and what failed, unless the asker does', async () => {
  const signs: unknown[] = [];
  AppGlobals.Loading = { set: show => signs.push(show) };
  AppGlobals.AlertModal = { show: ({ title, message }) => signs.push([title, message]), hide: () => {} };
  const onError = (...failure: unknown[]) => signs.push(failure);
  for (const payload of [{}, { onError }]) {
    AppStore.dispatch({ type: 'REFUSED', payload });
    waiting.get('refused')!('');
    await settle();
  }
  // A code that is a number: the alert shows no title for it.
  expect(signs).toEqual([true, false, [500, 'Hỏng rồi'], true, false, [500, 'Hỏng rồi']]);
});

test('what a screen gave up no longer counts as busy, and the rest goes on', async () => {
  AppStore.dispatch({ type: 'READ', payload: 'a' });
  AppStore.dispatch(abandon('READ'));
  expect(note().requesting).toBe(false);
  AppStore.dispatch({ type: 'SEND', payload: 'b' });
  AppStore.dispatch(abandon('READ'));
  for (const name of ['a', 'b']) waiting.get(name)!(name);
  await settle();
  expect(seen).toEqual(['b']);
});

test('leaving ends what runs: its late reply is dropped', async () => {
  AppStore.dispatch({ type: 'SEND', payload: 'a' });
  AppStore.dispatch({ type: 'LEAVE' });
  waiting.get('a')!('late');
  await settle();
  expect(seen).toEqual([]);
  expect(note().requesting).toBe(false);
});

test('slices: updates merge, errors can be dismissed, a reset gives back the start, strangers change nothing', () => {
  const start = AppStore.getState();
  expect({ ...(start as any).testReducer }).toEqual({});
  AppStore.dispatch(updateNoteState({ notes: ['x'] }));
  AppStore.dispatch(showNoteError('NOTE_00', 'Sai'));
  expect(note()).toEqual({ requesting: false, errorCode: 'NOTE_00', errorMessage: 'Sai', notes: ['x'] });
  AppStore.dispatch(dismissNoteMessage());
  const held = AppStore.getState();
  AppStore.dispatch({ type: 'UNKNOWN' });
  expect(AppStore.getState()).toBe(held);
  expect(note()).toMatchObject({ errorMessage: '', notes: ['x'] });
  AppStore.dispatch({ type: STORE_RESET });
  expect(note()).toBe(NoteSlice.initial);
});
