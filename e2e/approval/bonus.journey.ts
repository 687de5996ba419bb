import { expect, people, press, signInToListen, test } from '../app';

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
