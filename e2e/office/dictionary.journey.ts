import { type Page } from '@playwright/test';

import { button, expect, people, press, read, signIn, tab, test } from '../app';

async function search(page: Page, text: string) {
  const field = page.getByRole('textbox', { name: 'Tìm kiếm' });
  await field.fill(text);
  await field.press('Enter');
}

test('a term is added, and found again', async ({ page, backEnd }) => {
  await signIn(page, people.technician);
  await tab(page, 'Từ điển').click();
  await expect(page.getByText('Armhole')).toBeVisible();
  await press(page, 'Thêm từ');
  const sheet = page.getByRole('dialog', { name: 'Thêm từ' });
  const save = sheet.getByRole('button', { name: 'Lưu' });
  await sheet.getByLabel('Từ tiếng Anh').fill('Dart');
  await save.click();
  await expect(sheet.getByText('Lỗi: Chưa nhập nghĩa tiếng Việt')).toBeVisible();
  await sheet.getByLabel('Nghĩa tiếng Việt').fill('Ben, chiết ly');
  await sheet.getByRole('button', { name: /Ngành/ }).click();
  await page.getByRole('dialog').last().getByText('May', { exact: true }).click();

  // The input is kept if the back end rejects it.
  backEnd.fault('POST /zund/api/dictionary', { status: 409, message: 'Máy chủ bận', times: 1 });
  await save.click();
  await read(page, 'Máy chủ bận');
  await save.click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Đã thêm "Dart"')).toBeVisible();

  backEnd.fault('GET /zund/api/dictionary', { status: 500, message: 'Máy chủ bận', times: 1 });
  await search(page, 'chiet ly');
  await read(page, 'Máy chủ bận');
  await search(page, 'chiet ly');
  await expect(page.getByText('Armhole')).toBeHidden();
  await expect(page.getByText('Ben, chiết ly')).toHaveCount(1);
});

test('a term is changed and deleted, and the others are counted @assumed', async ({ page, backEnd }) => {
  await signIn(page, people.technician);
  await tab(page, 'Từ điển').click();
  await press(page, 'Sửa hoặc xóa Armhole');
  await press(page, 'Sửa');
  await page.getByLabel('Nghĩa tiếng Việt').fill('Vòng tay');
  // The change is saved but the response is lost: the reloaded list shows it, and so the form knows.
  backEnd.fault('PUT /zund/api/dictionary/:id', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Network Error');
  await expect(button(page, 'Nhập mới')).toHaveCount(0);
  await press(page, 'Đóng');
  await expect(page.getByText('Vòng tay', { exact: true })).toHaveCount(1);

  await press(page, 'Sửa hoặc xóa Armhole');
  await press(page, 'Xóa');
  await page.getByRole('alert').getByRole('button', { name: 'Xóa' }).click();
  await expect(button(page, 'Sửa hoặc xóa Armhole')).toHaveCount(0);
  await press(page, 'Tổng số từ');
  await read(page, '33 từ');
});

test('lets users with only the right to add do so within one type, and delete nothing', async ({ page }) => {
  await signIn(page, people.inspector);
  await tab(page, 'Từ điển').click();
  await press(page, 'Sửa hoặc xóa Armhole');
  await expect(button(page, 'Sửa')).toBeVisible();
  await expect(button(page, 'Xóa')).toBeHidden();
  await press(page, 'Đóng');
  await page.getByRole('radio', { name: 'Cắt' }).click();
  await expect(page.getByText('Notch')).toBeVisible();
  await expect(button(page, 'Sửa hoặc xóa Notch')).toBeHidden();
});

test('keeps a colleague’s changes to a term unless the user decides to replace them @assumed', async ({
  page,
  otherPhone,
}) => {
  for (const [phone, person] of [
    [page, people.technician],
    [otherPhone, people.inspector],
  ] as const) {
    await signIn(phone, person);
    await tab(phone, 'Từ điển').click();
    await press(phone, 'Sửa hoặc xóa Armhole');
    await press(phone, 'Sửa');
  }
  await otherPhone.getByLabel('Nghĩa tiếng Việt').fill('Vòng nách tay');
  await press(otherPhone, 'Lưu');
  await expect(otherPhone.getByRole('dialog')).toHaveCount(0);
  await page.getByLabel('Từ tiếng Anh').fill('Armscye');
  await page.getByLabel('Nghĩa tiếng Việt').fill('Nách áo');
  await press(page, 'Lưu');
  await expect(page.getByRole('alert')).toContainText('Nghĩa tiếng Việt: Vòng nách tay');
  await press(page, 'Giữ bản của họ');
  await expect(page.getByText('Armscye')).toBeVisible();
  await expect(page.getByText('Vòng nách tay').first()).toBeVisible();
});

test('a term that is moved to another field of work leaves the list of its former one @assumed', async ({
  page,
}) => {
  await signIn(page, people.technician);
  await tab(page, 'Từ điển').click();
  await page.getByRole('radio', { name: 'Cắt' }).click();
  await press(page, 'Sửa hoặc xóa Notch');
  await press(page, 'Sửa');
  await press(page, /^Ngành/);
  await page.getByRole('dialog').last().getByText('Vải', { exact: true }).click();
  await press(page, 'Lưu');
  await expect(button(page, 'Sửa hoặc xóa Notch')).toHaveCount(0);
  await page.getByRole('radio', { name: 'Vải' }).click();
  await expect(button(page, 'Sửa hoặc xóa Notch')).toBeVisible();
});
