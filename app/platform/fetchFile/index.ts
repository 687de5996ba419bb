import { fetch, type FetchRequestInit } from 'expo/fetch';

export interface FileRequest extends Pick<FetchRequestInit, 'method' | 'body'> {
  headers: Record<string, string>;
  signal: AbortSignal;
}

type Reply = Pick<Response, 'status' | 'headers' | 'text' | 'arrayBuffer'>;

const REDIRECTS = 10;

/** Over HTTP/2 a phone takes a file for whole whose sender has given up in the middle. */
async function contentOf(reply: Pick<Response, 'headers' | 'arrayBuffer'>): Promise<ArrayBuffer> {
  const content = await reply.arrayBuffer();
  // Of a packed file that is the length of what was sent.
  const told = reply.headers.get('content-encoding') ? 0 : Number(reply.headers.get('content-length'));
  if (content.byteLength < told) throw new Error('The file has not come whole');
  return content;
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
    if (!next) return { status, headers, arrayBuffer: () => contentOf(reply), text: () => reply.text() };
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
