import { expect, people, press, row, signIn, tab, test } from '../app';

test("a manager compares a month's production by branch, and never reads it under another month", async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await tab(page, 'Báo cáo').click();
  await row(page, /^Doanh số sản xuất$/).click();
  const sums = page.getByText(/^TH: /);
  const branch = (name: string) => page.getByRole('checkbox', { name });
  await expect(branch('Sông Hậu')).toBeChecked();
  const all = await sums.textContent();
  await branch('Sông Hậu').click();
  await expect(sums).not.toHaveText(all!);
  await branch('Sông Hậu').click();
  await expect(sums).toHaveText(all!);

  await tab(page, 'Cột').click();
  await page.getByRole('checkbox', { name: 'CK' }).click();
  await expect(page.getByRole('img', { name: /Bình Minh: TH .*, KH .*, CK / })).toBeVisible();

  // Last year's months are all complete.
  const production = 'GET /zund/api/reports/production';
  backEnd.fault(production, { status: 500, times: 1 });
  await press(page, /^Tháng: /);
  await press(page, 'Năm trước');
  await press(page, /^Tháng 3 năm/);
  await press(page, 'OK');
  await expect(sums).toHaveCount(0);
  await expect(page.getByRole('img', { name: /Bình Minh/ })).toHaveCount(0);
  await press(page, 'Thử lại');
  await expect(sums).toBeVisible();
  await expect(sums).not.toHaveText(all!);

  const shown = page.getByRole('group', { name: 'Chi nhánh' }).getByRole('checkbox', { checked: true });
  while (await shown.count()) await shown.first().click();
  await expect(page.getByText('Vui lòng chọn chi nhánh')).toBeVisible();
});
