import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';

import { fault, withBackEnd } from '../../tests/backEnd';
import { fillUrl } from './fillUrl';
import { normalizeError } from './normalizeError';
import { request } from './request';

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
  const refused = request('http://localhost:1/', 'get', null, { timeout: 50 });
  expect(await refused.catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  said.mockRestore();
  await fault('GET /zund/api/app-version', { delay: 500, times: 1 });
  const hangs = request(url, 'get', null, { timeout: 50 });
  expect(await hangs.catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  expect(normalizeError(new TypeError('x is undefined')).message).toBe('x is undefined');
  expect(normalizeError(undefined).message).not.toBe('');
});
