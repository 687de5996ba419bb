import { back, button, expect, openScreen, people, press, row, signIn, test } from '../app';

test.beforeEach(async ({ page }) => signIn(page, people.manager));

test('expands sections on a tap or a search, and remembers it if they should', async ({ page }) => {
  await openScreen(page, 'GalleryFolds');
  const rows = page.getByText(/^AK-2201/);
  await expect(rows).toHaveCount(0);
  await press(page, 'Ngày 1');
  await expect(rows.first()).toBeVisible();
  await press(page, 'Ngày 1');
  await expect(rows).toHaveCount(0);

  const search = async (text: string) => {
    await page.getByPlaceholder('Mã hàng').fill(text);
  };
  await press(page, 'Tìm kiếm');
  await search('ak-2201');
  await expect(rows.first()).toBeVisible();
  await search('');
  await expect(rows).toHaveCount(0);

  await page.getByRole('tab', { name: 'Nhớ đã mở' }).click();
  await press(page, 'Tìm kiếm');
  // A search that finds a single day expands it, and it stays expanded when the search is cleared.
  await search('ak-2201/480');
  await expect(rows).toHaveCount(1);
  await search('');
  await expect(button(page, 'Ngày 1')).toHaveAttribute('aria-expanded', 'true');
  await expect(button(page, 'Ngày 2')).toHaveAttribute('aria-expanded', 'false');
});

test('lets whole or partial units be chosen, and keeps a saved choice if the units fail to load', async ({
  page,
}) => {
  await openScreen(page, 'GalleryUnits');
  const field = row(page, /^Đơn vị tiếp nhận/);
  const unit = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await expect(field).toContainText('Sông Hậu, Văn phòng');
  await field.click();
  // If the units haven't loaded, opening the field reloads them.
  await expect(unit('Xưởng Sông Hậu')).toHaveAttribute('aria-checked', 'mixed');
  await expect(unit('Chuyền 2')).toBeChecked();
  await unit('Chuyền 1').click();
  await back(page);
  await press(page, 'Nhập tiếp');
  await press(page, 'Chọn');
  await expect(field).toContainText('- Xưởng Sông Hậu [Chuyền may 1, Chuyền may 2]');
  await expect(field).toContainText('- Văn phòng');

  await field.click();
  await unit('Tất cả').click();
  await press(page, 'Chọn');
  await expect(page.getByTestId('names')).toHaveText('Tất cả');
});
