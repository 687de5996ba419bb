/*
 * Covers the menu tab: login codes for a second phone, entries that depend on the user's rights,
 * sharing the app, and signing out. A code is read from one page and typed on another by
 * `useCode`, with both pages using the same back end. Where a test needs other rights or bound
 * devices, it changes the account in the back end before that user signs in. Late replies are made
 * with `backEnd.fault`, whose returned function lets the held reply through.
 */
import type { Page } from '@playwright/test';

import { back, button, expect, openMenu, people, signIn, signOut, test } from '../app';

const CODE = 'Mã đăng nhập sang thiết bị mới';

/** Signs in with a code, on a phone that the account isn't bound to yet. */
async function useCode(phone: Page, maNS: string, code: string) {
  // The ordinary sign-in has to come first: it ends in a dialog, and the field for the code is
  // used once that is closed.
  await signIn(phone, maNS);
  await button(phone, 'Đóng').click();
  await phone.getByPlaceholder('Mã xác nhận đăng nhập').fill(code);
  await button(phone, 'Đăng nhập').click();
}

/**
 * Matches an element whose whole text is six digits. `textContent` waits for it to appear, so
 * callers needn't wait for the code themselves.
 */
const shownCode = async (page: Page) => (await page.getByText(/^\d{6}$/).textContent())!;

test('signs in on a second phone with a login code from the first', async ({ page, otherPhone: second }) => {
  await signIn(page, people.worker);
  await openMenu(page);
  for (const area of ['Quản trị', 'Báo cáo', 'Bản tin']) await expect(button(page, area)).toBeHidden();

  await button(page, CODE).click();
  await expect(page.getByText('Họ tên: Võ Thị Mai')).toBeVisible();
  await expect(button(page, 'Tạo cho người khác')).toBeHidden();
  await useCode(second, people.worker, await shownCode(page));
  await expect(second.getByText('Võ Thị Mai')).toBeVisible();
});

test('lets users with the right create login codes for others', async ({
  page,
  otherPhone: phone,
  backEnd,
}) => {
  // Binds the account to another phone, so that the inspector's sign-in on this one needs a code,
  // as `useCode` expects.
  backEnd.accounts.of(people.inspector)!.devices.add('lost phone');
  await signIn(page, people.manager);
  await openMenu(page);
  await button(page, CODE).click();
  const field = page.getByPlaceholder('Nhập mã nhân sự người khác');
  // Blanks alone count as no entry and get a different message from an unknown number.
  await field.fill('  ');
  await button(page, 'Tạo cho người khác').click();
  await expect(page.getByText('Chưa nhập mã nhân sự người khác')).toBeVisible();

  await field.fill('QEL777777');
  await button(page, 'Tạo cho người khác').click();
  await expect(page.getByText('Không tìm thấy nhân sự QEL777777')).toBeVisible();
  await button(page, 'OK').click();

  await field.fill(people.inspector);
  await button(page, 'Tạo cho người khác').click();
  await expect(page.getByText('Họ tên: Lê Văn Bình')).toBeVisible();
  await useCode(phone, people.inspector, await shownCode(page));
  await expect(phone.getByText('Lê Văn Bình')).toBeVisible();

  // When the sheet is reopened, the old code is gone, but the typed personnel code is still there.
  await button(page, 'Đóng').click();
  await button(page, CODE).click();
  await expect(field).toHaveValue(people.inspector);
  await expect(page.getByText(/^\d{6}$/)).toBeHidden();
});

test('shows a late login code only where it was requested, and only while that is open', async ({
  page,
  backEnd,
}) => {
  const late = () => backEnd.fault('GET /zund/api/auth/login-code', { delay: 60_000 });
  // Lets the held reply through and gives it half a second to arrive. Without the pause the check
  // would pass at once, before a code had any chance to show up.
  const comesUnseen = async (goOn: () => void) => {
    goOn();
    await page.waitForTimeout(500);
    await expect(page.getByText(/^\d{6}$/)).toBeHidden();
  };
  await signIn(page, people.worker);
  await openMenu(page);
  // The delay must be set before the sheet is opened, because a worker's code is requested on
  // opening. The manager's sheet asks only after a further press, since it can also create codes
  // for others.
  let goOn = late();
  await button(page, CODE).click();
  await page.getByRole('tab', { name: 'Trang chủ' }).click();
  await comesUnseen(goOn);
  await signOut(page);

  await signIn(page, people.manager);
  await openMenu(page);
  goOn = late();
  await button(page, CODE).click();
  await button(page, 'Tạo mã cho mình').click();
  await expect(page.getByRole('progressbar', { name: 'Đang tạo mã' })).toBeVisible();
  await button(page, 'Đóng').click();
  await comesUnseen(goOn);
});

test('opens the functions that the user has a right to, and lets them cancel signing out', async ({
  page,
  context,
  backEnd,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Set before signing in, so that the app gets this right with the session. It brings the reports
  // into the menu but not the administration.
  backEnd.accounts.of(people.storekeeper)!.person.permissions = ['reportCBC'];
  await signIn(page, people.storekeeper);
  await openMenu(page);
  await expect(button(page, 'Quản trị')).toBeHidden();
  await button(page, 'Báo cáo').click();
  await button(page, 'Bảng điện tử chuyền may').click();
  await expect(page.getByRole('radio', { name: 'Mốc giờ' })).toBeVisible();
  // Once from the board to the list of reports, and once more to the menu.
  await back(page);
  await back(page);

  await button(page, 'Chia sẻ ứng dụng').click();
  await expect(page.getByText('Đã sao chép liên kết')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('/download');

  await button(page, 'Đăng xuất').click();
  await button(page, 'CANCEL').click();
  // The closing dialog catches taps until it is gone.
  await expect(page.getByText('CANCEL')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Trang chủ' }).click();
  await expect(button(page, 'Đổi ảnh đại diện')).toBeVisible();
});
