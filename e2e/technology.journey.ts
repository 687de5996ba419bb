import type { Page } from '@playwright/test';

import { back, button, expect, openScreen, people, press, read, signIn, test } from './app';
import { addPhoto, figure, judge } from './criteria';

const open = (page: Page, id_KiemTra?: number) =>
  openScreen(page, 'TechnologyOperationCheckDetail', {
    data: {
      ...{ idLoaiKiem: 2, id_KiemTra, isAdd: !id_KiemTra, donViID: 101, phongBanId: 45, maHang: 'AK-2201' },
      ...{ tenChiNhanh: 'Xưởng may Bình Minh', tenPhongBan: 'Tổ may 05' },
    },
  });

test('a new check is stored once though its answer got lost, with the photo and whose work it was', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await open(page);
  await judge(page, 'Máy móc lắp đặt đủ', 'Đạt');
  await press(page, 'So mép trước khi may');
  await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Lệch mép 3 mm');
  await press(page, 'Lưu');
  const refusal = page.getByText('Chưa chọn kết quả: So mép trước khi may');
  await expect(refusal).toHaveCount(2);
  await press(page, 'OK');
  await expect(refusal).toHaveCount(1);
  await judge(page, 'So mép trước khi may', 'Không đạt');
  await expect(refusal).toHaveCount(0);
  await press(page, /^Nhân sự may/);
  await page.getByRole('radio', { name: /Lý Thu Sương/ }).click();
  await addPhoto(page);

  await back(page);
  await press(page, 'Ở lại');
  backEnd.fault('POST /zund/api/technology/checks', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await judge(page, 'Cắt chỉ hai đầu', 'Đạt');
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(button(page, 'Kết thúc')).toBeVisible();
  await expect(figure(page, 'Kết quả: 67%')).toBeVisible();
  await expect(page.getByText('QEL000413 - Lý Thu Sương')).toBeVisible();
  await expect(button(page, 'Ảnh 1')).toBeVisible();

  await press(page, 'Xóa');
  await expect(page.getByText('BẠN CÓ CHẮC CHẮN MUỐN XÓA')).toBeVisible();
  await press(page, 'Xác nhận');
  await expect(button(page, 'Xóa')).toHaveCount(0);
  for (const id of [2, 3]) {
    await open(page, id);
    await read(page, 'Không tìm thấy lần kiểm tra này');
    await expect(figure(page, 'Tổng kiểm: chưa rõ')).toBeVisible();
    await back(page);
  }
});

test('a check is refused with a reason, corrected though saving failed first, and approved twice', async ({
  page,
  otherPhone: manager,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await open(manager, 1);
  await press(manager, 'Từ chối');
  await press(manager, 'Lưu');
  await expect(manager.getByText('Hãy cho biết lý do từ chối')).toBeVisible();
  await manager.getByPlaceholder('Nhập ghi chú').fill('Xem lại việc cắt chỉ');
  await press(manager, 'Lưu');
  await expect(manager.getByText('Từ chối duyệt 1 kiểm tra thao tác')).toBeVisible();
  await expect(button(manager, 'Xác nhận')).toHaveCount(0);

  await signIn(page, people.inspector);
  await open(page, 1);
  await expect(page.getByText('Xem lại việc cắt chỉ')).toBeVisible();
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
  await press(page, 'Lưu');
  await read(page, 'Lưu kết quả thành công');
  await expect(figure(page, 'Không đạt: 2')).toBeVisible();
  await press(page, 'Kết thúc');
  await press(page, 'Xác nhận');
  await expect(button(page, 'Cập nhật')).toHaveCount(0);

  await back(manager);
  await open(manager, 1);
  for (const step of ['Duyệt 1 kiểm tra thao tác', 'Duyệt 2 kiểm tra thao tác']) {
    await press(manager, 'Xác nhận');
    await button(manager, 'Xác nhận').last().click();
    await expect(manager.getByText(step, { exact: true })).toBeVisible();
  }
  await expect(button(manager, 'Xác nhận')).toHaveCount(0);
});
