/*
 * Checks the administrator's payroll table: choosing a month and unit, searching, opening a
 * payslip, and what remains on the phone afterwards. `month` and `rows` read the state of the
 * table, and `monthsAgo` works out the expected month independently of the app. The last two tests
 * make the back end fail or delay a reply, to see that the table keeps to what was really loaded.
 */
import type { Page } from '@playwright/test';

import { back, expect, openAdminTool, people, press, signIn, signOut, test } from '../../app';

/**
 * The accessible name is fixed, while the button's text is the chosen month, so the text can be
 * checked through it.
 */
const month = (page: Page) => page.getByRole('button', { name: 'Chọn tháng' });
const rows = (page: Page) => page.getByRole('button', { name: 'Còn nhận' });

/** Returns the month `count` months ago as "MM/YYYY" in Vietnamese time. */
function monthsAgo(count: number) {
  // Shifting the clock by seven hours makes the UTC date the Vietnamese one. The third part, with
  // day and time, isn't a number but is ignored.
  const [thisYear, thisMonth] = new Date(Date.now() + 7 * 3_600_000).toISOString().split('-').map(Number);
  // Counts months from year 0, so that going back crosses a new year by itself. For January 2025
  // and a `count` of 1 this is 2025 * 12 + 1 - 1 - 1 = 24299. The remainder 11 gives "12" and the
  // quotient 2024, so the result is "12/2024".
  const months = thisYear * 12 + thisMonth - 1 - count;
  return `${String((months % 12) + 1).padStart(2, '0')}/${Math.floor(months / 12)}`;
}

test('a payslip is found by month, unit and name, and gone from the phone after signing out', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await openAdminTool(page, 'Bảng lương');
  await expect(month(page)).toHaveText(monthsAgo(0));
  await page.getByRole('button', { name: 'Tháng trước' }).click();
  await expect(month(page)).toHaveText(monthsAgo(1));
  await month(page).click();
  await page.getByRole('button', { name: 'Năm trước' }).click();
  // The picker starts from the year of the month shown, which is last month's and in January
  // differs from the current one. One press on the previous year takes off 1.
  const year = Number(monthsAgo(1).slice(3)) - 1;
  await page.getByRole('button', { name: `Tháng 3 năm ${year}` }).click();
  await expect(month(page)).toHaveText(`03/${year}`);

  await page.getByRole('button', { name: 'Xưởng may Bình Minh' }).click();
  await page.getByText('Xưởng may Sông Hậu').click();
  await expect(rows(page)).toHaveCount(10);
  await expect(page.getByText('CHUYỀN MAY 2')).toBeVisible();
  const search = page.getByPlaceholder('Tên, mã nhân sự...');
  // Upper and lower case matter in the search, but blanks around the text don't.
  await search.fill('thanh');
  await expect(page.getByText('No data')).toBeVisible();
  await search.fill(' Thanh ');
  await expect(rows(page)).toHaveCount(1);

  const payslip = page.frameLocator('iframe').locator('body');
  await rows(page).click();
  await expect(page.getByRole('heading', { name: 'Phiếu lương' })).toBeVisible();
  await expect(payslip).toContainText(`Tháng 3 năm ${year}`);
  await expect(payslip).toContainText('Bùi Thị Thanh');
  await back(page);
  await search.fill('QEL000813');
  await rows(page).click();
  await expect(payslip).toContainText('Hồ Minh Châu');

  const file = await page.locator('iframe').getAttribute('src');
  // Tells whether the payslip's file can still be loaded in the page. The address is passed as an
  // argument because the function runs in the browser, where the test's variables don't exist.
  const isKept = () =>
    page.evaluate(
      uri =>
        fetch(uri!).then(
          () => true,
          () => false,
        ),
      file,
    );
  expect(await isKept()).toBe(true);
  // Leaves the payslip, the table and the list of tools, one after the other.
  for (let screen = 0; screen < 3; screen++) await back(page);
  await signOut(page);
  await expect(page.getByPlaceholder('Mật khẩu')).toBeVisible();
  expect(await isKept()).toBe(false);
});

test("a unit's administrator sees that unit alone, and a month that can't be loaded isn't shown", async ({
  page,
  backEnd,
}) => {
  // Changed before signing in, so that the session starts with this unit and these rights.
  Object.assign(backEnd.accounts.of(people.worker)!.person, {
    maDonVi: '03',
    tenChiNhanh: 'Xưởng may Đồng Xanh',
    permissions: ['appAdmin', 'salaryAdmin'],
  });
  await signIn(page, people.worker);
  await openAdminTool(page, 'Bảng lương');
  await expect(rows(page)).toHaveCount(11);
  await expect(page.getByText('Xưởng may Đồng Xanh')).toHaveCount(0);

  // Fails one request only, and is set after the first table has loaded, so it hits the next
  // month. The table must then go on showing the current month with its eleven rows.
  backEnd.fault('GET /zund/api/admin/salary', { status: 500, message: 'Máy chủ bận', times: 1 });
  await page.getByRole('button', { name: 'Tháng sau' }).click();
  await expect(page.getByText('Máy chủ bận')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(month(page)).toHaveText(monthsAgo(0));
  await expect(rows(page)).toHaveCount(11);
});

test('opens the table again while a payslip that the user has left is still loading', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openAdminTool(page, 'Bảng lương');
  // The delay is never cut short, so the payslip is still loading when the table is opened again.
  // The progress sign of the abandoned request must not cover it.
  backEnd.fault('GET /zund/api/admin/salary/detail', { delay: 30_000 });
  await rows(page).first().click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await back(page);
  await press(page, 'Bảng lương');
  await expect(rows(page).first()).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});
