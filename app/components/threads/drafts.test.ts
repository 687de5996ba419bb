import { act } from 'react-test-renderer';

import { beingMade } from '@/platform/filePicker/making';
import { Failure } from '@/services/normalizeError';
import { actionsOf } from '@/store/actions';
import { AppStore, startStore, startWatchers } from '@/store/AppStore';
import { call } from '@/store/effects';
import { sends, type WatcherList } from '@/store/watchers';
import { quietWorker } from '@/store/workers';

import { heldHook } from '../../../tests/heldHook';
import { type Draft, DraftSlice, useMessage } from './drafts';
import { isThere, type Lost, type Said } from './lost';

beforeAll(() => {
  startStore([DraftSlice]);
  startWatchers();
});

/** What stands in the thread, and whether it can be read. */
let thread: Said[];
let readable: boolean;
let answers: boolean;
const read = async () => {
  if (!readable) throw new Failure(0, 'Network Error');
  return thread;
};
const say = actionsOf('threads/', async () => workers)('SAY', (text: string, lost?: Lost) => ({
  text,
  lost,
}));
const workers: WatcherList = [
  sends(
    say,
    quietWorker(function* ({ text, lost }) {
      if (yield* call(isThere, lost, read)) return;
      thread = [{ id: Number(thread[0].id) + 1, text }, ...thread];
      if (!answers) throw new Error('no answer');
    }),
  ),
];

const written = () => AppStore.getState().DraftReducer.todo?.text;
const texts = () => thread.map(({ text }) => text);

test('looks for a message without a response before resending it, and allows the same text twice', async () => {
  thread = [{ id: 8 }, { id: 7, text: 'Dạ' }];
  const onSent = jest.fn();
  const options = (shown = thread) => ({
    thread: shown,
    send: ({ text, lost }: Draft) => say(text, lost),
    onSent,
  });
  const field = heldHook(useMessage<Draft>, 'todo', options());
  const press = () => act(() => field.now().submit());
  const write = (text: string) => act(() => field.now().change({ text }));

  write('Dạ');
  [answers, readable] = [false, false];
  await press();
  await press();
  expect([written(), texts()]).toEqual(['Dạ', ['Dạ', undefined, 'Dạ']]);
  readable = true;
  await press();
  expect([written(), texts()]).toEqual(['', ['Dạ', undefined, 'Dạ']]);

  // Seen there at once; an older one that comes with a later page is another.
  field.again('todo', options());
  write('Dạ');
  await press();
  field.again('todo', options([...thread.slice(1), { id: 3, text: 'Dạ' }]));
  expect(written()).toBe('Dạ');
  field.again('todo', options());
  expect(written()).toBe('');
  expect(onSent).toHaveBeenCalledTimes(2);

  // Corrected, it isn't the message that stands there.
  write('Vâng');
  await press();
  write('Vâng ạ');
  answers = true;
  await press();
  expect(texts().slice(0, 3)).toEqual(['Vâng ạ', 'Vâng', 'Dạ']);
});

test('sends a message only once the file that the user has picked for it is there', async () => {
  const sent: (Draft['file'] | undefined)[] = [];
  const send = (draft: Draft) => {
    sent.push(draft.file);
    return say(draft.text);
  };
  const field = heldHook(useMessage<Draft>, 'picked', { thread, send, onSent: () => {} });
  const file = { id: '1', uri: 'a.pdf', name: 'a.pdf', type: 'application/pdf' };
  let arrive = () => {};
  void beingMade(new Promise<void>(resolve => (arrive = resolve))).then(() => field.now().change({ file }));
  act(() => field.now().change({ text: 'Gửi chị' }));
  await act(async () => {
    const ended = field.now().submit();
    expect(sent).toEqual([]);
    arrive();
    await ended;
  });
  expect(sent).toEqual([file]);
  expect(field.now().draft).toMatchObject({ text: '', sending: false });
});

test('stores no draft if nothing was typed', () => {
  const answer = { text: '', answered: { id: 7 } };
  const held = {
    1: { text: '' },
    2: { text: ' ' },
    3: { text: 'Dạ', sending: true },
    4: undefined,
    5: answer,
  };
  expect(DraftSlice.entered!(held)).toEqual({
    3: { text: 'Dạ', sending: false },
    5: { ...answer, sending: false },
  });
});
