import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse, isAxiosError } from 'axios';
import { CANCEL } from 'redux-saga';

import { EnvConfig } from '@/config/EnvConfig';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { asCame } from '@/store/asCame';
import type { Change } from '@/store/watchers';
import { randomID } from '@/utils/ids';

import { type Deed, deedOfNow, type Sent, type Step } from './deed';
import { fieldsOf } from './formBody';
import { Failure, isOffline, isRefusal, NoAnswer, normalizeError } from './normalizeError';

const client = axios.create({
  headers: {
    common: { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache', Accept: '*/*' },
  },
});

/** On a wifi that wants a sign-in of its own, its page answers everything: no server has heard the request. */
client.interceptors.response.use(reply => {
  const isPage = String(reply.headers['content-type']).startsWith('text/html') && /^\s*</.test(reply.data);
  if (isPage) throw new NoAnswer();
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
const isDoneOtherwise = (failure: unknown): failure is AxiosError =>
  isAxiosError(failure) && failure.response?.status === 422 && normalizeError(failure).code === KEY_USED;

/** Refusals that come before the server has looked at what was sent: signed out, too slow, too often. */
const UNSEEN = [401, 408, 429];

/** Whether the server may have stored the change: it may have, where no answer came. A refusal says that it hasn't. */
function mayBeDone(failure: unknown, wasSent: boolean) {
  const status = (isAxiosError(failure) && failure.response?.status) || 500;
  return status >= 500 || (wasSent && UNSEEN.includes(status));
}

const writtenOut = (body: unknown) => JSON.stringify(body instanceof FormData ? fieldsOf(body) : body);

const NOT_KNOWN =
  'Lần gửi trước không có trả lời, nên có thể đã được lưu. Hãy xem lại danh sách trước khi gửi lần nữa.';

/**
 * Sends a change under the key it has within its deed, and gives the reply of whichever try was stored. What was sent
 * before and corrected since is stored as it was: then the correction changes or replaces it, if the request knows how.
 */
async function sendOnce<T>(
  deed: Deed,
  address: string,
  given: unknown,
  send: (key: string, body: unknown, to?: Partial<Correction>) => Promise<AxiosResponse<T>>,
  { change = deed.change, asChange }: Options,
): Promise<AxiosResponse<T>> {
  const request = deed.place(address);
  const body = await given;
  /** Gives nothing where the back end has stored a former version. */
  const attempt = async (content: unknown, former?: Sent) => {
    const sent = deed.note(request, content, former);
    try {
      sent.reply = await send(sent.key, content);
      sent.tried = [content];
      return sent.reply;
    } catch (failure) {
      if (!isDoneOtherwise(failure)) {
        if (!mayBeDone(failure, former !== undefined)) deed.forget(request);
        const others = sent.tried.filter(other => writtenOut(other) !== writtenOut(content));
        // What a server has answered with a failure is hardly stored.
        sent.tried = isOffline(failure) ? [content, ...others] : [...others, content];
        throw failure;
      }
      sent.reply = { ...failure.response!, data: normalizeError(failure).data };
      sent.body = sent.tried.length === 1 ? sent.tried[0] : undefined;
      return undefined;
    }
  };
  const sendAnew = async (content = body) => {
    deed.forget(request);
    return (await attempt(content))!;
  };
  const former = change === 'sets' ? undefined : deed.former(request);
  if (former?.reply && writtenOut(former.body) === writtenOut(body)) return former.reply;
  if (!former?.reply) {
    // Deleted twice is deleted; of anything else only the user can see what became of it.
    if (former && !EnvConfig.KNOWS_KEYS && change !== 'deletes') throw new Failure('', NOT_KNOWN);
    const reply = await attempt(body, former);
    if (reply) return reply;
  }
  const stored = deed.former(request)!;
  const { reply } = stored;
  let correction: Corrected = stored.withdrawal && { takesBack: stored.withdrawal };
  for (const first of stored.tried) correction ??= await asChange?.(reply!.data, body, first);
  // If a correction fails, the record is neither as first sent nor as corrected.
  if (correction) stored.body = undefined;
  if (correction && 'takesBack' in correction) {
    stored.withdrawal ??= correction.takesBack.map(step => ({ ...step, key: randomID() }));
    if (await isTakenBack(stored.withdrawal, send)) return sendAnew(correction.data);
    stored.withdrawal = undefined;
  } else if (correction) {
    // Sent twice it changes nothing more: any key will do.
    const changed = await send(randomID(), correction.data, correction);
    stored.body = body;
    return correction.answer === undefined ? changed : { ...changed, data: correction.answer as T };
  }
  if (change !== 'adds') await dialogs.tell(FORMER_STORED, NOT_CORRECTED);
  else if (await dialogs.ask(FORMER_STORED, `${NOT_CORRECTED} ${CHOICE}`, KEEPS)) return sendAnew();
  deed.keptFormer = true;
  return reply!;
}

/** The back end may refuse to take a record back, such as when somebody has gone on with it. */
async function isTakenBack(
  steps: NonNullable<Sent['withdrawal']>,
  send: (key: string, body: unknown, to: Step) => Promise<unknown>,
) {
  try {
    for (const step of steps) await send(step.key, step.data, step);
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

const FORMER_STORED = 'Lần gửi trước đã được lưu';
const NOT_CORRECTED = 'Những gì sửa sau đó thì chưa.';
const CHOICE = 'Gửi thêm thì có cả hai bản, giữ bản trước thì bỏ những gì vừa sửa.';
const KEEPS: [string, string] = ['Gửi thêm', 'Giữ bản trước'];

export type Method = 'get' | 'post' | 'put' | 'delete';

/**
 * The request that changes a stored record to its corrected version. Without `url` and `method` they are the first
 * one's.
 */
export interface Correction {
  url?: string;
  method?: Method;
  data: unknown;
  /**
   * The reply for `onSuccess`, where the change doesn't give one like the first request, such as the new record's id.
   */
  answer?: unknown;
}

/** For a record that can't be changed, but taken back: then its corrected version goes out like a new one. */
export interface Replacement {
  takesBack: Step[];
  /** The corrected version, where it has to be another one than was given to the request. */
  data?: unknown;
}
type Corrected = Correction | Replacement | undefined;

interface Options extends Pick<AxiosRequestConfig, 'adapter' | 'timeout'> {
  /** False for who isn't signed in, and for servers that don't know the access token. */
  withAuth?: boolean;
  headers?: Record<string, string>;
  /** For a request that does something else than its action as a whole, such as sending the photos of a new record. */
  change?: Change;
  /**
   * For a record that was added, though its answer got lost, and was corrected since: tells how it is changed or
   * replaced, from the reply to the first request (`stored`) or its content (`first`). Undefined where neither can be
   * done: then the user is asked.
   */
  asChange?: (stored: any, corrected: any, first: any) => Corrected | Promise<Corrected>;
}

/** `data` of a change can be a promise, as `formBody` gives it. */
export function request<T = any>(
  url: string,
  method: Method = 'get',
  data: unknown = null,
  { withAuth = true, headers, change, asChange, ...config }: Options = {},
): Promise<AxiosResponse<T>> {
  if (!url) return Promise.reject(new Failure('', 'Máy chủ chưa có chức năng này'));
  const isRead = method === 'get';
  const abandoned = new AbortController();
  const send = async (key?: string, sent = data, to: Partial<Correction> = {}) => {
    const { Authorization, ...plain } = await authHeaders();
    const body = asCame(await sent);
    // The client adds the boundary; under the JSON type it would send a form as JSON.
    if (body instanceof FormData) plain['Content-Type'] = 'multipart/form-data';
    return client.request<T>({
      url: to.url ?? url,
      method: to.method ?? method,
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
      : sendOnce<T>(
          deedOfNow(),
          `${method} ${url}`,
          data,
          (key, sent, to) => withRenewal(() => send(key, sent, to)),
          { change, asChange },
        );
  // A phone keeps a few connections to a server. Reads that hang, and that a newer one has replaced, would hold
  // them all: a worker that is ended gives its read up.
  return isRead ? Object.assign(reply, { [CANCEL]: () => abandoned.abort() }) : reply;
}
