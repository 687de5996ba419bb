/*
 * Checks that a form with very many lines and a choice among thousands of people stay usable, by
 * drawing only part of them and by searching. Both tests begin signed in, with the back end
 * already switched to long lists before the screen is opened.
 */
import type { ChosenId } from '@/utils/chosenId';

import { expect, openScreen, people, press, row, signIn, test } from '../app';

test.beforeEach(async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await expect(page.getByPlaceholder('Mật khẩu')).toBeHidden();
  // Comes after the password field has gone, so the sign-in itself still runs with the usual
  // lists.
  backEnd.spoil('lists long');
});

test('renders the lines of a form as the user scrolls to them, and keeps their input', async ({ page }) => {
  await openScreen(page, 'CreateExportProduct', {
    id_ListXuat: 101,
    chiNhanh: { maCN: '01' as ChosenId<string>, tenCN: 'Xưởng may Bình Minh' },
    hangTreo: true,
  });
  const fields = page.getByRole('textbox');
  await fields.first().fill('3');
  const far = page.getByText('TP-A3-90', { exact: true });
  await expect(far).toHaveCount(0);
  // Puts the pointer over the form, as the wheel would otherwise scroll nothing.
  await fields.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(far).toHaveCount(1, { timeout: 100 });
  }).toPass();
  expect(await fields.count()).toBeLessThan(300);
  await expect(fields.first()).toHaveValue('3');
});

test('finds and chooses one of thousands of people', async ({ page }) => {
  await openScreen(page, 'CreateNuoiPi');
  await press(page, /^Nhân sự: /);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill('-4321');
  const person = sheet.getByRole('checkbox');
  await expect(person).toHaveCount(1);
  // The label continues after the first comma, but the field shows only the part before it: 'A, B'
  // gives 'A'.
  const name = (await person.getAttribute('aria-label'))!.split(',')[0];
  await person.click();
  await expect(person).toBeChecked();
  await press(page, 'OK');
  await expect(row(page, `Nhân sự: ${name}`)).toBeVisible();
});
