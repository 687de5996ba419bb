/*
 * Drives the overtime request screens in a browser, first from an empty form to the third
 * signature, then through lost requests, lost replies, a crash and a delayed save. The tests sign
 * in, open the "Làm thêm giờ" list and act on what a user would see, while faults set on the back
 * end decide which calls fail or wait. Listeners on the page's requests show what was really sent,
 * which the screen alone can't prove. The steps of a test build on one another, so a step moved or
 * dropped changes what the later ones find.
 */
import type { Page } from '@playwright/test';

import { button, crash, expect, openApprovals, people, press, read, row, signIn, swipe, test } from '../app';

/**
 * The field is passed with the value it shows now, as in "Phòng ban: Chuyền may 2", so a caller
 * has to know the current choice. The exact match keeps an entry from also matching a longer one
 * that contains its name.
 */
async function choose(page: Page, field: string, entry: string) {
  await press(page, field);
  await page.getByRole('radio', { name: entry, exact: true }).click();
}

/**
 * Leaves the dialog open and unsaved, so that the caller can still change the hours or check them
 * before pressing "Lưu" there. It expects a dialog in which no department has been chosen yet.
 */
async function addDepartment(page: Page, name: string, people: string, reason: string) {
  await press(page, 'Thêm phòng ban');
  await choose(page, 'Phòng ban: Chưa chọn', name);
  await page.getByLabel('Số người').fill(people);
  await page.getByRole('textbox', { name: 'Lý do' }).fill(reason);
}

test('a request for two departments is written, submitted and signed on three levels', async ({
  page,
  otherPhone: accountant,
}) => {
  const created: string[] = [];
  // Listening starts before the sign-in, so that no creation can slip by uncounted.
  page.on('request', sent => {
    if (sent.method() === 'POST' && sent.url().endsWith('/overtime')) created.push(sent.url());
  });
  await signIn(page, people.manager);
  await openApprovals(page, 'Làm thêm giờ');
  await press(page, 'Đề nghị làm thêm giờ');
  await press(page, 'Lưu');
  // Alerts without text are left out. A locator is evaluated anew at each use, so the same one can
  // later show that the messages are gone.
  const faults = page.getByRole('alert').filter({ hasText: /./ });
  // An array demands exactly these messages in this order, so an additional message would fail the
  // test too.
  await expect(faults).toHaveText([
    'Chưa chọn đơn vị xin làm thêm',
    'Không đc để trống',
    'Chọn ít nhất 1 phòng ban',
  ]);

  await choose(page, 'Đơn vị: Chưa chọn', 'Xưởng may Sông Hậu');
  await page.getByLabel('Thành phần trực').fill('An (trực điện)');
  await addDepartment(page, 'Tổ cắt', '12', 'Cắt bù lô vải về trễ');
  await press(page, 'Kết thúc: 19:00');
  // The start is never touched, so the hours become 17:00 - 20:30, as the list must show later.
  await page.getByRole('radio', { name: '20 giờ' }).click();
  await page.getByRole('radio', { name: '30 phút' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).click();
  // A new department starts with the same hours as the previous one.
  await addDepartment(page, 'Tổ hoàn thành', '8', 'Đóng gói cùng ngày');
  await expect(button(page, 'Kết thúc: 20:30')).toBeVisible();
  // A second click must not add the department twice. If it did, the list would count 12 + 8 + 8 =
  // 28 people instead of 20.
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).dblclick();
  await expect(faults).toHaveCount(0);
  // The same for the whole request: two quick clicks may lead to a single POST, which the count
  // below checks after the success message has been read.
  await button(page, 'Lưu').dblclick();
  await read(page, 'Đã tạo đề nghị làm thêm giờ');
  expect(created).toHaveLength(1);

  // The row is found by the reasons of both departments, joined in the order in which they were
  // added. The locator serves again after the submission and after the last signature.
  const request = row(page, 'Cắt bù lô vải về trễ, Đóng gói cùng ngày');
  await expect(request).toContainText('17:00 - 20:30');
  await expect(request).toContainText('Số người: 20');
  await expect(request).toContainText('Đang lập');
  await request.click();
  await press(page, 'Trình duyệt');
  await expect(page.getByText('Đã trình duyệt đề nghị làm thêm giờ')).toBeVisible();
  await expect(request).toContainText('Chờ duyệt');

  await signIn(accountant, people.accountant);
  await openApprovals(accountant, 'Làm thêm giờ');
  // The accountant can sign requests but isn't offered to write one.
  await expect(button(accountant, 'Đề nghị làm thêm giờ')).toHaveCount(0);
  await row(accountant, 'Cắt bù lô vải về trễ').click();
  // The label and its value share a parent element, so one step up from the label gives a text
  // that contains the value.
  const unit = accountant.getByText('Đơn vị', { exact: true }).locator('..');
  await expect(unit).toContainText('Xưởng may Sông Hậu');
  const state = accountant.getByText('Trạng thái', { exact: true }).locator('..');
  // Waiting for the state after each signature makes sure that the screen has moved on before the
  // next level is pressed.
  for (const level of ['Duyệt 1', 'Duyệt 2']) {
    await press(accountant, level);
    await read(accountant, 'Đã duyệt đề nghị');
    await expect(state).toContainText(level);
  }
  // The button for the third level is there for the accountant, but the signature is refused. That
  // leaves this level for the manager below.
  await press(accountant, 'Duyệt 3');
  await read(accountant, 'Bạn không có quyền duyệt ở cấp này');

  await request.click();
  await press(page, 'Duyệt 3');
  await read(page, 'Đã duyệt đề nghị');
  await press(page, 'Quay lại');
  // The signed request is looked up under the tab of the level that was signed last.
  await page.getByRole('tab', { name: 'Duyệt 3' }).click();
  await expect(request).toContainText('Đã duyệt');
});

test('keeps a department if replacing it with another fails halfway', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Làm thêm giờ');
  await row(page, 'Đang lập').first().click();
  await row(page, 'Chuyền may 2').click();
  await choose(page, 'Phòng ban: Chuyền may 2', 'Tổ cắt');

  // The new department is stored before the old one is deleted. With just the deletion failing,
  // both must be listed afterwards: a duplicate can be removed by hand, while a lost department
  // would have to be typed in again.
  const mend = backEnd.fault('DELETE /zund/api/overtime/:id/departments/:phongBanID', { lost: 'request' });
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).click();
  await read(page, 'Network Error');
  await expect(row(page, 'Tổ cắt')).toBeVisible();
  await expect(row(page, 'Chuyền may 2')).toBeVisible();
  // Ends the fault, so that the removals below can succeed.
  mend();

  // A department can be removed with a swipe or in its dialog.
  await swipe(page, row(page, 'Chuyền may 2'), 60);
  // The short swipe before and this long one together may open one dialog, the question. A click
  // on the row opens the department's own dialog, so a swipe that also counted as a click would
  // show up in the count below.
  await swipe(page, row(page, 'Chuyền may 2'), 170);
  await expect(page.getByText('Xác nhận xoá phòng ban không làm thêm giờ?')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'Xoá');
  await expect(row(page, 'Chuyền may 2')).toHaveCount(0);
  await row(page, 'Tổ cắt').click();
  await press(page, 'Xoá phòng ban');
  await press(page, 'Xoá');
  await expect(row(page, 'Tổ cắt')).toHaveCount(0);
  // The remaining department shows that the list is still filled, and that the two removals took
  // nothing else with them.
  await expect(row(page, 'Chuyền may 3')).toBeVisible();
  // The screen was reloaded after the failure, so it doesn't offer a retry.
  await expect(button(page, 'Thử lại')).toHaveCount(0);
});

test('saves changed departments with a request that was moved to another day, even after a crash', async ({
  page,
}) => {
  // Collects changes to the request itself as well as to its departments, because both addresses
  // contain "/overtime/".
  const sent: { address: string; body: any }[] = [];
  page.on('request', request => {
    const address = request.url();
    if (request.method() === 'PUT' && address.includes('/overtime/'))
      sent.push({ address, body: request.postDataJSON() });
  });
  await signIn(page, people.manager);
  await openApprovals(page, 'Làm thêm giờ');
  await row(page, 'Đang lập').first().click();

  const day = button(page, /^Ngày áp dụng/);
  // Takes the last two numbers of the label: one that ends in 10/12/2025 gives month 12 and year
  // 2025. The next line turns December into month 1 of the following year, here 2026.
  const [, month, year] = /(\d+)\/(\d+)$/.exec((await day.getAttribute('aria-label'))!)!.map(Number);
  const [nextMonth, itsYear] = month === 12 ? [1, year + 1] : [month + 1, year];
  await day.click();
  await press(page, 'Tháng sau');
  // The calendar names the month without a leading zero, unlike the date that is sent. The 15th
  // exists in each month, so the test doesn't depend on the day it runs.
  await press(page, `15 tháng ${nextMonth} ${itsYear}`);
  await row(page, 'Chuyền may 2').click();
  await page.getByLabel('Số người').fill('41');
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).click();
  // The new number is on the screen but hasn't been sent: as long as the move to another day is
  // unsaved, the department waits with it.
  await expect(row(page, 'Chuyền may 2')).toContainText('41');

  // The string holds a backslash before the quote, which is how the number 41 reads in JSON that
  // was itself stored as a string inside other JSON.
  await crash(page, 'soNguoi\\":41');
  await openApprovals(page, 'Làm thêm giờ');
  await row(page, 'Đang lập').first().click();
  await row(page, 'Chuyền may 2').click();
  await page.getByLabel('Số người').fill('40');
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).click();
  await expect(row(page, 'Chuyền may 2')).toContainText('40');
  // Neither saving a department twice nor the crash in between has sent a change so far.
  expect(sent).toEqual([]);

  await press(page, 'Lưu');
  await expect(page.getByText('Đã cập nhật đề nghị làm thêm giờ')).toBeVisible();
  const moved = `15/${String(nextMonth).padStart(2, '0')}/${itsYear}`;
  // One PUT carries the new day together with the departments. Their times have to move along, for
  // example to 15/01/2026 17:00, or they would still lie on the old day.
  expect(sent).toHaveLength(1);
  expect(sent[0].body).toMatchObject({ ngayApDung: moved });
  expect(sent[0].body.departments[0]).toMatchObject({ soNguoi: 40, thoiGianBatDau: `${moved} 17:00` });

  // From now on departments are saved one by one again.
  await row(page, 'Chuyền may 2').click();
  await page.getByLabel('Số người').fill('42');
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu' }).click();
  await expect(page.getByText('Đã cập nhật phòng ban')).toBeVisible();
  // The second change goes to the department's own address, so nothing is held back any more once
  // the request is saved.
  expect(sent[1].address).toContain('/departments/');
});

test('signs only the level that the user saw, even if the response is lost or a colleague has signed', async ({
  page,
  otherPhone,
  backEnd,
}) => {
  for (const [phone, person] of [
    [page, people.accountant],
    [otherPhone, people.manager],
  ] as const) {
    await signIn(phone, person);
    await openApprovals(phone, 'Làm thêm giờ');
    await row(phone, 'Chờ duyệt').first().click();
    // Both phones must show the first level before anyone signs. Otherwise the second phone might
    // load the newer state and the conflict would never arise.
    await expect(button(phone, 'Duyệt 1')).toBeEnabled();
  }
  // Here the signature is stored and just the answer gets lost. With one use the fault is spent
  // before the other phone signs.
  backEnd.fault('PUT /zund/api/overtime/:id/accept', { lost: 'reply', times: 1 });
  await press(page, 'Duyệt 1');
  await read(page, 'Network Error');
  await expect(button(page, 'Duyệt 2')).toBeEnabled();
  // Despite the error the screen has to offer the next level, since a repeated press on the first
  // one would be about a signature that already exists.
  await expect(button(page, 'Duyệt 1')).toHaveCount(0);

  // This phone still shows level 1. Its press must not be taken as a signature for level 2, so the
  // user gets a message and the current state instead.
  await press(otherPhone, 'Duyệt 1');
  await read(otherPhone, 'Người khác vừa cập nhật mục này');
  await expect(button(otherPhone, 'Duyệt 2')).toBeEnabled();
});

test('loads units and departments again when they are needed after a failure', async ({ page, backEnd }) => {
  backEnd.fault('GET /zund/api/overtime/branches', { lost: 'request', times: 1 });
  // The first answer would take a minute. Closing the dialog and opening it again has to ask anew,
  // and as the delay applies once, the second answer comes at once.
  backEnd.fault('GET /zund/api/overtime/departments', { delay: 60_000, times: 1 });
  await signIn(page, people.manager);
  await openApprovals(page, 'Làm thêm giờ');
  await read(page, 'Network Error');
  await press(page, 'Đề nghị làm thêm giờ');
  // Succeeds only if the units, whose first request was lost, were loaded again for the form.
  await choose(page, 'Đơn vị: Chưa chọn', 'Xưởng may Sông Hậu');

  await press(page, 'Thêm phòng ban');
  await press(page, 'Đóng');
  await press(page, 'Thêm phòng ban');
  await choose(page, 'Phòng ban: Chưa chọn', 'Tổ cắt');
});

test('lists a submitted request as saved, even if the user went back before the response', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Làm thêm giờ');
  // The first match is looked up at each use, so the test relies on the request keeping its place
  // in the list while its state changes.
  const request = row(page, /^Xưởng may Đồng Xanh/).first();
  await expect(request).toContainText('Đang lập');
  await request.click();
  const store = backEnd.fault('PUT /zund/api/overtime/:id/status', { delay: 30_000 });
  // Waiting is set up before the press, so the request can't be missed. Going back before it has
  // left would test something else.
  const sent = page.waitForRequest('**/status');
  await press(page, 'Trình duyệt');
  await sent;
  await press(page, 'Quay lại');
  // While the answer is outstanding, the list must not claim that the request was submitted. Once
  // the delay is released, the row has to change without being opened again.
  await expect(request).toContainText('Đang lập');
  store();
  await expect(page.getByText('Đã trình duyệt đề nghị làm thêm giờ')).toBeVisible();
  await expect(request).toContainText('Chờ duyệt');
});
