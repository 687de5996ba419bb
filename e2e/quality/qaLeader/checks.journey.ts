import type { Page } from '@playwright/test';

import {
  addPhotos,
  back,
  button,
  expect,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  tapTwice,
  test,
} from '../../app';
import { figure, judge } from '../../criteria';

const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const count = (page: Page) => page.getByRole('textbox', { name: 'Số sản phẩm lỗi thực tế' });

test('a team is checked with a photo of its error, and the check stored after a refused try', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await press(page, 'Chất lượng');
  await press(page, 'QA leader');
  await press(page, 'Thực hiện kiểm tra');
  await press(page, 'Tạo lần kiểm tra');
  // The sheet grows with the first tap, so that another branch lies at the place of the second.
  await tapTwice(page, page.getByRole('radio', { name: 'Xưởng Bình Minh', exact: true }));
  await press(page, 'Lưu');
  await read(page, 'Bạn chưa chọn mã hàng');
  await press(page, /^Mã hàng/);
  await pick(page, 'VD-341');
  await expect(page.getByText('Mã hàng chưa có tài liệu kỹ thuật')).toBeVisible();
  await pick(page, 'AK-2201');
  await pick(page, 'Chuyền may 5');
  await pick(page, '16:00');
  await expect(page.getByText('Không có dữ liệu kiểm Endline')).toBeVisible();
  await press(page, 'Lưu');
  await read(page, 'Mốc giờ này chưa kiểm Endline');
  await pick(page, '10:00');
  await expect(page.getByText('Không có dữ liệu kiểm Endline')).toHaveCount(0);
  await press(page, 'Lưu');

  await press(page, 'Lưu');
  await read(page, 'Chưa nhập số sản phẩm lỗi');
  await judge(page, 'Còn chỉ thừa', 'Đạt');
  // Choosing "failed" expands the criterion, even if it was opened and collapsed before.
  for (let presses = 0; presses < 2; presses++) await press(page, 'Bỏ mũi, đứt chỉ');
  await judge(page, 'Bỏ mũi, đứt chỉ', 'Không đạt');
  await press(page, /^Nhân viên/);
  await page.getByRole('radio', { name: /Võ Thị Mai/ }).click();
  await press(page, /^Nguyên nhân và giải pháp/);
  await tapTwice(page, page.getByRole('checkbox', { name: 'Hướng dẫn lại thao tác' }));
  await press(page, 'OK');
  await addPhotos(page);
  await press(page, 'Bổ sung tiêu chí');
  await page.getByPlaceholder('Nhập nội dung tiêu chí').fill('Túi lệch');
  await button(page, 'Lưu').last().click();
  await judge(page, 'Túi lệch', 'Không đạt');

  await count(page).fill('99');
  await press(page, 'Lưu');
  await read(page, /tối đa là: 8/);
  await count(page).fill('2');
  backEnd.fault('POST /zund/api/qa-leader/checks', { status: 409, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Máy chủ bận');
  await press(page, 'Lưu');
  await expect(page.getByText('Lưu kết quả thành công')).toBeVisible();
  await expect(figure(page, 'Kết quả: 33%')).toBeVisible();
  await expect(page.getByText('QEL000405 - Võ Thị Mai')).toBeVisible();
  await expect(page.getByText('Hướng dẫn lại thao tác')).toBeVisible();
  await expect(button(page, 'Ảnh 1')).toBeVisible();

  // Discarding the results keeps the number of faulty products, which is a field of its own.
  await press(page, 'Cập nhật');
  await count(page).fill('3');
  await judge(page, 'Còn chỉ thừa', 'Không đạt');
  await press(page, 'Hủy');
  await press(page, 'Bỏ');
  await expect(figure(page, 'Không đạt: 2')).toBeVisible();
  await press(page, 'Cập nhật');
  await expect(count(page)).toHaveValue('3');
  const note = page.getByRole('textbox', { name: 'Ghi chú' }).first();
  await note.fill('Cuối chuyền');
  backEnd.fault('POST /zund/api/qa-leader/checks', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await read(page, /Dữ liệu có thể đã lưu rồi/);
  await note.fill('Đầu chuyền');
  await press(page, 'Lưu');
  await expect(page.getByText('Lưu kết quả thành công')).toBeVisible();
  await expect(page.getByText('Đầu chuyền')).toBeVisible();
  await expect(button(page, /^Ảnh \d/)).toHaveCount(1);

  await back(page);
  await row(page, /^Xưởng Bình Minh/)
    .first()
    .click();
  await row(page, /chuyền may 5 - AK-2201/)
    .first()
    .click();
  await expect(figure(page, 'Không đạt: 2')).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'Xuất Excel');
  expect((await download).suggestedFilename()).toMatch(
    / - qc_report_QALeader_id_\d+_date_\d{4}-\d\d-\d\d\.xls$/,
  );
  await press(page, 'Xóa');
  await press(page, 'Xác nhận');
  await expect(row(page, /chuyền may 5 - AK-2201/)).toHaveCount(0);
});

test('refuses a check without an end-of-line count, never deletes a fixed one, and merges what two people enter', async ({
  page,
  otherPhone: colleague,
}) => {
  await signIn(page, people.manager);
  await signIn(colleague, people.inspector);
  await openScreen(page, 'QALeaderDetail', {
    data: { idLoaiKiem: 3, isAdd: true, phongBanId: 45, id_MocGio: 1, maHang: 'AK-2201' },
  });
  await read(page, /Không có dữ liệu kiểm endline/);
  await expect(page.getByText('Chi tiết kiểm tra')).toHaveCount(0);

  // Params as a push message contains them.
  const told = { idLoaiKiem: 3, id_KiemTra: 1, phongBanId: 41, maHang: 'AK-2207', id_MocGio: 3 } as const;
  await openScreen(page, 'QALeaderDetail', { data: told });
  await expect(page.getByText('Chuyền may 1 · AK-2207', { exact: true })).toBeVisible();
  await press(page, 'Xóa');
  await press(page, 'Xác nhận');
  await read(page, 'Lỗi đã được khắc phục, không xóa được nữa');

  await press(page, 'Cập nhật');
  await count(page).fill('1');
  await openScreen(page, 'QALeaderDetail', { data: { id_KiemTra: 1 } });
  await expect(count(page)).toHaveValue('1');

  // A colleague changes the same check, and the server has lost one of its photos.
  const note = (phone: Page) => phone.getByRole('textbox', { name: 'Ghi chú' }).first();
  await openScreen(colleague, 'QALeaderDetail', { data: told });
  await press(colleague, 'Cập nhật');
  await note(colleague).fill('Đầu chuyền');
  await colleague.route('**/office_files/**', route => route.fulfill({ status: 404 }));
  await press(colleague, 'Lưu');
  await expect(colleague.getByText('Lưu kết quả thành công')).toBeVisible();
  await press(page, 'Lưu');
  await expect(page.getByText('Lưu kết quả thành công')).toBeVisible();
  await expect(page.getByText('Đầu chuyền')).toBeVisible();

  await press(colleague, 'Cập nhật');
  await press(page, 'Cập nhật');
  await note(page).fill('Cuối chuyền');
  await press(page, 'Lưu');
  await expect(page.getByText('Cuối chuyền')).toBeVisible();
  await note(colleague).fill('Giữa chuyền');
  await press(colleague, 'Lưu');
  await expect(colleague.getByText(/nội dung này của họ sẽ bị thay:\n.*Ghi chú "Cuối chuyền"/)).toBeVisible();
  await press(colleague, 'Xem lại');
  await expect(note(colleague)).toHaveValue('Giữa chuyền');
});
