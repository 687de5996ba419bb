/*
 * Sends HTTP requests to the development back end while faults or spoiled replies are set on it,
 * and checks what the caller sees and what the back end holds afterwards. One axios client carries
 * the token from `signIn` into later requests. The tests build on each other: the first marks the
 * notifications as read, and later ones expect the count of 0 that it left.
 */
import axios from 'axios';

import { fault, holding, spoil, withBackEnd } from '../tests/backEnd';
import type { Spoiled } from './faults';

withBackEnd();

const server = process.env.EXPO_PUBLIC_SERVER;
const api = axios.create({ baseURL: `${server}/zund/api/` });

async function signIn() {
  const facts = { username: 'QEL000405', password: 'demo123', serialNumber: 'phone', buildNumber: 100 };
  const { data } = await api.post('auth/login', facts);
  api.defaults.headers.common.Authorization = `JWT ${data.token}`;
  return data.user.ten;
}
beforeAll(signIn);

const READ_ALL = 'PUT /zund/api/notifications/read-all';
/**
 * Turns failures into values too, so a test can compare either outcome. A broken connection has no
 * response, which leaves `code` undefined and only the message to check.
 */
const readAll = () =>
  api.put('notifications/read-all').then(
    ({ data }) => ({ data }),
    ({ message, response }) => ({ message, code: response?.data.code }),
  );
const notifications = async () => (await api.get('notifications')).data;

test('a request is refused, lost before or after it was carried out, and answered by another', async () => {
  // jsdom also logs lost connections itself.
  const said = jest.spyOn(console, 'error').mockImplementation();
  await fault(READ_ALL, { status: 503, code: 'BUSY', times: 1 });
  expect(await readAll()).toMatchObject({ code: 'BUSY' });
  await fault(READ_ALL, { lost: 'request', times: 1 });
  expect(await readAll()).toMatchObject({ message: 'Network Error' });
  await fault(READ_ALL, { page: '<h1>Welcome</h1>', times: 1 });
  expect(await readAll()).toEqual({ data: '<h1>Welcome</h1>' });
  expect((await notifications()).badgeNumber).toBe(6);

  // Unlike a lost request, a lost reply breaks the connection after the handler has run, so the
  // count drops from 6 to 0 although the caller gets an error.
  await fault(READ_ALL, { lost: 'reply', times: 1 });
  expect(await readAll()).toMatchObject({ message: 'Network Error' });
  expect((await notifications()).badgeNumber).toBe(0);
  expect(await readAll()).toEqual({ data: null });
  said.mockRestore();
});

test.each([
  ['goes on', {}, { data: null }],
  ['fails', { status: 503, code: 'BUSY' }, { code: 'BUSY' }],
])('a request that waits %s when its fault is lifted', async (_, end, told) => {
  const lift = await fault(READ_ALL, { delay: 60_000, ...end });
  const reply = readAll();
  // The request must meet the fault before it is lifted. If it arrived later it would find none,
  // and the case that expects BUSY would get a normal reply.
  await holding(READ_ALL);
  await lift();
  expect(await reply).toMatchObject(told);
});

test('a fault for a route that is not there is refused', () =>
  expect(fault('GET /zund/api/notification', { status: 500 })).rejects.toThrow('400'));

const spoiled: [Spoiled, object][] = [
  ['lists null', { results: null, badgeNumber: 0 }],
  ['records null', { results: { 0: { notification_id: 1, duLieu: null } } }],
  [
    'fields missing',
    { results: { 0: expect.not.objectContaining({ notification_id: 1 }), 1: { noiDung: null } } },
  ],
  ['types swapped', { results: { 0: { notification_id: 'số 1', noiDung: expect.any(Number) } } }],
];
test.each(spoiled)('what is read comes with its %s, and signing in still works', async (how, reply) => {
  await spoil(how);
  // Signing in isn't a GET request, so its reply keeps the name.
  expect(await signIn()).toBe('Mai');
  expect(await notifications()).toMatchObject(reply);
  await spoil();
  expect((await notifications()).badgeNumber).toBe(0);
});

test('a reply comes without what the app assumes of it', async () => {
  const reward = async () =>
    (
      await api.get(
        `${server}/keyed/zund/api/salary_reward/salary/reward?year=${new Date().getFullYear() - 1}`,
      )
    ).data;
  expect(await reward()).toMatchObject({ thucNhan: expect.any(Number) });
  await spoil('assumed missing');
  // Nothing remains because none of this reply's fields are among those that its contract line
  // lists.
  expect(await reward()).toEqual({});
});
