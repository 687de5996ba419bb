import type { Page } from '@playwright/test';

import { button, expect, people, press, read, signIn, test } from '../app';

const score = (page: Page, name: string) => page.getByRole('textbox', { name: `Điểm: ${name}` });

test('saves the grades of a month after a failed attempt, and names values that aren’t possible', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, /Đánh giá cấp dưới/i);
  // The finishing team isn't listed, as its month is already paid.
  const asked = page.waitForRequest(/kpi\/manual\?.*edit=1/);
  await press(page, 'Đánh giá');
  await asked;
  await expect(score(page, 'Ngô Bích Thủy')).toBeVisible();
  await expect(score(page, 'Vũ Thị Oanh')).toHaveCount(0);
  await press(page, 'Lưu');
  await read(page, 'Dữ liệu không có thay đổi');

  await score(page, 'Ngô Bích Thủy').fill('95.5');
  await score(page, 'Nguyễn Hoàng Sơn').fill('140');
  await page
    .getByRole('radiogroup', { name: 'Điểm nhanh: Lý Thu Sương' })
    .getByRole('radio', { name: '130' })
    .click();
  backEnd.fault('POST /zund/api/kpi/manual', { status: 409, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Máy chủ bận');
  await expect(score(page, 'Ngô Bích Thủy')).toHaveValue('95.5');

  await press(page, /^Tháng/);
  await press(page, 'Năm trước');
  await press(page, /^Tháng 6 năm/);
  await press(page, 'Nhập tiếp');
  await press(page, 'Lưu');
  await read(page, /Nguyễn Hoàng Sơn \(140\)$/);
  await expect(score(page, 'Lý Thu Sương')).toHaveValue('130');
  const left = score(page, 'Nguyễn Hoàng Sơn');
  await left.click();
  for (const key of ['End', 'Backspace', 'Backspace', 'Backspace', '1', '2', '0']) await left.press(key);
  await press(page, 'Lưu');
  await expect(button(page, 'Đánh giá')).toBeVisible();
  for (const stored of ['95.5', '130', '120'])
    await expect(page.getByText(stored, { exact: true })).toBeVisible();

  // One grade is corrected key by key. Another is emptied: it isn't sent, and keeps its saved value.
  await press(page, 'Đánh giá');
  await score(page, 'Lý Thu Sương').fill('');
  const corrected = score(page, 'Ngô Bích Thủy');
  await corrected.click();
  for (const key of ['End', ...Array<string>(4).fill('Backspace'), '8', '8']) await corrected.press(key);
  await expect(corrected).toHaveValue('88');
  await press(page, 'Lưu');
  await expect(button(page, 'Đánh giá')).toBeVisible();
  for (const stored of ['88', '130', '120'])
    await expect(page.getByText(stored, { exact: true })).toBeVisible();
});
