import type { Locator, Page } from '@playwright/test';

import { expect, openGallery, press, test, touch } from '../app';

test.beforeEach(async ({ page }) => {
  await openGallery(page, 'GalleryFilters');
});

const field = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}:`) });

test('a period changes by a choice inside its bounds, and not by closing its sheet', async ({ page }) => {
  const month = field(page, 'Tháng');
  await month.click();
  await expect(page.getByRole('button', { name: 'Tháng 2 năm 2026' })).toBeDisabled();
  await press(page, 'Tháng 3 năm 2026');
  await expect(month).toHaveAccessibleName('Tháng: 03/2026');

  const range = field(page, 'Kỳ báo cáo');
  const before = 'Kỳ báo cáo: 28/05/2026 -> 09/06/2026';
  await range.click();
  await press(page, '4 tháng 5 2026');
  await press(page, '6 tháng 5 2026');
  await press(page, 'Đóng');
  await expect(range).toHaveAccessibleName(before);
  await range.click();
  await press(page, 'OK');
  await expect(range).toHaveAccessibleName(before);
  await range.click();
  await press(page, '4 tháng 5 2026');
  await press(page, 'OK');
  await expect(range).toHaveAccessibleName('Kỳ báo cáo: 04/05/2026');
  await expect(field(page, 'Thời gian')).toHaveAccessibleName('Thời gian: 04/05/2026');
});

test('applies a filter only when the user confirms it, and clears the team when the unit changes', async ({
  page,
}) => {
  const filter = page.getByTestId('filter');
  const choose = async (label: string, name: string) => {
    await field(page, label).click();
    await page.getByRole('radio', { name }).click();
  };
  const before = '{"unit":"Xưởng may 1","team":"Xưởng may 1 - Tổ 1"}';
  await press(page, 'Lọc');
  await choose('Xưởng', 'Xưởng may 2');
  await expect(field(page, 'Tổ')).toHaveAccessibleName('Tổ: Chưa chọn');
  await press(page, 'Đóng');
  await expect(filter).toHaveText(before);

  await press(page, 'Lọc');
  await expect(field(page, 'Xưởng')).toHaveAccessibleName('Xưởng: Xưởng may 1');
  await choose('Xưởng', 'Xưởng may 2');
  await choose('Tổ', 'Tổ 3');
  await press(page, 'Áp dụng');
  await expect(filter).toHaveText('{"unit":"Xưởng may 2","team":"Xưởng may 2 - Tổ 3"}');
});

test('tells people with the same name apart, keeps them when the unit changes, and lets the user remove all', async ({
  page,
}) => {
  const invited = page.getByTestId('invited');
  const person = (name: string | RegExp) => page.getByRole('checkbox', { name });
  const open = () => press(page, 'Người tham gia');
  await open();
  await page.getByRole('textbox').fill('buoi');
  await expect(person('Nguyễn Thị Bưởi')).toHaveCount(2);
  await person('QEL0003').click();
  await expect(person('QEL0000')).not.toBeChecked();
  await field(page, 'Đơn vị').click();
  await page.getByRole('radio', { name: 'Xưởng may 2' }).click();
  await person('QEL0010').click();
  await press(page, 'OK');
  await expect(invited).toHaveText('QEL0003 QEL0010');

  await open();
  await page.getByRole('button', { name: 'Bỏ chọn Nguyễn Thị Bưởi' }).first().click();
  await press(page, 'Đóng');
  await press(page, 'Bỏ');
  await expect(invited).toHaveText('QEL0003 QEL0010');
  await open();
  for (let left = 2; left; left--)
    await page.getByRole('button', { name: 'Bỏ chọn Nguyễn Thị Bưởi' }).first().click();
  await press(page, 'OK');
  await expect(invited).toHaveText('Không có ai');
});

test('closes a sheet when its header is pulled down, and asks first if something is chosen in it', async ({
  page,
}) => {
  const sheet = page.getByRole('dialog', { name: 'Người tham gia' });
  const head = sheet.getByRole('heading', { name: 'Người tham gia' });
  const pull = async (part: Locator, way: number) => {
    // Waits until the sheet has stopped moving.
    await part.click({ trial: true });
    const { x, y } = (await part.boundingBox())!;
    await touch(page, [
      { x: x + 20, y: y + 10 },
      { x: x + 20, y: y + 10 + way },
    ]);
  };
  // Makes the screen so small that the list has to scroll.
  await page.setViewportSize({ width: 390, height: 600 });
  await press(page, 'Người tham gia');
  const people = sheet.getByRole('checkbox');
  const first = people.first();
  const placeOf = async (part: Locator) => (await part.boundingBox())!.y;
  // Waits until the sheet has stopped moving. The same on a person would scroll the list.
  await head.click({ trial: true });
  const before = await placeOf(first);
  await pull(first, -60);
  await expect.poll(() => placeOf(first)).toBeLessThan(before);
  await pull(people.nth(1), 120);
  await expect.poll(() => placeOf(first)).toBe(before);
  await pull(head, 40);
  await expect(first).toBeInViewport();
  await pull(head, 200);
  await expect(sheet).toHaveCount(0);

  await press(page, 'Người tham gia');
  await first.click();
  await pull(head, 200);
  await press(page, 'Nhập tiếp');
  await expect(first).toBeChecked();
  await pull(head, 200);
  await press(page, 'Bỏ');
  await expect(sheet).toHaveCount(0);
});
