import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { perform } from '@/store/hooks';

import { fault, withBackEnd } from '../../tests/backEnd';
import { submitLogin } from '../features/auth/actions';
import { fillUrl } from './fillUrl';
import { formBody } from './formBody';
import { normalizeError } from './normalizeError';
import { request } from './request';
import { underKey } from './sentAgain';

withBackEnd();
beforeAll(startFeatures);

test.each([
  ['{id}/read', { id: 15 }, '15/read'],
  [':id/rolls/:id_nhap_caybong', { id: 1, id_nhap_caybong: 2 }, '1/rolls/2'],
  ['https://x:4000/{qrcode}', { qrcode: 'A/1?b=$&#' }, 'https://x:4000/A%2F1%3Fb%3D%24%26%23'],
  ['{id}/{phongBanID}', { id: 'a', phongBanID: '{id}' }, 'a/%7Bid%7D'],
])('an address is filled: %s', (template, values, filled) => {
  expect(fillUrl(template, values as Record<string, string | number>)).toBe(filled);
});

test('a value that would climb to another operation is refused', () => {
  expect(() => fillUrl('bills/{id}/delete', { id: '..' })).toThrow();
});

test('failures take one shape: refused by the back end, no answer, anything else', async () => {
  const url = `${EnvConfig.API_ENDPOINT}app-version`;
  await fault('GET /zund/api/app-version', { status: 400, code: 'X_1', message: 'Không được', times: 1 });
  expect(await request(url).catch(normalizeError)).toMatchObject({ code: 'X_1', message: 'Không được' });
  // The test's browser says so itself too, and keeps a refused connection until its time-out.
  const said = jest.spyOn(console, 'error').mockImplementation();
  const refused = request('http://localhost:1/', 'get', null, true, null, { timeout: 50 });
  expect(await refused.catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  said.mockRestore();
  await fault('GET /zund/api/app-version', { delay: 500, times: 1 });
  const hangs = request(url, 'get', null, true, null, { timeout: 50 });
  expect(await hangs.catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  expect(normalizeError(new TypeError('x is undefined')).message).toBe('x is undefined');
  expect(normalizeError(undefined).message).not.toBe('');
});

test('what is sent again because its answer got lost is done once; sent again after an answer, it is meant', async () => {
  await perform(submitLogin({ username: 'QEL000102', password: 'demo123' }));
  expect(AppStore.getState().AuthReducer.token).toBeTruthy();
  const url = `${EnvConfig.API_ENDPOINT}todo/50/comments`;
  const count = async () => (await request(url, 'get', { page: 1 })).data.results.length;
  const send = async () => request(url, 'post', await formBody([['message', 'Đã xong']]));
  const before = await count();
  await fault('POST /zund/api/todo/:id/comments', { lost: 'reply', times: 1 });
  await expect(send()).rejects.toThrow();
  await send();
  expect(await count()).toBe(before + 1);
  await send();
  expect(await count()).toBe(before + 2);
});

test('approved, withdrawn and approved again ends approved, though the first answer got lost', async () => {
  const keys: string[] = [];
  const answered = async (key: string) => void keys.push(key);
  const lost = async (key: string) => answered(key).then(() => Promise.reject(new Error('no answer')));
  await expect(underKey('approve', true, lost)).rejects.toThrow();
  await underKey('withdraw', true, answered);
  await underKey('approve', true, answered);
  expect(new Set(keys).size).toBe(3);
});
