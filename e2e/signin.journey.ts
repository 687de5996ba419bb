import { expect, people, signIn, test } from './app';

test('a user signs in, is still signed in after a restart, and signs out', async ({ page }) => {
  await signIn(page, people.manager);
  await expect(page.getByText('Trần Thu Hà')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Trần Thu Hà')).toBeVisible();
  await page.getByRole('button', { name: 'Đăng xuất' }).click();
  await expect(page.getByPlaceholder('Mã nhân sự')).toHaveValue('');
});
