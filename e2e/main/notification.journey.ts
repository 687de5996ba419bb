/*
 * Follows notifications from where they arrive to the screen they open: from the notification
 * centre, from a banner while the app is running, and from the address that launches it. Tests
 * send push messages through `backEnd.outside.push`, to one user or to 'all', and the page must be
 * listening by then, so they sign in with `signInToListen` or wait for the listening request
 * themselves. Most share `warning`, which opens a screen with its `type` as the heading and its
 * text in an iframe. The later tests time the loss of a session against the opening of that
 * screen.
 */
import type { Page } from '@playwright/test';

import {
  back,
  bell,
  button,
  expect,
  hold,
  openMenu,
  openScreen,
  people,
  press,
  read,
  returnToApp,
  signIn,
  signInAgain,
  signInToListen,
  signOut,
  test,
} from '../app';

/** Body of the web page that shows a warning. */
const body = (page: Page) => page.frameLocator('iframe').locator('body');

/**
 * The message has a bare "<" that must come out as text, while the details are markup. If their
 * script ran, it would replace the whole body with "Đã chạy", so a check of the body's text also
 * shows whether it did.
 */
const warning = {
  type: 'Cảnh báo tồn kho',
  nhomChucNang_ID: 46,
  message: 'Vải QJ-118 < 200 m',
  details: '<ul><li>Còn 184 m</li></ul><script>document.body.textContent = "Đã chạy"</script>',
};

test('a notification is opened from the centre, becomes read, and all the others with it', async ({
  page,
}) => {
  await signIn(page, people.manager);
  // The number in the title is the count of unread notifications. It falls to 5 once one has been
  // opened, and disappears at zero.
  await expect(page).toHaveTitle('(6) QELOffice');
  await bell(page).click();
  // A notification's accessible name starts with its read state, followed by its category and
  // title. Several may match, hence the first.
  await page
    .getByRole('button', { name: /^Chưa đọc, Cảnh báo, Tỷ lệ lỗi/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Cảnh báo chất lượng' })).toBeVisible();
  await expect(body(page)).toContainText('Mức cho phép: 2,5 %');
  await back(page);
  await expect(page.getByRole('button', { name: /^Chưa đọc/ })).toHaveCount(5);
  await expect(page).toHaveTitle('(5) QELOffice');

  await page.getByRole('button', { name: 'Đánh dấu tất cả đã đọc' }).click();
  await expect(page.getByRole('button', { name: /^Chưa đọc/ })).toHaveCount(0);
  await back(page);
  // A string has to match the whole name, so this also proves that the bell no longer mentions
  // unread notifications.
  await expect(bell(page)).toHaveAccessibleName('Thông báo');
  await expect(page).toHaveTitle('QELOffice');
});

test('loads notifications to the end of the list, and then stops', async ({ page }) => {
  // Collects the page number of each request for notifications, in order. The listener is added
  // before signing in so that the first request can't be missed.
  const asked: string[] = [];
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/notifications')) asked.push(searchParams.get('page')!);
  });
  await signIn(page, people.worker);
  await bell(page).click();
  // The wheel scrolls whatever is under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  const toEnd = ['1', '2', '3', '4'];
  // Scrolls to the end of every page as soon as it has loaded.
  await expect(async () => {
    // Repeated every 50 ms until pages 1 to 4 have been requested in this order. A page requested
    // twice, as in 1, 2, 2, could never equal the expected list again, so the test would fail.
    await page.mouse.wheel(0, 5000);
    expect(asked).toEqual(toEnd);
  }).toPass({ intervals: [50] });
  // Turns 0 and 2 scroll up by 500, turns 1 and 3 down by 3000, so the end is left and reached
  // twice more. Each pause leaves time for a request that shouldn't come.
  for (let turn = 0; turn < 4; turn++) {
    await page.mouse.wheel(0, turn % 2 ? 3000 : -500);
    await page.waitForTimeout(500);
  }
  await expect(page.getByRole('button', { name: /vừa đăng một bài viết/ }).last()).toBeVisible();
  expect(asked).toEqual(toEnd);
});

test('opens the record of a tapped push message, and lists the message in the notification centre', async ({
  page,
  backEnd,
}) => {
  await signInToListen(page, people.storekeeper);
  // A route that this version of the app doesn't have.
  backEnd.outside.push('all', 'Trò chuyện', 'Tin mới', { type: 'HRM_CHAT', dataRoute: 'HrmChatDetailOld' });
  await page.getByRole('button', { name: 'Thông báo: Trò chuyện' }).click();
  await expect(page.getByText('Chức năng đang được nâng cấp.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  // Sent to the storekeeper alone, unlike the message before it.
  backEnd.outside.push(people.storekeeper, 'Tồn kho', 'Sắp hết vải QJ-118', warning);
  await page.getByRole('button', { name: 'Thông báo: Tồn kho' }).click();
  await expect(page.getByRole('heading', { name: 'Cảnh báo tồn kho' })).toBeVisible();
  await expect(body(page)).toHaveText(/^\s*Vải QJ-118 < 200 m\s*Còn 184 m/);
  await back(page);
  await bell(page).click();
  // Opening the message from its banner hasn't marked it as read: in the centre it still counts as
  // unread.
  await expect(page.getByRole('button', { name: /^Chưa đọc, Tồn kho, Sắp hết vải/ })).toBeVisible();
});

test('closes dialogs and sheets before a notification opens another screen', async ({ page, backEnd }) => {
  const heading = page.getByRole('heading', { name: 'Cảnh báo tồn kho' });
  // Waits for the heading, so that callers check what became of their sheet or dialog only after
  // the warning has opened over it.
  const openWarning = async () => {
    backEnd.outside.push('all', 'Tồn kho', 'Sắp hết vải QJ-118', warning);
    await press(page, 'Thông báo: Tồn kho');
    await expect(heading).toBeVisible();
  };
  await signInToListen(page, people.manager);

  // The input in a sheet is restored when the user returns.
  await openMenu(page);
  await press(page, 'Mã đăng nhập sang thiết bị mới');
  const field = page.getByPlaceholder('Nhập mã nhân sự người khác');
  await field.fill(people.worker);
  await openWarning();
  await expect(field).toBeHidden();
  await back(page);
  await expect(field).toHaveValue(people.worker);
  await press(page, 'Đóng');

  await press(page, 'Đăng xuất');
  const question = page.getByText('Bạn có chắc muốn đăng xuất khỏi ứng dụng?');
  await expect(question).toBeVisible();
  await openWarning();
  await expect(question).toBeHidden();
  await back(page);
  // Unlike the sheet above, the question doesn't come back when the user returns.
  await expect(question).toBeHidden();

  await openScreen(page, 'GalleryMedia');
  await press(page, 'Xem video');
  const video = page.locator('[role=dialog] video');
  await expect(video).toBeVisible();
  await openWarning();
  // The player must be removed from the page, not merely hidden. Going back then leads to the
  // gallery with the video closed.
  await expect(video).toHaveCount(0);
  await back(page);
  await expect(page.getByRole('button', { name: 'Xem video' })).toBeVisible();
});

test('opens the push message that launched the app only after the session is restored', async ({ page }) => {
  await signIn(page, people.inspector);
  await expect(page.getByText('Lê Văn Bình')).toBeVisible();
  // Loads the app anew with the message in its address, while the session is still stored from the
  // sign-in before.
  await page.goto(`/?push=${encodeURIComponent(JSON.stringify(warning))}`);
  await expect(page.getByRole('heading', { name: 'Cảnh báo tồn kho' })).toBeVisible();
  await back(page);
  await signOut(page);
  await signInToListen(page, people.inspector);
  await expect(page.getByText('Lê Văn Bình')).toBeVisible();
  // The message that launched the app is used up once it has been opened, so a later sign-in leads
  // to the home screen.
  await expect(page.getByRole('heading', { name: 'Cảnh báo tồn kho' })).toHaveCount(0);
});

test('opens a notification’s screen again if the sign-in has expired meanwhile, unless the user has left it', async ({
  page,
  backEnd,
}) => {
  const heading = page.getByRole('heading', { name: 'Cảnh báo tồn kho' });
  const expired = { status: 401, message: 'Phiên đã hết hạn' };
  await signIn(page, people.inspector);
  await expect(page.getByText('Lê Văn Bình')).toBeVisible();
  // Holds back the answer to resuming the session, which the next page load asks for. The warning
  // therefore opens first, and the refusal arrives while the user is looking at it.
  const expire = hold(backEnd, 'POST /zund/api/auth/resume', expired);
  await page.goto(`/?push=${encodeURIComponent(JSON.stringify(warning))}`);
  await expect(heading).toBeVisible();
  await expire();
  await read(page, expired.message);
  await signInAgain(page, people.inspector);
  await expect(heading).toBeVisible();

  await back(page);
  // This time the user has already left the warning when the session is refused, so signing in
  // again must lead home. The refusal stays in force until `renewed` is called, which happens
  // before the new sign-in.
  const renewed = backEnd.fault('POST /zund/api/auth/resume', expired);
  await returnToApp(page);
  await read(page, expired.message);
  renewed();
  await signInAgain(page, people.inspector);
  await expect(page.getByText('Lê Văn Bình')).toBeVisible();
  await expect(heading).toHaveCount(0);
});

test('nothing opens over the sign-in form', async ({ page, backEnd }) => {
  const form = page.getByPlaceholder('Mật khẩu');
  await signInToListen(page, people.worker);
  await page.getByRole('tab', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Đăng xuất' }).click();
  backEnd.outside.push('all', 'Mạng nhân sự', 'Có người thích bài viết của bạn', { type: 'HRM_LIKE' });
  // An element handle can be passed into the page as an argument, which a locator can't.
  const banner = await button(page, 'Thông báo: Mạng nhân sự').elementHandle();
  // Presses both in one step: the notification's screen opens a second later, which a slow machine could exceed
  // between two steps.
  await button(page, 'OK').evaluate((yes: HTMLElement, news) => {
    // The notification goes first, so that its screen is already due to open when signing out
    // begins.
    (news as HTMLElement).click();
    yes.click();
  }, banner);
  await expect(form).toBeVisible();
  // Longer than the second after which the screen would open, so the form is checked once before
  // that moment and once after it.
  await page.waitForTimeout(1200);
  await expect(form).toBeVisible();
  await expect(page.getByText('Chức năng đang được nâng cấp.')).toHaveCount(0);

  // The back end has ended the session, but the phone still has the user's data.
  await signIn(page, people.worker);
  await expect(page.getByText('Võ Thị Mai')).toBeVisible();
  backEnd.fault('POST /zund/api/auth/resume', { status: 401, message: 'Hết hạn' });
  // The wait is set up before reloading, or the response could arrive unnoticed. The push below
  // needs a page that is listening.
  const listening = page.waitForResponse(/outside\/push/);
  await page.reload();
  await listening;
  await expect(page.getByText('Hết hạn')).toBeVisible();
  backEnd.outside.push('all', 'Tồn kho', 'Sắp hết vải', warning);
  await page.getByRole('button', { name: 'Thông báo: Tồn kho' }).click();
  await page.waitForTimeout(300);
  await expect(page.getByRole('heading', { name: 'Cảnh báo tồn kho' })).toHaveCount(0);
});
