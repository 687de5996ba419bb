import { fetch, type FetchRequestInit } from 'expo/fetch';

export interface FileRequest extends Pick<FetchRequestInit, 'method' | 'body' | 'signal'> {
  headers: Record<string, string>;
}

type Reply = Pick<Response, 'status' | 'headers' | 'text' | 'arrayBuffer'>;

const REDIRECTS = 10;

/**
 * Phones would take the sign-in along wherever a server sends them on to. Browsers don't: as there, it stays with
 * the server that was asked.
 */
export async function fetchFile(url: string, request: FileRequest): Promise<Reply> {
  for (let hop = 0; hop < REDIRECTS; hop++) {
    const reply = await fetch(url, { ...request, redirect: 'manual' });
    const next = reply.status >= 300 && reply.status < 400 && reply.headers.get('location');
    if (!next) return reply;
    const target = new URL(next, url);
    if (target.origin !== new URL(url).origin) {
      const { Authorization, ...headers } = request.headers;
      request = { ...request, headers };
    }
    if (reply.status <= 303) request = { ...request, method: 'GET', body: undefined };
    url = target.href;
  }
  throw new Error('Too many redirects');
}
