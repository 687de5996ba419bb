import type { Page } from '@playwright/test';

import { addPhotos, back, button, hold, openScreen, press, read, row, tab } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

/** A patrol day ends at 07:00 in Vietnam, midnight in UTC. In its last half hour there are no later visits. */
const hasLaterVisits = () => new Date(Date.now() + 30 * 60_000).getUTCDate() === new Date().getUTCDate();

const scan = (page: Page) => press(page, 'Quét QRCode');

test('records a guard’s visit at the planned time, but not at another time', async ({
  page,
  backEnd,
  camera,
}) => {
  await signIn(page, people.guard);
  await press(page, 'Tuần tra');
  await row(page, /Đến giờ tuần tra.*Xưởng may/).click();
  camera.show('11');
  await scan(page);
  await expect(page.getByText('Mã QR này không phải của điểm tuần tra')).toBeVisible();
  // The visit is saved but the response is lost: the point can't be visited twice.
  camera.show('12');
  backEnd.fault('POST /zund/api/smart-guard/calendar', { lost: 'reply', times: 1 });
  const lift = backEnd.fault('GET /zund/api/smart-guard/today', { status: 503 });
  await scan(page);
  await read(page, /^Máy chủ chưa phản hồi/);
  await expect(page.getByText(/chưa tải lại được/)).toBeVisible();
  await expect(button(page, 'Quét QRCode')).toBeDisabled();
  lift();
  await press(page, 'Thử lại');
  await expect(page.getByText(/^Quét mã QR tại điểm/)).toBeHidden();
  await expect(button(page, 'Quét QRCode')).toBeDisabled();
  await back(page);
  if (hasLaterVisits()) {
    // This point is due already or comes next, depending on the time of day.
    await row(page, /(Đến giờ tuần tra|Điểm tiếp theo).*Trạm điện/).waitFor();

    // This visit is half an hour too early.
    await row(page, /Lò hơi/)
      .filter({ hasNotText: /Đã quét|Quá giờ/ })
      .first()
      .click();
    camera.show('14');
    await scan(page);
    await expect(page.getByText('Thời gian tuần tra chưa chính xác')).toBeVisible();
  }
});

test('never stores a guard’s password on the phone, even after an attempt without a response', async ({
  page,
  backEnd,
}) => {
  /** Simulates that another app is opened, and returns what the phone has persisted. */
  const writtenDown = async () => {
    await page.evaluate(() => {
      Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    const entered = () => page.evaluate(() => JSON.stringify(localStorage));
    await expect.poll(entered).toContain('Ống nước vỡ');
    return entered();
  };
  await signIn(page, people.guard);
  await openScreen(page, 'ProblemCreate');
  await page.getByLabel('Tiêu đề (*)').fill('Ống nước vỡ');
  await openScreen(page, 'SmartGuardLogin');
  await page.getByPlaceholder('Mật khẩu').fill('bí mật');
  backEnd.fault('POST /zund/api/smart-guard/login', { lost: 'request', times: 1 });
  await press(page, 'Đăng nhập');
  await press(page, 'OK');
  expect(await writtenDown()).not.toContain('bí mật');

  // An earlier version of the app has left the password on the phone.
  await page.addInitScript(() => localStorage.setItem('unsaved_forms', 'bí mật'));
  await page.reload();
  await expect(row(page, 'Tuần tra')).toBeVisible();
  expect(await writtenDown()).not.toContain('bí mật');
});

test('a guard reports a problem with its photo, and closes it with a note @assumed', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.guard);
  await press(page, 'Tuần tra');
  await press(page, 'Vấn đề');
  await press(page, 'Báo vấn đề');
  await addPhotos(page);
  await page.getByRole('radio', { name: 'Điện nước' }).click();
  await page.getByLabel('Tiêu đề (*)').fill('Ống nước vỡ sau xưởng');
  await press(page, 'Gửi');
  await row(page, /Ống nước vỡ sau xưởng/).click();
  await expect(page.getByRole('button', { name: 'Ảnh 1' })).toBeVisible();
  await press(page, 'Đóng vấn đề');
  const note = page.getByPlaceholder('Nhập ghi chú');
  await note.fill('Đã khóa van');
  // The user leaves while the request is in flight, and it fails: the note is restored.
  const answer = hold(backEnd, 'PUT /zund/api/smart-guard/problem/:id', {
    status: 500,
    message: 'Máy chủ bận',
  });
  await press(page, 'OK');
  await back(page);
  await answer();
  await read(page, 'Máy chủ bận');
  await row(page, /Ống nước vỡ sau xưởng/).click();
  await press(page, 'Đóng vấn đề');
  await expect(note).toHaveValue('Đã khóa van');
  await press(page, 'OK');
  await expect(note).toBeHidden();
  await expect(page.getByText('Đã khóa van')).toBeVisible();
  await back(page);
  await expect(row(page, /Ống nước vỡ sau xưởng/)).toHaveCount(0);
  await tab(page, 'Đã đóng').click();
  await expect(row(page, /Ống nước vỡ sau xưởng/)).toBeVisible();

  // A problem that is closed without a note also shows who closed it, next to who reported it.
  await tab(page, 'Vấn đề').click();
  await row(page, /Vòi nước chảy suốt đêm/)
    .first()
    .click();
  // The list behind this screen also renders these names, so they are counted first.
  const names = page.getByText('Đỗ Quang Dũng', { exact: true }).filter({ visible: true });
  await expect(names.last()).toBeVisible();
  const before = await names.count();
  await press(page, 'Đóng vấn đề');
  await press(page, 'OK');
  await expect(names).toHaveCount(before + 1);
});

test('shows the saved round and calendar without network, but rejects a visit', async ({
  page,
  context,
  camera,
}) => {
  await signIn(page, people.guard);
  await press(page, 'Tuần tra');
  await press(page, 'Lịch tuần tra');
  await expect(row(page, /Xưởng may/).last()).toBeVisible();
  await back(page);
  // Opens the screen once before going offline: browsers load a screen's code on first use, unlike phones.
  await row(page, /Đến giờ tuần tra.*Xưởng may/).click();
  camera.show('11');
  await scan(page);
  await expect(page.getByText('Mã QR này không phải của điểm tuần tra')).toBeVisible();
  await back(page);

  await context.setOffline(true);
  await press(page, 'Lịch tuần tra');
  await expect(row(page, /Trạm điện/).last()).toBeVisible();
  await back(page);
  // Once the network is back, the round reloads by itself.
  const asked = page.waitForResponse(/smart-guard\/today/);
  await context.setOffline(false);
  await asked;
  await context.setOffline(true);
  await row(page, /Đến giờ tuần tra.*Xưởng may/).click();
  camera.show('12');
  await scan(page);
  await read(page, /^Máy chủ chưa phản hồi/);
  await context.setOffline(false);
  await scan(page);
  await expect(page.getByText('Đã ghi nhận tuần tra')).toBeVisible();
});

test('the administration finds a missed visit in the month table and approves it', async ({ page }) => {
  // 15 minutes before the start of the mock back end, which rounds its start down to five minutes. A patrol day
  // begins at 07:00.
  const fiveMinutes = 5 * 60_000;
  const missedAt = new Date(fiveMinutes * (Math.floor(Date.now() / fiveMinutes) - 3));
  const day = missedAt.toISOString().slice(8, 10);
  await signIn(page, people.manager);
  await press(page, 'Tuần tra');
  if (missedAt.getUTCMonth() !== new Date().getUTCMonth()) {
    await press(page, /^Tháng: /);
    if (missedAt.getUTCMonth() === 11) await press(page, 'Năm trước');
    await press(page, `Tháng ${missedAt.getUTCMonth() + 1} năm ${missedAt.getUTCFullYear()}`);
  }
  await row(page, new RegExp(`^Kho nguyên phụ liệu, ${day}: `))
    .first()
    .click();
  const missed = row(page, /Quá giờ/);
  await missed.first().waitFor();
  const count = await missed.count();
  const hour = Number.parseInt(await missed.last().innerText(), 10);
  await missed.last().click();
  await press(page, 'OK');
  // On the first day of a month, visits of the evening before can't be approved any more.
  const isFirst = new Date(Date.now() + 7 * 3_600_000).getUTCDate() === 1;
  if (isFirst && Number(day) > 1 && hour >= 7) await expect(page.getByText(/trong tháng này/)).toBeVisible();
  else await expect(missed).toHaveCount(count - 1);
});
