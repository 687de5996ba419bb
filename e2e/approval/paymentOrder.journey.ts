/*
 * Follows payment requests through search, stages and signatures, with one user, with two who sign
 * at the same time, and with calls that fail. Each test opens the "Đề nghị thanh toán" list,
 * enters a payment and compares the state on the screen with the signature that is offered next.
 * Where a signature may be stale or its answer lost, the screen has to show the stored stage
 * before the user can decide again.
 */
import type { Page } from '@playwright/test';

import {
  back,
  button,
  decide,
  expect,
  openApprovals,
  people,
  press,
  read,
  row,
  signIn,
  tab,
  test,
} from '../app';

/**
 * Goes from the label up to the element that holds the label and its value.
 */
const state = (page: Page) => page.getByText('Trạng thái', { exact: true }).locator('..');

test('a payment is found by search and stage, read, and leaves its stage when approved', async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Đề nghị thanh toán');
  await expect(row(page, 'ĐNTT-0001')).toBeVisible();
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm chi phí ...').fill('phí cảng');
  await expect(row(page, 'ĐNTT-0001')).toHaveCount(0);
  // The two tabs narrow the list together: first the kind of payment, then its stage.
  await tab(page, 'Nhập khẩu').click();
  await tab(page, 'Phê duyệt 1').click();
  await expect(row(page, 'ĐNTT-0006')).toBeVisible();
  await row(page, 'ĐNTT-0006').click();

  const declaration = row(page, '107');
  const cost = page.getByText('Phí kiểm hóa');
  await expect(declaration.first()).toHaveAttribute('aria-expanded', 'false');
  // A closed declaration has no costs in the page at all, so the count is zero until it is opened.
  await expect(cost).toHaveCount(0);
  await declaration.first().click();
  await expect(cost).toBeVisible();

  await expect(state(page)).toContainText('Phê duyệt 1');
  await decide(page, 'Phê duyệt', 'Phê duyệt thanh toán', 'Phê duyệt thanh toán thành công');
  await expect(state(page)).toContainText('Phê duyệt 2');
  // After signing stage 1 the same user isn't offered stage 2, but can withdraw, as the end of the
  // test shows.
  await expect(button(page, 'Phê duyệt')).toHaveCount(0);
  await back(page);
  // Another payment of the stage must be visible first. In a list that is still loading, the
  // missing one below would prove nothing.
  await expect(row(page, 'ĐNTT-0030')).toBeVisible();
  await expect(row(page, 'ĐNTT-0006')).toHaveCount(0);
  await tab(page, 'Phê duyệt 2').click();
  await row(page, 'ĐNTT-0006').click();
  await expect(button(page, 'Huỷ duyệt')).toBeEnabled();
  await expect(button(page, 'Phê duyệt')).toHaveCount(0);
});

test('shows a colleague’s signature on a payment before the user decides on it', async ({
  page,
  otherPhone: director,
}) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Đề nghị thanh toán');
  await row(page, 'ĐNTT-0001').click();
  await expect(button(page, 'Phê duyệt')).toBeEnabled();

  // The director signs first. The accountant's screen is stale, so the next signature would be for another
  // level.
  await signIn(director, people.manager);
  await openApprovals(director, 'Đề nghị thanh toán');
  await row(director, 'ĐNTT-0001').click();
  await decide(director, 'Phê duyệt', 'Phê duyệt thanh toán', 'Phê duyệt thanh toán thành công');
  // The accountant confirms the same question as the director, but gets the conflict message. The
  // state then shows stage 1, so the director's signature was stored and no second one was added.
  await decide(page, 'Phê duyệt', 'Phê duyệt thanh toán', 'Người khác vừa cập nhật mục này');
  await expect(state(page)).toContainText('Phê duyệt 1');
});

test('after a lost response, the payment shows its stage and the signature that would be next', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Đề nghị thanh toán');
  // This list doesn't tell the stages of its payments.
  await tab(page, 'Tất cả').last().click();
  await row(page, 'ĐNTT-0001').click();
  await expect(state(page)).toContainText('Trình duyệt');
  // The approval is stored, but its answer never arrives, so the app can't tell from the call
  // whether it worked.
  backEnd.fault('PUT /zund/api/approval/xnk_dntt/:id', { lost: 'reply', times: 1 });
  await press(page, 'Phê duyệt');
  await press(page, 'Xác nhận');
  await read(page, 'Dữ liệu có thể đã lưu rồi');
  await expect(state(page)).toContainText('Phê duyệt 1');
  // The question must now name stage 2. If it still named stage 1, the user would confirm a
  // signature that has already been given.
  await press(page, 'Phê duyệt');
  await expect(page.getByRole('alert').getByText('Phê duyệt 2')).toBeVisible();
});

test('offers no decision on a payment that failed to load', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Đề nghị thanh toán');
  // Without a limit the fault lasts, so loading again can't bring the payment in after all.
  backEnd.fault('GET /zund/api/approval/xnk_dntt/:id', { lost: 'request' });
  await row(page, 'ĐNTT-0004').click();
  await read(page, 'Network Error');
  // The heading proves that the detail screen is open, which gives the two counts of zero below
  // their meaning.
  await expect(page.getByRole('heading', { name: 'Chi tiết thanh toán' })).toBeVisible();
  await expect(page.getByText('VNĐ')).toHaveCount(0);
  await expect(button(page, 'Phê duyệt')).toHaveCount(0);
});
