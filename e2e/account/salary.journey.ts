import type { Page } from '@playwright/test';

import { today } from '../../devserver/demo';
import { back, expect, people, press, read, signIn, tableRow, test } from '../app';

/**
 * A past year is complete on whatever day the tests run, so the count of twelve months below
 * doesn't depend on the date.
 */
const lastYear = today()[2] - 1;

async function openLastYear(page: Page) {
  await signIn(page, people.worker);
  // Matching by part of the name ignores case and would also find "Ứng lương", hence `exact`.
  await page.getByRole('button', { name: 'Lương', exact: true }).click();
  await page.getByRole('button', { name: /^Chọn năm/ }).click();
  // The year can also stand in the field itself, so `last` takes the entry that comes later in the
  // page.
  await page.getByText(`Năm ${lastYear}`).last().click();
}

test('a sewing worker reads a year of pay and what a month has brought', async ({ page }) => {
  await openLastYear(page);
  const months = page.getByRole('button', { name: /^Tháng: \d+, .*Còn nhận: [\d,]+$/ });
  await expect(months).toHaveCount(12);
  const march = months.nth(2);
  // Takes the run of digits and commas at the end of the row's last cell. A cell ending in 205,000
  // gives "205,000", which the payslip then has to show as "205,000₫".
  const remaining = /[\d,]+$/.exec((await march.locator('> *').last().textContent())!)![0];
  await march.click();
  await expect(page.getByRole('heading', { name: `Phiếu lương 3/${lastYear}` })).toBeVisible();
  await expect(page.getByText(`${remaining}₫`)).toBeVisible();
  await expect(page.getByText('Tổng thu nhập')).toBeVisible();
  await expect(page.getByText('Khấu trừ')).toHaveCount(0);
  await back(page);
  // The back end doesn't send the bonus yet, so it must not be shown as 0.
  await press(page, 'Xem thưởng năm');
  await expect(page.getByText('0₫')).toHaveCount(0);
});

test('a sewing worker reads what a month is made of and the reward of a year @assumed', async ({ page }) => {
  await openLastYear(page);
  // Cells are compared as a whole, so "3" finds March but not a row that merely has a 3 within a
  // number.
  await tableRow(page, '3').click();
  await expect(page.getByText('Lương sản phẩm')).toBeVisible();
  await expect(page.getByText('Khấu trừ')).toBeVisible();
  await back(page);

  await page.getByRole('button', { name: 'Xem thưởng năm' }).click();
  await expect(page.getByText(`Thực nhận năm ${lastYear}`)).toBeVisible();
  await expect(page.getByText('Thưởng cuối năm')).toBeVisible();
});

test('shows an error if payslips fail to load, and loads them when the year is chosen again', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.worker);
  // Set before the screen opens, as its first request has to fail. With `times: 1` the next
  // request gets a normal response.
  backEnd.fault('GET /zund/api/salary', { status: 500, message: 'Máy chủ bận', times: 1 });
  await page.getByRole('button', { name: 'Lương', exact: true }).click();
  await expect(page.getByText('Máy chủ bận')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Tổng', { exact: true })).toHaveCount(0);
  const field = page.getByRole('button', { name: /^Chọn năm/ });
  // Cuts the prefix off the label: "Chọn năm: Năm 2030" would leave "Năm 2030". Choosing that same
  // year again has to load the payslips, although the value doesn't change.
  const chosen = (await field.getAttribute('aria-label'))!.slice('Chọn năm: '.length);
  await field.click();
  await page.getByText(chosen).last().click();
  await expect(page.getByText('205,000').first()).toBeVisible();
});

test('opens the salary-advance page at a new address each time, even if the first attempt fails', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.worker);
  backEnd.fault('GET /zund/api/salary/epay', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Ứng lương');
  await read(page, 'Máy chủ bận');
  await press(page, 'Thử lại');
  // The greeting is sought inside the frame, which proves that the embedded page has loaded and
  // not just the screen around it.
  await expect(page.frameLocator('iframe').getByText('Chào Võ Thị Mai')).toBeVisible();
  await back(page);
  // Two more visits after the retry, so the page has to load three times in a row within one
  // session.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByRole('button', { name: 'Ứng lương' }).click();
    await expect(page.frameLocator('iframe').getByText('Chào Võ Thị Mai')).toBeVisible();
    await back(page);
  }
});
