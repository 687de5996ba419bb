import { fetch, type FetchRequestInit } from 'expo/fetch';

export interface FileRequest extends Pick<FetchRequestInit, 'method' | 'body'> {
  headers: Record<string, string>;
  signal: AbortSignal;
}

type Reply = Pick<Response, 'status' | 'headers' | 'text' | 'arrayBuffer'>;

const REDIRECTS = 10;

/**
 * Where the network breaks off, the library's own `arrayBuffer` never ends on an iPhone, and on Android takes what has
 * come for the whole file.
 */
async function contentOf({ headers, body }: Pick<Response, 'headers' | 'body'>): Promise<ArrayBuffer> {
  const reader = body!.getReader();
  const pieces: Uint8Array[] = [];
  for (let read = await reader.read(); !read.done; read = await reader.read()) pieces.push(read.value);
  const length = pieces.reduce((sum, piece) => sum + piece.length, 0);
  // Of a packed file that is the length of what was sent.
  const told = headers.get('content-encoding') ? 0 : Number(headers.get('content-length'));
  if (length < told) throw new Error('The file has not come whole');
  const content = new Uint8Array(length);
  let place = 0;
  for (const piece of pieces) {
    content.set(piece, place);
    place += piece.length;
  }
  return content.buffer;
}

/**
 * Phones would take the sign-in along wherever a server sends them on to. Browsers don't: as there, it stays with
 * the server that was asked.
 */
export async function fetchFile(url: string, request: FileRequest): Promise<Reply> {
  for (let hop = 0; hop < REDIRECTS; hop++) {
    const reply = await fetch(url, { ...request, redirect: 'manual' });
    const { status, headers } = reply;
    const next = status >= 300 && status < 400 && headers.get('location');
    if (!next) {
      const arrayBuffer = () => contentOf(reply);
      return {
        status,
        headers,
        arrayBuffer,
        text: async () => new TextDecoder().decode(await arrayBuffer()),
      };
    }
    const target = new URL(next, url);
    if (target.origin !== new URL(url).origin) {
      const { Authorization, ...headers } = request.headers;
      request = { ...request, headers };
    }
    if (status <= 303) request = { ...request, method: 'GET', body: undefined };
    url = target.href;
  }
  throw new Error('Too many redirects');
}
