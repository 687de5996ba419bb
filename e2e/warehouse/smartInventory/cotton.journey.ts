import type { Page } from '@playwright/test';

import {
  back,
  button,
  closeBehindAnother,
  hold,
  openScreen,
  press,
  read,
  row,
  signIn,
  tab,
  type,
} from '../../app';
import { expect, people, test } from '../../fakeCamera';

const BINS = 'PUT /zund/api/kho-bong/vi-tri';
const ISSUE = 'POST /zund/api/kho-bong/phieu-xuat';
const CHECK = 'GET /zund/api/kho-bong/kiem-tra-qr/:qrcode';

async function openWarehouse(page: Page) {
  await signIn(page, people.storekeeper);
  await press(page, 'Kho');
  await press(page, 'Bông');
}

test('a roll of cotton is received by its label, put into a bin, issued against an order and found again', async ({
  page,
  camera,
  backEnd,
}) => {
  test.slow();
  const label = 'BÔNG 7/1?';
  await openWarehouse(page);
  await press(page, 'Nhập kho bông');
  await row(page, 'PNB-0001').click();
  await press(page, 'Thêm cây bông');

  await press(page, 'Quét QR');
  camera.show(label);
  await read(page, 'Mã QR hợp lệ');
  // If a label is rejected, the previous one is kept; the same if its check fails.
  await press(page, 'Quét QR');
  camera.show('bong-1-1');
  await read(page, 'Mã QR đã dán cho Trắng ngà 1-1');
  await expect(page.getByText(label)).toBeVisible();
  backEnd.fault(CHECK, { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Quét QR');
  camera.show(label);
  await read(page, 'Máy chủ bận');
  await expect(page.getByText(label)).toBeVisible();

  await press(page, 'Giống cây trước');
  await expect(page.getByLabel('Kích thước')).toHaveValue('60 inch');
  await page.getByLabel('Tên cây bông').fill('');
  await press(page, /^Vật tư: Bông tấm 120 g/);
  await page.getByRole('radio', { name: 'Bông tấm 80 g' }).click();
  await page.getByLabel('Số lượng', { exact: true }).fill('120,5');
  await press(page, 'Thêm');
  await read(page, 'Vui lòng nhập tên cây bông');
  await page.getByLabel('Tên cây bông').fill('Trắng mới');
  // The roll is saved but the response is lost: its label can't be used for another one.
  backEnd.fault('POST /zund/api/kho-bong/phieu-nhap/:id/cay-bong', { lost: 'reply', times: 1 });
  await press(page, 'Thêm');
  await read(page, 'Network Error');
  await press(page, 'Thêm');
  await press(page, 'Gửi thêm');
  await read(page, 'Có thể lần gửi trước đã lưu rồi, vui lòng kiểm tra lại.');
  await back(page);
  await expect(page.getByText('Trắng mới (Yard)')).toBeVisible();
  await expect(page.getByText('3 cuộn', { exact: true })).toBeVisible();
  await expect(page.getByText('Số lượng: 120,5')).toBeVisible();
  await back(page);
  await back(page);

  await press(page, 'Cập nhật vị trí');
  await press(page, 'Quét QR');
  camera.show('nowhere');
  await read(page, 'Không tìm thấy cây bông có mã này');
  camera.show('bong-1-2');
  await expect(page.getByText('1 cây', { exact: true })).toBeVisible();
  await press(page, 'Dừng quét');
  // Scanning again adds to the first scan.
  await press(page, 'Quét QR');
  camera.show(label);
  await expect(page.getByText('2 cây', { exact: true })).toBeVisible();
  await press(page, 'Dừng quét');
  await press(page, 'Xóa Xám 1-2 (Yard)');
  await press(page, 'Lưu');
  await read(page, 'Vui lòng chọn vị trí');
  // An issued roll isn't in any bin, and the back end would reject the whole request because of it.
  await press(page, 'Quét QR');
  camera.show('bong-24-1');
  await expect(page.getByText('2 cây', { exact: true })).toBeVisible();
  await press(page, 'Dừng quét');
  await expect(page.getByText('Đã xuất kho, vui lòng bỏ khỏi danh sách')).toBeVisible();
  await expect(button(page, 'Lưu')).toBeDisabled();
  await press(page, /^Xóa .* 24-1/);
  await press(page, /^Kho: /);
  await page.getByRole('radio', { name: 'Dãy D - Ngăn 12' }).click();
  backEnd.fault(BINS, { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Máy chủ bận');
  await press(page, 'Lưu');
  await read(page, 'Cập nhật vị trí thành công!');
  await expect(page.getByText('Chi tiết vị trí')).toBeVisible();
  await expect(page.getByText('Trắng mới (Yard)')).toBeVisible();
  await back(page);
  await expect(page.getByText('Không có cuộn bông nào')).toBeVisible();
  // Rolls that are still on the list aren't added to the next bin.
  await press(page, 'Quét QR');
  camera.show('bong-1-2');
  await expect(page.getByText('1 cây', { exact: true })).toBeVisible();
  await press(page, 'Dừng quét');
  await closeBehindAnother(page, 'Xám 1-2');
  await press(page, 'Kho');
  await press(page, 'Bông');
  await press(page, 'Cập nhật vị trí');
  await expect(button(page, 'Xóa Xám 1-2 (Yard)')).toBeVisible();
  await back(page);
  await press(page, 'Bỏ');
  await press(page, 'Cập nhật vị trí');
  await expect(page.getByText('Không có cuộn bông nào')).toBeVisible();
  await back(page);

  await press(page, 'Xuất kho bông');
  await row(page, 'PXB-0001').click();
  const scanFor = async (type: string) => {
    await press(page, 'Quét QR');
    await page.getByRole('radio', { name: type }).click();
  };
  await scanFor('Bông tấm 80 g');
  camera.show('bong-1-1');
  await read(page, 'Cây bông chưa được nhập kho');
  // Removes a roll that was scanned by mistake.
  camera.show('bong-4-1');
  await press(page, /^Xóa .* 4-1/);
  await expect(button(page, 'Xuất 0 cây')).toBeDisabled();
  camera.show(label);
  await press(page, 'Xuất 1 cây');
  await read(page, 'Xuất thành công!');
  await expect(page.getByText('Trắng mới (Yard)')).toBeVisible();
  // Shows only the rolls of another type, and then all again.
  await row(page, /^Bông tấm 120 g/).click();
  await expect(page.getByText('Trắng mới (Yard)')).toBeHidden();
  await row(page, /^Bông tấm 120 g/).click();
  await expect(page.getByText('Trắng mới (Yard)')).toBeVisible();
  // The rolls on the bill already cover the order.
  await scanFor('Bông tấm 80 g');
  camera.show('bong-4-1');
  await read(page, 'Số lượng cấy bông xuất lớn hơn nhập vào');
  await expect(button(page, 'Xuất 0 cây')).toBeDisabled();
  await back(page);
  await press(page, 'Xóa Trắng mới (Yard)');
  await press(page, 'OK');
  await read(page, 'Xoá thành công!');
  await expect(page.getByText('Không có cuộn bông nào')).toBeVisible();
  await back(page);
  await back(page);

  await press(page, 'Nhập kho bông');
  await tab(page, 'Đã nhập kho').click();
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm theo mã hàng').fill('trang moi');
  await row(page, 'Trắng mới').click();
  await expect(page.getByRole('img', { name: `Mã QR ${label}` })).toBeVisible();
});

test('corrects and removes a roll, and keeps it with an error message if that fails', async ({
  page,
  backEnd,
}) => {
  await openWarehouse(page);
  backEnd.fault('GET /zund/api/kho-bong/phieu-nhap', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Nhập kho bông');
  await read(page, 'Máy chủ bận');
  await expect(row(page, 'PNB-0001')).toBeHidden();
  await press(page, /^Ngày: /);
  // Choosing the same day again retries the request.
  await page.getByRole('dialog').locator('[aria-selected=true]').click();
  await row(page, 'PNB-0001').click();

  const correct = async () => {
    await press(page, 'Chức năng của Xám 1-2 (Yard)');
    await press(page, 'Cập nhật');
  };
  const quantity = page.getByLabel('Số lượng', { exact: true });
  await correct();
  await type(quantity, '61');
  await press(page, 'Cập nhật');
  await read(page, 'Cập nhật thành công!');
  await expect(page.getByText('Số lượng: 61')).toBeVisible();
  // A wrong quantity is saved although the response is lost; the user corrects it.
  await correct();
  await quantity.fill('610');
  backEnd.fault('PUT /zund/api/kho-bong/phieu-nhap/:id/cay-bong/:roll', { lost: 'reply', times: 1 });
  await press(page, 'Cập nhật');
  await read(page, 'Network Error');
  await quantity.fill('61');
  await press(page, 'Cập nhật');
  await read(page, 'Cập nhật thành công!');
  await expect(page.getByText('Số lượng: 61', { exact: true })).toBeVisible();
  await expect(page.getByText(/^Ngày sửa: /)).toBeVisible();

  const remove = async () => {
    await press(page, 'Chức năng của Xám 1-2 (Yard)');
    await press(page, 'Xoá');
    await press(page, 'OK');
  };
  const REMOVE = 'DELETE /zund/api/kho-bong/phieu-nhap/:id/cay-bong/:roll';
  backEnd.fault(REMOVE, { status: 500, message: 'Máy chủ bận', times: 1 });
  await remove();
  await read(page, 'Máy chủ bận');
  await expect(page.getByText('Xám 1-2 (Yard)')).toBeVisible();
  await remove();
  await read(page, 'Xoá thành công!');
  await expect(page.getByText('Xám 1-2 (Yard)')).toBeHidden();
});

test('marks scanned rolls that a colleague has issued, and removes those on the bill from the list', async ({
  page,
  otherPhone,
  camera,
  backEnd,
}) => {
  const openBill = async (phone: Page, maNS: string, id_XuatKho_ThanhPham: number) => {
    await signIn(phone, maNS);
    await openScreen(phone, 'ScanQRCodeExport', { id_XuatKho_ThanhPham, id_LoaiVatTu: 1 });
  };
  await openBill(otherPhone, people.manager, 3);
  camera.show('bong-4-1');
  // The colleague's request is in flight while the user scans the same roll: on a slow machine, a scanner that isn't
  // paused would read a label in view for long twice.
  const issued = hold(backEnd, ISSUE);
  await press(otherPhone, 'Xuất 1 cây');
  await openBill(page, people.storekeeper, 1);
  await expect(button(page, 'Xuất 1 cây')).toBeEnabled();
  camera.show();
  await issued();
  await read(otherPhone, 'Xuất thành công!');

  camera.show('bong-4-3');
  await press(page, 'Xuất 2 cây');
  await read(page, 'Cây bông không có trong kho');
  await expect(page.getByText('Đã xuất kho, vui lòng bỏ khỏi danh sách')).toBeVisible();
  await expect(button(page, 'Xuất 2 cây')).toBeDisabled();
  await press(page, /^Xóa .* 4-1/);

  // The rolls are issued but the response is lost: the phone finds out when it reloads the bill.
  backEnd.fault(ISSUE, { lost: 'reply', times: 1 });
  await press(page, 'Xuất 1 cây');
  await read(page, 'Network Error');
  await expect(page.getByText('1 cây đã có trên phiếu')).toBeVisible();
  await expect(button(page, 'Xuất 0 cây')).toBeDisabled();
});

test('keeps the chosen day of a hidden tab while another screen is open', async ({ page }) => {
  await signIn(page, people.storekeeper);
  await openScreen(page, 'CottonListContainer');
  await press(page, /^Ngày: /);
  await page.getByRole('dialog').locator('[aria-selected=false]:not([aria-disabled=true])').first().click();
  const day = await button(page, /^Ngày: /).getAttribute('aria-label');
  await tab(page, 'Đã nhập kho').click();
  await openScreen(page, 'HomeCottonRoom');
  await back(page);
  await tab(page, 'Chờ nhập kho').click();
  await expect(button(page, day!)).toBeVisible();
});
