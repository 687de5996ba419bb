import { fetch } from 'expo/fetch';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const { fetchFile } = jest.requireActual<typeof import('@/platform/fetchFile')>('@/platform/fetchFile');

/** What phones make of a file that comes in pieces; read in one go, it would be taken for whole. */
function arriving(pieces: string[], headers: Record<string, string>, end: 'ends' | 'breaks off') {
  const [first, ...others] = pieces.map(piece => new TextEncoder().encode(piece));
  const reads = jest.fn().mockResolvedValueOnce({ done: false, value: first });
  others.forEach(value => reads.mockResolvedValueOnce({ done: false, value }));
  if (end === 'ends') reads.mockResolvedValue({ done: true });
  else reads.mockRejectedValue(new Error('The network connection was lost.'));
  jest.mocked(fetch).mockResolvedValue({
    status: 200,
    headers: new Headers(headers),
    body: { getReader: () => ({ read: reads }) },
    arrayBuffer: async () => first.buffer,
    text: async () => pieces[0],
  } as never);
  return fetchFile('https://files/a', { headers: {}, signal: new AbortController().signal });
}

test.each([
  ['of the length told', { 'content-length': '8' }],
  ['packed on its way', { 'content-length': '5', 'content-encoding': 'gzip' }],
  ['of a length nobody has told', {}],
])('a file comes whole: %s', async (_, headers) => {
  expect(await (await arriving(['bảng ', 'k'], headers, 'ends')).text()).toBe('bảng k');
});

test.each([
  ['breaks off', {}],
  ['ends', { 'content-length': '9' }],
] as const)('half a file is none, where it %s early', async (end, headers) => {
  await expect((await arriving(['bảng ', 'k'], headers, end)).arrayBuffer()).rejects.toThrow();
});
