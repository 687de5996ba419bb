import { type AxiosAdapter, AxiosError, type AxiosResponse } from 'axios';

import { AuthSlice } from '@/features/account/auth/slice';
import { startStore } from '@/store/AppStore';

import { Deed, inDeed } from './deed';
import { request } from './request';

beforeAll(() => startStore([AuthSlice]));

/** Sends the same thing once per status, 0 for an answer that got lost; gives the keys it went under. */
async function keysOf(...statuses: number[]) {
  const keys: string[] = [];
  const deed = new Deed();
  for (const status of statuses) {
    const adapter: AxiosAdapter = async config => {
      keys.push(String(config.headers.get('Idempotency-Key')));
      const response = { status, data: {}, headers: {}, config, statusText: '' } as AxiosResponse;
      if (status === 200) return response;
      throw new AxiosError('', '', config, null, status ? response : undefined);
    };
    deed.begin();
    const send = () => request('box', 'post', { size: 1 }, { adapter });
    await inDeed(deed, send).catch(() => {});
  }
  return keys;
}

test('what may be stored already keeps its key until the back end has looked at it', async () => {
  for (const unseen of [408, 429, 503]) {
    const keys = await keysOf(0, unseen, 200);
    expect(new Set(keys).size).toBe(1);
  }
  const [lost, refused, mended] = await keysOf(0, 400, 200);
  expect(refused).toBe(lost);
  expect(mended).not.toBe(refused);
});
