import { type AxiosAdapter, AxiosError, type AxiosResponse } from 'axios';

import { AuthSlice } from '@/features/account/auth/slice';
import { startStore } from '@/store/AppStore';

import { isUnclear } from './normalizeError';
import { type Method, request } from './request';

beforeAll(() => startStore([AuthSlice]));

/** What is told of a request that ends with this status, 0 for an answer that got lost. */
async function failureOf(
  status: number,
  method: Method = 'post',
  type = 'application/json',
  changes?: boolean,
) {
  const adapter: AxiosAdapter = async config => {
    const headers = { 'content-type': type };
    const response = { status, data: '<html>', headers, config, statusText: '' } as unknown as AxiosResponse;
    if (status && config.validateStatus!(status)) return response;
    throw new AxiosError('', '', config, null, status ? response : undefined);
  };
  return request('box', method, { size: 1 }, { adapter, changes }).then(
    () => undefined,
    failure => failure,
  );
}

test('a change is unclear unless it was refused, or nobody has heard of it', async () => {
  const online = jest.spyOn(navigator, 'onLine', 'get');
  for (const status of [0, 408, 500, 503]) expect(isUnclear(await failureOf(status))).toBe(true);
  for (const status of [307, 308, 400, 401, 404, 429]) expect(isUnclear(await failureOf(status))).toBe(false);
  // A wifi that wants a sign-in of its own.
  expect(isUnclear(await failureOf(200, 'post', 'text/html'))).toBe(false);
  expect(isUnclear(await failureOf(0, 'get'))).toBe(false);
  // Some back ends want a change asked for like that.
  expect(isUnclear(await failureOf(0, 'get', undefined, true))).toBe(true);
  online.mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  expect(isUnclear(await failureOf(0))).toBe(false);
  online.mockRestore();
});
