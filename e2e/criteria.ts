import type { Page } from '@playwright/test';

import { button, expect, press } from './app';

/** What inspectors do with a sheet of criteria, whatever is checked. */

/** Gives a criterion its result, or takes it back. */
export const judge = (page: Page, criterion: string, verdict: string) =>
  page
    .getByRole('radiogroup', { name: criterion })
    .getByRole('radio', { name: verdict, exact: true })
    .click();

/** A figure above the sheet, as "Kết quả: 67%". */
export const figure = (page: Page, text: string) => page.getByLabel(text, { exact: true });

/** Adds a picture to the first criterion that takes one. */
export async function addPhoto(page: Page) {
  const library = page.waitForEvent('filechooser');
  await button(page, 'Thêm ảnh').first().click();
  await press(page, 'Chọn từ thư viện');
  await (await library).setFiles('app/assets/images/user_icon.png');
  await expect(button(page, 'Ảnh 1')).toBeVisible();
}
