import { expect, people, press, row, signIn, test } from '../app';

test('a party cell shows all its members, also those beyond the first page, and finds one by name', async ({
  page,
}) => {
  await signIn(page, people.clerk);
  await press(page, 'Chi bộ');
  await expect(page.getByText('41', { exact: true })).toBeVisible();
  await row(page, 'SẢN XUẤT BÌNH MINH').click();
  await expect(page.getByText('12', { exact: true })).toBeVisible();
  await expect(page.getByText('13', { exact: true })).toHaveCount(0);
  await page.getByText('12', { exact: true }).hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText('15', { exact: true })).toBeVisible();

  await press(page, 'Tìm kiếm');
  const search = page.getByPlaceholder('Tìm kiếm');
  await search.fill('ngan');
  await expect(page.getByText('Nguyễn Thị Kim Ngân')).toBeVisible();
  await expect(page.getByText('2', { exact: true })).toHaveCount(0);
  await search.fill('không ai');
  await expect(page.getByText('Không có dữ liệu')).toBeVisible();
});
