import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse, isAxiosError } from 'axios';
import { CANCEL } from 'redux-saga';

import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { asCame } from '@/store/asCame';
import { randomID } from '@/utils/ids';

import { type Deed, deedOfNow } from './deed';
import { fieldsOf } from './formBody';
import { Failure, NETWORK_ERROR, normalizeError } from './normalizeError';

const client = axios.create({
  headers: {
    common: { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache', Accept: '*/*' },
  },
});

/** On a wifi that wants a sign-in of its own, its page answers everything: no server has heard the request. */
client.interceptors.response.use(reply => {
  if (typeof reply.data === 'string' && /^\s*<[!a-z]/i.test(reply.data)) throw new AxiosError(NETWORK_ERROR);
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

/** How the back end refuses other content under a key that it has seen: the first is done, this one isn't. */
const KEY_USED = 'KEY_USED';
const isDoneOtherwise = (failure: unknown) =>
  isAxiosError(failure) && failure.response?.status === 422 && normalizeError(failure).code === KEY_USED;

/** Refusals that come before the server has looked at what was sent: signed out, too slow, too often. */
const UNSEEN = [401, 408, 429];

/** A server may have heard what it never answered. What it refused it has not done, nor did it earlier. */
function mayBeDone(failure: unknown, wasSent: boolean) {
  const status = (isAxiosError(failure) && failure.response?.status) || 500;
  return status >= 500 || (wasSent && UNSEEN.includes(status));
}

const writtenOut = (body: unknown) => JSON.stringify(body instanceof FormData ? fieldsOf(body) : body);

/**
 * Sends a change under the key it has within its deed. What adds something adds it once, however it was corrected since
 * it got no answer; what sets something can be set anew.
 */
async function sendOnce<T>(
  deed: Deed,
  address: string,
  body: unknown,
  send: (key: string, body: unknown) => Promise<T>,
  asChange?: Options['asChange'],
): Promise<T> {
  const request = deed.place(address) + (address.startsWith('post') ? '' : writtenOut(await body));
  const wasSent = deed.hasSent(request);
  const sendIt = (key: string) => send(key, body);
  const first = deed.firstOf(request, sendIt, body);
  try {
    return await sendIt(first.key);
  } catch (failure) {
    if (!isDoneOtherwise(failure)) {
      if (!mayBeDone(failure, wasSent)) deed.forget(request);
      throw failure;
    }
  }
  // However often that is sent, it is the same change.
  const change = await asChange?.(await first.body, await body);
  if (change) return send(randomID(), change);
  const question = 'Những gì sửa sau đó thì chưa. Gửi thêm thì có cả hai bản.';
  // Without it, all goes on as if the first had been answered.
  if (!(await dialogs.ask('Lần gửi trước đã được lưu', question, ['Gửi thêm', 'Giữ bản trước'])))
    return first.send(first.key) as Promise<T>;
  deed.forget(request);
  return sendIt(deed.firstOf(request, sendIt, body).key);
}

export type Method = 'get' | 'post' | 'put' | 'delete';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Says of a POST or PUT that it takes something away, as a DELETE does. */
    deletes?: boolean;
  }
}

interface Options extends Pick<AxiosRequestConfig, 'adapter' | 'timeout' | 'deletes'> {
  /** False for who isn't signed in, and for servers that don't know the access token. */
  withAuth?: boolean;
  headers?: Record<string, string>;
  /** Says of a PUT that it does something more each time, as a POST does. */
  adds?: boolean;
  /**
   * For what can be changed by the same request: the first one was stored without an answer, and has been corrected
   * since. Gives what to send as a change of it, if it is still there.
   */
  asChange?: (first: any, corrected: any) => Promise<object | undefined>;
}

/** `data` of a change can be a promise, as `formBody` gives it. */
export function request<T = any>(
  url: string,
  method: Method = 'get',
  data: unknown = null,
  { withAuth = true, headers, adds, asChange, ...config }: Options = {},
): Promise<AxiosResponse<T>> {
  if (!url) return Promise.reject(new Failure('', 'Máy chủ chưa có chức năng này'));
  const isRead = method === 'get';
  const abandoned = new AbortController();
  const send = async (key?: string, sent = data) => {
    const { Authorization, ...plain } = await authHeaders();
    const body = asCame(await sent);
    // The client adds the boundary; under the JSON type it would send a form as JSON.
    if (body instanceof FormData) plain['Content-Type'] = 'multipart/form-data';
    return client.request<T>({
      url,
      method,
      headers: {
        ...plain,
        ...(withAuth && { Authorization }),
        ...(key && { 'Idempotency-Key': key }),
        ...headers,
      },
      timeout: holdsFile(body) ? LONG_TIMEOUT : TIMEOUT,
      validateStatus: status => status < 400,
      signal: abandoned.signal,
      ...(body ? { [isRead ? 'params' : 'data']: body } : undefined),
      ...config,
    });
  };
  const reply = !withAuth
    ? send()
    : isRead || headers?.['Idempotency-Key']
      ? withRenewal(send)
      : sendOnce(
          deedOfNow(),
          `${adds ? 'post' : method} ${url}`,
          data,
          (key, sent) => withRenewal(() => send(key, sent)),
          asChange,
        );
  // A phone keeps a few connections to a server. Reads that hang, and that a newer one has replaced, would hold
  // them all: a worker that is ended gives its read up.
  return isRead ? Object.assign(reply, { [CANCEL]: () => abandoned.abort() }) : reply;
}

/** A PUT that moves goods: corrected after a lost answer, it would move some more. */
export const requestMove = <T = any>(url: string, data: object) =>
  request<T>(url, 'put', data, { adds: true });
