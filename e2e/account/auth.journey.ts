/*
 * Runs the app in a browser against the demo back end and follows a user's session from start to
 * end: signing in and out, binding a phone, replacing a password, forced updates, maintenance, and
 * sessions that expire or can't be renewed. Each test drives the screens as a user would and
 * disturbs the back end through `fault`, its switches or its accounts. A fault has to be set
 * before the step that sends the request. Where a later step needs normal responses again, the
 * test calls the function that `fault` returned.
 */
import type { Page } from '@playwright/test';

import {
  back,
  expect,
  held,
  openMenu,
  people,
  press,
  read,
  returnToApp,
  signIn,
  signInAgain,
  signOut,
  test,
} from '../app';

test('a user signs in, is still signed in after a restart, and signs out', async ({ page }) => {
  await page.goto('/');
  // Types without `fill`, which would also work if a tap didn't focus the field.
  await page.getByPlaceholder('Mã nhân sự').tap();
  await page.keyboard.type(people.manager);
  await page.getByPlaceholder('Mật khẩu').tap();
  await page.keyboard.type('demo123');
  await press(page, 'Đăng nhập');
  await expect(page.getByText('Trần Thu Hà')).toBeVisible();
  // A reload stands for a restart: the page loses its memory, so the name can appear again only if
  // the sign-in was stored.
  await page.reload();
  await expect(page.getByText('Trần Thu Hà')).toBeVisible();
  await signOut(page);
  // The form must come back empty, without the number of the person who has just left.
  await expect(page.getByPlaceholder('Mã nhân sự')).toHaveValue('');
});

test('doesn’t say that input is kept if signing out has cancelled its request', async ({ page, backEnd }) => {
  await signIn(page, people.guard);
  await press(page, 'Xe ra vào');
  await press(page, 'Thêm xe vào');
  await page.getByLabel('Biển số xe (*)').fill('51c77701');
  await page.getByLabel('Nội dung').fill('Nhập thực phẩm');
  // Two minutes are far longer than the steps below take, so the request is still open when the
  // user signs out.
  backEnd.fault('POST /zund/api/trucks', { delay: 120_000 });
  await press(page, 'Lưu');
  // Waits until the request has reached the back end. Otherwise signing out could come first, and
  // there would be no request to cancel.
  await held(backEnd, 'POST /zund/api/trucks');
  await back(page);
  await back(page);
  await signOut(page);
  await expect(page.getByPlaceholder('Mã nhân sự')).toBeVisible();
  // Toasts fade in.
  await page.waitForTimeout(1000);
  // A count of 0 is already met before a toast appears, so without the pause above this would pass
  // too early.
  await expect(page.getByText(/vẫn được giữ/)).toHaveCount(0);
});

test('loads little code before the sign-in form', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByPlaceholder('Mã nhân sự')).toBeVisible();
  const size = await page.evaluate(() => {
    // `src` gives the full address even if the page has a relative one, which makes it comparable
    // with the names of the resource entries.
    const starting = [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(({ src }) => src);
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return loaded
      .filter(({ name }) => starting.includes(name))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  // Guards the measurement itself: if the selector matched nothing, the sum would be 0 and the
  // upper limit below would hold without proving anything.
  expect(size).toBeGreaterThan(100_000);
  // If this fails, `tools/bench/start.ts` shows how much the added code slows down the start.
  expect(size).toBeLessThan(1_100_000);
});

test('a new phone is bound with the code made on the first, which is then used up', async ({
  page,
  otherPhone: third,
  backEnd,
}) => {
  const { person, devices } = backEnd.accounts.of(people.inspector)!;
  // Registers a different phone for the account, so the browser of this test is an unknown one
  // when the inspector signs in.
  devices.add('another phone');
  await signIn(page, people.inspector);
  await expect(page.getByText('Thiết bị này chưa được đăng ký')).toBeVisible();
  await page.getByRole('button', { name: 'Đóng' }).click();
  // Closing the notice must lead straight to the field that is needed next.
  await expect(page.getByPlaceholder('Mã xác nhận đăng nhập')).toBeFocused();
  // Tried without a code first: the form has to ask for it. `exact` is used because names
  // otherwise match as parts of longer ones.
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  await expect(page.getByText('Vui lòng nhập mã xác nhận từ thiết bị ban đầu để đăng nhập')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  // The test plays the first phone: it gets a token for the same person and requests the code
  // directly, without a second screen.
  const authorization = `JWT ${backEnd.accounts.newToken(person.maNS)}`;
  const reply = await fetch(`${backEnd.url}/zund/api/auth/login-code`, { headers: { authorization } });
  const { confirmCode } = await reply.json();
  await page.getByPlaceholder('Mã xác nhận đăng nhập').fill(confirmCode);
  // Submits with Enter, whereas the third phone below uses the button, so both ways are covered.
  await page.getByPlaceholder('Mã xác nhận đăng nhập').press('Enter');
  await expect(page.getByText('Lê Văn Bình')).toBeVisible();

  await signIn(third, people.inspector);
  await third.getByRole('button', { name: 'Đóng' }).click();
  // The same code again, on yet another phone. It was used up by the sign-in above and must be
  // refused.
  await third.getByPlaceholder('Mã xác nhận đăng nhập').fill(confirmCode);
  await third.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
  await expect(third.getByText('Mã xác nhận không đúng hoặc đã hết hạn')).toBeVisible();

  // Other accounts don't need a code on this phone.
  await press(third, 'Đóng');
  await third.getByPlaceholder('Mã nhân sự').fill(people.worker);
  // Clears the refused code, so that the sign-in below shows that this account needs none.
  await third.getByPlaceholder('Mã xác nhận đăng nhập').fill('');
  await press(third, 'Đăng nhập');
  await expect(third.getByText('Võ Thị Mai')).toBeVisible();
});

test('a forgotten password is replaced with the mailed code', async ({ page, backEnd }) => {
  await page.goto('/');
  await page.getByPlaceholder('Mã nhân sự').fill(people.worker);
  await page.getByRole('button', { name: 'Quên mật khẩu?' }).click();
  await page.getByRole('button', { name: 'Gửi mã xác nhận' }).click();
  // `exact` is necessary: placeholders match by part and without regard to case, so the field for
  // repeating the password would match as well.
  await page.getByPlaceholder('Mật khẩu mới', { exact: true }).fill('matkhau9');
  await page.getByPlaceholder('Nhập lại mật khẩu mới').fill('matkhau9');
  // A wrong code comes first. The attempt must not use up the mailed one, which is entered below.
  await page.getByPlaceholder('Mã xác nhận').fill('000000x');
  await page.getByRole('button', { name: 'Đổi mật khẩu' }).click();
  await expect(page.getByText('Mã xác nhận không đúng')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  const mails = await (await fetch(`${backEnd.url}/outside/mailbox?to=${people.worker}`)).json();
  // Takes the last mail in the box, whose text is the code itself.
  await page.getByPlaceholder('Mã xác nhận').fill(mails.at(-1).text);
  // The password is changed but the response is lost, so the code is already used up.
  backEnd.fault('POST /zund/api/auth/reset-password/confirm', { lost: 'reply', times: 1 });
  await press(page, 'Đổi mật khẩu');
  await read(page, 'Network Error');
  // The fault applies once, so this second attempt gets a real response. Its code is used up, and
  // the app should explain that the first attempt may have worked instead of just calling the code
  // wrong.
  await press(page, 'Đổi mật khẩu');
  await read(page, /Có thể lần gửi trước đã lưu rồi/);
  // Signing in with the new password proves that the change was made although its response was
  // lost.
  await signIn(page, people.worker, 'matkhau9');
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
});

/** Returns the texts that can be reached with the Tab key. */
async function reachedByKey(page: Page) {
  // A set, because the focus may come round to the same element again within the five presses.
  const reached = new Set<string>();
  for (let turn = 0; turn < 5; turn++) {
    await page.keyboard.press('Tab');
    const text = await page.evaluate(() => document.querySelector(':focus')?.textContent);
    // Nothing is added if no element has the focus. An element without text is added as an empty
    // text, so it would still show up in a comparison with [].
    if (text != null) reached.add(text);
  }
  return [...reached];
}

test('shows the error again if the second sign-in fails at once', async ({ page, backEnd }) => {
  // Set without `times`, since both attempts have to fail.
  backEnd.fault('POST /zund/api/auth/login', { status: 500, message: 'Máy chủ bận' });
  await signIn(page, people.worker);
  await press(page, 'OK');
  await press(page, 'Đăng nhập');
  // Checks the viewport and not just visibility, as a message further down the page would count as
  // visible without the user seeing it.
  await expect(page.getByRole('alert').getByText('Máy chủ bận')).toBeInViewport();
});

test('an app too old is sent to the newer build', async ({ page, backEnd }) => {
  backEnd.outside.switches.lowestBuild = 101;
  await page.goto('/');
  await expect(page.getByText('Đã có bản cập nhật mới, vui lòng cập nhật để tiếp tục sử dụng')).toBeVisible();
  // Only the update button may have the focus, so the keyboard can't reach the app behind the
  // notice.
  expect(await reachedByKey(page)).toEqual(['Cập nhật']);
  await expect(page.getByRole('textbox')).toHaveCount(0);
  // Starts to wait for the new window before the button is pressed; otherwise the window could
  // open before anyone listens.
  const [download] = await Promise.all([page.waitForEvent('popup'), press(page, 'Cập nhật')]);
  await expect(download.getByRole('heading', { name: 'Tải QELOffice' })).toBeVisible();

  // The version check at the start gets no response: the sign-in then reports that the app is too old.
  backEnd.fault('GET /zund/api/app-version', { lost: 'request' });
  await signIn(page, people.worker);
  await expect(page.getByText('APP_OUTDATED')).toBeVisible();
});

test('maintenance covers the app while it lasts, and a newer bundle installs itself', async ({
  page,
  backEnd,
}) => {
  // Sends the change from the test and not from the app, so it works while the app is covered.
  const turn = (data: object) => page.request.put(`${backEnd.url}/outside/switches`, { data });
  await signIn(page, people.worker);
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  // The page isn't reloaded here: an app that is already open has to notice the maintenance by
  // itself.
  await turn({ maintenance: true });
  await expect(page.getByRole('alertdialog', { name: 'Hệ thống đang bảo trì' })).toBeVisible();
  // Nothing at all may be reached, in contrast to the update notice, as the user can do nothing
  // but wait.
  expect(await reachedByKey(page)).toEqual([]);
  await expect(page.getByRole('button')).toHaveCount(0);
  await turn({ maintenance: false, bundle: 'v12' });
  await expect(page.getByRole('alertdialog')).toBeHidden();
  let starts = 0;
  page.on('load', () => starts++);
  // The progress is shown only for a short time, so waiting for it starts together with the
  // reload.
  await Promise.all([page.getByText(/^\d+ %$/).waitFor(), page.reload()]);
  // One load is the reload of the test, the second is the restart of the app with the new bundle.
  // It polls because the second comes later.
  await expect.poll(() => starts).toBe(2);
  await signOut(page);
  await expect(page.getByText('Version 1.0.0 (v12)')).toBeVisible();
});

test('without a network the stored sign-in still opens the app; a refused one leads to the form', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.worker);
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  const resume = 'POST /zund/api/auth/resume';
  // The request gets no response at all, which says nothing about whether the session is valid, so
  // the user stays signed in.
  backEnd.fault(resume, { lost: 'request' });
  await page.reload();
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();

  // Responds with the HTML page of a Wi-Fi sign-in, or of a server that has crashed.
  for (const status of [200, 500]) {
    backEnd.fault(resume, { status, page: '<h1>Welcome</h1>' });
    // Registered before the reload, so that an early response isn't missed.
    const answered = page.waitForResponse('**/auth/resume');
    await page.reload();
    // Without this the name could be seen before the app has dealt with the odd response, and the
    // check would prove little.
    await answered;
    // Opening another screen and coming back shows that the app is still usable, not just still on
    // display.
    await press(page, 'Lương');
    await back(page);
    await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  }

  // After a renewal without a response the stored name and password would do.
  await signOut(page);
  await signIn(page, people.worker);
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  // Unlike the cases above, this is a clear refusal by the back end, and it must end the session.
  backEnd.fault(resume, { status: 401, code: 'TOKEN_EXPIRED', message: 'Phiên đăng nhập đã hết hạn' });
  await page.reload();
  await expect(page.getByText('Phiên đăng nhập đã hết hạn')).toBeVisible();
  await expect(page.getByPlaceholder('Mã nhân sự')).toBeVisible();
});

test('closes an open question without an answer when the session ends', async ({ page, backEnd }) => {
  await signIn(page, people.worker);
  await openMenu(page);
  await press(page, 'Đăng xuất');
  const question = page.getByText('Bạn có chắc muốn đăng xuất khỏi ứng dụng?');
  await expect(question).toBeVisible();
  // Set while the question is open. Returning to the app then makes it renew the session, which is
  // refused.
  backEnd.fault('POST /zund/api/auth/resume', { status: 401, message: 'Phiên đăng nhập đã hết hạn' });
  await returnToApp(page);
  await read(page, 'Phiên đăng nhập đã hết hạn');
  // Nobody has answered, yet the question must go: it belongs to a session that no longer exists.
  await expect(question).toBeHidden();
  await expect(page.getByPlaceholder('Mã nhân sự')).toBeVisible();
});

test('restores unsaved input after the session has expired and the user has signed in again', async ({
  page,
  backEnd,
}) => {
  // A locator searches anew each time it is used, so this one also serves for the form opened
  // after signing in again.
  const title = page.getByPlaceholder('Tên công việc (bắt buộc)');
  await signIn(page, people.manager);
  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  await title.fill('Kiểm lại lô vải');
  const renewed = backEnd.fault('POST /zund/api/auth/resume', { status: 401, message: 'Phiên đã hết hạn' });
  await returnToApp(page);
  await read(page, 'Phiên đã hết hạn');
  // Removes the fault, so that the sessions started below can be renewed normally.
  renewed();
  // A colleague uses the phone in between.
  await signInAgain(page, people.worker);
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  await signOut(page);
  await signInAgain(page, people.manager);
  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  // The input has outlasted the other person's session and returns to the one who typed it.
  await expect(title).toHaveValue('Kiểm lại lô vải');
});

test('knows that a change wasn’t saved if it was rejected because the session had expired', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  await page.getByPlaceholder('Tên công việc (bắt buộc)').fill('Kiểm lại lô vải');
  const renewed = backEnd.fault('POST /zund/api/auth/resume', { status: 401, message: 'Phiên đã hết hạn' });
  // The session ends in the middle of saving: the request is rejected for its expired token, and
  // the fault set above also refuses the renewal.
  backEnd.accounts.expireTokens();
  await press(page, 'Lưu');
  await read(page, 'Phiên đã hết hạn');
  renewed();
  await signInAgain(page, people.manager);
  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  // Without asking whether to create a second one.
  await press(page, 'Lưu');
  // The title isn't typed again, so this also shows that the input was restored. One press is
  // enough because the app knows that the rejected request created nothing.
  await read(page, 'Đã giao việc');
});
