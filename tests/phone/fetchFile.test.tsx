import { fetch } from 'expo/fetch';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const { fetchFile } = jest.requireActual<typeof import('@/platform/fetchFile')>('@/platform/fetchFile');

function arriving(headers: Record<string, string>) {
  const arrayBuffer = async () => new ArrayBuffer(8);
  jest.mocked(fetch).mockResolvedValue({ status: 200, headers: new Headers(headers), arrayBuffer } as never);
  return fetchFile('https://files/a', { headers: {}, signal: new AbortController().signal });
}

test.each([
  ['of the length told', { 'content-length': '8' }],
  ['packed on its way', { 'content-length': '20', 'content-encoding': 'gzip' }],
  ['of a length nobody has told', {}],
])('a file comes whole: %s', async (_, headers) => {
  expect((await (await arriving(headers)).arrayBuffer()).byteLength).toBe(8);
});

test('half a file is none', async () => {
  await expect((await arriving({ 'content-length': '9' })).arrayBuffer()).rejects.toThrow();
});
