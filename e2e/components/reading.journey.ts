/*
 * Tests what users see when data can't be read: options that load on a second try, a choice whose
 * name is still unknown, and an old list kept with a warning. Each test plants a fault for one
 * route before the request that should fail, then follows the user through the message and the
 * retry.
 */
import { button, expect, leaveFor, openApprovals, people, press, row, signIn, test } from '../app';

test('reloads the options of a field when it is opened after a failure, and keeps the form’s input', async ({
  page,
  backEnd,
}) => {
  const units = 'GET /zund/api/meetingroom/units';
  await signIn(page, people.manager);
  await press(page, 'Phòng họp');
  await row(page, /Trống/).first().click();
  // Has no `times`, so it goes on failing: once when the form opens and again when the field is
  // opened.
  backEnd.fault(units, { status: 503 });
  await press(page, 'Đặt phòng họp');
  await press(page, 'OK');
  await page.getByPlaceholder('Nội dung họp...').fill('Duyệt mẫu');

  const sheet = page.getByRole('dialog', { name: 'Chọn đơn vị' });
  await row(page, /^Chọn đơn vị/).click();
  await press(page, 'OK');
  await expect(sheet.getByText('Chưa tải được danh sách')).toBeVisible();
  // Slows the retry down so that the loading text can be seen. `goOn` ends the wait long before
  // the 30 seconds are over.
  const goOn = backEnd.fault(units, { delay: 30_000 });
  await sheet.getByRole('button', { name: 'Thử lại' }).click();
  await expect(sheet.getByText('Đang tải...')).toBeVisible();
  goOn();
  await sheet.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await expect(button(page, 'Chọn đơn vị: Xưởng may Sông Hậu')).toBeVisible();
  await expect(page.getByPlaceholder('Nội dung họp...')).toHaveValue('Duyệt mẫu');
});

test('fills the fields above a list from its response, even if that only arrives on the second try', async ({
  page,
  backEnd,
}) => {
  // Fails just once, so the load after 'OK' succeeds and must still fill the branch field with its
  // options.
  backEnd.fault('GET /zund/api/approval/cat-ra-cong', { status: 503, times: 1 });
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất ra cổng');
  await press(page, 'OK');
  await row(page, /^Chi nhánh/).click();
  await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await expect(button(page, 'Chi nhánh: Xưởng may Sông Hậu')).toBeVisible();
});

test('shows a choice whose name isn’t loaded yet as unknown, not as missing', async ({ page, backEnd }) => {
  backEnd.fault('GET /zund/api/meetingroom/units', { status: 503, times: 1 });
  await signIn(page, people.manager);
  await press(page, 'Phòng họp');
  await press(page, 'OK');
  await expect(row(page, /Trống/).first()).toBeVisible();
  await press(page, 'Chưa tải được');
  // Opening the field loads the names. The entry is already checked, so the choice existed all
  // along and only its name was unknown.
  await expect(page.getByRole('radio', { name: 'Văn phòng công ty' })).toBeChecked();
});

test('keeps a list with a warning if its reload is rejected when the user returns to the app', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất ra cổng');
  await expect(row(page, 'PXRC-0007')).toBeVisible();
  // Planted after the list has been shown, so it hits only the reload on returning to the app.
  const lift = backEnd.fault('GET /zund/api/approval/cat-ra-cong', { status: 500, message: 'Máy chủ bận' });
  await leaveFor(page, 120);
  const notice = page.getByText('Chưa tải lại được, thông tin dưới đây có thể đã cũ');
  await expect(notice).toBeVisible();
  await expect(row(page, 'PXRC-0007')).toBeVisible();
  // The rows are still usable, so the notice replaces the server's own message.
  await expect(page.getByText('Máy chủ bận')).toHaveCount(0);
  lift();
  await press(page, 'Tải lại');
  await expect(notice).toBeHidden();
});
