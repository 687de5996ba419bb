import type { Page } from '@playwright/test';

import { back, button, expect, hold, people, press, read, row, signIn, tab, test } from '../../app';

/** The code of the fabric they are cut from. */
const PARTS = /Vật tư: 5019/;

test('cut parts go into a basket, out to a sewing line and back', async ({
  page,
  otherPhone: colleague,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Phòng cắt');
  await press(page, 'Phối kiện bán thành phẩm');
  await row(page, 'QJ-118').click();

  // Size M of the lay: more than it has is refused, and what was typed stays.
  const counts = page.getByLabel('Số sản phẩm PK');
  const numbers = page.getByLabel('Giỏ phối kiện');
  await expect(counts.nth(1)).toHaveValue('61');
  await counts.nth(1).fill('62');
  await numbers.nth(1).fill('301');
  await press(page, 'Lưu');
  await expect(page.getByRole('dialog').getByText(/không được lớn hơn số sp còn lại/)).toBeVisible();
  await press(page, 'OK');
  await counts.nth(1).fill('40');
  // A line without a basket waits while the others are stored.
  await counts.nth(0).fill('30');
  await press(page, 'Lưu');
  await press(page, 'OK');
  await read(page, /Lưu thành công[^]*cỡ S/);
  await expect(counts.nth(0)).toHaveValue('30');
  await expect(counts.nth(1)).toHaveValue('21');
  // Stored, but the answer is lost: what is left tells that.
  await numbers.nth(0).fill('302');
  backEnd.fault('POST /zund/api/cutting/matching/baskets', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await read(page, 'Có thể đã được lưu');
  await expect(page.getByText(/Phối được: 31/)).toBeVisible();
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(counts.nth(0)).toHaveValue('31');
  await back(page);
  await tab(page, 'Đã phối kiện').click();
  await expect(row(page, 'QJ-118').first()).toContainText('586 / 760');
  await back(page);

  await press(page, 'Cấp bán thành phẩm');
  const chooseLine = async (on: Page) => {
    await press(on, /^Chuyền: /);
    await on.getByRole('radio', { name: '01-CM1' }).click();
    await press(on, /^Mã hàng: /);
    await on.getByText('QJ-118', { exact: true }).click();
  };
  const openParts = async (on: Page) => {
    await chooseLine(on);
    await press(on, /^Màu, cỡ: /);
    await on.getByText('Trắng, cỡ M', { exact: true }).click();
    await row(on, PARTS).click();
  };
  await openParts(page);
  const parts = row(page, PARTS);

  await press(page, 'Lưu');
  await read(page, 'Chưa nhập số lượng cấp');
  const quantity = page.getByLabel('Giỏ 301: số lượng cấp');
  await quantity.fill('35');
  // The basket holds 40.
  await quantity.fill('41');
  await expect(quantity).toHaveValue('35');
  await press(page, 'Giỏ 301: thêm 1');
  await expect(quantity).toHaveValue('36');

  // Another line doesn't get what was entered for this one.
  await press(page, /^Chuyền: /);
  await page.getByRole('radio', { name: '01-CM2' }).click();
  await press(page, 'Ở lại');
  // Nor does another day.
  const turnDay = async () => {
    await press(page, /^Ngày cấp: /);
    await page.getByRole('dialog').locator('[aria-selected=false]:not([aria-disabled=true])').first().click();
  };
  await turnDay();
  await press(page, 'Ở lại');
  await expect(quantity).toHaveValue('36');
  // A colleague was faster: what is too much by now is marked, and stays until it is corrected.
  await signIn(colleague, people.cutter);
  await press(colleague, 'Phòng cắt');
  await press(colleague, 'Cấp bán thành phẩm');
  await openParts(colleague);
  await colleague.getByLabel('Giỏ 301: số lượng cấp').fill('10');
  await press(colleague, 'Lưu');
  await row(colleague, PARTS).click();
  await press(page, 'Lưu');
  await read(page, 'Giỏ 301 chỉ còn 30 sản phẩm');
  await expect(page.getByText('Chỉ còn cấp được 30')).toBeVisible();
  await expect(quantity).toHaveValue('36');
  await quantity.fill('30');

  // Left meanwhile, and the answer is lost: it is there again for that line, beside what is issued by now.
  const answer = hold(backEnd, 'POST /zund/api/cutting/issues', { lost: 'reply' });
  await press(page, 'Lưu');
  await back(page);
  await answer();
  await read(page, 'Network Error');
  await press(page, 'Cấp bán thành phẩm');
  await chooseLine(page);
  await expect(parts).toContainText('80Kế hoạch40Đã cấp40Trong ngày30Cấp thêm');
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(parts).toContainText('0Cấp thêm');

  await parts.click();
  await expect(page.getByText('Đã cấp 40/40')).toBeVisible();
  await press(page, 'Xem Giỏ 301');
  await expect(page.getByText('Số sản phẩm')).toBeVisible();
  await back(page);
  // The question tells what is issued by now, not what was when this screen was read.
  await press(colleague, 'Thu hồi 10 đã cấp trong ngày');
  await expect(colleague.getByText(/^40 sản phẩm đã cấp cho 01-CM1/)).toBeVisible();
  await press(colleague, 'Hủy');
  await press(page, 'Thu hồi 40 đã cấp trong ngày');
  await press(page, 'Thu hồi');
  await expect(page.getByText('Đã cấp 0/40')).toBeVisible();
  await expect(parts).toContainText('0Đã cấp0Trong ngày');
  await expect(button(page, /^Thu hồi/)).toHaveCount(0);
  // A size that is added stands below the others, and comes in sight.
  await press(page, /^Màu, cỡ: /);
  await page.getByRole('radio', { name: 'Trắng, cỡ L' }).click();
  await expect(row(page, 'Trắng, cỡ L').first()).toBeInViewport();
  // What the line sews is planned for the day.
  await turnDay();
  await expect(page.getByText('Chọn mã hàng để cấp bán thành phẩm')).toBeVisible();

  // Nothing of it is issued any more: the parts can leave their basket.
  await back(page);
  await press(page, 'Phối kiện bán thành phẩm');
  await tab(page, 'Đã phối kiện').click();
  await row(page, /QJ-118.*586/).click();
  await page.getByLabel('Tìm bàn, vải').fill('ban3 vai phoi');
  await expect(numbers).toHaveCount(2);
  await button(page, 'Xóa').last().click();
  await press(page, 'OK');
  await expect(page.getByText('Đã xóa phối kiện thành công')).toBeVisible();
  await expect(numbers).toHaveCount(1);
});
