/*
 * Walks PXĐ bills through their approval and checks that a decision stays with the bill it was
 * meant for. One test approves from the filtered list and loads the app again to see the filter
 * kept. The others open bills from push messages, where a second bill can replace the first while
 * a question is open or an answer is on its way.
 */
import type { Page } from '@playwright/test';

import {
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
} from '../app';

/**
 * The message goes to the manager, so the page must be signed in as that person and already
 * listening. The number is built for ids of one digit: 1 gives PXĐ-0001, but 10 would give
 * PXĐ-00010.
 */
async function openFromPush(page: Page, { outside }: BackEnd, id: number) {
  outside.push(people.manager, `PXĐ ${id}`, 'Phiếu chờ bạn duyệt', { type: 'phieuxuatden', id });
  await row(page, `Thông báo: PXĐ ${id}`).click();
  await expect(page.getByText(`PXĐ-000${id}`)).toBeVisible();
}

test('a PXĐ bill goes to the next level, and the list keeps its filter', async ({ page }) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất đến');
  await page.getByRole('tab', { name: 'KTT CN' }).click();
  await press(page, 'Chi nhánh: Tất cả');
  const all = page.getByRole('radio', { name: 'Tất cả', exact: true });
  await expect(all).toBeChecked();
  await expect(button(page, 'Bỏ chọn')).toHaveCount(0);
  // Choosing the entry that is already checked changes nothing, but it closes the choice so that
  // the next filter can be reached.
  await all.click();
  await press(page, 'Loại PXĐ: Tất cả');
  await page.getByRole('dialog').getByText('Thành phẩm').click();
  await expect(row(page, 'PXĐ-0002')).toHaveCount(0);
  await row(page, 'PXĐ-0001').click();

  await button(page, 'Áo thun cổ tròn').first().click();
  await expect(page.getByText('Đơn giá:')).toBeVisible();
  await expect(page.getByText('Danh sách trống')).toBeHidden();
  await page.keyboard.press('Escape');

  await press(page, 'Phê duyệt');
  await expect(page.getByText('KTT chi nhánh phê duyệt')).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, 'Xác nhận phiếu thành công');
  await expect(page.getByText('Chờ GĐCN duyệt')).toBeVisible();

  // Loads the whole app anew, so the tab and the filter can't come from memory.
  await page.goto('/');
  await openApprovals(page, 'Phiếu xuất đến');
  await expect(page.getByRole('tab', { name: 'KTT CN' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Loại PXĐ: Thành phẩm')).toBeVisible();
  // The filled list has to be seen before the approved bill can count as missing from it.
  await expect(row(page, 'PXĐ-0010')).toBeVisible();
  await expect(row(page, 'PXĐ-0001')).toHaveCount(0);
});

test('closes the question about a bill when another bill is opened', async ({ page, backEnd }) => {
  const open = (id: number) => openFromPush(page, backEnd, id);
  await signInToListen(page, people.manager);
  await open(1);
  await press(page, 'Phê duyệt');
  await expect(button(page, 'Xác nhận')).toBeVisible();
  // The question about bill 1 is still open here. If it stayed, a confirmation could be given with
  // bill 2 on the screen.
  await open(2);
  await expect(button(page, 'Xác nhận')).toHaveCount(0);
});

test('keeps showing the open bill when a late response for another one arrives', async ({
  page,
  backEnd,
}) => {
  const open = (id: number) => openFromPush(page, backEnd, id);
  await signInToListen(page, people.manager);
  await open(1);

  // Holds back the answer about bill 1 until release is called, so that bill 2 is certainly open
  // when it comes.
  const release = backEnd.fault('PUT /zund/api/approval/pxd/:id', { delay: 30_000 });
  await press(page, 'Phê duyệt');
  await press(page, 'Xác nhận');
  await open(2);
  release();
  await read(page, 'Xác nhận phiếu thành công');
  // Gives the late answer time to do harm. Without the pause, the check could pass just before the
  // screen jumped back to bill 1.
  await page.waitForTimeout(500);
  await expect(page.getByText('PXĐ-0002')).toBeVisible();
  await press(page, 'Phê duyệt');
  // The question names the level at which bill 2 stands, so the late answer hasn't changed that
  // either.
  await expect(page.getByText('GĐ chi nhánh phê duyệt')).toBeVisible();
});
