import { fetch, type FetchRequestInit } from 'expo/fetch';

export interface FileRequest extends Pick<FetchRequestInit, 'method' | 'body'> {
  headers: Record<string, string>;
  signal: AbortSignal;
}

export type FileReply = Pick<Response, 'status' | 'headers' | 'text' | 'body'>;

const REDIRECTS = 10;

/**
 * Phones would take the sign-in along wherever a server sends them on to. Browsers don't: as there, it stays with
 * the server that was asked.
 */
export async function fetchFile(url: string, request: FileRequest): Promise<FileReply> {
  for (let hop = 0; hop < REDIRECTS; hop++) {
    const reply = await fetch(url, { ...request, redirect: 'manual' });
    const { status, headers } = reply;
    const next = status >= 300 && status < 400 && headers.get('location');
    if (!next) return reply;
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
