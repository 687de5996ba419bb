import { button, expect, openGallery, press, read, tapTwice, test } from '../app';
import { judge } from '../criteria';

test('accepts quantities with a comma, and also sends those that a filter hides', async ({ page }) => {
  await openGallery(page, 'GallerySheets');
  const sent = page.getByTestId('sent');
  const quantity = (roll: string) => page.getByRole('textbox', { name: `Số lượng xuất ${roll}` });
  const type = async (roll: string, text: string) => {
    await quantity(roll).click();
    // The field selects its content shortly after the tap.
    await page.evaluate(() => new Promise(done => setTimeout(done)));
    await page.keyboard.type(text);
  };
  await type('R-101', '48,6a');
  await expect(quantity('R-101')).toHaveValue('48,6');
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

test('a button of a document opens something, or says that nothing can be sent', async ({ page }) => {
  await openGallery(page, 'GallerySheets');
  await press(page, 'Sửa phiếu');
  await expect(page.getByTestId('bill')).toHaveText('PX-0021, đã sửa 1 lần');
  await press(page, 'Ký phiếu');
  await read(page, 'Hành động không được xác định');
});

test('saves a check as a draft, confirms it as saved, and starts the second check automatically', async ({
  page,
}) => {
  await openGallery(page, 'GalleryCheck');
  const stored = (steps: string) => expect(page.getByText(`Đã lưu: ${steps}`, { exact: true })).toBeVisible();
  await expect(button(page, 'Lưu nháp')).toBeDisabled();
  const verdict = page
    .getByRole('radiogroup', { name: 'Mép vải thẳng' })
    .getByRole('radio', { name: 'Đạt', exact: true });
  await tapTwice(page, verdict);
  await expect(verdict).toBeChecked();
  await press(page, 'Lưu nháp');
  await expect(page.getByRole('dialog').getByText('Chiều cao lớp vải phải > 0')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Bạn phải kiểm hết các tiêu chí')).toHaveCount(1);

  await page.getByLabel('Chiều cao lớp vải').fill('12,5');
  await judge(page, 'Không lẫn khổ', 'Không đạt');
  await press(page, 'Hạn khắc phục: 04/05/2026');
  await press(page, '20 tháng 5 2026');
  await page.getByLabel('Điểm: Không lẫn khổ').fill('11');
  await expect(page.getByText('Điểm tối đa là 10')).toBeVisible();
  await page.getByLabel('Điểm: Không lẫn khổ').fill('4');
  // This result isn't part of the draft, so it stays unsaved.
  await judge(page, 'Kết quả chung lần 2', 'Đạt');
  await press(page, 'Lưu nháp');
  await stored('nháp: 2');
  await expect(button(page, 'Lưu nháp')).toBeDisabled();
  await press(page, 'Xác nhận');
  await press(page, 'Đồng ý');
  await stored('nháp: 2, xác nhận: 2');
  await press(page, 'Xác nhận lần 2');
  await stored('nháp: 2, xác nhận: 2, lần 2: 1');
  await expect(page.getByLabel('Chiều cao lớp vải')).toHaveValue('12.5');
  await press(page, 'Hạn khắc phục: 20/05/2026');
  await press(page, 'Bỏ chọn');
  await press(page, 'Lưu nháp');
  await stored('nháp: 2, xác nhận: 2, lần 2: 1, nháp: 2');
  await expect(button(page, 'Hạn khắc phục: Chưa chọn')).toBeVisible();
});
