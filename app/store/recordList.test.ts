import { actionsOf } from './actions';
import { AppStore, startStore, startWatchers } from './AppStore';
import { dispatchAndWait } from './dispatch';
import { featureSlice } from './featureSlice';
import { emptyPage, putFirst } from './pagedList';
import { type RecordList, recordList, rowsForRecord } from './recordList';
import { every, type WatcherList } from './watchers';
import { quietWorker } from './workers';

interface Message {
  id: number;
}
const TalkSlice = featureSlice('Talk', { messages: emptyPage() as RecordList<Message> });
const held = (): RecordList<Message> => (AppStore.getState() as any).TalkReducer.messages;
const talk = recordList(held, messages => TalkSlice.actions.updateTalkState({ messages }));

let arrive = (_page: Promise<any>) => {};
const pages: number[] = [];
const action = actionsOf('talk/', async () => sagas);
const getMessages = action('GET', (of: string, loadMore: boolean) => ({ of, loadMore }));
const sagas: WatcherList = [
  every(
    getMessages,
    quietWorker(({ of, loadMore }) =>
      talk.load(of, loadMore, page => {
        pages.push(page);
        return new Promise(resolve => (arrive = resolve));
      }),
    ),
  ),
];

/** Requests messages and returns a function that delivers the response. */
async function read(of: string, loadMore = false) {
  const ended = dispatchAndWait(getMessages(of, loadMore));
  await new Promise(resolve => setTimeout(resolve));
  const answer = arrive;
  return async (...ids: number[]) => {
    answer(Promise.resolve({ data: { results: ids.map(id => ({ id })) } }));
    await ended;
  };
}
const send = (of: string, id: number) =>
  talk.change(of, list => ({ ...list, results: putFirst(list.results, { id }) }));
const shown = (of: string) => rowsForRecord(held(), of).results.map(({ id }) => id);

beforeAll(() => {
  startStore([TalkSlice]);
  startWatchers();
});

test('shows a sent message at once while the first messages are loading, and keeps it afterwards', async () => {
  const come = await read('A');
  send('A', 9);
  expect(shown('A')).toEqual([9]);
  await come(3, 2);
  expect(shown('A')).toEqual([9, 3, 2]);
  await (
    await read('A', true)
  )(2, 1);
  expect(shown('A')).toEqual([9, 3, 2, 1]);
  expect(pages).toEqual([1, 2]);
});

test('drops a late response that belongs to another record', async () => {
  const comeLate = await read('A');
  await (
    await read('B')
  )(5);
  send('A', 9);
  await comeLate(3, 2);
  expect([shown('A'), shown('B')]).toEqual([[], [5]]);
});

test('marks a list as reloading until the first page has loaded or failed, and keeps its rows', async () => {
  const come = await read('A');
  expect(held().renewing).toBe(true);
  await come(3, 2);
  expect(held().renewing).toBeFalsy();
  const fail = await read('A');
  expect(held().renewing).toBe(true);
  arrive(Promise.reject(new Error('no answer')));
  await fail();
  expect(held().renewing).toBeFalsy();
  expect(shown('A')).toEqual([3, 2]);
});
