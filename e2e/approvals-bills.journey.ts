/*
 * Signs finished-goods bills as two different people and checks that each sees the other's
 * signature. The second test opens bills from push messages and makes one fail to load, to see
 * that a decision can't reach a bill that isn't shown. Small helpers press buttons by their exact
 * names, while openBills signs in and leads to the list from which most steps start.
 */
import type { Page } from '@playwright/test';

import { expect, people, signIn, test } from './app';

/**
 * Serves both to sign in and to address the push messages, which reach the page because the two
 * are the same person.
 */
const ACCOUNTANT = 'QEL000506';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Several screens may have a back button in the page at once; the last one is taken as that of the
 * screen on top.
 */
const back = (page: Page) => page.getByRole('button', { name: 'Quay lại' }).last().click();
/**
 * Matches part of the button's name, because a row in the list says more than its number.
 */
const bill = (page: Page, number: string) => page.getByRole('button', { name: number });

const signature = (page: Page, name: string) => page.getByText(name, { exact: true });

async function openBills(page: Page, maNS: string) {
  await signIn(page, maNS);
  await page.getByRole('button', { name: 'Phê duyệt' }).click();
  await press(page, 'Phiếu xuất thành phẩm');
}

/**
 * The first "OK" confirms the decision, the second closes the answer. Without the second, the
 * message would remain over the bill for the steps that follow.
 */
async function decide(page: Page, decision: string, answer: string) {
  await press(page, decision);
  await press(page, 'OK');
  await expect(page.getByText(answer)).toBeVisible();
  await press(page, 'OK');
}

test('a bill is signed by two people in turn, each seeing what the other did', async ({ page, browser }) => {
  await openBills(page, ACCOUNTANT);
  await bill(page, 'PXTP-0001').click();
  await decide(page, 'TP DUYỆT', 'Duyệt phiếu thành công');
  await expect(signature(page, 'NGÔ BÍCH THỦY')).toBeVisible();
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toBeDisabled();
  await back(page);
  // Shows that the list has loaded, before the signed bill is expected to be missing from it.
  await expect(bill(page, 'PXTP-0002')).toBeVisible();
  await expect(bill(page, 'PXTP-0001')).toHaveCount(0);

  // A page made directly from the browser gets a context of its own, so the director's session
  // doesn't replace the accountant's.
  const director = await browser.newPage();
  await openBills(director, people.manager);
  await bill(director, 'PXTP-0001').click();
  await expect(signature(director, 'NGÔ BÍCH THỦY')).toBeVisible();
  await decide(director, 'GĐ DUYỆT', 'Duyệt phiếu thành công');
  await expect(signature(director, 'TRẦN THU HÀ')).toBeVisible();

  // Opening the bill again from the other tab brings in the signature that the director has added
  // since.
  await page.getByRole('tab', { name: 'Đã duyệt' }).click();
  await bill(page, 'PXTP-0001').click();
  await expect(signature(page, 'TRẦN THU HÀ')).toBeVisible();
});

test('a bill opened from a push can be decided, and no other in its place', async ({ page, backEnd }) => {
  const push = (type: string, id: number) =>
    backEnd.outside.push(ACCOUNTANT, type, `Phiếu số ${id} chờ bạn duyệt`, { type, id });
  // The wait is set up before the sign-in that triggers the call. Pushing before the page listens
  // could lose the message.
  const listening = page.waitForResponse(/outside\/push/);
  await signIn(page, ACCOUNTANT);
  await listening;
  push('PXTP', 2);
  await page.getByRole('button', { name: 'Thông báo: PXTP' }).click();
  await expect(page.getByText('PXTP-0002')).toBeVisible();
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toBeEnabled();

  // Another kind of bill with the same number, which can't be loaded.
  await page.route('**/approval/pxvt/2', route => route.abort());
  // The id is 2 again and just the type differs, so a screen that compared ids alone would keep
  // the earlier bill.
  push('PXVT', 2);
  await page.getByRole('button', { name: 'Thông báo: PXVT' }).click();
  await expect(page.getByText('Network Error')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Phiếu xuất vật tư' })).toBeVisible();
  // The heading already belongs to the new kind of bill, but with nothing loaded there must be
  // nothing to sign.
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toHaveCount(0);
  await back(page);
  // Going back leads to the first bill, and the decision made now must apply to that one.
  await decide(page, 'HỦY DUYỆT', 'Đã hủy duyệt phiếu');
  await expect(page.getByText('PXTP-0002')).toBeVisible();
  await expect(page.getByRole('button', { name: 'HỦY DUYỆT' })).toBeDisabled();
});
