import { expect, openScreen, people, press, signIn, swipe, test } from '../app';

test('shows the other charts while one is still loading, and retries one that failed', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  const goOn = backEnd.fault('GET /zund/api/reports/visual/revenue', { delay: 30_000, times: 1 });
  await openScreen(page, 'VisualReporting');
  // The other charts don't wait for the slow one.
  await expect(page.getByRole('img', { name: /^NĂM \d+: KH / })).toHaveCount(2);
  await expect(page.getByRole('img', { name: /^Ngày .*CÔNG NHÂN: / })).toBeVisible();
  await expect(page.getByText('Đang tải')).toBeVisible();

  backEnd.fault('GET /zund/api/reports/visual/customers', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Báo cáo sau');
  await expect(page.getByRole('heading', { name: 'DOANH THU', exact: true })).toBeVisible();
  goOn();
  await expect(page.getByRole('img', { name: /^THÁNG \d+\/\d+\. Bình Minh: KH / })).toBeVisible();
  await press(page, 'Báo cáo sau');
  await expect(page.getByText('Chưa tải được báo cáo')).toBeVisible();
  await press(page, 'Thử lại');
  await expect(page.getByRole('img', { name: /Nordhaven Apparel/ })).toHaveCount(4);

  await press(page, 'Báo cáo trước');
  await press(page, 'Báo cáo trước');
  await press(page, 'Báo cáo trước');
  await expect(page.getByText('HIỆU QUẢ TRƯỚC TRÍCH NỘP')).toBeVisible();
  const chart = page.getByRole('img').first();
  // Waits until the card has stopped moving.
  await chart.hover();
  await swipe(page, chart, 200);
  await expect(page.getByText('TỔNG QUAN')).toBeVisible();
});
