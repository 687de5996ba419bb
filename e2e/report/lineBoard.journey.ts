import { expect, openScreen, people, press, signIn, test } from '../app';

test('shows a line’s output by cluster and by hour, and recalculates it', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'CBC');
  await expect(page.getByRole('img', { name: /^THÂN TRƯỚC: .*Kế hoạch 45$/ })).toBeVisible();
  await page.getByRole('radio', { name: 'Sông Hậu' }).click();
  await page.getByRole('radio', { name: 'Chuyền may 2' }).click();
  await page.getByRole('radio', { name: 'Mốc giờ' }).click();
  await expect(page.getByText('KH: 45')).toBeVisible();
  await expect(page.getByText('TỔNG', { exact: true })).toBeVisible();
  const again = page.waitForRequest(/line-board\/hours/);
  await press(page, 'Đồng bộ lại');
  await again;
});
