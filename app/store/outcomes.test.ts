import { dialogs } from '@/notices/dialogs';
import { Failure } from '@/services/normalizeError';

import { startStore, startWatchers } from './AppStore';
import { dispatchForOutcome } from './dispatch';
import { featureSlice } from './featureSlice';
import { type ActionOutcome, withOwner } from './outcomes';
import { requestsOf } from './requests';

const BoxSlice = featureSlice('Box', {});
/** The error with which the next requests fail, if any, and the texts that were sent. */
let failure: Error | undefined;
let reached: string[] = [];
const reach = async (text: string) => {
  reached.push(text);
  if (failure) throw failure;
  return { data: text } as any;
};
const { creates, updates, sends } = requestsOf('ends/', BoxSlice);
const changes = {
  add: creates('ADD', reach),
  set: updates('SET', reach),
  send: sends('SEND', reach),
  store: creates('STORE', reach, { isNew: text => text === 'new' }),
};

const ask = jest.spyOn(dialogs, 'ask');
const tell = jest.spyOn(dialogs, 'tell').mockResolvedValue(true);
const lost = new Error('Không có trả lời');
const refused = new Failure(409, 'Đã có người đặt');

beforeAll(() => {
  startStore([BoxSlice]);
  startWatchers();
});
beforeEach(() => {
  failure = undefined;
  reached = [];
  ask.mockReset();
});

test('asks before adding a record again if the first request got no response', async () => {
  const press = () => dispatchForOutcome(changes.add('box'));
  failure = lost;
  expect(await press()).toBe('unconfirmed');
  expect(tell.mock.lastCall?.[1]).toBe(
    'Không có trả lời\nDữ liệu có thể đã lưu rồi, vui lòng kiểm tra trước khi gửi lại.',
  );

  ask.mockResolvedValueOnce(false);
  expect([await press(), reached.length]).toEqual(['failed', 1]);
  // The rejection of the second attempt doesn't tell whether the first was saved.
  failure = refused;
  ask.mockResolvedValue(true);
  expect(await press()).toBe('failed');
  expect(tell.mock.lastCall?.[1]).toBe(
    'Đã có người đặt\nCó thể lần gửi trước đã lưu rồi, vui lòng kiểm tra lại.',
  );
  failure = undefined;
  expect(await press()).toBe('done');
  expect(ask).toHaveBeenCalledTimes(3);

  expect([await press(), ask.mock.calls.length]).toEqual(['done', 3]);
});

test.each<[keyof typeof changes, string]>([
  ['set', 'box'],
  ['send', 'box'],
  ['store', 'stored'],
])('nobody is asked before another try to %s', async (change, text) => {
  failure = lost;
  const ends: ActionOutcome[] = [
    await dispatchForOutcome(changes[change](text)),
    await dispatchForOutcome(changes[change](text)),
  ];
  expect([ends, ask.mock.calls]).toEqual([['unconfirmed', 'unconfirmed'], []]);
});

test('the tries of a form have nothing to do with those of a button, or of another form', async () => {
  const form = {};
  failure = lost;
  expect(await dispatchForOutcome(withOwner(form, changes.add('form'), false))).toBe('unconfirmed');
  expect(await dispatchForOutcome(changes.add('form'))).toBe('unconfirmed');
  expect(await dispatchForOutcome(withOwner({}, changes.add('form'), false))).toBe('unconfirmed');
  expect(ask).not.toHaveBeenCalled();
  ask.mockResolvedValue(false);
  // The user is asked even if the form's input has changed since.
  expect(await dispatchForOutcome(withOwner(form, changes.add('corrected'), true))).toBe('failed');
  expect(ask).toHaveBeenCalledTimes(1);
});
