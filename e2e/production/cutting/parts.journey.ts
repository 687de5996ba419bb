import type { Page } from '@playwright/test';

import {
  back,
  button,
  crash,
  expect,
  hold,
  people,
  press,
  read,
  row,
  signIn,
  tab,
  test,
  type,
} from '../../app';

/** The parts by the code of their fabric. */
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

  // Size M of the lay: a number above the available one is rejected, and the input stays.
  const counts = page.getByLabel('Số sản phẩm PK');
  const numbers = page.getByLabel('Giỏ phối kiện');
  await expect(counts.nth(1)).toHaveValue('61');
  await counts.nth(1).fill('62');
  await numbers.nth(1).fill('301');
  await press(page, 'Lưu');
  await expect(page.getByRole('dialog').getByText(/không được lớn hơn số sp còn lại/)).toBeVisible();
  await press(page, 'OK');
  // The field holds all parts that are left; what is typed replaces it.
  await type(counts.nth(1), '40');
  // A line without a basket stays unsaved, while the others are saved.
  await counts.nth(0).fill('30');
  await press(page, 'Lưu');
  await press(page, 'OK');
  await read(page, /Lưu thành công[^]*cỡ S/);
  await expect(counts.nth(0)).toHaveValue('30');
  await expect(counts.nth(1)).toHaveValue('21');
  // The basket is saved but the response is lost: the remaining quantity shows it.
  await numbers.nth(0).fill('302');
  backEnd.fault('POST /zund/api/cutting/matching/baskets', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await read(page, 'Dữ liệu có thể đã lưu rồi');
  await expect(page.getByText(/Còn phối được: 31/)).toBeVisible();
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(counts.nth(0)).toHaveValue('31');
  await back(page);
  await tab(page, 'Đã phối kiện').click();
  await expect(row(page, 'QJ-118').first()).toContainText('586 / 760');
  await back(page);

  await press(page, 'Cấp bán thành phẩm');
  const chooseLine = async (on: Page) => {
    await press(on, /^Tổ may: /);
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
  // The basket holds 40.
  await type(quantity, '45');
  await expect(page.getByText('Chỉ được cấp tối đa 40')).toBeVisible();
  await press(page, 'Lưu');
  await read(page, /giỏ 301 chỉ còn 40 sản phẩm/);
  await expect(quantity).toHaveValue('45');
  await type(quantity, '35');
  await press(page, 'Giỏ 301: thêm 1');
  await expect(quantity).toHaveValue('36');

  // Switching to another line asks first, so that it doesn't get this line's input.
  await press(page, /^Tổ may: /);
  await page.getByRole('radio', { name: '01-CM2' }).click();
  await press(page, 'Nhập tiếp');
  // Switching to another day asks first too.
  const turnDay = async () => {
    await press(page, /^Ngày cấp: /);
    await page.getByRole('dialog').locator('[aria-selected=false]:not([aria-disabled=true])').first().click();
  };
  await turnDay();
  await press(page, 'Nhập tiếp');
  await expect(quantity).toHaveValue('36');
  // A colleague was faster: the quantity that is now too high is marked until the user corrects it.
  await signIn(colleague, people.cutter);
  await press(colleague, 'Phòng cắt');
  await press(colleague, 'Cấp bán thành phẩm');
  await openParts(colleague);
  await colleague.getByLabel('Giỏ 301: số lượng cấp').fill('10');
  // After midnight the screen still has the day before: the app asks, as the user hasn't chosen that day.
  await colleague.clock.setSystemTime(Date.now() + 86_400_000);
  await press(colleague, 'Lưu');
  await expect(colleague.getByText(/đã qua. Vẫn lưu/)).toBeVisible();
  await press(colleague, 'Xem lại');
  await colleague.clock.setSystemTime(Date.now());
  await press(colleague, 'Lưu');
  await row(colleague, PARTS).click();
  await press(page, 'Lưu');
  await read(page, 'Giỏ 301 chỉ còn 30 sản phẩm');
  await expect(page.getByText('Chỉ được cấp tối đa 30')).toBeVisible();
  await expect(quantity).toHaveValue('36');
  await quantity.fill('30');

  // The user leaves while the request is in flight, and the response is lost: the input for this line is
  // restored, next to what has been issued.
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
  // The question shows the current quantity, although this screen was loaded before.
  await press(colleague, 'Thu hồi 10 đã cấp trong ngày');
  await expect(colleague.getByText(/^40 sản phẩm đã cấp cho 01-CM1/)).toBeVisible();
  await press(colleague, 'Hủy');
  await press(page, 'Thu hồi 40 đã cấp trong ngày');
  await press(page, 'Thu hồi');
  await expect(page.getByText('Đã cấp 0/40')).toBeVisible();
  await expect(parts).toContainText('0Đã cấp0Trong ngày');
  await expect(button(page, /^Thu hồi/)).toHaveCount(0);
  // A size that is added appears below the others and is scrolled into view.
  await press(page, /^Màu, cỡ: /);
  await page.getByRole('radio', { name: 'Trắng, cỡ L' }).click();
  await expect(row(page, 'Trắng, cỡ L').first()).toBeInViewport();
  // Another day has another plan, so the item has to be chosen again.
  await turnDay();
  await expect(page.getByText('Chọn mã hàng để cấp bán thành phẩm')).toBeVisible();
  // What was typed for that day is found from today on, too.
  await openParts(page);
  await quantity.fill('7');
  await crash(page, 'soLuong\\":7');
  await press(page, 'Phòng cắt');
  await press(page, 'Cấp bán thành phẩm');
  await chooseLine(page);
  await press(page, 'Mở lại');
  await expect(parts).toContainText('7Cấp thêm');

  // None of these parts are issued any more, so they can be removed from their basket.
  await back(page);
  await press(page, 'Bỏ');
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
