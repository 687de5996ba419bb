/*
 * Runs `request` against adapters that stand in for the network and checks what `isUnconfirmed`
 * makes of each failure. The first test varies status, method and connection through `failureOf`.
 * The second drives an upload by hand with fake timers, so that its progress events and the idle
 * limit decide the outcome.
 */
import {
  type AxiosAdapter,
  AxiosError,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from 'axios';

import { AuthSlice } from '@/features/account/auth/slice';
import { transferText } from '@/notices/transfers';
import { startStore } from '@/store/AppStore';

import { isUnconfirmed } from './normalizeError';
import { type Method, request } from './request';
import { LONG_TIMEOUT, TIMEOUT } from './timeouts';

// `request` reads the token and the user from the store before it sends anything.
beforeAll(() => startStore([AuthSlice]));

/** The error of a request that ends with this status; 0 stands for a lost response. */
async function failureOf(
  status: number,
  method: Method = 'post',
  type = 'application/json',
  changes?: boolean,
) {
  const adapter: AxiosAdapter = async config => {
    const headers = { 'content-type': type };
    // The body counts only with the type `text/html`: both together make the client's interceptor
    // take the reply for a sign-in page.
    const response = { status, data: '<html>', headers, config, statusText: '' } as unknown as AxiosResponse;
    // Uses the rule that `request` passes in, so 307 and 308 fail here although they are below
    // 400.
    if (status && config.validateStatus!(status)) return response;
    throw new AxiosError('', '', config, null, status ? response : undefined);
  };
  return request('box', method, { size: 1 }, { adapter, changes }).then(
    () => undefined,
    failure => failure,
  );
}

test('treats a failed change as possibly saved unless it was rejected or never reached a server', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get');
  for (const status of [0, 408, 500, 503]) expect(isUnconfirmed(await failureOf(status))).toBe(true);
  for (const status of [307, 308, 400, 401, 404, 429])
    expect(isUnconfirmed(await failureOf(status))).toBe(false);
  // The sign-in page of a wifi.
  expect(isUnconfirmed(await failureOf(200, 'post', 'text/html'))).toBe(false);
  expect(isUnconfirmed(await failureOf(0, 'get'))).toBe(false);
  // Some back ends expect a change as a GET request.
  expect(isUnconfirmed(await failureOf(0, 'get', undefined, true))).toBe(true);
  // The same lost response as in the first loop, but offline `request` replaces it with
  // `ServerUnreachableError`, which is never unconfirmed.
  online.mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  expect(isUnconfirmed(await failureOf(0))).toBe(false);
  online.mockRestore();
  window.dispatchEvent(new Event('online'));
});

test('aborts an upload only if it makes no progress, and treats it as possibly saved', async () => {
  jest.useFakeTimers();
  let upload!: InternalAxiosRequestConfig;
  let answer = (_: AxiosResponse) => {};
  const adapter: AxiosAdapter = config =>
    new Promise((resolve, reject) => {
      upload = config;
      answer = resolve;
      // The adapter has to obey the signal itself, or the aborted upload would stay pending.
      config.signal!.addEventListener!('abort', () => reject(new CanceledError('', config)));
    });
  // Success gives the response, failure the boolean of `isUnconfirmed`.
  const send = () => request('box', 'post', { photo: 'in base64' }, { adapter }).catch(isUnconfirmed);
  const goesOn = async (loaded: number) => {
    upload.onUploadProgress!({ loaded, total: 1_000_000, bytes: loaded, lengthComputable: true });
    // Each wait ends a second before the limit; together they exceed it, so only the restart on
    // progress keeps the upload alive.
    await jest.advanceTimersByTimeAsync(LONG_TIMEOUT - 1000);
  };
  const slow = send();
  await jest.advanceTimersByTimeAsync(TIMEOUT - 1000);
  for (const loaded of [100_000, 500_000]) await goesOn(loaded);
  expect(transferText()).toBe('Đang gửi 50%');
  await goesOn(1_000_000);
  answer({ status: 200, data: '', headers: {}, config: upload, statusText: '' });
  expect(await slow).toMatchObject({ status: 200 });
  expect(transferText()).toBe('');

  const stuck = send();
  // Without any progress event the shorter limit still applies.
  await jest.advanceTimersByTimeAsync(TIMEOUT);
  expect(await stuck).toBe(true);
  jest.useRealTimers();
});
