import type { Page } from '@playwright/test';

import { back, button, openScreen, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

const sheetOf = (page: Page, name: string) => page.getByRole('dialog', { name });

async function openWarehouse(page: Page, list: string) {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Phụ liệu', list]) await press(page, name);
  await press(page, 'Kho: Chọn kho');
  await page.getByRole('radio', { name: 'CN Bình Minh - Kho phụ liệu' }).click();
}

test('accessories are issued to a sewing line by scan, never more than there are, and the rest comes back', async ({
  page,
  camera,
  backEnd,
}) => {
  await openWarehouse(page, 'Xuất lên chuyển may');
  // Without a warehouse, the back end suggests stock from all of them.
  await openScreen(page, 'XuatSanXuat_Detail', { id_LenhCap: 1, id_Kho: 0, so_LenhCap: 'LCPL-0001' });
  await button(page, 'Gợi ý').first().click();
  await expect(
    sheetOf(page, 'Gợi ý xuất kho')
      .getByText(/^Carton: /)
      .first(),
  ).toBeVisible();
  await press(page, 'Close');
  await back(page);
  await row(page, 'LCPL-0001').click();
  await button(page, 'Gợi ý').first().click();
  await expect(sheetOf(page, 'Gợi ý xuất kho').getByText('Carton: carton-40')).toBeVisible();
  await press(page, 'Close');
  await row(page, /Nút.*Yêu cầu: 500/s).click();

  camera.show('ATTACHMENT-45');
  await read(page, 'QRCode không hợp lệ');
  camera.show('attachment-45');
  const sheet = sheetOf(page, 'Nhập số lượng xuất');
  await expect(sheet.getByText('Phụ liệu không chính xác')).toBeVisible();
  await press(page, 'Close');

  camera.show('carton-40');
  const quantity = sheet.getByLabel('Số lượng xuất Nút AK-2207');
  await expect(quantity).toBeFocused();
  await quantity.fill('2001');
  await expect(sheet.getByText('Tối đa: 2,000')).toBeVisible();
  await press(page, 'Thêm');
  await read(page, 'Nhập quá số lượng trong thùng');
  // "1,500" could mean 1.5 or, as in "2,000", a thousands separator. The app asks.
  await quantity.fill('1,500');
  await press(page, 'Thêm');
  await expect(page.getByText('Bạn nhập 1.5 chứ không phải 1,500, đúng không?')).toBeVisible();
  await press(page, 'Sửa lại');
  await quantity.fill('400');
  // The accessories are issued but the response is lost, so the user has to confirm before they are issued
  // again.
  backEnd.fault('POST /zund/api/kho-phu-lieu/lenh-cap-npl/:id', { lost: 'reply', times: 1 });
  await press(page, 'Thêm');
  await read(page, 'Network Error');
  await expect(quantity).toHaveValue('400');
  await quantity.fill('');
  await quantity.fill('100');
  await press(page, 'Thêm');
  await press(page, 'Gửi thêm');
  await expect(page.getByRole('status', { name: 'Đã quét 500' })).toBeVisible();

  // Scans the label of the item in that carton.
  camera.show('attachment-40');
  await expect(quantity).toHaveValue('');
  await quantity.fill('1501');
  await press(page, 'Thêm');
  await read(page, 'Nút AK-2207 chỉ còn 1500 trong thùng');
  await quantity.fill('100');
  await press(page, 'Thêm');
  await expect(page.getByRole('status', { name: 'Đã quét 600' })).toBeVisible();
  camera.show();

  await back(page);
  await expect(row(page, /Nút.*Xuất: 600/s)).toBeVisible();
  await button(page, 'Đã xuất').first().click();
  await expect(page.getByText('600/500 (Cái)')).toBeVisible();
  await button(page, 'Xóa Nút AK-2207').last().click();
  await press(page, 'Xóa');
  await expect(page.getByText('500/500 (Cái)')).toBeVisible();

  for (let screen = 0; screen < 3; screen++) await back(page);
  await press(page, 'Nhập lại sau sản xuất');
  await row(page, 'NLPL-0001').click();
  await page.getByLabel('Nhập số thùng').fill('1');
  await press(page, 'Thêm');
  await read(page, 'Đã tạo 1 thùng');
  await expect(row(page, /^Trống/)).toBeVisible();
  await press(page, 'Quét mã thùng');
  camera.show('carton-41');
  const packing = sheetOf(page, 'Nhập lại sau sản xuất');
  const returned = packing.getByLabel(/Số lượng Nút AK-2207/);
  await returned.fill('501');
  await expect(packing.getByText('Nhập quá số lượng, Đã nhập: 0 , Thực tế: 500')).toBeVisible();
  await press(page, 'Thêm');
  await read(page, 'Nhập quá số lượng thực tế');
  await returned.fill('120');
  await press(page, 'Thêm');
  await expect(page.getByText('Đã nhập 1 phụ liệu vào thùng')).toBeVisible();
  // The next carton shows what the previous one has used up.
  camera.show('carton-42');
  await expect(packing.getByText('Đã nhập 120 / 500')).toBeVisible();
});

test('issues accessories to another warehouse, which receives them, and to another item by scanning', async ({
  page,
  camera,
}) => {
  await openWarehouse(page, 'Xuất chuyển nội bộ');
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm').fill('XNB-0002');
  await page.getByPlaceholder('Tìm kiếm').press('Enter');
  await press(page, 'Huỷ');
  await expect(row(page, 'XNB-0001')).toBeHidden();
  await expect(page.getByText('Đang tìm: XNB-0002')).toBeVisible();
  await press(page, 'Bỏ tìm');
  await row(page, 'XNB-0001').click();
  await press(page, 'Quét QRCode');
  camera.show('attachment-41');
  const sheet = sheetOf(page, 'Nhập số lượng xuất');
  await expect(button(page, 'Thêm')).toBeDisabled();
  await sheet.getByLabel('Số lượng xuất Nút AK-2207').fill('250');
  await press(page, 'Thêm');
  await expect(page.getByRole('status', { name: 'Đã quét 250' })).toBeVisible();
  camera.show();

  for (let screen = 0; screen < 3; screen++) await back(page);
  await press(page, 'Xuất chuyển mã hàng');
  await row(page, 'XCM-0001').click();
  await row(page, /Nút.*Nhập: QJ-118/s).click();
  await press(page, 'Quét QRCode');
  camera.show('carton-42');
  await sheet.getByLabel('Số lượng xuất Nút AK-2207').fill('30');
  await press(page, 'Thêm');
  await expect(page.getByRole('status', { name: 'Đã quét 30' })).toBeVisible();
  camera.show();
  await back(page);
  await expect(page.getByText('30/500')).toBeVisible();

  for (let screen = 0; screen < 3; screen++) await back(page);
  await press(page, 'Lịch sử xuất phụ liệu');
  await expect(page.getByText('XCM-0001')).toBeVisible();
  await back(page);
  await press(page, 'Nhập chuyển nội bộ');
  await press(page, /^Kho: CN Bình Minh/);
  await page.getByRole('radio').nth(1).click();
  await row(page, 'NNB-0001').click();
  await press(page, 'Quét mã thùng');
  camera.show('carton-48');
  const packing = sheetOf(page, 'Nhập chuyển nội bộ');
  await expect(packing.getByText('Đã nhập 0 / 250')).toBeVisible();
});
