import { expect, openGallery, press, read, test } from '../app';

test.beforeEach(async ({ page }) => {
  await openGallery(page, 'GallerySheets');
});

test('quantities are typed with a comma, and those hidden by a filter go along', async ({ page }) => {
  const sent = page.getByTestId('sent');
  const quantity = (roll: string) => page.getByRole('textbox', { name: `Số lượng xuất ${roll}` });
  const type = async (roll: string, text: string) => {
    await quantity(roll).click();
    // What stands there is selected a moment after the tap.
    await page.evaluate(() => new Promise(done => setTimeout(done)));
    await page.keyboard.type(text);
  };
  await type('R-101', '48,6a');
  await expect(quantity('R-101')).toHaveValue('48.6');
  await expect(page.getByText('Tối đa: 48.5')).toBeVisible();
  await press(page, 'Chỉ màu đen');
  await quantity('R-103').fill('7');
  await press(page, 'Xuất kho');
  await expect(sent).toHaveText('Nhập quá số lượng thực tế');

  await press(page, 'Tất cả màu');
  await type('R-101', '12,5');
  await press(page, 'Xuất kho');
  await expect(sent).toHaveText('R-101: 12.5, R-103: 7');
});

test('a failed criterion unfolds, and its changes wait until they are taken', async ({ page }) => {
  const first = page.getByRole('radiogroup').first();
  await first.getByRole('radio', { name: 'Không đạt' }).click();
  await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Bẩn cổ áo');
  await press(page, 'Lưu kết quả');
  await expect(page.getByText('Chưa lưu: 1')).toBeVisible();
  await press(page, 'Lưu kết quả');
  await expect(page.getByText('Chưa lưu: 0')).toBeVisible();
  await first.getByRole('radio', { name: 'Đạt', exact: true }).click();
  await press(page, 'Bỏ thay đổi');
  await expect(first.getByRole('radio', { name: 'Không đạt' })).toBeChecked();
});

test('a button of a document opens something, or says that nothing can be sent', async ({ page }) => {
  await press(page, 'Sửa phiếu');
  await expect(page.getByTestId('bill')).toHaveText('PX-0021, đã sửa 1 lần');
  await press(page, 'Ký phiếu');
  await read(page, 'Hành động không được xác định');
});
