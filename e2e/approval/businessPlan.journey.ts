import type { Page } from '@playwright/test';

import { back, button, decide, expect, openApprovals, people, press, row, signIn, tab, test } from '../app';

const state = (page: Page) => page.getByText('Trạng thái', { exact: true }).locator('..');

test('a business plan is read with its materials and decided', async ({ page }) => {
  const openPlans = async () => {
    await press(page, 'Phương án kinh doanh');
    await expect(button(page, 'Chi nhánh: Chọn chi nhánh')).toBeVisible();
  };
  await signIn(page, people.manager);
  await openApprovals(page, 'Phương án kinh doanh');
  await expect(row(page, 'QJ-118/02')).toBeVisible();
  await press(page, 'Chi nhánh: Chọn chi nhánh');
  await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await expect(row(page, 'QJ-118/02')).toHaveCount(0);
  await row(page, 'SM-905/04').click();
  await expect(state(page)).toContainText('Chờ duyệt 1');
  await row(page, 'Danh sách NPL').click();
  await expect(page.getByText('Dệt Thanh Bình').first()).toBeVisible();
  await back(page);

  await decide(page, 'Phê duyệt', 'Phê duyệt phương án SM-905/04', 'Thành công');
  await expect(state(page)).toContainText('Chờ duyệt 2');
  await back(page);
  await expect(row(page, 'VD-341/07')).toBeVisible();
  await expect(row(page, 'SM-905/04')).toHaveCount(0);
  await tab(page, 'Chờ duyệt 2').click();
  await row(page, 'SM-905/04').click();
  await decide(page, 'Huỷ duyệt', 'Hủy duyệt phương án SM-905/04', 'Thành công');
  await expect(state(page)).toContainText('Đang lập');
  await expect(button(page, 'Huỷ duyệt')).toHaveCount(0);

  // The chosen branch is kept for other lists, but this list always starts without one.
  await back(page);
  await back(page);
  await openPlans();
  await back(page);
  await press(page, 'Điều chuyển thiết bị');
  await expect(button(page, 'Chi nhánh: Xưởng may Sông Hậu')).toBeVisible();
});

test('lets the user decide a second variant if the response doesn’t say whether it is approved', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Phương án kinh doanh');
  await tab(page, 'Chờ duyệt P2').click();
  const plan = row(page, 'QJ-120/03');
  await plan.click();
  await expect(button(page, 'Huỷ duyệt')).toBeEnabled();
  await press(page, 'Phê duyệt');
  await press(page, 'Xác nhận');
  // Only the list shows whether the plan was approved.
  await press(page, 'OK');
  await expect(row(page, 'QJ-118/10')).toBeVisible();
  await expect(plan).toHaveCount(0);
});
