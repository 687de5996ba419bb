/*
 * Reads and decides payments and business plans as they move from stage to stage. A decision runs
 * through the local decide, which checks the question before it confirms, and the state on the
 * screen is compared afterwards. Other checks cover a payment signed by someone else in the
 * meantime, one that fails to load, and a branch filter that one list passes on to another.
 */
import type { Page } from '@playwright/test';

import { back, button, expect, openApprovals, people, press, read, row, signIn, test } from './app';

/**
 * The exact name keeps a stage such as "Phê duyệt 1" apart from tabs whose names merely contain
 * it.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const state = (page: Page) => page.getByText('Trạng thái', { exact: true }).locator('..');

/**
 * The question is checked before it is confirmed, so a dialog about something else stops the test
 * instead of being accepted.
 */
async function decide(page: Page, decision: string, question: string, answer: string) {
  await press(page, decision);
  await expect(page.getByText(question, { exact: true })).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, answer);
}

test('a payment is found by search and stage, read, and leaves its stage when approved', async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Đề nghị thanh toán');
  await expect(row(page, 'ĐNTT-0001')).toBeVisible();
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm chi phí ...').fill('phí cảng');
  await expect(row(page, 'ĐNTT-0001')).toHaveCount(0);
  await tab(page, 'Nhập khẩu').click();
  await tab(page, 'Phê duyệt 1').click();
  await expect(row(page, 'ĐNTT-0006')).toBeVisible();
  await row(page, 'ĐNTT-0006').click();

  const declaration = row(page, '107');
  const cost = page.getByText('Phí kiểm hoá');
  // The costs are added to the page when the declaration is opened, which is why they are counted
  // as absent before.
  await expect(declaration.first()).toHaveAttribute('aria-expanded', 'false');
  await expect(cost).toHaveCount(0);
  await declaration.first().click();
  await expect(cost).toBeVisible();

  await decide(page, 'Phê duyệt', 'Phê duyệt thanh toán', 'Phê duyệt thanh toán thành công');
  await expect(state(page)).toContainText('Phê duyệt 2');
  // The user who gave the first signature isn't offered the second one.
  await expect(button(page, 'Phê duyệt')).toHaveCount(0);
  await back(page);
  // Waits for the list of the stage to be filled; otherwise the signed payment would seem to have
  // left it too early.
  await expect(row(page, 'ĐNTT-0030')).toBeVisible();
  await expect(row(page, 'ĐNTT-0006')).toHaveCount(0);
  await tab(page, 'Phê duyệt 2').click();
  await expect(row(page, 'ĐNTT-0006')).toBeVisible();
});

test('only the payment on the screen can be decided, and only as it was read', async ({
  page,
  otherPhone: director,
}) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Đề nghị thanh toán');
  await row(page, 'ĐNTT-0001').click();
  await expect(button(page, 'Phê duyệt')).toBeEnabled();

  // The director is faster: the next signature is not the one that was read for.
  await signIn(director, people.manager);
  await openApprovals(director, 'Đề nghị thanh toán');
  await row(director, 'ĐNTT-0001').click();
  await decide(director, 'Phê duyệt', 'Phê duyệt thanh toán', 'Phê duyệt thanh toán thành công');
  // The accountant's screen was read before the director signed, so the confirmed decision is
  // turned down rather than counted as the next signature.
  await decide(page, 'Phê duyệt', 'Phê duyệt thanh toán', 'Đề nghị đã được xử lý, vui lòng tải lại');
  await back(page);

  // Set before the payment is opened, so that its very first loading fails.
  await page.route('**/approval/xnk_dntt/4?*', route => route.abort());
  await row(page, 'ĐNTT-0004').click();
  await read(page, 'Network Error');
  await expect(page.getByRole('heading', { name: 'Chi tiết thanh toán' })).toBeVisible();
  // No amount may be shown, neither of this payment nor of the one that was open before it.
  await expect(page.getByText('VNĐ')).toHaveCount(0);
  await expect(button(page, 'Phê duyệt')).toHaveCount(0);
});

test('a business plan is read with its materials and decided', async ({ page }) => {
  // Used for the second visit to the plans: seeing the filter without a branch proves that the
  // earlier choice wasn't taken over.
  const openPlans = async () => {
    await press(page, 'Phương án kinh doanh');
    await expect(button(page, 'Chi nhánh: Chọn chi nhánh')).toBeVisible();
  };
  await signIn(page, people.manager);
  await openApprovals(page, 'Phương án kinh doanh');
  await expect(row(page, 'QJ-118/02')).toBeVisible();
  await press(page, 'Chi nhánh: Chọn chi nhánh');
  await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  // The plan of another branch has to disappear before one of the chosen branch is opened.
  await expect(row(page, 'QJ-118/02')).toHaveCount(0);
  await row(page, 'SM-905/04').click();
  await expect(state(page)).toContainText('Chờ duyệt 1');
  await row(page, 'Danh sách NPL').click();
  await expect(page.getByText('Dệt Thanh Bình').first()).toBeVisible();
  // Leaves the list of materials for the plan, on which the decision is made.
  await back(page);

  await decide(page, 'Phê duyệt', 'Phê duyệt phương án SM-905/04', 'Phê duyệt phương án thành công');
  await expect(state(page)).toContainText('Chờ duyệt 2');
  await back(page);
  // Another plan of the first stage shows that the list is loaded, so the approved one is really
  // missing.
  await expect(row(page, 'VD-341/07')).toBeVisible();
  await expect(row(page, 'SM-905/04')).toHaveCount(0);
  await tab(page, 'Chờ duyệt 2').click();
  await row(page, 'SM-905/04').click();
  await decide(page, 'Huỷ duyệt', 'Huỷ duyệt phương án SM-905/04', 'Đã huỷ duyệt phương án');
  // Withdrawing at the second stage sends the plan back to the beginning, not to the first stage,
  // and then there is nothing left to withdraw.
  await expect(state(page)).toContainText('Đang lập');
  await expect(button(page, 'Huỷ duyệt')).toHaveCount(0);

  // The branch is kept for other lists; this one starts without.
  await back(page);
  // The first step back leaves the plan, this one leaves the list, so that the plans can be opened
  // afresh from the menu.
  await back(page);
  await openPlans();
  await back(page);
  await press(page, 'Điều chuyển thiết bị');
  // The branch chosen among the plans appears here although the plans themselves started without
  // it.
  await expect(button(page, 'Chi nhánh: Xưởng may Sông Hậu')).toBeVisible();
});
