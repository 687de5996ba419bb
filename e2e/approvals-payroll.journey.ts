import { expect, openApprovals, people, press, read, signIn, signInToListen, test } from './app';

test('the payrolls of a month are approved, save one that is beyond that', async ({ page }) => {
  const ticks = page.getByRole('img', { name: 'Đã phê duyệt' });
  const chooseBranch = async (shown: string, branch: string) => {
    await press(page, shown);
    await page.getByText(branch, { exact: true }).last().click();
  };
  await signIn(page, people.manager);
  await openApprovals(page, 'Phê duyệt bảng lương');
  await chooseBranch('Chọn chi nhánh', 'Xưởng may Bình Minh');
  await expect(ticks).toHaveCount(1);
  await press(page, 'Phê duyệt');
  await read(page, 'Phê duyệt bảng lương thành công');
  const office = page.getByText('Tổ hoàn thành').locator('../..');
  await expect(office.getByRole('img')).toHaveCount(0);
  const approved = await ticks.count();
  expect(approved).toBeGreaterThan(5);

  // The back end holds the same.
  await chooseBranch('Xưởng may Bình Minh', 'Xưởng may Sông Hậu');
  await expect(ticks).toHaveCount(1);
  await chooseBranch('Xưởng may Sông Hậu', 'Xưởng may Bình Minh');
  await expect(ticks).toHaveCount(approved);
  await press(page, 'Phê duyệt');
  await read(page, 'Tất cả các bảng lương đã phê duyệt');

  // What can't be loaded leaves nothing of the former branch to decide on.
  await page.route('**/salary-approval/payrolls*', route => route.abort());
  await chooseBranch('Xưởng may Bình Minh', 'Xưởng may Sông Hậu');
  await press(page, 'OK');
  await expect(page.getByText('Tổ hoàn thành')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Phê duyệt', exact: true })).toHaveCount(0);
});

test('the bonus of a day is opened from a push and approved', async ({ page, backEnd }) => {
  const openYesterday = async () => {
    const data = { type: 'approvalRewardDSSX', ID_KhenThuong: 2 };
    backEnd.outside.push(people.manager, 'Thưởng doanh số', 'Thưởng hôm qua chờ bạn duyệt', data);
    await page.getByRole('button', { name: 'Thông báo: Thưởng doanh số' }).click();
  };
  const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('en-GB', {
    timeZone: 'Asia/Ho_Chi_Minh',
  });
  const stamp = page.getByRole('img', { name: 'Đã duyệt' });

  await signInToListen(page, people.manager);
  await openYesterday();
  await expect(page.getByText(yesterday)).toBeVisible();
  await expect(page.getByText('Chờ duyệt')).toBeVisible();
  await press(page, 'Phê duyệt');
  await expect(stamp).toBeVisible();
  await expect(page.getByRole('button', { name: 'Huỷ bỏ' })).toHaveCount(0);

  await press(page, 'Quay lại');
  await press(page, 'Phê duyệt');
  await press(page, 'Thưởng doanh số SX');
  await expect(page.getByText('Chờ duyệt')).toBeVisible();
  await openYesterday();
  await expect(stamp).toBeVisible();
  await expect(page.getByText(yesterday)).toBeVisible();
});

test("an item's marks are saved and seen in the list", async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Cập nhật thông số mã hàng');
  const item = page.getByRole('button', { name: 'AK-2207/33' });
  await expect(item).toHaveAccessibleName(/Đổi vật tư: có.*Huỷ phê duyệt 2: không/);
  await item.click();
  await page.getByRole('switch', { name: 'Thay đổi vật tư' }).click();
  await page.getByRole('switch', { name: 'Huỷ phê duyệt 2' }).click();
  await press(page, 'Lưu');
  await read(page, 'Đã lưu thông số mã hàng');
  await expect(item).toHaveAccessibleName(/Đổi vật tư: không.*Huỷ phê duyệt 2: có/);
});
