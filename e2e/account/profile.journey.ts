/*
 * Two journeys change a worker's own data in the app and compare the screens with what the mock
 * back end holds. The first is one long chain: phone number, e-mail address and password are
 * changed in turn on the same signed-in page, so a step that leaves a dialog open blocks the next.
 * The second uploads a picture twice, once failing and once succeeding, with responses held back
 * so that the state during the upload can be checked.
 */
import type { Page } from '@playwright/test';

import { back, expect, hold, openMenu, people, pickFiles, press, read, signIn, test } from '../app';

async function openProfile(page: Page) {
  await openMenu(page);
  await page.getByRole('button', { name: /^Thông tin cá nhân/ }).click();
}

test('phone number, e-mail address and password are changed, and the new password signs in', async ({
  page,
  backEnd,
}) => {
  // Looked up once before anything changes. The later checks on `account.person` read this same
  // object, so they rely on it following the back end's updates.
  const account = backEnd.accounts.of(people.worker)!;
  await signIn(page, people.worker);
  await openProfile(page);

  await press(page, 'Đổi số điện thoại');
  // Eight digits remain without the blanks, which is too short. The ten digits further down are
  // accepted, and stored without the blanks around them.
  await page.getByPlaceholder('Điện thoại').fill(' 0987 6543');
  await press(page, 'Cập nhật');
  await read(page, 'Số điện thoại không hợp lệ');
  await page.getByPlaceholder('Điện thoại').fill(' 0987654321 ');
  await press(page, 'Cập nhật');
  await press(page, 'OK');
  await expect(page.getByText('0987654321')).toBeVisible();
  expect(account.person.phoneNumber).toBe('0987654321');

  await press(page, 'Đổi email');
  await expect(page.getByPlaceholder('Mã xác nhận')).toBeHidden();
  await page.getByPlaceholder('Địa chỉ email').fill('mia@demo.invalid');
  await press(page, 'Cập nhật');
  await press(page, 'OK');
  await page.getByPlaceholder('Mã xác nhận').fill('123456');
  await page.getByPlaceholder('Địa chỉ email').fill('mai@demo.invalid');
  await press(page, 'Cập nhật');
  await press(page, 'OK');
  // The code typed above was meant for the first address. Correcting the address from mia to mai
  // has to empty the field, or a stale code could be sent for the new one.
  await expect(page.getByPlaceholder('Mã xác nhận')).toHaveValue('');
  await press(page, 'Gửi lại mã');
  await press(page, 'OK');
  const mails = await (await fetch(`${backEnd.url}/outside/mailbox?to=mai@demo.invalid`)).json();
  await page.getByPlaceholder('Mã xác nhận').fill('abcdef');
  await press(page, 'Xác thực');
  await read(page, 'Mã xác nhận không đúng');
  // The correction to this address and the resend account for two mails, so index 1 takes the
  // second. The mail to the mistyped address isn't in this list, as the request asks for one
  // recipient.
  await page.getByPlaceholder('Mã xác nhận').fill(mails[1].text);
  await press(page, 'Xác thực');
  await press(page, 'OK');
  await expect(page.getByText('mai@demo.invalid')).toBeVisible();
  await expect(page.getByText('Xác thực', { exact: true })).toBeHidden();
  expect(account.person).toMatchObject({ email: 'mai@demo.invalid', isConfirmEmail: true });

  await press(page, 'Đổi mật khẩu');
  // Without `exact` this would also match the placeholder of the repeat field, which contains the
  // same words, and Playwright refuses to fill two elements.
  await page.getByPlaceholder('Mật khẩu mới', { exact: true }).fill('matkhau9');
  await page.getByPlaceholder('Nhập lại mật khẩu mới').fill('matkhau9');
  await page.getByPlaceholder('Nhập lại mật khẩu mới').press('Enter');
  await press(page, 'OK');
  await press(page, 'Quay lại');
  await press(page, 'Đăng xuất');
  await press(page, 'OK');

  // Without a third argument `signIn` uses the default password demo123, which must no longer
  // work.
  await signIn(page, people.worker);
  await expect(page.getByText('Mã nhân sự hoặc mật khẩu không đúng')).toBeVisible();
  await signIn(page, people.worker, 'matkhau9');
  await openProfile(page);
  await expect(page.getByText('0987654321')).toBeVisible();
});

test('a new picture of the user shows, also after a restart', async ({ page, backEnd }) => {
  const picture = 'app/assets/images/icon/icon_taskManager.jpg';
  await signIn(page, people.worker);
  const avatar = page.getByRole('button', { name: 'Đổi ảnh đại diện' });
  const before = await avatar.locator('img').getAttribute('src');
  const choose = async () => {
    await pickFiles(page, picture, avatar);
    // `pickFiles` returns as soon as the file is set, so the disabled button is the sign that the
    // upload runs. The response has to be delayed before `choose` is called, or the upload could
    // end before this check.
    await expect(avatar).toBeDisabled();
  };
  // An upload can take minutes: the rest of the app stays usable, and shows an error once.
  const answer = hold(backEnd, 'POST /zund/api/profile/avatar', { status: 500 });
  await choose();
  await press(page, 'Lương');
  // Lets the upload fail only now, while the salary screen is open, so the error has to appear
  // away from where the upload began.
  await answer();
  await read(page, 'Lỗi thử nghiệm');
  await back(page);

  const goOn = backEnd.fault('POST /zund/api/profile/avatar', { delay: 60_000 });
  await choose();
  // Ends the delay of 60 seconds early; it only had to outlast the check in `choose`.
  goOn();
  await expect(page.getByText('Đã cập nhật ảnh đại diện')).toBeVisible();

  const address = await avatar.locator('img').getAttribute('src');
  expect(address).not.toBe(before);
  expect((await page.request.get(address!)).headers()['content-type']).toBe('image/jpeg');
  await page.reload();
  // Nobody signs in again after the reload, so both the session and the picture's address have to
  // survive it.
  await expect(avatar.locator('img')).toHaveAttribute('src', address!);
});
