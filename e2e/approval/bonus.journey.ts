import { expect, people, press, read, signInToListen, test } from '../app';

test('the bonus of a day is opened from a push and approved', async ({ page, backEnd }) => {
  const open = async (ID_KhenThuong: number) => {
    const data = { type: 'approvalRewardDSSX', ID_KhenThuong };
    backEnd.outside.push(people.manager, 'Thưởng doanh số', 'Thưởng chờ bạn duyệt', data);
    await page.getByRole('button', { name: 'Thông báo: Thưởng doanh số' }).click();
  };
  const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('en-GB', {
    timeZone: 'Asia/Ho_Chi_Minh',
  });
  const stamp = page.getByRole('img', { name: 'Đã duyệt' });

  await signInToListen(page, people.manager);
  await open(2);
  await expect(page.getByText(yesterday)).toBeVisible();
  await expect(page.getByText('Chờ duyệt')).toBeVisible();
  await press(page, 'Phê duyệt');
  await expect(stamp).toBeVisible();
  await expect(page.getByRole('button', { name: 'Huỷ bỏ' })).toHaveCount(0);

  await press(page, 'Quay lại');
  await press(page, 'Phê duyệt');
  await press(page, 'Thưởng doanh số SX');
  await expect(page.getByText('Chờ duyệt')).toBeVisible();

  // If another day fails to load, nothing of the previous one may remain visible.
  const lift = backEnd.fault('GET /production/api/reward-dssx', { status: 500 });
  await open(3);
  await read(page, 'Lỗi thử nghiệm');
  await expect(page.getByText('Chưa tải được dữ liệu. Vui lòng thử lại.')).toBeVisible();
  for (const rest of ['Chờ duyệt', 'Huỷ bỏ', 'TỔNG']) await expect(page.getByText(rest)).toBeHidden();
  lift();
  await press(page, 'Thử lại');
  await expect(page.getByText('TỔNG').last()).toBeVisible();
  await open(2);
  await expect(stamp).toBeVisible();
  await expect(page.getByText(yesterday)).toBeVisible();
});
