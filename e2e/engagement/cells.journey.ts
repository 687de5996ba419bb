import { expect, people, press, signIn, tableRow, test } from '../app';

test('a party cell shows all its members, also those beyond the first page, and finds one by name', async ({
  page,
}) => {
  // Only visible texts, as the list of cells stays mounted behind that of the members.
  const figure = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await signIn(page, people.clerk);
  await press(page, 'Chi bộ');
  await expect(figure('42')).toBeVisible();
  await tableRow(page, 'SẢN XUẤT BÌNH MINH').click();
  await expect(figure('12')).toBeVisible();
  await expect(figure('13')).toHaveCount(0);
  await figure('12').hover();
  await page.mouse.wheel(0, 2000);
  await expect(figure('15')).toBeVisible();

  await press(page, 'Tìm kiếm');
  const search = page.getByPlaceholder('Tìm kiếm');
  await search.fill('ngan');
  await expect(figure('2')).toHaveCount(0);
  await expect(figure('Nguyễn Thị Kim Ngân')).toBeVisible();
  await search.fill('không ai');
  await expect(figure('Không có dữ liệu')).toBeVisible();
});
