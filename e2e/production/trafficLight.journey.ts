import { back, button, expect, people, press, read, row, signIn, test } from '../app';

test('the traffic lights of a line are filtered, and a new one appears among them @assumed', async ({
  page,
  backEnd,
}) => {
  const choose = async (field: RegExp, choice: string | RegExp) => {
    await row(page, field).last().click();
    await page.getByRole('radio', { name: choice }).first().click();
    await expect(page.getByRole('radio')).toHaveCount(0);
  };
  await signIn(page, people.manager);
  await press(page, 'Đèn tín hiệu chuyền');
  await press(page, 'Kiểm tra chất lượng');
  await expect(page.getByText(/Chuyền may 1 - Bình Minh/).first()).toBeVisible();
  await choose(/^Chi nhánh/, 'Xưởng may Sông Hậu');
  await choose(/^Bộ phận/, 'Chuyền may 2');
  await expect(page.getByText(/Chuyền may 2 - Sông Hậu/).first()).toBeVisible();
  await expect(page.getByText(/Bình Minh/)).toHaveCount(0);

  await press(page, 'Thêm đèn tín hiệu');
  await choose(/^Chi nhánh/, 'Xưởng may Sông Hậu');
  await choose(/^Bộ phận/, 'Chuyền may 2');
  await choose(/^Mã hàng/, /./);
  await row(page, /^Thao tác may/).click();
  await page.getByRole('checkbox', { name: 'Bỏ mũi' }).click();
  await choose(/^Nhân sự/, /Bùi Thị Thanh/);
  await choose(/^Công đoạn/, 'Tra dây kéo');
  await expect(row(page, 'Máy móc thiết bị: 1')).toBeVisible();
  // Left while it is on its way, whose answer gets lost: it is there again, and only the user knows whether it is another.
  backEnd.fault('POST /zund/api/traffic-light/traffic_create', { delay: 1500, lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await back(page);
  await read(page, 'Network Error');
  await press(page, 'Thêm đèn tín hiệu');
  await expect(row(page, 'Máy móc thiết bị: 1')).toBeVisible();
  await choose(/^Công đoạn/, 'May túi');
  await press(page, 'Lưu');
  await press(page, 'Gửi');

  await expect(button(page, 'Lưu')).toHaveCount(0);
  await expect(row(page, /Tra dây kéo.*Bùi Thị Thanh.*1 SP/s)).toHaveCount(1);
  await row(page, /May túi.*Bùi Thị Thanh.*1 SP/s).click();
  await expect(page.getByText('Bỏ mũi').first()).toBeVisible();
});
