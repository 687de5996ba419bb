/*
 * Tests the fields and sheets with which users choose something: a single entry, several people, a
 * photo source, a period, and the header's search field. Each test starts on a freshly opened
 * gallery screen that prints what it received, so the tests can compare the result of a choice
 * with the taps that led to it.
 */
import type { Page } from '@playwright/test';

import { expect, openGallery, press, test } from '../app';

test.beforeEach(async ({ page }) => {
  await openGallery(page, 'GalleryPickers');
});

/**
 * A sheet comes after the screen below it in the page, so the last match is the one on top if a
 * name occurs twice.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

test('a field changes by its list; choosing the same again keeps it, and a button takes it back', async ({
  page,
}) => {
  const choose = async (name: string) => {
    await button(page, /^Kho:/).click();
    await page.getByRole('radio', { name }).click();
    // The sheet must have closed by itself before the field is read, as a single choice needs no
    // confirmation.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(button(page, /^Kho:/)).toHaveAccessibleName(`Kho: ${name}`);
  };
  await choose('Kho phụ liệu');
  // The same entry again must not count as a change, so the counter stays at 1 until another store
  // is chosen.
  await choose('Kho phụ liệu');
  await expect(page.getByText('Số lần đổi: 1')).toBeVisible();
  await choose('Kho vải');
  await expect(page.getByText('Số lần đổi: 2')).toBeVisible();

  const member = button(page, /^Nhân sự:/);
  const first = page.getByRole('dialog').getByRole('radio').first();
  await member.click();
  // With nothing chosen there is nothing to take back, so the button is absent.
  await expect(button(page, 'Bỏ chọn')).toHaveCount(0);
  await first.click();
  // Tapping the chosen person a second time must not clear the field. Only 'Bỏ chọn' does that.
  await member.click();
  await first.click();
  await expect(member).not.toHaveAccessibleName('Nhân sự: Chưa chọn');
  await member.click();
  await press(page, 'Bỏ chọn');
  await expect(member).toHaveAccessibleName('Nhân sự: Chưa chọn');
});

test('a list is searched without tones, by keyboard alone', async ({ page }) => {
  const field = button(page, 'Chọn kho xuất');
  const search = page.getByRole('textbox', { name: 'Chọn kho xuất' });
  const rows = page.getByRole('dialog').getByRole('radio');
  await field.focus();
  await page.keyboard.press('Enter');
  await expect(search).toBeFocused();
  // The leading space and the missing tones are intended: ' kho vai' has to find 'Kho vải'.
  await page.keyboard.type(' kho vai');
  await expect(rows).toHaveCount(1);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(field).toHaveAccessibleName('Chọn kho xuất: Kho vải');

  // No new `focus` call is needed here, so closing the sheet must have returned the focus to the
  // field. The old search text must be gone as well, with all three rows back.
  await page.keyboard.press('Enter');
  await expect(search).toHaveValue('');
  await expect(rows).toHaveCount(3);
  await page.keyboard.press('Escape');
  await expect(rows).toHaveCount(0);
});

test('lets several people be chosen from different lists before OK is pressed', async ({ page }) => {
  await button(page, 'Chọn người họp').click();
  const person = (name: string) => page.getByRole('checkbox', { name });
  await person('Nguyễn Văn An 1').click();
  await person('Nguyễn Văn An 2').click();
  await person('Nguyễn Văn An 1').click();
  await expect(person('Nguyễn Văn An 1')).not.toBeChecked();
  await button(page, 'Đơn vị: Tổ may').click();
  await page.getByRole('radio', { name: 'Tổ cắt' }).click();
  await person('Nguyễn Văn An 3 - Tổ cắt').click();
  await button(page, 'OK').click();
  // One of the first two people was deselected and a third came from another unit: 2 - 1 + 1 = 2.
  // Switching the unit must not lose the earlier choice.
  await expect(page.getByText('Người họp: 2')).toBeVisible();
});

test('returns a photo to the row that it was requested for', async ({ page }) => {
  await button(page, 'Ảnh cho dòng 2').click();
  await page.getByRole('radio', { name: 'Chụp ảnh' }).click();
  // The row must be remembered while the sheet asks for the source of the photo.
  await expect(page.getByText('camera cho dòng 2')).toBeVisible();
});

test('chooses a period with two taps, even across months', async ({ page }) => {
  await button(page, 'Chọn thời gian').click();
  const sheet = page.getByRole('dialog');
  const tap = (name: string) => sheet.getByRole('button', { name, exact: true }).click();
  await expect(sheet.getByText('Tháng 5, 2026')).toBeVisible();
  await tap('20 tháng 5 2026');
  // This day lies before the first tap, so it becomes the new start and doesn't end the period.
  // The old period stays in place until a valid end follows.
  await tap('4 tháng 5 2026');
  await expect(sheet.getByText('2026-05-28 -> 2026-06-09')).toBeVisible();
  await tap('Tháng sau');
  await tap('Tháng sau');
  await expect(sheet.getByText('Tháng 7, 2026')).toBeVisible();
  // Completes the period that began on 4 May, two months further back.
  await tap('1 tháng 7 2026');
  await expect(sheet.getByText('2026-05-04 -> 2026-07-01')).toBeVisible();
  await tap('2 tháng 7 2026');
  // The same day tapped twice gives a period of one day.
  await tap('2 tháng 7 2026');
  await expect(sheet.getByText('2026-07-02 -> 2026-07-02')).toBeVisible();
});

test('the header unfolds its search field and folds it again', async ({ page }) => {
  // Shows what the header reported. Changes are appended, while a search or a cancellation starts
  // the text anew.
  const heard = page.getByTestId('heard');
  const field = page.getByPlaceholder('Tìm kiếm theo mã hàng');
  const unfold = () => page.getByRole('button', { name: 'Tìm kiếm' }).first().click();
  const title = page.getByRole('heading', { name: 'Danh sách phiếu' });

  await unfold();
  await expect(field).toBeFocused();
  await page.keyboard.type('ab');
  await expect(heard).toHaveText('Chưa có gì | đổi "a" | đổi "ab"');
  await page.keyboard.press('Enter');
  // Enter reports the search first and then the text once more as a change.
  await expect(heard).toHaveText('tìm "ab" | đổi "ab"');
  await expect(field).toHaveValue('ab');
  await button(page, 'Xóa từ khóa').click();
  await expect(heard).toHaveText('bỏ | đổi ""');
  await expect(field).toBeFocused();
  // With the field empty, a tap elsewhere folds it and the title returns.
  await heard.click();
  await expect(title).toBeVisible();

  await unfold();
  await page.keyboard.type('c');
  await button(page, 'Huỷ').click();
  // Cancelling must also report an empty text, or the list would stay filtered by 'c'.
  await expect(heard).toHaveText('bỏ | đổi ""');
  await expect(title).toBeVisible();
});
