import { back, expect, people, press, read, signIn, test } from '../app';

test('lists software orders by stage and page, and opens them', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', request => {
    const { pathname, search } = new URL(request.url());
    if (pathname.endsWith('/lum/orders')) asked.push(search);
  });
  await signIn(page, people.manager);
  await page.getByRole('button', { name: 'Hi-tech' }).click();
  await page.getByRole('button', { name: 'VEX' }).click();
  await expect(page.getByText('Chức năng đang được nâng cấp.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'LUM' }).click();
  await page.getByRole('button', { name: 'Đơn đặt phần mềm' }).click();
  const orders = page.getByRole('button', { name: /\d\d\/\d\d\/\d{4}$/ });
  await expect(orders).toHaveCount(8);

  await page.getByRole('tab', { name: 'ĐÃ DUYỆT' }).click();
  await expect(orders).toHaveCount(20);
  await page.mouse.move(200, 500);
  const toEnd = ['?loai=1&page=1', ...[1, 2, 3, 4].map(number => `?loai=3&page=${number}`)];
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect.poll(() => asked, { timeout: 500 }).toEqual(toEnd);
  }).toPass();

  await page.getByRole('tab', { name: 'CHỜ DUYỆT 1' }).click();
  await orders.filter({ hasText: 'Quản lý kho vải' }).first().click();
  await expect(page.getByText('Đơn vị đặt')).toBeVisible();
});

test('lets the user leave a list that is still loading and open something else', async ({
  page,
  backEnd,
}) => {
  backEnd.fault('GET /zund/api/lum/orders', { delay: 60_000 });
  await signIn(page, people.manager);
  for (const name of ['Hi-tech', 'LUM', 'Đơn đặt phần mềm']) await press(page, name);
  const sign = page.getByRole('progressbar');
  await expect(sign).toBeVisible();
  await back(page);
  await press(page, 'Báo giá');
  await read(page, 'Chức năng đang được nâng cấp.');
  await expect(sign).toBeHidden();
});
