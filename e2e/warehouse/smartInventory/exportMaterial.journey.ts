import { back, openScreen, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

test.beforeEach(async ({ page }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Lệnh cấp nguyên liệu']) await press(page, name);
  await row(page, 'LC-0001').click();
  await expect(page.getByText('Nordhaven Apparel')).toBeVisible();
});

test('rejects a roll of a material that isn’t on the order, and issues the next one', async ({
  page,
  camera,
  backEnd,
}) => {
  await press(page, 'Quét mã cây vải');
  camera.show('CV000221');
  await expect(page.getByText('Nguyên liệu không hợp lệ!')).toBeVisible();
  await press(page, 'Xuất kho');
  await read(page, 'NPL cây cuộn không có trong lệnh cấp');
  camera.show('CV000300');
  await expect(page.getByText('Color: C100')).toBeVisible();
  backEnd.fault('POST /zund/api/smart-inventory/lenh-cap-nguyen-lieu/:id', { lost: 'request', times: 1 });
  await press(page, 'Xuất kho');
  await read(page, 'Network Error');
  // The unconfirmed request was for this order. In another order the same roll isn't marked.
  const doubt = page.getByText('có thể đã lưu rồi');
  await press(page, 'Close');
  await openScreen(page, 'ExportScanQRCode', { id_LenhCapNguyenLieu: 2 });
  await expect(page.getByText('Color: C100')).toBeVisible();
  await expect(doubt).toBeHidden();
  camera.show();
  await press(page, 'Close');
  await back(page);
  // Waits until the label that was scanned before counts as gone, as the scanner would otherwise ignore it.
  await page.waitForTimeout(2500);
  camera.show('CV000300');
  await expect(doubt).toBeVisible();
  await press(page, 'Xuất kho');
  await press(page, 'Gửi thêm');
  await expect(page.getByText('Đã xuất 1 cây vải')).toBeVisible();
});

test('suggested rolls are chosen and added as a whole', async ({ page }) => {
  await row(page, 'Vải chính').first().click();
  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Chọn' }).click();
  await row(page, 'R00494').click();
  await row(page, 'R00493').click();
  await expect(page.getByText('229.75', { exact: true })).toBeVisible();
  await press(page, 'Thêm vào lệnh cấp');
  await expect(page.getByText('Đã xuất 2 cây vải')).toBeVisible();
  await expect(row(page, /Vải chính.*Thực xuất: 229.75/s)).toBeVisible();
});
