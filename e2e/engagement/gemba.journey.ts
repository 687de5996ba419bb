import type { Page } from '@playwright/test';

import {
  addPhotos,
  back,
  button,
  expect,
  hold,
  openScreen,
  people,
  press,
  row,
  signIn,
  signInToListen,
  tab,
  test,
} from '../app';

const picture = (page: Page, name: string) => button(page, name).locator('img');
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

test('a finding is handed to two people, who accept and mend it', async ({ page, otherPhone, backEnd }) => {
  await signInToListen(otherPhone, people.worker);
  await signIn(page, people.manager);
  await press(page, 'Gemba walk');
  await press(page, 'Gemba của quản lý');
  await press(page, 'Thêm');
  await press(page, 'Lưu');
  await expect(page.getByText('Bắt buộc')).toHaveCount(1);
  await page.getByLabel('Nội dung').fill('  Cầu dao chuyền 5 không có nắp  ');
  await addPhotos(page);
  await press(page, 'Chọn người xử lý');
  for (const name of [/Võ Thị Mai/, /Hà Trọng Nghĩa/]) {
    await page.getByPlaceholder('Người xử lý').fill(name.source);
    await page.getByRole('checkbox', { name }).click();
  }
  await press(page, 'OK');

  // The request is lost. Once the user confirms sending again, the current input is sent.
  backEnd.fault('POST /zund/api/gemba', { lost: 'request', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await addPhotos(page);
  await press(page, 'Lưu');
  await press(page, 'Gửi thêm');
  await expect(page.getByRole('heading', { name: 'Chi tiết gemba' })).toBeVisible();
  // The back end doesn't return the paths of the photos, but they are still shown.
  await expect(picture(page, 'Ảnh 2')).not.toHaveJSProperty('naturalWidth', 0);

  // One of the two people in charge is notified and adds a photo of the fix. The upload fails and is repeated.
  await press(otherPhone, /^Thông báo: Gemba walk/);
  await expect(tick(otherPhone, 'Nhận: Hà Trọng Nghĩa')).toBeDisabled();
  await press(otherPhone, 'Nhận xử lý');
  await expect(tick(otherPhone, 'Nhận: Võ Thị Mai')).toBeChecked();
  backEnd.fault('PUT /zund/api/gemba/:id/images', { status: 500, message: 'Máy chủ bận', times: 1 });
  await addPhotos(otherPhone, { field: 1 });
  await press(otherPhone, 'OK');
  await press(otherPhone, 'Gửi lại ảnh');
  await expect(button(otherPhone, 'Gửi lại ảnh')).toHaveCount(0);
  await expect(picture(otherPhone, 'Ảnh 1').last()).not.toHaveJSProperty('naturalWidth', 0);
  await press(otherPhone, 'Đã xử lý xong');
  await expect(tick(otherPhone, 'Xong: Võ Thị Mai')).toBeChecked();
  await expect(otherPhone.getByText('Chưa xử lý')).toBeVisible();

  // The author confirms for the other person, which completes the finding.
  await tick(page, 'Xong: Hà Trọng Nghĩa').click();
  await expect(tick(page, 'Nhận: Hà Trọng Nghĩa')).toBeChecked();
  await expect(page.getByText('Đã xử lý', { exact: true })).toBeVisible();
  await expect(button(page, 'Sửa')).toHaveCount(0);

  await back(page);
  await expect(row(page, /Cầu dao chuyền 5/)).toHaveCount(1);
  await tab(page, 'Của tôi').click();
  await row(page, /Cầu dao chuyền 5/).click();
  await expect(button(page, 'Ảnh 1')).toHaveCount(2);
  await expect(picture(page, 'Ảnh 2')).not.toHaveJSProperty('naturalWidth', 0);
});

test('restores both findings if neither was saved, though the user had left the first in flight', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Gemba walk');
  await press(page, 'Gemba của quản lý');
  const found = page.getByLabel('Nội dung');
  const answer = hold(backEnd, 'POST /zund/api/gemba', { lost: 'request' });
  await press(page, 'Thêm');
  await found.fill('Vòi nước hở');
  await press(page, 'Lưu');
  await back(page);
  await press(page, 'Thêm');
  await expect(found).toHaveValue('');
  await found.fill('Đèn hỏng');
  await answer();
  await press(page, 'OK');
  backEnd.fault('POST /zund/api/gemba', { lost: 'request', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  for (const text of ['Đèn hỏng', 'Vòi nước hở']) {
    await back(page);
    await press(page, 'Thêm');
    await expect(found).toHaveValue(text);
    await press(page, 'Lưu');
    await press(page, 'Gửi thêm');
    await expect(page.getByRole('heading', { name: 'Chi tiết gemba' })).toBeVisible();
  }
  await back(page);
  await press(page, 'Thêm');
  await expect(found).toHaveValue('');
});

test('starts the next finding empty and with today’s date after one that may have been saved yesterday', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Gemba walk');
  await press(page, 'Gemba của quản lý');
  await press(page, 'Thêm');
  const found = page.getByLabel('Nội dung');
  await found.fill('Vòi nước hở');
  backEnd.fault('POST /zund/api/gemba', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await back(page);
  const day = async () => (await button(page, /^Ngày kiểm tra: /).getAttribute('aria-label'))!;
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await press(page, 'Thêm');
  await expect(found).toHaveValue('Vòi nước hở');
  const yesterday = await day();
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(found).toHaveValue('');
  expect(await day()).not.toBe(yesterday);
});

test('shows how many findings the user has to fix, and keeps emptied dates empty', async ({ page }) => {
  await signIn(page, people.mechanic);
  await openScreen(page, 'GembaWalkTab');
  const mine = page.getByRole('tab', { name: /Của tôi/ });
  const waiting = Number(await mine.getByText(/^\d+$/).textContent());
  await mine.click();
  await tab(page, 'CHƯA XỬ LÝ').click();
  const rows = page.getByRole('button', { name: /Tổ trưởng|Quản đốc|Nhân viên|Giám đốc/ });
  await expect(rows).toHaveCount(waiting);
  await rows.first().click();
  await press(page, 'Sửa');
  for (const day of [/^Hạn xử lý/, /^Ngày kiểm tra/]) {
    await press(page, day);
    await press(page, 'Bỏ chọn');
  }
  await press(page, 'Lưu');
  await expect(page.getByText('Không có hạn')).toBeVisible();
  await expect(page.getByText('Ngày kiểm tra').locator('..')).toContainText('Chưa có');
  await press(page, 'Nhận xử lý');
  await press(page, 'Đã xử lý xong');
  await expect(button(page, 'Đã xử lý xong')).toHaveCount(0);
  await back(page);
  await expect(rows).toHaveCount(waiting - 1);
});

test('merges two people’s changes to a finding, and asks if both have changed the same field', async ({
  page,
  otherPhone,
}) => {
  const phones = [page, otherPhone];
  for (const [index, phone] of phones.entries()) {
    await signIn(phone, [people.manager, people.clerk][index]);
    await button(phone, 'Chấm công').waitFor();
    await openScreen(phone, 'GembaWalkEdit', { id: 1 });
    await phone.getByLabel('Nội dung').fill(['Dầu chảy ra sàn', 'Dầu chảy cạnh máy 12'][index]);
  }
  await page.getByLabel('Ghi chú').fill('Gọi cơ điện');
  await press(otherPhone, /^Hạn xử lý/);
  await press(otherPhone, 'Bỏ chọn');
  await press(otherPhone, 'Lưu');
  await expect(button(otherPhone, 'Lưu')).toHaveCount(0);
  await press(page, 'Lưu');
  await expect(page.getByText(/^Người khác vừa sửa.*\s.*Dầu chảy cạnh máy 12$/)).toBeVisible();
  await press(page, 'Giữ bản của họ');
  await expect(button(page, 'Lưu')).toHaveCount(0);
  await openScreen(page, 'GembaWalkDetail', { id: 1 });
  for (const text of ['Dầu chảy cạnh máy 12', 'Gọi cơ điện', 'Không có hạn'])
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  // The finding is still in the managers' list.
  await openScreen(page, 'GembaWalkTab', { loaiGemba: 1 });
  await expect(row(page, /Dầu chảy cạnh máy 12/)).toBeVisible();
});

test('loads all eight weeks if the user scrolls through them on a slow network', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  const asked: string[] = [];
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/gemba_list/gemba'))
      asked.push(`${searchParams.get('nam')} ${searchParams.get('tuan')}`);
  });
  const goOn = backEnd.fault('GET /zund/api/gemba', { delay: 60_000 });
  await press(page, 'Gemba walk');
  await press(page, 'Gemba của quản lý');
  const weeks = page.getByText(/^TUẦN \d+ /);
  await expect(weeks).toHaveCount(1);
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 900);
    expect(asked.length).toBeGreaterThanOrEqual(8);
  }).toPass();
  goOn();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Each week was requested only once.
  expect(new Set(asked).size).toBe(asked.length);

  // Returning from a finding only reloads the weeks in view.
  const reached = new Set(asked.splice(0));
  // Ignores weeks that weren't loaded before: they may follow if there is room for them.
  const again = () => asked.filter(week => reached.has(week)).length;
  await row(page, /Đèn chuyền may|chảy dầu/)
    .last()
    .click();
  await back(page);
  await expect.poll(again).toBeGreaterThan(0);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(again()).toBeLessThan(reached.size);

  // Closing the search field keeps the search, and the screen says so.
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder(/^Tên nhân viên/).fill('den chuyen');
  await page.keyboard.press('Enter');
  await press(page, 'Huỷ');
  await expect(page.getByText('Đang tìm: den chuyen')).toBeVisible();
  await expect(row(page, /Đèn chuyền may/).first()).toBeVisible();
  await expect(row(page, /chảy dầu/)).toHaveCount(0);

  // The user leaves before the finding is saved: it still appears in the list, and weeks without matches are
  // hidden.
  await press(page, 'Thêm');
  await page.getByLabel('Nội dung').fill('Vòi nước bồn rửa bị hở');
  const store = backEnd.fault('POST /zund/api/gemba', { delay: 60_000 });
  await press(page, 'Lưu');
  await expect(button(page, 'Lưu')).toBeDisabled();
  await back(page);
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder(/^Tên nhân viên/).fill('voi nuoc');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Không tìm thấy gemba nào')).toBeVisible();
  store();
  await expect(row(page, /Vòi nước/)).toBeVisible();
  await expect(weeks).toHaveCount(1);
});

test('the figures of a report lead to the findings they count', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'GembaWalkTab', { loaiGemba: 1 });
  await tab(page, 'Báo cáo').click();
  await press(page, /^Tuần: /);
  await page.getByText('Cả năm').click();
  await page.getByRole('radio', { name: 'Chi nhánh' }).click();
  const open = button(page, /^Xưởng may Bình Minh, Chưa xử lý: /);
  const [, count] = /: (\d+)$/.exec((await open.getAttribute('aria-label'))!)!;
  await open.click();
  await expect(page.getByText(/Tất cả · Năm/)).toBeVisible();
  await expect(row(page, /^Xưởng Bình Minh/)).toHaveCount(Number(count));
  await back(page);

  await page.getByRole('radio', { name: 'Người xử lý' }).click();
  // He has fixed a finding today. Early in the year there may be no other one.
  await button(page, /^Phan Hữu Tài, Họ tên/).click();
  await expect(page.getByRole('heading', { name: /^Phan Hữu Tài - Xưởng may Bình Minh/ })).toBeVisible();
  await tab(page, 'ĐÃ XỬ LÝ').click();
  await row(page, /Quản đốc/)
    .filter({ hasText: /\d\d\/\d\d \d\d:\d\d/ })
    .first()
    .click();
  await expect(tick(page, 'Xong: Phan Hữu Tài')).toBeChecked();
});
