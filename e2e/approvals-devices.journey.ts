/*
 * Covers the approval of device transfers, export bills and PXĐ bills, with the emphasis on what
 * must not get mixed up when screens are stacked or answers come late. Lists are opened from the
 * menu or bills from push messages, and decide carries a decision through its question to the
 * answer. Faults and held requests create the awkward moments: a list that reloads slowly, a bill
 * that fails on the way back, an approval that is answered after another bill was opened.
 */
import type { Page } from '@playwright/test';

import {
  back,
  type BackEnd,
  button,
  expect,
  openApprovals,
  people,
  press,
  read,
  row,
  signIn,
  signInToListen,
  test,
} from './app';

/** Presses a decision, answers its question and reads what the back end says. */
async function decide(page: Page, decision: string, yes: string, answer: string) {
  await press(page, decision);
  await page.getByRole('dialog').getByRole('button', { name: yes, exact: true }).click();
  await read(page, answer);
}

/**
 * Works for ids of one digit, since 2 becomes PXĐ-0002 by putting three zeros before it. The page
 * must be listening as the manager, to whom the message is sent.
 */
async function openFromPush(page: Page, { outside }: BackEnd, id: number) {
  outside.push(people.manager, `PXĐ ${id}`, 'Phiếu chờ bạn duyệt', { type: 'phieuxuatden', id });
  await row(page, `Thông báo: PXĐ ${id}`).click();
  await expect(page.getByText(`PXĐ-000${id}`)).toBeVisible();
}

test('a transfer is approved over two levels by two people', async ({ page, otherPhone: director }) => {
  await signIn(page, people.accountant);
  // The sign-in has to be finished before the storage is changed, or it could overwrite what is
  // put there.
  await expect(button(page, 'Phê duyệt')).toBeVisible();
  // What other areas or versions have left doesn't keep the list from opening.
  await page.evaluate(() => {
    localStorage.setItem('chiNhanh', '"01"');
    // This is cut off in the middle and can't be parsed as JSON, whereas the value above is valid
    // JSON of a kind that a list may not expect.
    localStorage.setItem('status_device_transfer', '{"id":');
  });
  await openApprovals(page, 'Điều chuyển thiết bị');
  await row(page, 'QĐ-0001').click();
  // The level of the branch can't be signed here; the approval starts at "KTT CT" and ends with
  // "GĐ CT".
  await expect(button(page, 'KTT CN')).toBeDisabled();
  await decide(page, 'KTT CT', 'Phê duyệt', 'Duyệt thành công');
  await expect(button(page, 'KTT CT')).toBeDisabled();
  // The button is offered, but the answer is a refusal, so the last level needs the second person.
  await decide(page, 'GĐ CT', 'Phê duyệt', 'Bạn không có quyền duyệt ở cấp này');

  await signIn(director, people.manager);
  await openApprovals(director, 'Điều chuyển thiết bị');
  await row(director, 'QĐ-0001').click();
  await expect(director.getByText('Ngô Bích Thủy')).toBeVisible();
  await decide(director, 'GĐ CT', 'Phê duyệt', 'Duyệt thành công');
  // With the last signature given, the transfer can't be cancelled any more.
  await expect(button(director, 'Huỷ')).toHaveCount(0);
  await back(director);
  await expect(row(director, 'QĐ-0001')).toContainText('Đã duyệt');
});

test('a list goes on where its end was reached while it loaded again', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Điều chuyển thiết bị');
  await row(page, 'QĐ-0001').click();
  await expect(button(page, 'GĐ CT')).toBeVisible();
  const data = { route: 'GET /zund/api/device/dieuchuyen', delay: 2000, times: 1 };
  // Set after the list was loaded for the first time, so that the two seconds of delay hit the
  // loading that follows the way back.
  await page.request.put(`${backEnd.url}/outside/faults`, { data });
  await back(page);
  // Wheel events go to what lies under the pointer, so the pointer has to be over the list.
  await row(page, 'QĐ-0002').hover();
  // Scrolls again and again until the thirtieth row is in view. The short timeout and interval
  // keep the rounds quick enough to reach the end while the delayed answer is still on its way.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row(page, 'QĐ-0030')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  // The next row must be loaded without further scrolling. It only has to exist in the page, as it
  // may lie below the visible part.
  await expect(row(page, 'QĐ-0031')).toBeAttached();
});

test('an export bill keeps its own levels when its transfer was opened', async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Phiếu xuất thiết bị');
  await row(page, 'PXTB-0001').click();
  // This level belongs to the bill, while "GĐ CT" below belongs to the transfer. Each serves as
  // the mark of its own screen.
  await expect(button(page, 'PTGĐ')).toBeEnabled();
  await row(page, 'Số quyết định').click();
  await expect(button(page, 'GĐ CT')).toBeEnabled();

  // Also when the bill can't be loaded again on the way back.
  await page.route('**/device/phieuxuat/1?*', route => route.abort());
  await back(page);
  await read(page, 'Network Error');
  // Loading works again from here on, so the decisions below meet an ordinary back end.
  await page.unroute('**/device/phieuxuat/1?*');
  // The transfer's level must be gone although the bill wasn't loaded anew. Otherwise a signature
  // could be offered for a level that the bill doesn't have.
  await expect(button(page, 'GĐ CT')).toHaveCount(0);
  await decide(page, 'KTT CT', 'Phê duyệt', 'Duyệt thành công');
  await expect(button(page, 'KTT CT')).toBeDisabled();

  await decide(page, 'Huỷ', 'Hủy duyệt', 'Đã hủy duyệt');
  // Cancelling leads back to the list by itself, where the row already shows the new state.
  await expect(row(page, 'PXTB-0001')).toContainText('Đã hủy');
});

test('a PXĐ bill goes to the next level, and the list keeps its filter', async ({ page }) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất đến');
  await page.getByRole('tab', { name: 'KTT CN' }).click();
  await press(page, 'Loại PXĐ: Tất cả');
  await page.getByRole('dialog').getByText('Thành phẩm').click();
  // Waits until the filter has taken effect, so that the next click doesn't hit a list that is
  // about to change.
  await expect(row(page, 'PXĐ-0002')).toHaveCount(0);
  await row(page, 'PXĐ-0001').click();

  await button(page, 'Áo sơ mi trắng').first().click();
  await expect(page.getByText('Đơn giá:')).toBeVisible();
  await page.keyboard.press('Escape');

  await press(page, 'Phê duyệt');
  await expect(page.getByText('KTT chi nhánh phê duyệt')).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, 'Xác nhận phiếu thành công');
  await expect(page.getByText('Chờ GĐCN duyệt')).toBeVisible();

  // A full load of the app clears its memory, so the tab and filter seen next must have been
  // stored.
  await page.goto('/');
  await openApprovals(page, 'Phiếu xuất đến');
  await expect(page.getByRole('tab', { name: 'KTT CN' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Loại PXĐ: Thành phẩm')).toBeVisible();
  // Proves that the filtered list is filled before the approved bill is expected to be absent.
  await expect(row(page, 'PXĐ-0010')).toBeVisible();
  await expect(row(page, 'PXĐ-0001')).toHaveCount(0);
});

test('a question about one bill is never answered for another', async ({ page, backEnd }) => {
  const open = (id: number) => openFromPush(page, backEnd, id);
  await signInToListen(page, people.manager);
  await open(1);
  await press(page, 'Phê duyệt');
  await expect(button(page, 'Xác nhận')).toBeVisible();
  await open(2);
  // The question must go with the bill it was asked about, or "Xác notice" would be pressed with
  // another bill in view.
  await expect(button(page, 'Xác nhận')).toHaveCount(0);
});

test('an answer that comes late leaves alone the bill that was opened meanwhile', async ({
  page,
  backEnd,
}) => {
  const open = (id: number) => openFromPush(page, backEnd, id);
  await signInToListen(page, people.manager);
  await open(1);

  let release = () => {};
  // The function given to a promise runs at once, so release is the real one before the route can
  // use it. The empty function above merely gives the variable a value from the start.
  const released = new Promise<void>(resolve => (release = resolve));
  // Set after bill 1 was opened, so its loading isn't held up, but the approval is. Bill 2 has
  // another address and loads normally.
  await page.route('**/approval/pxd/1', route => released.then(() => route.continue()));
  await press(page, 'Phê duyệt');
  await press(page, 'Xác nhận');
  await open(2);
  release();
  await read(page, 'Xác nhận phiếu thành công');
  // A late answer that changed the screen would do so shortly after its message. The pause lets
  // that happen before the bill is checked.
  await page.waitForTimeout(500);
  await expect(page.getByText('PXĐ-0002')).toBeVisible();
  await press(page, 'Phê duyệt');
  await expect(page.getByText('GĐ chi nhánh phê duyệt')).toBeVisible();
});
