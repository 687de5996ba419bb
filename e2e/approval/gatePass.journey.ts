import {
  back,
  button,
  expect,
  openApprovals,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  signInToListen,
  test,
} from '../app';

test('approves one step of a gate pass, and rejects users who can’t sign the next one', async ({ page }) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất ra cổng');
  await row(page, /^Trạng thái/).click();
  await page.getByRole('radio', { name: 'Trình duyệt' }).click();
  await row(page, 'PXRC-0004').click();
  await press(page, 'Phê duyệt 2');
  await read(page, 'Duyệt phiếu thành công');
  await expect(page.getByText('KTT CN duyệt')).toBeVisible();
  await expect(page.getByText('Phê duyệt 2').locator('..')).toContainText('Ngô Bích Thủy');

  await press(page, 'Phê duyệt 3');
  await read(page, 'Bạn không có quyền duyệt ở cấp này');
  await expect(button(page, 'Phê duyệt 3')).toBeEnabled();

  await back(page);
  await expect(row(page, 'PXRC-0007')).toBeVisible();
  await expect(row(page, 'PXRC-0004')).toHaveCount(0);
});

test('shows the next decision if a colleague has already made this one', async ({ page, otherPhone }) => {
  for (const [phone, person] of [
    [page, people.manager],
    [otherPhone, people.accountant],
  ] as const) {
    await signIn(phone, person);
    await openScreen(phone, 'PhieuRaCong_Detail', { id_PhieuXuat_RaCong: 4 });
    await expect(button(phone, 'Phê duyệt 2')).toBeVisible();
  }
  await press(otherPhone, 'Phê duyệt 2');
  await read(otherPhone, 'Duyệt phiếu thành công');

  await press(page, 'Phê duyệt 2');
  await expect(button(page, 'OK')).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Phê duyệt 3')).toBeVisible();
  await expect(button(page, 'Phê duyệt 2')).toHaveCount(0);
});

test('shows nothing of the former pass if the next one fails to load', async ({ page, backEnd }) => {
  const open = async (id: number) => {
    const data = { type: 'PhieuRaCong_Detail', id };
    backEnd.outside.push(people.manager, `Phiếu ${id}`, 'Phiếu ra cổng chờ bạn duyệt', data);
    await row(page, `Thông báo: Phiếu ${id}`).click();
  };
  await signInToListen(page, people.manager);
  await open(1);
  await expect(page.getByText('PXRC-0001')).toBeVisible();
  await expect(button(page, 'Hủy')).toBeVisible();
  await open(999);
  await read(page, 'Không tìm thấy phiếu ra cổng');
  await expect(page.getByText('PXRC-0001')).toBeHidden();
  await expect(button(page, 'Hủy')).toHaveCount(0);
});

test('reports a decision that failed without network only once', async ({ page, context }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'PhieuRaCong_Detail', { id_PhieuXuat_RaCong: 4 });
  await expect(button(page, 'Phê duyệt 2')).toBeVisible();
  await context.setOffline(true);
  const readAgain = page.waitForEvent('requestfailed', failed => failed.method() === 'GET');
  await press(page, 'Phê duyệt 2');
  await press(page, 'OK');
  await readAgain;
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.waitForTimeout(500);
  await expect(page.getByRole('alert')).toHaveCount(0);
});
