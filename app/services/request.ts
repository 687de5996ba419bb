import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse, isAxiosError } from 'axios';
import { CANCEL } from 'redux-saga';

import { AppStore } from '@/store/AppStore';

import { fieldsOf } from './formBody';
import { NETWORK_ERROR } from './normalizeError';
import { underKey } from './sentAgain';

const client = axios.create({
  headers: {
    common: { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache', Accept: '*/*' },
  },
});

/** On a wifi that wants a sign-in of its own, its page answers everything: no server has heard the request. */
client.interceptors.response.use(reply => {
  if (String(reply.headers['content-type']).startsWith('text/html')) throw new AxiosError(NETWORK_ERROR);
  return reply;
});

/** A request that hangs would lock the app behind its loading sign; photos on a poor network need long. */
const TIMEOUT = 60_000;
export const LONG_TIMEOUT = 5 * 60_000;

const holdsFile = (data: unknown) =>
  data instanceof FormData && fieldsOf(data)?.some(([, value]) => value instanceof Object);

export const getAuthToken = async (): Promise<string | null> => AppStore.getState().AuthReducer.token ?? null;

/** The headers of every authorised call, also of downloads that don't go through `request`. */
export const authHeaders = async () => ({
  'cache-control': 'no-cache',
  'Content-Type': 'application/json',
  Authorization: `JWT ${await getAuthToken()}`,
});

let renewal: Promise<void> = Promise.resolve();
let retryRenewal = () => {};

/**
 * Tells that the sign-in is being renewed; gives what to call when that has ended, well or not. `retry` begins
 * another one if the last reached no server.
 */
export function beginRenewal(retry: () => void): () => void {
  let end = () => {};
  renewal = new Promise(resolve => (end = resolve));
  retryRenewal = retry;
  return end;
}

/**
 * In the morning the stored token has expired: what is sent before its renewal is refused, and goes again when
 * that has ended.
 */
export async function withRenewal<T>(send: () => Promise<T>): Promise<T> {
  const token = await getAuthToken();
  try {
    return await send();
  } catch (failure) {
    if (!isAxiosError(failure) || failure.response?.status !== 401) throw failure;
    await renewal;
    if ((await getAuthToken()) === token) {
      retryRenewal();
      await renewal;
    }
    const renewed = await getAuthToken();
    if (!renewed || renewed === token) throw failure;
    return send();
  }
}

const contentOf = (url: string, method: string, data: unknown) => {
  const { maNS } = AppStore.getState().AuthReducer.user ?? {};
  return JSON.stringify([maNS, method, url, data instanceof FormData ? fieldsOf(data) : data]);
};

export function request<T = any>(
  url: string,
  method: string = 'get',
  data: unknown = null,
  withAuth = true,
  headers: Record<string, string> | null = null,
  options: AxiosRequestConfig | null = null,
): Promise<AxiosResponse<T>> {
  const isRead = !method || method === 'get';
  const abandoned = new AbortController();
  const send = async (key?: string) => {
    const { Authorization, ...plain } = await authHeaders();
    // The client adds the boundary; under the JSON type it would send a form as JSON.
    if (data instanceof FormData) plain['Content-Type'] = 'multipart/form-data';
    return client.request<T>({
      url,
      method: method || 'get',
      headers: {
        ...plain,
        ...(withAuth && { Authorization }),
        ...(key && { 'Idempotency-Key': key }),
        ...headers,
      },
      timeout: holdsFile(data) ? LONG_TIMEOUT : TIMEOUT,
      validateStatus: status => status < 400,
      signal: abandoned.signal,
      ...(data ? { [isRead ? 'params' : 'data']: data } : undefined),
      ...options,
    });
  };
  const reply = !withAuth
    ? send()
    : isRead
      ? withRenewal(send)
      : underKey(contentOf(url, method, data), method !== 'post', key => withRenewal(() => send(key)));
  // A phone keeps a few connections to a server. Reads that hang, and that a newer one has replaced, would hold
  // them all: a worker that is ended gives its read up.
  return isRead ? Object.assign(reply, { [CANCEL]: () => abandoned.abort() }) : reply;
}
