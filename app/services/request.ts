import axios, {
  type AxiosProgressEvent,
  type AxiosRequestConfig,
  type AxiosResponse,
  isAxiosError,
} from 'axios';
import { CANCEL } from 'redux-saga';

import { beginTransfer } from '@/notices/transfers';
import { isConnected, sentOnce } from '@/platform/network';
import { AppStore } from '@/store/AppStore';
import { userNow } from '@/store/userNow';

import { fieldsOf } from './formBody';
import { noteSending } from './inFlight';
import { Failure, isNetworkError, ServerUnreachableError } from './normalizeError';
import { restoreRaw } from './response/rawValues';
import { idleTimer, LONG_TIMEOUT, TIMEOUT } from './timeouts';

const client = axios.create({
  headers: {
    common: { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache', Accept: '*/*' },
  },
});

/** A wifi with a sign-in page of its own returns that page for every request: the back end hasn't received any. */
client.interceptors.response.use(reply => {
  const isPage = String(reply.headers['content-type']).startsWith('text/html') && /^\s*</.test(reply.data);
  if (isPage) throw new ServerUnreachableError();
  return reply;
});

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
/** Resolves when the renewal has ended, but after three seconds at the latest: it can hang on a poor network. */
let shortWait = renewal;
let renew = () => {};

/** Sets the function that renews the sign-in once its token has expired. */
export const renewBy = (begin: () => void) => void (renew = begin);

/**
 * Call this when a renewal of the sign-in begins, and the returned function when it has ended, successfully or
 * not.
 */
export function beginRenewal(): () => void {
  let end = () => {};
  renewal = new Promise(resolve => (end = resolve));
  shortWait = new Promise(resolve => {
    const timer = setTimeout(resolve, 3000);
    void renewal.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
  return end;
}

/** In milliseconds. A token renewed so recently can't have expired: if it is rejected, a new one would be, too. */
const FRESH = 60_000;
let renewed = { token: '', at: 0 };
const isFresh = (token: string | null) =>
  token === renewed.token && Math.abs(Date.now() - renewed.at) < FRESH;

/** The token that the back end has last accepted: for some minutes it can't have expired. */
let accepted: { token: string | null; at: number } = { token: null, at: 0 };
const SURELY_VALID = 5 * 60_000;
const mayHaveExpired = (token: string | null) =>
  token !== accepted.token || Date.now() - accepted.at > SURELY_VALID;

/**
 * Sends a request. If it is rejected because the token has expired, renews the sign-in and sends the request
 * again.
 */
export async function withRenewal<T>(send: () => Promise<T>): Promise<T> {
  if (mayHaveExpired(await getAuthToken())) await shortWait;
  const refused = await getAuthToken();
  try {
    const reply = await send();
    accepted = { token: refused, at: Date.now() };
    return reply;
  } catch (failure) {
    if (!isAxiosError(failure) || failure.response?.status !== 401) throw failure;
    if (refused === accepted.token) accepted.at = 0;
    await renewal;
    if ((await getAuthToken()) === refused && !isFresh(refused)) {
      renew();
      await renewal;
    }
    const token = await getAuthToken();
    if (!token || token === refused) throw failure;
    if (token !== renewed.token) renewed = { token, at: Date.now() };
    return send();
  }
}

const DAY = 24 * 60 * 60_000;

/** In bytes: a larger request can take longer than the usual timeout on a poor network. */
const LARGE = 200_000;

/**
 * Limits the time without progress, not the whole upload; `silence` sets that limit in milliseconds. After the
 * last byte the phone may still be sending buffered data, so a large request also waits longer for its
 * response.
 */
function limitedUpload(abandoned: AbortController, holdsFiles = false, silence?: number) {
  const transfer = beginTransfer('upload');
  const timer = idleTimer(() => abandoned.abort());
  timer.restart(silence ?? (holdsFiles ? LONG_TIMEOUT : TIMEOUT));
  return {
    config: {
      // Android's own limit is for the whole upload: ten videos can take hours.
      timeout: DAY,
      onUploadProgress: ({ loaded, total = 0 }: AxiosProgressEvent) => {
        const isLarge = holdsFiles || total > LARGE;
        timer.restart(silence ?? (isLarge ? LONG_TIMEOUT : TIMEOUT));
        if (isLarge) transfer.tell(loaded, total);
      },
    },
    end: () => {
      timer.stop();
      transfer.end();
    },
  };
}

/** Android doesn't follow these redirects for a change: nothing was saved, so they count as errors. */
const MOVED = [307, 308];

export type Method = 'get' | 'post' | 'put' | 'delete';

interface Options extends Pick<AxiosRequestConfig, 'adapter' | 'timeout'> {
  /** False before the user has signed in, and for servers that don't know the access token. */
  withAuth?: boolean;
  headers?: Record<string, string>;
  /** The request saves something, although the back end expects it as a GET. */
  changes?: boolean;
}

/**
 * Returns a function that throws once the user has changed: what one user has begun isn't sent in the next one's name.
 */
function sameUserOnly() {
  const user = userNow();
  return () => {
    if (user && userNow() !== user) throw new Failure('', 'Người dùng đã đăng xuất');
  };
}

/** `data` can be a promise, as `formBody` gives it. */
export function request<T = any>(
  url: string,
  method: Method = 'get',
  data: unknown = null,
  { withAuth = true, headers, ...config }: Options = {},
): Promise<AxiosResponse<T>> {
  if (!url)
    return Promise.reject(new Failure('', 'Chức năng này chưa dùng được. Vui lòng liên hệ bộ phận IT.'));
  const isRead = method === 'get';
  const abandoned = new AbortController();
  const checkUser = sameUserOnly();
  const send = async () => {
    const { Authorization, ...plain } = await authHeaders();
    const body = restoreRaw(await data);
    // The client adds the boundary; under the JSON type it would send a form as JSON.
    if (body instanceof FormData) plain['Content-Type'] = 'multipart/form-data';
    checkUser();
    const wasConnected = isConnected();
    const upload = isRead ? undefined : limitedUpload(abandoned, holdsFile(body), config.timeout);
    const reply = client.request<T>({
      url,
      method,
      headers: { ...plain, ...(withAuth && { Authorization }), ...(config.changes && sentOnce), ...headers },
      timeout: TIMEOUT,
      validateStatus: status => status < 400 && !MOVED.includes(status),
      signal: abandoned.signal,
      ...(body ? { [isRead ? 'params' : 'data']: body } : undefined),
      ...config,
      ...upload?.config,
    });
    return reply
      .then(response => {
        // The caller could go on with another request.
        checkUser();
        return response;
      })
      .catch(async failure => {
        // The phone was offline, so nothing was sent.
        throw isNetworkError(failure) && !(await wasConnected) ? new ServerUnreachableError() : failure;
      })
      .finally(() => upload?.end());
  };
  const reply = withAuth ? withRenewal(send) : send();
  // Cancelling a worker also aborts its read. A phone keeps only a few connections to a server, and reads that
  // hang would block them all.
  return isRead ? Object.assign(reply, { [CANCEL]: () => abandoned.abort() }) : noteSending(reply);
}
