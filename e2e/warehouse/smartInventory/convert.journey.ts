import { back, button, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

test('whole rolls of the right material go over to another item', async ({ page, camera }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Xuất chuyển mã']) await press(page, name);
  await row(page, 'PCM-0001').click();
  await press(page, 'Quét QR Code');
  await page.getByRole('radio', { name: 'Vải phối' }).click();
  camera.show('VT-1-A1');
  await read(page, 'QR Code không hợp lệ hoặc chưa được tạo phiếu nhập kho');

  camera.show('CV002332');
  await expect(page.getByText('Nguyên liệu không hợp lệ!')).toBeVisible();
  await press(page, 'Xuất kho');
  await read(page, 'Nguyên liệu xuất không hợp lệ!');
  camera.show('CV002286');
  await press(page, 'Close');
  await expect(page.getByLabel('Số lượng xuất cây R02286')).toHaveValue('132.5');
  await press(page, 'Xuất kho');
  await expect(page.getByText('Đã xuất 1 cây vải')).toBeVisible();
  await back(page);
  await expect(button(page, 'Xóa cây R02286')).toBeVisible();
});
