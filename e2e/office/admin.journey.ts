/*
 * Tries the administrator's tools: moderating comments, resetting passwords, changing server
 * settings and synchronising data. The manager is signed in before each test, which then goes to
 * its tool through `openAdminTool`. Results are checked by the messages shown, and where these
 * aren't enough, by the back end's account or by opening the tool again.
 */
import { back, expect, openAdminTool, people, press, read, signIn, test } from '../app';

test.beforeEach(({ page }) => signIn(page, people.manager));

test('shows every comment to the moderator across two pages', async ({ page }) => {
  await openAdminTool(page, 'Duyệt bình luận');
  const accept = page.getByRole('button', { name: 'Duyệt', exact: true });
  // The first page holds eight of the fourteen comments. The other six have to be loaded while
  // these are being decided on.
  await expect(accept).toHaveCount(8);
  // The list loads more comments while it gets shorter. On the back end's pages they have moved up meanwhile.
  for (let left = 14; left > 0; left--) {
    // Rejects a single comment, when eight are left, and accepts the other thirteen, so both
    // decisions are made on the way through the list.
    const decision = left === 8 ? page.getByRole('button', { name: 'Xóa' }) : accept;
    // The step up leads to the element around the button, and the nearest sibling before it holds
    // the comment. The text is read before pressing, because afterwards the first button belongs
    // to another comment.
    const comment = await decision.first().locator('xpath=../preceding-sibling::*[1]').innerText();
    await decision.first().click();
    await expect(page.getByText(comment, { exact: true })).toHaveCount(0);
  }
  await expect(page.getByText('No data')).toBeVisible();
});

test('resets a colleague’s password, and keeps the user’s own on the list', async ({ page, backEnd }) => {
  await openAdminTool(page, 'Đặt lại mật khẩu');
  const field = page.getByPlaceholder('Mã nhân sự').last();
  const pick = async (maNS: string) => {
    await field.fill(maNS);
    await page.getByRole('checkbox', { name: maNS }).click();
    // Ticking a person empties the field. Without waiting for this, the emptying could wipe out
    // the next number typed.
    await expect(field).toHaveValue('');
  };
  await pick(people.worker);
  await pick(people.manager);
  await page.getByRole('button', { name: 'Đặt lại mật khẩu' }).last().click();
  await expect(page.getByText('Đã đặt lại 1 mật khẩu. Còn 1 nhân sự chưa đặt lại được.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: `Bỏ ${people.worker}` })).toHaveCount(0);
  expect(backEnd.accounts.of(people.worker)!.password).not.toBe('demo123');

  // While the manager's own number is on the list, a reset can't succeed for everyone. Once it is
  // removed, the guard is the only one left, and the other message appears.
  await page.getByRole('button', { name: `Bỏ ${people.manager}` }).click();
  await pick(people.guard);
  await page.getByRole('button', { name: 'Đặt lại mật khẩu' }).last().click();
  await expect(page.getByText('Đã đặt lại mật khẩu cho tất cả nhân sự đã chọn.')).toBeVisible();
});

test('a setting of each kind is changed once confirmed', async ({ page }) => {
  await openAdminTool(page, 'Cấu hình máy chủ');
  const notice = page.getByLabel('Thông báo trên trang chủ');
  const upload = page.getByLabel('Dung lượng ảnh tối đa (MB)');
  const comments = page.getByRole('radiogroup', { name: 'Cho phép bình luận bản tin' });
  // Answers the question about a new value. Only "OK" is followed by a success message, which is
  // closed here and must be gone before the next step, so "CANCEL" returns early.
  const confirm = async (question: string, answer: 'OK' | 'CANCEL') => {
    await expect(page.getByText(question)).toBeVisible();
    await page.getByRole('button', { name: answer }).click();
    if (answer === 'CANCEL') return;
    await expect(page.getByText('Cập nhật thành công')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Cập nhật thành công')).toBeHidden();
  };

  await notice.fill('Nghỉ lễ 2/9');
  // Leaving the field is what submits its value.
  await notice.blur();
  await confirm('Thông báo trên trang chủ: Nghỉ lễ 2/9', 'OK');

  // A unit or a comma makes the value invalid, and the wrong text stays in the field. Blanks
  // around a number are allowed: ' 7.5 ' is confirmed and stored as 7.5.
  for (const wrong of ['7 MB', '1,500']) {
    await upload.fill(wrong);
    await upload.blur();
    await expect(page.getByText('Không xác định thông số cấu hình(Phải là 1 số)')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(upload).toHaveValue(wrong);
  }
  await upload.fill(' 7.5 ');
  await upload.blur();
  await confirm('Dung lượng ảnh tối đa (MB): 7.5', 'OK');

  // Pressing the selected option also asks to switch to the other one.
  await comments.getByRole('radio', { name: 'Có' }).click();
  await confirm('Cho phép bình luận bản tin: false', 'CANCEL');
  await expect(comments.getByRole('radio', { name: 'Có' })).toBeChecked();
  await comments.getByRole('radio', { name: 'Không' }).click();
  await confirm('Cho phép bình luận bản tin: false', 'OK');

  await page.getByRole('button', { name: 'Quay lại' }).last().click();
  await page.getByRole('button', { name: 'Cấu hình máy chủ' }).click();
  await expect(notice).toHaveValue('Nghỉ lễ 2/9');
  await expect(upload).toHaveValue('7.5');
  await expect(comments.getByRole('radio', { name: 'Không' })).toBeChecked();
});

test('covers only the screen on which a long request was started', async ({ page, backEnd }) => {
  // Set before the tool is opened, because opening it starts the request.
  const goOn = backEnd.fault('POST /zund/api/admin/server/sync', { delay: 60_000 });
  await openAdminTool(page, 'Đồng bộ dữ liệu');
  const sign = page.getByRole('progressbar');
  await expect(sign).toBeVisible();
  await back(page);
  await expect(sign).toBeHidden();
  await press(page, /^Thông tin cá nhân/);
  await press(page, 'Đổi số điện thoại');
  // The reply arrives when the user is two screens further on, and its message must still be shown
  // there.
  goOn();
  await read(page, 'Đã đồng bộ');
});
