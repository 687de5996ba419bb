/*
 * Checks the personal record: adding, changing and deleting relatives, adding a former employer,
 * and opening two records while responses are late. The first and last tests reach the record
 * through the user's own tab, the second opens records directly by number. The form for a relative
 * is reopened several times in one test, and each step depends on what the previous attempt left
 * in it.
 */
import type { Page } from '@playwright/test';

import { back, button, expect, openScreen, people, press, read, signIn, tab, test } from '../app';

/**
 * Opens a record by its number without going through the menus, so that a test can change from one
 * person to another while requests are pending.
 */
const openRecord = (page: Page, maNSID: number) => openScreen(page, 'HrmDetail', { data: { maNSID } });

test('adds a relative only after the back end has accepted them, and keeps the input until then', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await tab(page, 'Tôi').click();
  await press(page, 'Xem chi tiết thông tin của Hà');
  await press(page, 'Thêm nhân thân');
  const name = page.getByLabel('Họ tên');
  await name.fill('Nguyễn Thị Sáu');
  // No relation has been chosen yet, so the form asks for it and stays open with the name already
  // typed.
  await press(page, 'Lưu');
  await expect(page.getByText('Chưa chọn quan hệ')).toBeVisible();
  await page.getByText('Quan hệ:').click();
  await page.getByRole('radio', { name: 'Chị' }).click();
  await page.getByRole('radio', { name: 'Nữ' }).click();
  await page.getByLabel('Ngày sinh').pressSequentially('5/3/1990');
  await page.getByLabel('Địa chỉ').fill('Vĩnh Long');

  // The record already has somebody of this name, so the back end refuses. Only the name is
  // changed afterwards, which relies on the other fields being kept.
  await press(page, 'Lưu');
  await expect(page.getByText('THÊM KHÔNG THÀNH CÔNG')).toBeVisible();
  await expect(page.getByText('Nguyễn Thị Sáu đã có trong hồ sơ')).toBeVisible();
  await name.fill('Trần Thu Trúc');
  backEnd.fault('POST /zund/api/hrm/relatives', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Network Error');
  // The form keeps the date as it was typed, while the record later shows it as 05/03/1990.
  await expect(page.getByLabel('Ngày sinh')).toHaveValue('5/3/1990');
  // The relative was saved although the response was lost. Saving again with another name would add a second
  // one, so the user checks the record first.
  await name.fill('Trần Thu Cúc');
  await press(page, 'Lưu');
  // Declines to send again. The first attempt is then found in the record and corrected there, so
  // no second relative is added.
  await press(page, 'Xem lại');
  await back(page);
  await press(page, 'Sửa Trần Thu Trúc');
  await name.fill('Trần Thu Cúc');
  await press(page, 'Lưu');
  await expect(page.getByText('CẬP NHẬT NHÂN THÂN THÀNH CÔNG')).toBeVisible();
  // The pattern matches both the old and the new name, so a count of one rules out a duplicate
  // under either.
  await expect(page.getByText(/^Trần Thu (Tr|C)úc/)).toHaveCount(1);
  await expect(page.getByText('05/03/1990')).toBeVisible();
  // The form still has the input of the last attempt, and can be cleared.
  await press(page, 'Thêm nhân thân');
  await expect(name).toHaveValue('Trần Thu Cúc');
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(name).toHaveValue('');
  // A colleague stays linked if a letter is typed by mistake and deleted.
  const linked = (to: string) => button(page, `Là nhân sự của công ty: ${to}`);
  // The button's name ends in "Không" while no colleague is linked, and in the colleague's name
  // afterwards.
  await linked('Không').click();
  await page.getByPlaceholder('Tìm theo mã nhân sự').fill('QEL000413');
  await page.keyboard.press('Enter');
  await page.getByRole('radio', { name: /QEL000413/ }).click();
  await press(page, 'Chọn');
  // Puts the cursor at the end, so that the letter is added behind the name and Backspace removes
  // exactly that letter. In between, the name differs from the colleague's and the link is gone.
  await name.press('End');
  await name.press('a');
  await expect(linked('Không')).toBeVisible();
  await name.press('Backspace');
  await expect(linked('Lý Thu Sương')).toBeVisible();
  await back(page);
  // Gives up the input that is still in the form, so the steps below start from the record alone.
  await press(page, 'Bỏ');

  await press(page, 'Sửa Trần Thu Cúc');
  await page.getByLabel('Địa chỉ').fill('Cần Thơ');
  await press(page, 'Lưu');
  await expect(page.getByText('CẬP NHẬT NHÂN THÂN THÀNH CÔNG')).toBeVisible();
  await expect(page.getByText('Cần Thơ')).toBeVisible();
  await press(page, 'Xóa Trần Thu Cúc');
  await press(page, 'OK');
  await expect(page.getByText('Trần Thu Cúc')).toBeHidden();
});

test('never shows one person’s record under another’s name, however late responses arrive', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  // Waits until the sign-in form is gone, because the record is opened directly and not by a tap
  // on the next screen.
  await expect(page.getByPlaceholder('Mật khẩu')).toBeHidden();
  await openRecord(page, 1);
  const answerChange = backEnd.fault('DELETE /zund/api/hrm/relatives/:id', { delay: 60_000 });
  await press(page, 'Xóa Nguyễn Thị Sáu');
  await press(page, 'OK');
  // Two responses are now outstanding: the deletion in record 1 and the reading of record 405.
  // They are released in that order below.
  const answerRead = backEnd.fault('GET /zund/api/hrm/profile', { delay: 60_000 });
  await openRecord(page, 405);
  await expect(page.getByText('Trần Gia Hân')).toBeHidden();
  answerChange();
  await expect(page.getByText('XOÁ NHÂN THÂN THÀNH CÔNG')).toBeVisible();
  // The deletion belongs to the record that was left. Its late response may show a message, but
  // must not bring that record's people to the one now open.
  await expect(page.getByText('Trần Gia Hân')).toBeHidden();
  answerRead();
  await expect(page.getByText('Võ Gia Hân')).toBeVisible();
  await back(page);
});

test('a former employer shows as it was entered', async ({ page }) => {
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await tab(page, 'Tôi').click();
  await press(page, 'Xem chi tiết thông tin của Hà');
  await press(page, 'Thêm công ty cũ');
  await page.getByLabel('Tên công ty').fill('May Cái Răng');
  await page.getByLabel('Từ ngày').fill('01/03/2010');
  await page.getByLabel('Đến ngày').fill('01/03/2012');
  await press(page, 'Lưu');
  await expect(page.getByText('THÊM CÔNG TY CŨ THÀNH CÔNG')).toBeVisible();
  await press(page, 'Sửa May Cái Răng');
  // Asks for the role as well as the name, so that only a text field can match.
  await page.getByRole('textbox', { name: 'Công việc' }).fill('Thợ may');
  await press(page, 'Lưu');
  await expect(page.getByText('Thợ may')).toBeVisible();
});
