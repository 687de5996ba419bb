import { fetch } from 'expo/fetch';

import { eachChunk } from '@/platform/fetchFile/eachChunk';

import { bodyOf } from '../bodyOf';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const { fetchFile } = jest.requireActual<typeof import('@/platform/fetchFile')>('@/platform/fetchFile');

/** Fetches a file of 8 bytes with these headers, and returns the lengths of its chunks. */
async function arriving(headers: Record<string, string>) {
  jest.mocked(fetch).mockResolvedValue({
    status: 200,
    headers: new Headers(headers),
    body: bodyOf(5, 3),
  } as never);
  const reply = await fetchFile('https://files/a', { headers: {}, signal: new AbortController().signal });
  const lengths: number[] = [];
  await eachChunk(reply, ({ length }) => void lengths.push(length));
  return lengths;
}

test.each([
  ['of the length told', { 'content-length': '8' }],
  ['packed on its way', { 'content-length': '20', 'content-encoding': 'gzip' }],
  ['of a length nobody has told', {}],
])('a file comes whole: %s', async (_, headers) => {
  expect(await arriving(headers)).toEqual([5, 3]);
});

test('rejects a file that was only partly downloaded', async () => {
  await expect(arriving({ 'content-length': '9' })).rejects.toThrow();
});
