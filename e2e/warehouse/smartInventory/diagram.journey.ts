import type { Page } from '@playwright/test';

import { back, expect, people, press, read, row, signIn, tab, test } from '../../app';

const WAREHOUSE = 'CN Bình Minh - Kho vải';

async function openWarehouse(page: Page) {
  await signIn(page, people.storekeeper);
  await press(page, 'Kho');
  await press(page, 'Nguyên liệu');
}

async function choose(page: Page, name: string) {
  await press(page, 'Kho: Chọn kho');
  await page.getByRole('radio', { name }).click();
}

test('a storekeeper finds a roll on the diagram and moves it to another location', async ({ page }) => {
  await openWarehouse(page);
  await press(page, 'Trực quan kho');
  await choose(page, WAREHOUSE);
  await row(page, /^Dãy A/).click();
  await row(page, /^A4/).click();
  await expect(row(page, 'R00002')).toBeVisible();

  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Chọn', exact: true }).click();
  await press(page, 'Cập nhật vị trí (0)');
  await read(page, 'Hãy chọn tối thiểu 1 cây vải');
  await row(page, 'R00002').click();
  await press(page, 'Cập nhật vị trí (1)');

  await press(page, /^Vị trí/);
  await page.getByRole('radio', { name: 'A1', exact: true }).click();
  await press(page, 'Cập nhật vị trí');
  await expect(page.getByText('Đã cập nhật vị trí 1 cây vải', { exact: true })).toBeVisible();
  await back(page);
  await expect(page.getByText('Vị trí A4')).toBeVisible();
  await expect(row(page, 'R00002')).toHaveCount(0);

  // The row of shelves is still expanded.
  await back(page);
  await row(page, /^A1\D/).click();
  await row(page, 'R00002').click();
  await expect(page.getByText('Thẻ kho cuộn')).toBeVisible();
  await expect(page.getByText('CV000002')).toBeVisible();
});

test('keeps the chosen warehouse when the user switches tabs, but clears the search', async ({ page }) => {
  await openWarehouse(page);
  await tab(page, 'Stock').click();
  await choose(page, WAREHOUSE);
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm').fill('AK');
  await expect(page.getByText('AK-2201')).toBeVisible();
  await page.getByPlaceholder('Tìm kiếm').fill('ak');
  await expect(page.getByText('AK-2201')).toHaveCount(0);

  await tab(page, 'Báo cáo').click();
  await expect(page.getByText(/biểu đồ dự báo sức chứa kho/i)).toBeVisible();
  await expect(page.getByRole('button', { name: WAREHOUSE })).toBeVisible();
  await tab(page, 'Stock').click();
  await expect(page.getByText('AK-2201')).toBeVisible();

  await back(page);
  await expect(page.getByRole('button', { name: 'Thành phẩm' })).toBeVisible();
});
