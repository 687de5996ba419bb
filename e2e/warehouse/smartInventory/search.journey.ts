import { back, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

test('a scanned code opens what it belongs to, and back leads to the menu', async ({
  page,
  camera,
  backEnd,
}) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Quét mã QR']) await press(page, name);
  const menuRow = row(page, 'Cập nhật vị trí');

  // An unknown code only shows a message, and the scanner stays open. If the look-up fails, the label is
  // scanned again as long as it stays in view.
  camera.show('khong-co');
  await expect(page.getByText('Mã này không có trong kho nguyên liệu')).toBeVisible();
  backEnd.fault('GET /zund/api/smart-inventory/scan-qr-code', {
    status: 500,
    message: 'Máy chủ bận',
    times: 1,
  });
  camera.show('VT-1-A4');
  await read(page, 'Máy chủ bận');
  await expect(page.getByText('Vị trí A4')).toBeVisible();
  await back(page);
  await expect(menuRow).toBeVisible();

  // Three rolls share one label.
  await press(page, 'Quét mã QR');
  camera.show('CV002398');
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('Chọn thẻ kho cuộn')).toBeVisible();
  await expect(sheet.getByRole('button', { name: /R0/ })).toHaveCount(3);
  await sheet.getByRole('button', { name: 'R02400' }).click();
  await expect(page.getByText('Thẻ kho cuộn', { exact: true })).toBeVisible();
  await expect(page.getByText('R02400')).toBeVisible();
  await back(page);
  await expect(menuRow).toBeVisible();
});

test('starts an empty list after the user has discarded scanned rolls', async ({ page, camera }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Cập nhật vị trí', 'Quét mã cây vải']) await press(page, name);
  camera.show('CV000002');
  await expect(page.getByText('Đã thêm cây R00002')).toBeVisible();
  await back(page);
  await back(page);
  await press(page, 'Bỏ');
  await press(page, 'Cập nhật vị trí');
  await expect(page.getByText('Quét mã cây vải để thêm vào danh sách')).toBeVisible();
});

test('binds a roll to a new label, but not to one that belongs to another roll', async ({ page, camera }) => {
  camera.show('CV000002');
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Quét mã QR']) await press(page, name);
  await expect(page.getByText('R00002')).toBeVisible();

  camera.show('CV000003');
  await press(page, 'Đổi mã QR');
  await expect(page.getByText('Dán mã "CV000003" cho cây vải R00002?')).toBeVisible();
  await press(page, 'Dán mã');
  await read(page, 'Mã QR đã được sử dụng');

  camera.show('MOI-1');
  await press(page, 'Đổi mã QR');
  await expect(page.getByText('Dán mã "MOI-1" cho cây vải R00002?')).toBeVisible();
  await press(page, 'Dán mã');
  await read(page, 'Thành công');
  await expect(page.getByText('MOI-1', { exact: true })).toBeVisible();
});
