/*
 * Covers the separate screen for ideas: writing, changing, grading, commenting, registering,
 * deleting, and exchanging points for gifts. openIdeas has to come first in each test, as a dialog
 * stands before the screen. One user acts and a second one answers on another phone, and the first
 * phone is then used again without a reload, partly to see how it deals with an outdated view.
 * Faults check that input is kept and that balances add up.
 */
import type { Page } from '@playwright/test';

import { addPhotos, back, button, expect, hold, people, press, read, row, signIn, tab, test } from '../app';

/**
 * Matches the notice that appears when the screen is opened. It is used both to read the notice
 * and to tell when it has gone.
 */
const moved = /Hiện tại chức năng này đã được khóa lại/;

async function openIdeas(page: Page) {
  await press(page, 'Ý tưởng');
  await read(page, moved);
  // The closing dialog catches taps until it is gone.
  await expect(page.getByText(moved)).toHaveCount(0);
}

test('an idea is written with pictures, changed, graded, talked about and taken up by others', async ({
  page: worker,
  otherPhone: other,
  backEnd,
}) => {
  await signIn(worker, people.worker);
  await openIdeas(worker);
  await press(worker, 'Thêm ý tưởng');
  await press(worker, 'Lưu');
  await expect(worker.getByText('Vui lòng nhập tiêu đề')).toBeVisible();
  // The title is typed in mixed case, but lists and headings show it in capitals, so rows are
  // looked up in capitals below.
  await worker.getByLabel('Tiêu đề').fill('Đèn báo hết chỉ');
  await worker.getByLabel('Nội dung').fill('Đèn sáng khi suốt chỉ gần hết.');
  await addPhotos(worker);
  // Puts a photo in the second field as well. Each field counts its own photos, which is why two
  // buttons called "Ảnh 1" are expected later.
  await addPhotos(worker, { field: 1 });
  // The request is lost. The worker corrects the text and confirms sending again.
  backEnd.fault('POST /zund/api/ideas', { lost: 'request', times: 1 });
  await press(worker, 'Lưu');
  await press(worker, 'OK');
  await worker.getByLabel('Nội dung').fill('Đèn sáng khi suốt chỉ sắp hết.');
  await press(worker, 'Lưu');
  await press(worker, 'Gửi thêm');
  await read(worker, 'Đã gửi ý tưởng');
  // The first request was lost on its way, so sending again leaves a single idea.
  await expect(row(worker, 'ĐÈN BÁO HẾT CHỈ')).toHaveCount(1);

  // Saved photos stay unless the user removes them.
  await row(worker, 'ĐÈN BÁO HẾT CHỈ').click();
  await press(worker, 'Sửa ý tưởng');
  await press(worker, 'Sửa');
  await expect(button(worker, 'Ảnh 1')).toHaveCount(2);
  // Removes the photo of the first field, so the section with the pictures from before the idea is
  // gone after saving.
  await button(worker, 'Xóa ảnh 1').first().click();
  await worker.getByLabel('Tiêu đề').fill('Đèn báo hết chỉ suốt');
  // Saving works even if the server has lost the photo.
  await worker.route(/office_files/, file => file.fulfill({ status: 404 }));
  await press(worker, 'Lưu');
  await read(worker, 'Đã sửa ý tưởng');
  await worker.unroute(/office_files/);
  await expect(worker.getByRole('heading', { name: 'ĐÈN BÁO HẾT CHỈ SUỐT' })).toBeVisible();
  await expect(button(worker, 'Ảnh 1')).toHaveCount(1);
  await expect(row(worker, 'Hình ảnh trước khi có ý tưởng')).toHaveCount(0);
  // The author has no field for comments yet. It is used further down, after a colleague has
  // written one.
  await expect(worker.getByPlaceholder('Viết bình luận')).toHaveCount(0);

  await signIn(other, people.manager);
  await openIdeas(other);
  await other.getByRole('radio', { name: 'Chờ duyệt' }).click();
  await row(other, 'ĐÈN BÁO HẾT CHỈ SUỐT').click();
  await press(other, 'Chấm điểm');
  await other.getByRole('radio', { name: '4 sao' }).click();
  await press(other, /^Loại ý tưởng/);
  // Choosing this type requires a name for it, so the first attempt to save is refused until the
  // name is filled in.
  await other.getByRole('radio', { name: 'KHÁC' }).click();
  await other.getByLabel('Nhận xét').fill('Làm thử ở chuyền 5 trước');
  await press(other, 'Lưu');
  await expect(other.getByText('Vui lòng chọn loại ý tưởng')).toBeVisible();
  await other.getByPlaceholder('Nhập tên loại khác').fill('Thiết bị');
  // The input is kept if the request is rejected.
  backEnd.fault('POST /zund/api/ideas/rate', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(other, 'Lưu');
  await read(other, 'Máy chủ bận');
  await expect(other.getByLabel('Nhận xét')).toHaveValue('Làm thử ở chuyền 5 trước');
  // The input is also kept if the sheet was closed before the request failed.
  const answer = hold(backEnd, 'POST /zund/api/ideas/rate', { status: 500, message: 'Máy chủ bận' });
  await press(other, 'Lưu');
  await press(other, 'Đóng');
  await answer();
  await read(other, 'Máy chủ bận');
  await press(other, 'Chấm điểm');
  await expect(other.getByLabel('Nhận xét')).toHaveValue('Làm thử ở chuyền 5 trước');
  await press(other, 'Lưu');
  await read(other, 'Đã chấm điểm ý tưởng');
  // Four stars give 80 points.
  await expect(other.getByText('Điểm: 80 điểm')).toBeVisible();
  // The grade on the screen is the user's own, so no warning about a colleague's grade appears.
  await press(other, 'Chấm điểm');
  await other.getByRole('radio', { name: '4 sao' }).click();
  await press(other, /^Loại ý tưởng/);
  await other.getByRole('radio', { name: 'KHÁC' }).click();
  await other.getByPlaceholder('Nhập tên loại khác').fill('Thiết bị');
  await other.getByLabel('Nhận xét').fill('Đã chạy tốt');
  await press(other, 'Lưu');
  await read(other, 'Đã chấm điểm ý tưởng');
  await other.getByPlaceholder('Viết bình luận').fill('Cần bao nhiêu đèn?');
  await press(other, 'Gửi');
  await expect(other.getByText('Cần bao nhiêu đèn?', { exact: true })).toBeVisible();

  await press(other, 'Đăng ký sử dụng');
  await read(other, 'Đã đăng ký sử dụng ý tưởng');
  // For somebody already registered, the same button offers to cancel. Answering no keeps the
  // registration, which is confirmed further down.
  await press(other, 'Đăng ký sử dụng');
  await expect(other.getByText(/Bạn có muốn hủy đăng ký không/)).toBeVisible();
  await press(other, 'Không');
  await back(other);
  await tab(other, 'Đăng ký').click();
  await other.getByRole('radio', { name: 'Đăng ký của tôi' }).click();
  await press(other, 'Xác nhận');
  await expect(other.getByText('Đã xác nhận')).toBeVisible();

  // A graded idea can't be changed any more, but its author can answer comments.
  await press(worker, 'Sửa ý tưởng');
  await press(worker, 'Sửa');
  await read(worker, 'Ý tưởng đã được chấm điểm nên không thể sửa');
  await expect(button(worker, 'Sửa ý tưởng')).toHaveCount(0);
  // Opens the idea anew from the list, so that the colleague's comment is there to be answered.
  await back(worker);
  await row(worker, 'ĐÈN BÁO HẾT CHỈ SUỐT').click();
  await press(worker, 'Reply');
  await worker.getByPlaceholder('Viết bình luận').fill('Một đèn mỗi máy ạ');
  await press(worker, 'Gửi');
  await expect(worker.getByText('Một đèn mỗi máy ạ', { exact: true })).toBeVisible();
  await press(worker, 'Chi tiết');
  // The total is above the 80 points of the grade, as it is read after the colleague's
  // registration was confirmed.
  await expect(worker.getByLabel('Tổng điểm: 90')).toBeVisible();
  await expect(worker.getByText('1. Trần Thu Hà - QEL000001')).toBeVisible();
});

test('an idea that nobody has graded can be deleted, and one that is being written asks before it is left', async ({
  page,
}) => {
  await signIn(page, people.worker);
  await openIdeas(page);
  await press(page, 'Thêm ý tưởng');
  await page.getByLabel('Tiêu đề').fill('Ghế xoay');
  await back(page);
  // Chooses to go on writing. The title has to be still there, as only the content is filled in
  // before saving.
  await press(page, 'Nhập tiếp');
  await page.getByLabel('Nội dung').fill('Ghế xoay cho chuyền may.');
  await press(page, 'Lưu');
  await read(page, 'Đã gửi ý tưởng');
  await row(page, 'GHẾ XOAY').click();
  await press(page, 'Xóa ý tưởng');
  await press(page, 'Xóa');
  await read(page, 'Đã xóa ý tưởng "Ghế xoay"');
  // Waits for another idea first, because the check below would also pass on a list that is still
  // empty.
  await expect(row(page, 'TẬN DỤNG VẢI ĐẦU KHÚC').first()).toBeVisible();
  await expect(row(page, 'GHẾ XOAY')).toHaveCount(0);
});

test('points are exchanged for a gift, taken back, exchanged again and confirmed', async ({
  page: worker,
  otherPhone: accountant,
  backEnd,
}) => {
  await signIn(worker, people.worker);
  await openIdeas(worker);
  await tab(worker, 'Báo cáo').click();
  // A worker isn't offered the approval of gifts. The accountant uses that button further down.
  await expect(button(worker, 'Duyệt đổi quà')).toHaveCount(0);
  await press(worker, 'Điểm và đổi quà của tôi');
  const left = worker.getByLabel(/^Điểm còn lại: \d+$/);
  // Takes the number out of the label, so "Điểm còn lại: 150" gives 150.
  const points = async () => Number(/\d+/.exec((await left.getAttribute('aria-label'))!)![0]);
  await expect(left).toBeVisible();
  // The balance is read before anything is exchanged, and all later checks are relative to it.
  const before = await points();

  await press(worker, 'Đổi quà');
  const field = worker.getByLabel('Số điểm muốn đổi');
  await expect(field).toBeFocused();
  // One point below the minimum of 20 is refused by the form, and 9000 is refused because the
  // balance is too small. The field stays open, so a new amount can be typed each time.
  await field.fill('19');
  await press(worker, 'Xác nhận');
  await expect(worker.getByText('Vui lòng nhập từ 20 điểm trở lên')).toBeVisible();
  await field.fill('9000');
  await press(worker, 'Xác nhận');
  await read(worker, 'Bạn không còn đủ điểm để đổi quà');
  await field.fill('60');
  await press(worker, 'Xác nhận');
  await read(worker, 'Đã gửi yêu cầu đổi quà');
  // The balance is read repeatedly until it fits, as it may change only some time after the
  // message.
  await expect.poll(points).toBe(before - 60);
  await press(worker, 'Huỷ');
  await expect.poll(points).toBe(before);
  await expect(worker.getByText('60 điểm')).toHaveCount(0);
  // The user can send another amount before the first request has ended.
  const answer = backEnd.fault('POST /zund/api/ideas/gifts', { delay: 60_000, times: 1 });
  await press(worker, 'Đổi quà');
  await field.fill('20');
  await press(worker, 'Xác nhận');
  await button(worker, 'Đóng').last().click();
  await press(worker, 'Đổi quà');
  await field.fill('70');
  await press(worker, 'Xác nhận');
  await read(worker, 'Đã gửi yêu cầu đổi quà');
  answer();
  // Releasing the first request brings a second message of the same kind, so both have ended
  // before the balance is checked: 20 and 70 make 90.
  await read(worker, 'Đã gửi yêu cầu đổi quà');
  await expect.poll(points).toBe(before - 90);
  // The topmost request is the one for 20 points, which was held and so saved last. Taking it back
  // leaves 90 - 20 = 70 points spent.
  await button(worker, 'Huỷ').first().click();
  await expect.poll(points).toBe(before - 70);

  await signIn(accountant, people.accountant);
  await openIdeas(accountant);
  await tab(accountant, 'Báo cáo').click();
  await press(accountant, 'Duyệt đổi quà');
  await press(accountant, 'Bộ lọc');
  await accountant.getByLabel('Mã nhân sự').fill('QEL000405');
  await press(accountant, 'Áp dụng');
  await expect(row(accountant, 'QEL000405 - Võ Thị Mai')).toHaveCount(2);
  // A click goes to the middle of an element by default. This one goes near the upper left corner,
  // so that it opens the row and doesn't hit something inside it.
  await row(accountant, 'Yêu cầu đổi: 70 điểm').click({ position: { x: 20, y: 20 } });
  await expect(accountant.getByText('70 điểm', { exact: true })).toBeVisible();
  // The accountant looks at somebody else's points here, and can neither cancel a request nor
  // exchange points for that person.
  await expect(button(accountant, 'Huỷ')).toHaveCount(0);
  await expect(button(accountant, 'Đổi quà')).toHaveCount(0);
  await back(accountant);
  await press(accountant, 'Duyệt');
  // The button is gone once the request has been confirmed, so it can't be confirmed twice.
  await expect(button(accountant, 'Duyệt')).toHaveCount(0);

  // Leaves the page and opens it again, so that the worker sees the confirmed state. A confirmed
  // request can no longer be taken back.
  await back(worker);
  await press(worker, 'Điểm và đổi quà của tôi');
  await expect(worker.getByText('70 điểm', { exact: true })).toBeVisible();
  await expect(button(worker, 'Huỷ')).toHaveCount(0);
});
