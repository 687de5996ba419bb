/*
 * Runs the notification list, its read marks and local reminders against a test back end. The
 * tests share one signed-in user and one store, and build on each other: the marks test starts
 * with the page and the 7 unread entries left by the paging test. Faults delay or fail chosen
 * requests to produce overlaps that would otherwise depend on timing.
 */
import { startFeatures } from '@/features';
import { onNotificationTap } from '@/platform/push';
import { remind } from '@/platform/reminders';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, holding, outside, until, withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getListNotifications, setReadAllNotifications, setReadOneNotification } from './actions';
import { noticeOf } from './routing';

withBackEnd();
beforeAll(startFeatures);

const held = () => AppStore.getState().NotificationReducer;
const unread = () => held().notifications.filter(({ daDoc }) => !daDoc);

const load = (loadMore: boolean) => dispatchAndWait(getListNotifications(loadMore));

// Runs after `startFeatures`, as Jest keeps the order of these hooks, and waits for the token that
// the requests below need.
beforeAll(async () => {
  AppStore.dispatch(submitLogin({ username: 'QEL000102', password: 'demo123' }));
  await until(() => AppStore.getState().AuthReducer.token);
});

test('pages that shift under a new message lose and repeat nothing, and an empty one is the end', async () => {
  await load(false);
  // The new message takes the first place and moves the others down, so the 20th entry of page 1
  // comes again as the first of page 2. Distinct ids are therefore counted below.
  await outside('POST', 'push', { topic: 'phongban_12', title: 'Cảnh báo', body: 'Dừng máy' });
  while (held().next) await load(true);
  expect(held()).toMatchObject({ page: 3, badge: 7, errorMessage: '' });
  expect(new Set(held().notifications.map(item => item.notification_id)).size).toBe(45);
  await load(false);
  expect(held()).toMatchObject({
    page: 1,
    next: true,
    notifications: { length: 20, 0: { noiDung: 'Dừng máy' } },
  });
});

test('marks show once the back end has them, also of two notifications opened one after the other', async () => {
  // Keeps both requests under way together. Right after the two dispatches all 7 entries are still
  // unread, and once both replies are in, 7 - 2 = 5 remain.
  await fault('PUT /zund/api/notifications/:id/read', { delay: 200 });
  const [first, second] = unread();
  AppStore.dispatch(setReadOneNotification(first.notification_id));
  AppStore.dispatch(setReadOneNotification(second.notification_id));
  expect(unread()).toHaveLength(7);
  await until(() => unread().length === 5 && held().badge === 5);

  // Fails a single request: the first attempt leaves the badge at 5 without an error message, and
  // the second one succeeds.
  await fault('PUT /zund/api/notifications/read-all', { status: 500, times: 1 });
  await dispatchAndWait(setReadAllNotifications());
  expect(held()).toMatchObject({ badge: 5, errorMessage: '' });
  AppStore.dispatch(setReadAllNotifications());
  await until(() => !unread().length && held().badge === 0);
});

test('a page that was on its way when all became read shows none of them unread', async () => {
  await outside('POST', 'push', { topic: 'phongban_12', title: 'Cảnh báo', body: 'Chuyền 3 dừng' });
  // Holds the reply, not the request, so the page is made before everything is marked as read but
  // arrives afterwards, with entries that still say unread.
  const arrive = await fault('GET /zund/api/notifications', { replyDelay: 60_000, times: 1 });
  const loaded = load(false);
  await holding('GET /zund/api/notifications');
  await dispatchAndWait(setReadAllNotifications());
  await arrive();
  await loaded;
  // Shows that the late page was really taken over, so the checks below are about its entries.
  expect(held().notifications[0].noiDung).toBe('Chuyền 3 dừng');
  expect(unread()).toHaveLength(0);
  expect(held().badge).toBe(0);
});

test('a reminder tells of its record at its time, the last of several for one, also after a change of shift', async () => {
  const lead = jest.fn();
  await onNotificationTap(message => lead(noticeOf(message)));
  const about = { type: 'todo', id: 5 };
  const reminder = { key: 'todo 5', title: 'Sắp hết giờ', body: 'Cắt vải', about };
  await remind({ ...reminder, at: Date.now() + 20 });
  // Has the same key as the reminder before it and so replaces it: only the later title may
  // appear.
  await remind({ ...reminder, at: Date.now() + 40, title: 'Còn 10 phút' });
  const note = await until(() => document.querySelector<HTMLElement>('.notification'));
  // `textContent` joins title and body without a space.
  expect(note.textContent).toBe('Còn 10 phútCắt vải');
  note.click();
  expect(lead.mock.calls).toEqual([[{ kind: 'todo', data: about, group: undefined }]]);

  // Due a second from now, so the sign-out comes first and the reminder must outlast it.
  await remind({ ...reminder, at: Date.now() + 1000 });
  await dispatchAndWait(doLogout());
  await until(() => document.querySelector('.notification'));
});
