import { act } from 'react-test-renderer';

import { heldHook } from '../../../tests/heldHook';
import { useVideoCover } from './useVideoCover';

/** Covers being read, which wait until the test responds. */
const mockRead: { uri: string; answer: () => void; fail: () => void }[] = [];
jest.mock('@/platform/videoCover', () => ({
  readVideoCover: (uri: string) =>
    new Promise((resolve, reject) =>
      mockRead.push({ uri, answer: () => resolve({ uri: `${uri}.jpg`, duration: 5 }), fail: () => reject() }),
    ),
}));

const show = (uri: string) => heldHook(useVideoCover, uri);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const read = () => mockRead.map(({ uri }) => uri).join(' ');

test('loads covers one by one, the latest visible one first, and skips those scrolled past', async () => {
  jest.useFakeTimers();
  const first = show('1');
  await pass(600);
  show('2');
  const past = show('3');
  await pass(100);
  past.leave();
  await pass(600);
  const last = show('4');
  await pass(600);
  expect(read()).toBe('1');

  mockRead[0].fail();
  await pass(0);
  expect(read()).toBe('1 4');
  mockRead[1].answer();
  await pass(0);
  expect(last.now()).toEqual({ uri: '4.jpg', duration: 5 });
  expect(first.now()).toBeUndefined();
  expect(read()).toBe('1 4 2');

  // A cover that has failed is read again when its video is next shown; one that has been read stays.
  mockRead[2].answer();
  show('1');
  expect(show('4').now()).toBeDefined();
  await pass(600);
  expect(read()).toBe('1 4 2 1');
});
