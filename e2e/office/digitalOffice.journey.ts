import type { Page } from '@playwright/test';

import { back, button, expect, people, press, read, row, signIn, signInToListen, tab, test } from '../app';

async function forward(page: Page, note: string) {
  await press(page, 'Chuyển tiếp');
  await row(page, /^Bộ phận nhận/).click();
  await page.getByRole('radio', { name: 'Phòng Kế toán' }).first().click();
  await expect(row(page, /^Bộ phận nhận.*Phòng Kế toán · /)).toBeVisible();
  await row(page, /^Nhân viên xử lý/).click();
  await page.getByRole('radio', { name: /^Ngô Bích Thủy/ }).click();
  await page.getByPlaceholder('Nhập nội dung ghi chú').fill(note);
  await button(page, 'Chuyển tiếp').last().click();
}

test('forwards an incoming document with a note, and lets the recipient decide on it', async ({
  page,
  otherPhone,
  backEnd,
}) => {
  await signInToListen(otherPhone, people.accountant);
  await signIn(page, people.manager);
  await tab(page, 'Văn bản').click();
  await press(page, 'Chờ duyệt, 14');
  const paper = row(page, /VB ĐẾN: Thư mời họp/);
  await paper.first().click();

  await forward(page, 'Chuẩn bị số liệu công nợ');
  // The digital office's token has expired: the app renews it and repeats the request.
  backEnd.fault('POST /vps/api/xuly/:id', { status: 401, times: 1 });
  await press(page, 'Đồng ý');

  await expect(page.getByText('Đã chuyển tiếp văn bản')).toBeVisible();
  await expect(row(page, /VB ĐI/).first()).toBeVisible();
  await expect(paper).toHaveCount(0);
  await tab(page, 'Đã duyệt').click();
  await expect(paper.first()).toBeVisible();
  await back(page);
  await expect(button(page, 'Chờ duyệt, 13')).toBeVisible();

  // The recipient has never opened the digital office before.
  await press(otherPhone, /^Thông báo: /);
  await expect(otherPhone.getByText('Họ tên: Ngô Bích Thủy')).toBeVisible();
  await press(otherPhone, 'Xử lý văn bản');
  await press(otherPhone, 'Duyệt');
  await press(otherPhone, 'Đồng ý');
  await expect(otherPhone.getByText('Đã xử lý văn bản')).toBeVisible();
  await expect(button(otherPhone, 'Xử lý văn bản')).toBeHidden();
});

test('asks before a document is forwarded with a deadline that passed while the form was open', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await tab(page, 'Văn bản').click();
  await press(page, 'Chờ duyệt, 14');
  await row(page, /VB ĐẾN: Thư mời họp/)
    .first()
    .click();
  await forward(page, 'Chuẩn bị số liệu công nợ');
  await press(page, 'Hủy');
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await button(page, 'Chuyển tiếp').last().click();
  await expect(page.getByText(/đã qua. Vẫn lưu/)).toBeVisible();
});

test('retries the sign-in to the digital office, and shows a decision whose response was lost as made', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  for (const route of ['GET /vps/api/tracuu', 'GET /vps/api/filter/SoLuongVanBanChoDuyet'])
    backEnd.fault(route, { status: 500, times: 1 });
  await tab(page, 'Văn bản').click();
  await read(page, 'Lỗi thử nghiệm');
  await press(page, 'Thử lại');
  await press(page, 'Chờ duyệt, 14');
  await row(page, /^VB/).first().click();
  // The response says that nothing was saved: the reason stays.
  const accept = backEnd.fault('POST /vps/api/xuly/:id', { page: '{"result":0,"status":"Chưa xử lý được"}' });
  const reason = page.getByPlaceholder(/^Nhập nội dung/);
  await press(page, 'Không duyệt');
  await reason.fill('Thiếu số liệu');
  await press(page, 'Thực hiện');
  await expect(page.getByText('Chưa xử lý được')).toBeVisible();
  accept();
  await press(page, 'Không duyệt');
  await expect(reason).toHaveValue('Thiếu số liệu');
  await press(page, 'Đóng');
  backEnd.fault('POST /vps/api/xuly/:id', { lost: 'reply' });
  await forward(page, 'Gấp');
  await press(page, 'Đồng ý');
  await read(page, 'Network Error');
  await expect(button(page, 'Duyệt')).toBeHidden();
  // Nothing is unsaved, so going back doesn't ask.
  await back(page);
  await expect(tab(page, 'Đã duyệt')).toBeVisible();
});
