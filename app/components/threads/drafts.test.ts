import { act } from 'react-test-renderer';

import { actionsOf } from '@/store/actions';
import { AppStore, startStore, startWatchers } from '@/store/AppStore';

import { heldHook } from '../../../tests/heldHook';
import { changeDraft, DraftSlice, type Said, sendDraft, useTurnedUp } from './drafts';

beforeAll(() => {
  startStore([DraftSlice]);
  startWatchers();
});

const unserved = actionsOf('threads/', async () => [])('SEND');
const written = () => AppStore.getState().DraftReducer.todo?.text;

test('what got no answer leaves the field once it stands in the thread, not for the same words of before', async () => {
  const thread: Said[] = [{ id: 8 }, { id: 7, text: 'Dạ' }];
  const field = heldHook(useTurnedUp, 'todo', thread, () => {});
  await act(async () => {
    changeDraft('todo', () => ({ text: 'Dạ' }));
    await sendDraft('todo', unserved, thread);
  });
  field.again('todo', [...thread, { id: 3, text: 'Dạ' }], () => {});
  expect(written()).toBe('Dạ');
  field.again('todo', [{ id: 9, text: 'Dạ ' }, ...thread], () => {});
  expect(written()).toBe('');
});
