/*
 * Playwright journeys that interrupt a user while input is being entered or sent, then check what
 * is still there. The interruptions are notifications, crashes, a closed app, lost requests and
 * updates that restart the page. The tests share no state: each signs in itself and steers the
 * back end through `backEnd`. Where timing matters, a test first gets a function from `hold` or
 * `offerBundle` and calls it later, which lets the answer or the new bundle through at a chosen
 * moment.
 */
import type { Page } from '@playwright/test';

import dayjs from '@/utils/dates';

import {
  back,
  type BackEnd,
  button,
  closeBehindAnother,
  crash,
  expect,
  hold,
  leaveApp,
  openApprovals,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  signInToListen,
  test,
  touch,
} from '../app';

const TITLE = 'Tên công việc (bắt buộc)';

test('keeps unsaved input below a screen opened by a notification, and asks before discarding it', async ({
  page,
  backEnd,
}) => {
  // Sends a notification about to-do 1 and taps it. The id stays the same in both calls and only
  // the name differs, so the second one points to a screen that is already open.
  const told = async (news: string) => {
    backEnd.outside.push(people.manager, news, news, { type: 'todo', id: 1, tenCongViec: news });
    await row(page, `Thông báo: ${news}`).click();
  };
  // Screens below the top one stay in the page with their fields, so the placeholder alone could
  // match several. The locator is evaluated anew at each use and so means the title of whichever
  // screen is on top.
  const title = page.getByPlaceholder(TITLE).filter({ visible: true });
  await signInToListen(page, people.manager);
  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  await title.fill('Kiểm vải lô 12');

  await told('Có trao đổi');
  // Waits until the to-do covers the form. Without this, the next `fill` could still hit the form
  // and overwrite the input that has to survive.
  await expect(title).not.toHaveValue('Kiểm vải lô 12');
  await title.fill('Đổi lô');
  // The same to-do is already open, so its input stays.
  await told('Có tệp mới');
  await expect(title).toHaveValue('Đổi lô');
  await back(page);
  // Discards only the input of the upper screen, 'Đổi lô'. The form below must come back with its
  // own title.
  await press(page, 'Bỏ');
  await expect(title).toHaveValue('Kiểm vải lô 12');

  await back(page);
  await press(page, 'Nhập tiếp');
  await expect(title).toHaveValue('Kiểm vải lô 12');
  await press(page, 'Lưu');
  await read(page, 'Đã giao việc');
  await back(page);
  await expect(row(page, 'Kiểm vải lô 12')).toBeVisible();
  // After a successful save nothing is unsaved, so leaving must not have asked whether to discard.
  await expect(button(page, 'Bỏ')).toHaveCount(0);
});

test('restores a form that was left in flight if sending fails, and saves it once', async ({
  page,
  backEnd,
}) => {
  const plate = page.getByLabel('Biển số xe (*)').filter({ visible: true });
  await signIn(page, people.guard);
  await openScreen(page, 'ListTruck');
  await press(page, 'Thêm xe vào');
  await plate.fill('51C-444.55');
  await press(page, /^Loại hàng/);
  await page.getByRole('radio', { name: 'Xuất hàng giặt' }).click();
  await page.getByLabel('Tên lái xe').fill('Tám');
  // Must be set before 'Lưu' is pressed, so that the user can leave the form while its request is
  // still open. The sending only fails when `answer` is called, and by then another screen is
  // showing.
  const answer = hold(backEnd, 'POST /zund/api/trucks', { lost: 'request' });
  await press(page, 'Lưu');
  await back(page);
  await expect(plate).toHaveCount(0);
  await answer();
  await press(page, 'OK');

  await press(page, 'Thêm xe vào');
  // The failed form was already closed, so its input has to reappear in a newly opened one.
  await expect(plate).toHaveValue('51C-444.55');
  await press(page, 'Lưu');
  await press(page, 'Gửi thêm');
  // The first attempt failed and the second was confirmed with 'Gửi thêm', so the truck must be
  // listed once. The list shows the plate without its dot: 51C-444.55 becomes 51C-44455.
  await expect(row(page, /51C-44455/)).toHaveCount(1);
  await press(page, 'Thêm xe vào');
  // Once the form is saved, its kept input must be gone, or the next truck would start with the
  // old plate.
  await expect(plate).toHaveValue('');
});

test('closes a saved form also below a screen that a notification has opened meanwhile', async ({
  page,
  backEnd,
}) => {
  await signInToListen(page, people.guard);
  await openScreen(page, 'ListTruck');
  await press(page, 'Thêm xe vào');
  await page.getByLabel('Biển số xe (*)').fill('51c77702');
  await page.getByLabel('Nội dung').fill('Nhập thực phẩm');
  const answer = hold(backEnd, 'POST /zund/api/trucks');
  await press(page, 'Lưu');
  backEnd.outside.push('all', 'Tồn kho', 'Sắp hết vải', { type: 'Cảnh báo tồn kho', nhomChucNang_ID: 46 });
  await press(page, 'Thông báo: Tồn kho');
  // The other screen has to be on top before the answer arrives. Otherwise the form would be
  // closed as the top screen, which is the simpler case.
  await expect(page.getByRole('heading', { name: 'Cảnh báo tồn kho' })).toBeVisible();
  await answer();
  // There is no filter for visible fields here, so a form that was merely hidden below would still
  // be counted.
  await expect(page.getByLabel('Biển số xe (*)')).toHaveCount(0);
  await back(page);
  // The plate was typed as 51c77702. The pattern accepts it in capitals with or without
  // separators, as 51C-777.02 or 51C77702.
  await expect(row(page, /51C-?777\.?02/)).toBeVisible();
});

test('keeps unsaved input through crashes until the user discards it', async ({ page }) => {
  const plate = page.getByLabel('Biển số xe (*)');
  const open = async () => {
    await press(page, 'Xe ra vào');
    await press(page, 'Thêm xe vào');
  };
  await signIn(page, people.guard);
  await open();
  // Types key by key, so the app sees the plate grow as it would with a real user, while `fill`
  // would set it in one step.
  await plate.pressSequentially('51C-444.55');
  await crash(page, '51C-444.55');
  // The input isn't opened between the two crashes.
  await expect(row(page, 'Xe ra vào')).toBeVisible();
  await crash(page, '51C-444.55');
  // The app has started twice since the input was typed, and the first of these starts never
  // opened the form. The input must outlast that too.
  await open();
  await expect(plate).toHaveValue('51C-444.55');
  await back(page);
  await press(page, 'Bỏ');
  // Polls because the stored copy may disappear a moment after the tap. Reloading earlier could
  // bring the discarded plate back.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain('51C-444.55');
  await page.reload();
  await open();
  await expect(plate).toHaveValue('');
});

test('warns that a form may be saved if the phone closed the app while sending it', async ({
  page,
  backEnd,
}) => {
  const plate = page.getByLabel('Biển số xe (*)');
  await signIn(page, people.guard);
  await press(page, 'Xe ra vào');
  await press(page, 'Thêm xe vào');
  await plate.fill('51C-444.55');
  await press(page, /^Loại hàng/);
  await page.getByRole('radio', { name: 'Xuất hàng giặt' }).click();
  backEnd.fault('POST /zund/api/trucks', { replyDelay: 60_000 });
  // Starts listening before the press, as a quick request could otherwise be over before anyone
  // waits for it. The reply takes 60,000 ms, a minute, so the app is closed while it is still
  // waiting.
  const sent = page.waitForRequest('**/trucks');
  await press(page, 'Lưu');
  await sent;
  await closeBehindAnother(page, '51C-444.55');
  await press(page, 'Xe ra vào');
  await press(page, 'Thêm xe vào');
  await expect(plate).toHaveValue('51C-444.55');
  await expect(button(page, 'Nhập mới')).toBeVisible();
});

test('restores a message and a form on the day after the phone has closed the app', async ({ page }) => {
  const message = page.getByPlaceholder('Nhập trao đổi...');
  const content = page.getByPlaceholder('Nội dung họp...');
  // In the morning, as a meeting late in the evening would end on the next day.
  const morning = dayjs().startOf('day').add(9, 'hour');
  const dayIn = (days: number) => morning.add(days, 'day').format('DD/MM/YYYY');
  const openMeeting = () => openScreen(page, 'BookingMeetingRoom', { roomID: 1 });
  // Fixes what the app reads as the current time, while its timers keep running. It is set before
  // signing in, so that the form takes its default day from it.
  await page.clock.setFixedTime(morning.valueOf());
  await signIn(page, people.manager);
  await button(page, 'Phê duyệt').waitFor();
  await openScreen(page, 'TodoDetails', { notiData: { id: 50 } });
  await message.fill('Chờ vải');
  await openMeeting();
  await content.fill('Duyệt mẫu');
  await expect(page.getByText(dayIn(0))).toHaveCount(2);
  await page.clock.setFixedTime(morning.add(1, 'day').valueOf());
  await closeBehindAnother(page, 'Duyệt mẫu');

  await button(page, 'Phê duyệt').waitFor();
  await openMeeting();
  await expect(content).toHaveValue('Duyệt mẫu');
  // The clock is now one day ahead. A meeting entered on the 14th must still show the 14th in both
  // places, although a new form would start with the 15th.
  await expect(page.getByText(dayIn(0))).toHaveCount(2);
  await openScreen(page, 'TodoDetails', { notiData: { id: 50 } });
  await expect(message).toHaveValue('Chờ vải');
});

/** Offers a newer bundle to a signed-in user; it comes when the returned function is called. */
async function offerBundle(page: Page, backEnd: BackEnd, maNS: string) {
  // The executor of a promise runs at once, so `come` is already the real function when it is
  // returned. The empty one only gives it a first value.
  let come = () => {};
  const late = new Promise<void>(resolve => (come = resolve));
  // Holds the download of the bundle until `come` is called. The route has to exist before the
  // reload, or the app could fetch the bundle unhindered.
  await page.route('**/outside/bundle', async route => {
    await late;
    await route.continue();
  });
  await page.request.put(`${backEnd.url}/outside/switches`, { data: { bundle: 'v12' } });
  await page.reload();
  await signIn(page, maNS);
  return come;
}

test('keeps unsaved input when a late update restarts the app', async ({ page, backEnd }) => {
  const plate = page.getByLabel('Biển số xe (*)');
  const come = await offerBundle(page, backEnd, people.guard);
  await press(page, 'Xe ra vào');
  await press(page, 'Thêm xe vào');
  await plate.fill('51C-444.55');
  come();
  // `come()` only resolves a promise, and this listener is attached in the same turn, before the
  // held download can go on. The restart therefore can't be missed.
  await page.waitForEvent('load');
  await press(page, 'Xe ra vào');
  await press(page, 'Thêm xe vào');
  await expect(plate).toHaveValue('51C-444.55');
});

test('delays an update until an approval in flight has ended and its result was read', async ({
  page,
  backEnd,
}) => {
  const come = await offerBundle(page, backEnd, people.accountant);
  await openApprovals(page, 'Phiếu xuất thành phẩm');
  await row(page, 'PXTP-0001').click();
  const answer = hold(backEnd, 'PUT /zund/api/approval/pxtp/:id');
  await press(page, 'TP DUYỆT');
  await press(page, 'OK');
  come();
  // The bundle is complete while the approval is still unanswered, so from here on only the
  // approval delays the restart.
  await expect(page.getByText('100 %')).toBeVisible();
  await answer();
  // Listens before the result is read, since reading it is what lets the restart happen.
  const restart = page.waitForEvent('load');
  await read(page, 'Duyệt phiếu thành công');
  await restart;
});

test('delays an update until the next start if the user leaves the app while a question is open', async ({
  page,
  backEnd,
}) => {
  const come = await offerBundle(page, backEnd, people.manager);
  await openScreen(page, 'PdfAnnotate');
  await press(page, 'Vẽ');
  await touch(page, [
    { x: 60, y: 300 },
    { x: 300, y: 340 },
  ]);
  const strokes = page.getByLabel('Vùng vẽ').locator('path');
  await expect(strokes).toHaveCount(1);
  // Leaving with a stroke drawn opens the question, which stays unanswered while the update
  // arrives.
  await back(page);
  come();
  const progress = page.getByText('100 %');
  await expect(progress).toBeVisible();
  await leaveApp(page);
  await expect(progress).toBeHidden();
  // The progress has gone but the stroke is still there, so the page wasn't restarted under the
  // open question.
  await expect(strokes).toHaveCount(1);
});
