import type { Page } from '@playwright/test';

import {
  addPhotos,
  back,
  button,
  expect,
  hold,
  people,
  press,
  read,
  row,
  signIn,
  signOut,
  test,
} from '../app';
import { figure, judge } from '../criteria';

const openChecks = async (page: Page, kind: string) => {
  await press(page, /Kỹ thuật - Công nghệ/i);
  await press(page, kind);
};
const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
/** Chooses an item that two teams sew. */
async function pickItem(page: Page) {
  await press(page, /^Mã hàng/);
  await pick(page, 'AK-2207');
}
/** Finds the checks of a branch in the month that is listed first. */
const branch = (page: Page, name: string) => row(page, new RegExp(`^Xưởng ${name}`)).first();

/** Opens the check that waits for its approval. */
async function openFinished(page: Page) {
  await openChecks(page, 'Kiểm tra thao tác');
  await branch(page, 'Bình Minh').click();
  await row(page, 'C Chuyền may 5').click();
}

test('lists a new check whose response was lost, with its photo and the worker’s name', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await openChecks(page, 'Kiểm tra thao tác');
  const before = Number(/\d+/.exec((await branch(page, 'Bình Minh').textContent())!));
  await press(page, 'Tạo lần kiểm tra');
  await press(page, 'Kiểm tra');
  await read(page, 'Bạn chưa chọn chi nhánh');
  await pick(page, 'Xưởng Bình Minh');
  await pick(page, 'chuyền may 5');
  await pickItem(page);
  // Another team sews other items, so the item has to be chosen again.
  await pick(page, 'chuyền may 1');
  await press(page, 'Kiểm tra');
  await read(page, 'Bạn chưa chọn mã hàng');
  await pick(page, 'chuyền may 5');
  await pickItem(page);
  await press(page, 'Kiểm tra');
  // The day is shown, as an unfinished check from an earlier day opens with that one.
  await expect(page.getByText(/^AK-2207 · \d\d\/\d\d\/\d{4}$/)).toBeVisible();
  await judge(page, 'Máy móc lắp đặt đủ', 'Đạt');
  await press(page, 'So mép trước khi may');
  await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Lệch mép 3 mm');
  await press(page, 'Lưu');
  const refusal = page.getByText('Chưa chọn kết quả: So mép trước khi may');
  await expect(refusal).toHaveCount(2);
  await press(page, 'OK');
  await expect(refusal).toHaveCount(1);
  // The criterion is collapsed with a note in it. Choosing "failed" expands it.
  await press(page, 'So mép trước khi may');
  await judge(page, 'So mép trước khi may', 'Không đạt');
  await expect(refusal).toHaveCount(0);
  await press(page, /^Nhân sự may/);
  await page.getByRole('radio', { name: /Lý Thu Sương/ }).click();
  await addPhotos(page);

  await back(page);
  await press(page, 'Nhập tiếp');
  // The user leaves while the request is in flight, and the response is lost: the input is restored, marked as
  // unconfirmed.
  const answer = hold(backEnd, 'POST /zund/api/technology/checks', { lost: 'reply' });
  await press(page, 'Lưu');
  await back(page);
  await answer();
  await press(page, 'OK');
  const begin = async (team: string) => {
    await press(page, 'Tạo lần kiểm tra');
    for (const choice of ['Xưởng Bình Minh', team]) await pick(page, choice);
    await pickItem(page);
    await press(page, 'Kiểm tra');
  };
  // The input is only restored for the same team.
  await begin('chuyền may 1');
  await expect(figure(page, 'Tổng kiểm: 0')).toBeVisible();
  await back(page);
  await begin('chuyền may 5');
  await expect(page.getByRole('textbox', { name: 'Ghi chú' })).toHaveValue('Lệch mép 3 mm');
  await press(page, 'Lưu');
  await press(page, 'Xem lại');
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(figure(page, 'Tổng kiểm: 0')).toBeVisible();
  await back(page);
  await branch(page, 'Bình Minh').click();
  await row(page, 'E Chuyền may 5 AK-2207').click();
  await press(page, 'Cập nhật');
  await judge(page, 'Cắt chỉ hai đầu', 'Đạt');
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(button(page, 'Kết thúc')).toBeVisible();
  await expect(figure(page, 'Kết quả: 67%')).toBeVisible();
  await expect(page.getByText('QEL000413 - Lý Thu Sương')).toBeVisible();
  await expect(button(page, 'Ảnh 1')).toBeVisible();

  await back(page);
  await back(page);
  await expect(branch(page, 'Bình Minh')).toContainText(String(before + 1));
  await branch(page, 'Bình Minh').click();
  for (const check of ['A Chuyền may 1', 'B Chuyền may 2', 'E Chuyền may 5', 'D Chuyền may 5'])
    await expect(row(page, check)).toBeVisible();
  await row(page, 'D Chuyền may 5').click();
  await press(page, 'Xóa');
  await expect(page.getByText('BẠN CÓ CHẮC CHẮN MUỐN XÓA')).toBeVisible();
  await press(page, 'Xác nhận');
  await expect(row(page, 'D Chuyền may 5')).toHaveCount(0);
  await expect(row(page, 'E Chuyền may 5')).toBeVisible();
});

test('a refused check is corrected, though saving failed first, and sent again', async ({
  page,
  otherPhone: manager,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await openFinished(manager);
  await press(manager, 'Từ chối');
  await press(manager, 'Lưu');
  await expect(manager.getByText('Vui lòng nhập lý do từ chối')).toBeVisible();
  await manager.getByPlaceholder('Nhập ghi chú').fill('Xem lại việc cắt chỉ');
  await press(manager, 'Lưu');
  await expect(button(manager, 'Xác nhận')).toHaveCount(0);

  await signIn(page, people.inspector);
  await openFinished(page);
  await press(page, 'Xóa');
  await press(page, 'Xác nhận');
  await read(page, 'Phiếu đã gửi duyệt, không xóa được nữa');
  await press(page, 'Cập nhật');
  await judge(page, 'Cắt chỉ hai đầu', 'Không đạt');
  await press(page, 'Hủy');
  await press(page, 'Bỏ');
  await expect(figure(page, 'Không đạt: 1')).toBeVisible();
  await press(page, 'Cập nhật');
  await judge(page, 'Cắt chỉ hai đầu', 'Không đạt');
  backEnd.fault('POST /zund/api/technology/checks', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Máy chủ bận');
  // A colleague's changes are kept. If both have changed the same criterion, the second user sees what they
  // would replace.
  await press(manager, 'Cập nhật');
  await judge(manager, 'Không tháo bó', 'Đạt');
  await press(manager, 'Lưu');
  await read(manager, 'Lưu kết quả thành công');
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(figure(page, 'Không đạt: 2')).toBeVisible();
  await expect(figure(page, 'Tổng kiểm: 8')).toBeVisible();
  await press(manager, 'Cập nhật');
  await judge(manager, 'Cắt chỉ hai đầu', 'Đạt');
  await press(manager, 'Lưu');
  await expect(manager.getByText(/Cắt chỉ hai đầu: Không đạt/)).toBeVisible();
  await press(manager, 'Xem lại');
  await press(manager, 'Hủy');
  await press(manager, 'Bỏ');
  await press(page, 'Kết thúc');
  await press(page, 'Xác nhận');
  await expect(button(page, 'Cập nhật')).toHaveCount(0);

  await page.goto('/');
  await signOut(page);
  await signIn(page, 'QEL000413');
  await press(page, /^Thông báo,/);
  await expect(row(page, /Kiểm tra thao tác.*VD-341: đạt 75%/)).toBeVisible();
});

test('a finished check is approved twice', async ({ page }) => {
  await signIn(page, people.manager);
  await openFinished(page);
  for (const step of ['Duyệt 1 kiểm tra thao tác', 'Duyệt 2 kiểm tra thao tác']) {
    await press(page, 'Xác nhận');
    await expect(page.getByRole('dialog').getByText(step)).toBeVisible();
    const stored = page.waitForResponse(reply => reply.request().method() === 'POST' && reply.ok());
    await button(page, 'Xác nhận').last().click();
    await stored;
    await back(page);
    await row(page, 'C Chuyền may 5').click();
  }
  await expect(page.getByText('Tổng kiểm')).toBeVisible();
  await expect(button(page, 'Xác nhận')).toHaveCount(0);
});

test('shows the reason to the inspector whose check was rejected @assumed', async ({
  page,
  otherPhone: manager,
}) => {
  await signIn(manager, people.manager);
  await openFinished(manager);
  await press(manager, 'Từ chối');
  await manager.getByPlaceholder('Nhập ghi chú').fill('Xem lại việc cắt chỉ');
  await press(manager, 'Lưu');
  await expect(manager.getByText('Từ chối duyệt 1 kiểm tra thao tác').first()).toBeVisible();
  await signIn(page, people.inspector);
  await openFinished(page);
  await expect(page.getByText('Xem lại việc cắt chỉ')).toBeVisible();
});

test('the devices in use at a branch are checked, with photos', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await openChecks(page, 'Kiểm tra cải tiến và ứng dụng TBCN');
  await press(page, 'Tạo lần kiểm tra');
  await pick(page, 'Xưởng Sông Hậu');
  await press(page, 'Kiểm tra');
  await judge(page, 'Đóng túi - Dưỡng định vị túi', 'Đạt');
  await judge(page, 'Cuốn lai - Cữ cuốn lai 15 mm', 'Không đạt');
  await addPhotos(page);
  await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Cữ bị mòn');
  backEnd.fault('POST /zund/api/technology/checks', { status: 409, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Máy chủ bận');
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(figure(page, 'Kết quả: 50%')).toBeVisible();

  // Saved photos are sent again with a new one, and none is duplicated.
  await press(page, 'Cập nhật');
  await addPhotos(page);
  await expect(button(page, 'Ảnh 2')).toBeVisible();
  await expect(button(page, 'Thêm ảnh')).toHaveCount(0);
  // The user leaves before the photo is saved: it is restored in this check, not in a new one.
  const answer = hold(backEnd, 'POST /zund/api/technology/checks', { status: 500, message: 'Máy chủ bận' });
  await press(page, 'Lưu');
  await back(page);
  await answer();
  await read(page, 'Máy chủ bận');
  await press(page, 'Tạo lần kiểm tra');
  await press(page, 'Kiểm tra');
  await expect(figure(page, 'Tổng kiểm: 0')).toBeVisible();
  await back(page);
  await branch(page, 'Sông Hậu').click();
  await row(page, /^E \d. Trần Thu Hà/).click();
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(page.getByText('Cữ bị mòn')).toBeVisible();
  await expect(button(page, /^Ảnh \d/)).toHaveCount(2);
});

test('a video of an operation is found by its cluster, and played', async ({ page }) => {
  await signIn(page, people.inspector);
  await openChecks(page, 'Kho video thao tác nhanh');
  await press(page, /Cạp/);
  await press(page, /Tra cạp/);
  const video = page.locator('video');
  await expect
    .poll(() => video.evaluate(({ currentTime }: HTMLVideoElement) => currentTime))
    .toBeGreaterThan(0);
  await press(page, 'Đóng');
  await expect(video).toHaveCount(0);
  await expect(row(page, /Đóng dây lưng/)).toBeVisible();
});
