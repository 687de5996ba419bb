import { back, button, expect, people, press, row, signIn, tab, test } from '../app';

test('a manager sees this month at a glance, and goes on with what was opened last', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Xe ra vào');
  await back(page);
  backEnd.fault('GET /zund/api/reports/production', { status: 500, message: 'Máy chủ bận', times: 1 });
  await tab(page, 'Rss').click();
  await expect(page.getByText('Chưa tải được báo cáo')).toHaveCount(1);
  await press(page, 'Thử lại');
  await expect(row(page, 'Doanh số sản xuất')).toContainText(/TH: [\d,]+ \| KH: [\d,]+ \| [\d.]+%/);

  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm').fill('báo 100');
  await expect(page.getByText('Báo cáo 100: Đây là báo cáo số 100 ?')).toBeVisible();
  await page.getByPlaceholder('Tìm kiếm').fill('không có');
  await expect(page.getByText('Lịch sử tìm kiếm')).toBeVisible();
  await back(page);

  await press(page, 'Doanh số sản xuất');
  await expect(button(page, /^Tháng: /)).toBeVisible();
  await back(page);
  await press(page, 'Xe ra vào');
  await expect(page.getByRole('heading', { name: 'Theo dõi ra vào' })).toBeVisible();
});
