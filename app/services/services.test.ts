/*
 * Checks the way of a request from its address to its outcome: `fillUrl` fills the path, `request`
 * asks the test back end, and `normalizeError` gives failures one shape. `fault` sets the answer
 * for a route beforehand, here for a single request, so that the next one isn't affected.
 */
import { Endpoints } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';

import { fault, withBackEnd } from '../../tests/backEnd';
import { fillUrl } from './fillUrl';
import { isNetworkError, normalizeError } from './normalizeError';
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

test('rejects a path parameter that would lead to another operation', () => {
  // Encoding leaves dots as they are, so "bills/../delete" would resolve to "delete".
  expect(() => fillUrl('bills/{id}/delete', { id: '..' })).toThrow();
});

const ask = (options = {}) => request(Endpoints.APP_VERSION, 'get', { platform: 'android' }, options);

test('failures take one shape: refused by the back end, no answer, anything else', async () => {
  await fault('GET /zund/api/app-version', { status: 400, code: 'X_1', message: 'Không được', times: 1 });
  expect(await ask().catch(normalizeError)).toMatchObject({ code: 'X_1', message: 'Không được' });
  // The test's browser says so itself too, and keeps a refused connection until its time-out.
  const said = jest.spyOn(console, 'error').mockImplementation();
  const refused = request('http://localhost:1/', 'get', null, { timeout: 50 });
  expect(await refused.catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  said.mockRestore();
  await fault('GET /zund/api/app-version', { delay: 500, times: 1 });
  // The answer takes 500 ms and the limit is 50, so this ends like a refused connection.
  expect(await ask({ timeout: 50 }).catch(normalizeError)).toMatchObject({ message: 'Network Error' });
  // The text of a programming error isn't shown to the user; a general message replaces it.
  expect(normalizeError(new TypeError('x is undefined')).message).toBe('Đã có lỗi xảy ra. Vui lòng thử lại.');
  expect(normalizeError(undefined).message).not.toBe('');
});

test('reads the error message from the fields that the installation’s settings name', async () => {
  // The settings object is shared and changed in place, so the copy is needed to put the fields
  // back at the end.
  const fields = { ...EnvConfig.REFUSAL };
  // A dot leads into a nested object: "error.maLoi" reads `maLoi` inside `error`.
  Object.assign(EnvConfig.REFUSAL, { code: 'error.maLoi', message: 'error.noiDung', data: 'chiTiet' });
  const refused = (body: object) =>
    normalizeError({ isAxiosError: true, response: { status: 400, data: body } });
  const body = { error: { maLoi: 'AUTH_LOCKED', noiDung: 'Thiết bị lạ' }, chiTiet: { id: 1 } };
  expect(refused(body)).toEqual({ code: 'AUTH_LOCKED', message: 'Thiết bị lạ', data: { id: 1 } });
  // This message isn't in the field that the settings name, so it is ignored, and the status 400
  // supplies both the code and the text.
  expect(refused({ message: 'ở chỗ khác' })).toMatchObject({
    code: 400,
    message: 'Máy chủ đang gặp lỗi (400). Vui lòng thử lại sau.',
  });
  Object.assign(EnvConfig.REFUSAL, fields);
});

test('accepts a bare "OK" as success, and treats the sign-in page of a wifi as unsent', async () => {
  const answeredBy = async (page: string) => {
    await fault('PUT /zund/api/profile/phone', { page, times: 1 });
    const change = request(Endpoints.UPDATE_PHONE, 'put', { phone: '0900000001' }, { withAuth: false });
    // Gives the body on success. After a failure it gives true if that counts as a network error,
    // so true below means that the page wasn't accepted as an answer.
    return change.then(({ data }) => data, isNetworkError);
  };
  expect(await answeredBy('OK')).toBe('OK');
  expect(await answeredBy('')).toBe('');
  expect(await answeredBy('\n<!DOCTYPE html><title>Wifi khách</title>')).toBe(true);
  expect(await answeredBy('<h1>Welcome</h1>')).toBe(true);
});
