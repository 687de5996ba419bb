/*
 * Journeys for updating a citizen-ID card, with everything the phone would see simulated.
 * `camera.show` supplies the content of a QR code, and `showText` tells the back end which text to
 * recognize in later photos, so the picture files themselves don't have to show a card. The app
 * compares both sources, so each journey must set them before the step that reads them. The last
 * journey enters the number by hand instead, in the staff network.
 */
import type { Page } from '@playwright/test';

import { anyPhoto, back, button, openScreen, pickFiles, press, read, row } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

/** Sets the text that the phone recognizes in the next photos of a card. */
const showText = (page: Page, text: string) => page.request.put('/outside/photo-text', { data: { text } });

/**
 * The text to be recognized must have been set with `showText` before. "Xong" confirms the
 * cropping step that follows the choice of a file.
 */
async function photograph(page: Page, side: string) {
  await pickFiles(page, anyPhoto, row(page, `Thêm ảnh mặt ${side}`), 'Chọn từ thư viện');
  await press(page, 'Xong');
}

test('a new citizen-ID card is scanned, photographed, checked and found in the history', async ({
  page,
  camera,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Cập nhật CCCD');
  await expect(page.getByText(/^Mỗi cá nhân có thể tự cập nhật/)).toBeVisible();
  await press(page, 'Quét QR');
  const broken = { name: '1.png', mimeType: 'image/png', buffer: Buffer.from('') };
  await pickFiles(page, broken, 'Chọn ảnh', 'Tiếp tục');
  await read(page, 'Không lấy được ảnh, hãy thử lại!');
  // The unreadable picture must not end the scan: the camera can still be opened from the same
  // screen.
  await press(page, 'Mở camera');
  // The fields are separated by bars. The second, 079190000001, is the old number that the history
  // shows at the end, and 10021990 is a birth date, 10 February 1990.
  camera.show('079190555001|079190000001|Trần Thu Hà|10021990|Nữ|12 Lê Lợi, Vĩnh Long|05062021');
  await expect(page.getByText('12 Lê Lợi, Vĩnh Long')).toBeVisible();

  // The last digit differs from the scanned number, 2 instead of 1, so the photo is refused and
  // the front has to be added again.
  await showText(page, 'CĂN CƯỚC CÔNG DÂN\n079190555002');
  await photograph(page, 'trước');
  await read(page, 'SỐ CCCD VỪA SCAN KHÔNG KHỚP VỚI SỐ TRONG ẢNH');
  await showText(page, 'CĂN CƯỚC CÔNG DÂN\n079190555001');
  // The photo is in landscape format until the user rotates it.
  await pickFiles(
    page,
    'app/assets/images/app_logo.png',
    row(page, 'Thêm ảnh mặt trước'),
    'Chọn từ thư viện',
  );
  const frame = page.getByLabel('Khung cắt ảnh');
  const isUpright = () => frame.evaluate(({ clientWidth, clientHeight }) => clientHeight > clientWidth);
  // Checked before the rotation as well, so that the upright frame afterwards can only come from
  // pressing "Xoay". Polling allows for the time the layout takes.
  await expect.poll(isUpright).toBe(false);
  await press(page, 'Xoay');
  await expect.poll(isUpright).toBe(true);
  await press(page, 'Xong');
  await expect(row(page, 'Xem ảnh mặt trước')).toBeVisible();
  await press(page, 'Cập nhật');
  // With only the front added, the message must name just the side that is missing.
  await read(page, 'Thiếu ảnh mặt sau');
  // On the back the number is part of a longer run of characters, and still has to be recognized
  // as the scanned 079190555001.
  await showText(page, 'Left index\nIDVNM079190555001');
  await photograph(page, 'sau');
  await press(page, 'Cập nhật');
  await expect(page.getByText('Đã cập nhật số CCCD')).toBeVisible();

  await back(page);
  await press(page, 'Lịch sử cập nhật');
  await row(page, /Trần Thu Hà.*079190555001/).click();
  // The label and its value are separate elements, so the check goes up to the parent that holds
  // both.
  await expect(page.getByText('Số CMT cũ').locator('..')).toContainText('079190000001');
});

test('the photos of a past update can be looked at @assumed', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'UpdateCCCD_Report');
  // Matches names that start with 1, which would include a row 10, hence `first`.
  await row(page, /^1/).first().click();
  await row(page, 'Xem ảnh mặt sau').click();
  await expect(page.getByRole('dialog', { name: 'Xem ảnh, video' })).toBeVisible();
});

test('finds the card of a person who isn’t in the records by the code typed for it', async ({
  page,
  camera,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Cập nhật CCCD');
  await press(page, 'Quét QR');
  camera.show('079190555009|1|Người Lạ|10021990|Nam|34 Lê Lợi, Vĩnh Long|05062021');
  await read(page, /^Không tìm thấy thông tin trong hệ thống/);
  // The code of `people.worker` in small letters, which must be accepted too. `last` picks the
  // field of the prompt, as the label may also occur on the screen behind it.
  await page.getByLabel('Mã nhân sự').last().fill('qel000405');
  await press(page, 'TIẾP TỤC');
  await expect(page.getByText('34 Lê Lợi, Vĩnh Long')).toBeVisible();

  // Without a personnel code the card counts as the user's own, if the user says so.
  camera.show('079190555008|1|Trần Thị Thu Hà|10021990|Nữ|56 Lê Lợi, Vĩnh Long|05062021');
  // The camera already shows the next card at this point; otherwise the new scan could read the
  // former one again.
  await press(page, 'Quét lại');
  await read(page, /^Không tìm thấy thông tin trong hệ thống/);
  // The code typed for the previous card must be gone, or this card would be assigned to that
  // person.
  await expect(page.getByLabel('Mã nhân sự').last()).toHaveValue('');
  await press(page, 'TIẾP TỤC');
  await expect(page.getByText(/Thẻ này ghi tên Trần Thị Thu Hà, sinh ngày 10\/02\/1990/)).toBeVisible();
  await press(page, 'Thẻ của tôi');
  await expect(page.getByText('56 Lê Lợi, Vĩnh Long')).toBeVisible();
  await expect(button(page, 'TIẾP TỤC')).toBeHidden();
});

test('asks users without a phone number for it in the staff network', async ({ page }) => {
  await signIn(page, people.accountant);
  await openScreen(page, 'Hrm');
  const number = page.getByPlaceholder(/^Nhập số thẻ căn cước/);
  // The hyphen and the blank are dropped, which leaves the twelve digits 079190555001.
  await number.fill('0791-9055 5001');
  await expect(number).toHaveValue('079190555001');
  await press(page, 'Lưu');
  await read(page, 'Thiếu ảnh mặt trước, ảnh mặt sau');
  for (const side of ['trước', 'sau']) {
    // Here one button leads straight to the file picker and no cropping follows, so `photograph`
    // can't be used.
    await pickFiles(page, anyPhoto, `Ảnh mặt ${side}: Chọn từ thư viện`);
    await expect(row(page, `Xem ảnh mặt ${side}`)).toBeVisible();
  }
  await press(page, 'Lưu');
  await expect(number).toBeHidden();
  const told = page.getByText('Bạn đã cập nhật CCCD thành công');
  await told.click();
  // A tap dismisses the message. It counts as gone once it is outside the visible area, even if
  // the element still exists.
  await expect(told).not.toBeInViewport();
});
