import { fetch, type FetchRequestInit } from 'expo/fetch';

export interface FileRequest extends Pick<FetchRequestInit, 'method' | 'body'> {
  headers: Record<string, string>;
  signal: AbortSignal;
}

export type FileReply = Pick<Response, 'status' | 'headers' | 'text' | 'body'>;

const REDIRECTS = 10;

/**
 * On a redirect, phones would send the access token to any other server. Browsers don't: as there, only the
 * server that was asked gets it.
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
