import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { submitLogin } from '@/features/account/auth/actions';
import { AppGlobals } from '@/notices/AppGlobals';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';

import { fault, withBackEnd } from '../../tests/backEnd';
import { actionsOf } from './actions';
import { ownedBy } from './deeds';
import { perform } from './hooks';
import { adds, sets, type WatcherList } from './watchers';
import { handOver, quietWorker } from './workers';

withBackEnd();
beforeAll(async () => {
  await startFeatures();
  expect(await perform(submitLogin({ username: 'QEL000102', password: 'demo123' }))).toBe(true);
});

const COMMENTS = `${EnvConfig.API_ENDPOINT}todo/50/comments`;
const ADD = 'POST /zund/api/todo/:id/comments';
const PHONE = `${EnvConfig.API_ENDPOINT}profile/phone`;

const action = actionsOf('deeds/', async () => sagas);
const write = action('WRITE', (text: string) => ({ text }));
const setPhone = action('PHONE', (phone: string) => ({ phone }));
const sagas: WatcherList = [
  adds(write, quietWorker(handOver(({ text }) => request(COMMENTS, 'post', formBody([['message', text]]))))),
  sets(setPhone, quietWorker(handOver(({ phone }) => request(PHONE, 'put', { phone })))),
];

/** What the conversation holds more than at the test's beginning, the oldest first. */
let former = 0;
async function added() {
  const { results } = (await request(COMMENTS, 'get', { page: 1 })).data;
  const texts: string[] = results.map(({ noiDung }: { noiDung: string }) => noiDung);
  return texts.slice(0, texts.length - former).reverse();
}
beforeEach(async () => {
  former = 0;
  former = (await added()).length;
});

/** Questions, answered with yes or no. */
let asked: string[] = [];
const answerWith = (yes: boolean) => {
  asked = [];
  AppGlobals.AlertModal = {
    show: ({ title, onOk, onCancel }) => {
      asked.push(String(title));
      (yes ? onOk : onCancel)?.();
    },
    hide: () => {},
    drop: () => {},
  };
};

test('the same press three times is three things, pressed again for want of an answer it is one', async () => {
  const press = () => perform(write('Đạt'));
  expect([await press(), await press(), await press()]).toEqual([true, true, true]);
  expect(await added()).toEqual(['Đạt', 'Đạt', 'Đạt']);
  const answersAgain = await fault(ADD, { lost: 'reply' });
  expect([await press(), await press(), await press()]).toEqual([false, false, false]);
  await answersAgain();
  expect(await press()).toBe(true);
  expect(await added()).toHaveLength(4);
  expect(await press()).toBe(true);
  expect(await added()).toHaveLength(5);
});

test('the same words in another message are stored, though the first got no answer', async () => {
  await fault(ADD, { lost: 'reply' });
  for (const message of [{}, {}]) {
    await perform(ownedBy(message, write('Duyệt nhé')));
    await perform(ownedBy(message, write('Duyệt nhé')));
  }
  expect(await added()).toEqual(['Duyệt nhé', 'Duyệt nhé']);
});

test.each([
  ['request', false, [], ['Hai lỗi']],
  ['reply', false, ['Lần gửi trước đã được lưu'], ['Một lỗi']],
  ['reply', true, ['Lần gửi trước đã được lưu'], ['Một lỗi', 'Hai lỗi']],
] as const)(
  'corrected after its %s got lost, and sent as well: %s',
  async (lost, sendsMore, questions, expected) => {
    answerWith(sendsMore);
    await fault(ADD, { lost, times: 1 });
    const garment = write('Một lỗi');
    expect(await perform(garment)).toBe(false);
    expect(await perform(ownedBy(garment, write('Hai lỗi')))).toBe(true);
    expect(asked).toEqual(questions);
    expect(await added()).toEqual(expected);
  },
);

test('what is set, set otherwise and set again is set, also where the first answer got lost', async () => {
  const [wanted, other] = ['0901000001', '0901000002'];
  await fault('PUT /zund/api/profile/phone', { lost: 'reply', times: 1 });
  expect(await perform(setPhone(wanted))).toBe(false);
  expect(await perform(setPhone(other))).toBe(true);
  expect(await perform(setPhone(wanted))).toBe(true);
  const { data } = await request(`${EnvConfig.API_ENDPOINT}hrm/people/one`, 'get', { search: 'QEL000102' });
  expect(data.results[0].phoneNumber).toBe(wanted);
});
