import { back, button, expect, hold, people, press, read, row, signIn, test } from '../app';

test('the traffic lights of a line are filtered, and a new one appears among them', async ({
  page,
  backEnd,
}) => {
  const choose = async (field: RegExp, choice: string | RegExp) => {
    await row(page, field).last().click();
    await page.getByRole('radio', { name: choice }).first().click();
    await expect(page.getByRole('radio')).toHaveCount(0);
  };
  const tick = async () => {
    await row(page, /^Thao tác may/).click();
    await page.getByRole('checkbox', { name: 'Bỏ mũi' }).click();
  };
  await signIn(page, people.manager);
  await press(page, 'Đèn tín hiệu chuyền');
  await press(page, 'Kiểm tra chất lượng');
  const lights = button(page, /\d SP$/);
  await choose(/^Chi nhánh/, 'Xưởng may Sông Hậu');
  await choose(/^Bộ phận/, 'Chuyền may 2');
  await expect(lights).toHaveCount(8);

  await press(page, 'Thêm lượt kiểm');
  await choose(/^Chi nhánh/, 'Xưởng may Bình Minh');
  await choose(/^Bộ phận/, 'Chuyền may 1');
  await choose(/^Mã hàng/, /./);
  await choose(/^Nhân sự/, /./);
  await choose(/^Công đoạn/, 'Tra dây kéo');
  await tick();
  // Choosing another branch clears all fields that depend on it.
  await choose(/^Chi nhánh/, 'Xưởng may Sông Hậu');
  for (const none of ['Chọn bộ phận', 'Chọn tên mã hàng', 'Nhập họ tên', 'Chọn công đoạn', 'Thao tác may: 0'])
    await expect(row(page, none)).toBeVisible();
  await choose(/^Bộ phận/, 'Chuyền may 2');
  await choose(/^Mã hàng/, /./);
  await tick();
  await choose(/^Nhân sự/, /Bùi Thị Thanh/);
  await choose(/^Công đoạn/, 'Tra dây kéo');
  await expect(row(page, 'Máy móc thiết bị: 1')).toBeVisible();
  // The user leaves while the request is in flight, and the response is lost: the input is restored, and only
  // the user knows whether it is a new traffic light.
  const answer = hold(backEnd, 'POST /zund/api/traffic-light/traffic_create', { lost: 'reply' });
  await press(page, 'Lưu');
  await back(page);
  await answer();
  await read(page, 'Network Error');
  await press(page, 'Thêm lượt kiểm');
  await expect(row(page, 'Máy móc thiết bị: 1')).toBeVisible();
  await choose(/^Công đoạn/, 'May túi');
  await press(page, 'Lưu');
  await press(page, 'Gửi thêm');

  await expect(button(page, 'Lưu')).toHaveCount(0);
  await expect(lights).toHaveCount(10);
  await lights.first().click();
  // This fault can have two causes.
  await expect(page.getByText('2 lỗi')).toBeVisible();
});
