import { back, button, expect, hold, people, press, read, row, signIn, tab, test, type } from '../app';

test('plans presentations, and tells a panel member who forgets to mark one of the presenters', async ({
  page: manager,
  otherPhone: worker,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await press(manager, 'Chấm điểm thuyết trình');
  await press(manager, 'Thêm bảng chấm điểm');
  await press(manager, /^Chọn đơn vị/);
  await manager.getByRole('checkbox', { name: 'Xưởng Bình Minh' }).click();
  await press(manager, 'Chọn');
  await manager.getByRole('checkbox', { name: /^Nguyễn Thị Kim Ngân/ }).click();
  await manager.getByPlaceholder('Mã NS/ họ tên').fill('tran loc');
  await expect(manager.getByText('1 kết quả')).toBeVisible();
  await manager.getByRole('checkbox', { name: /^Trần Văn Lộc/ }).click();
  await press(manager, 'OK');
  backEnd.fault('POST /zund/api/grading', { lost: 'request', times: 1 });
  await press(manager, 'Lưu');
  await press(manager, 'OK');
  await manager.getByLabel('Nội dung của Trần Văn Lộc').fill('Gá cuốn viền');
  await press(manager, 'Lưu');
  await press(manager, 'Gửi thêm');
  await read(manager, 'Thêm mới thành công');
  // The plan isn't running yet, so it is in the other tab.
  await expect(tab(manager, 'Không chạy')).toHaveAttribute('aria-selected', 'true');
  await row(manager, /^1\. XƯỞNG BÌNH MINH/).click();
  await press(manager, /^Bắt đầu chạy/);
  await press(manager, 'OK');
  await expect(button(manager, /^Dừng/)).toBeVisible();

  await signIn(worker, people.worker);
  await press(worker, 'Chấm điểm thuyết trình');
  await row(worker, /^1\. XƯỞNG BÌNH MINH/).click();
  await expect(worker.getByText('Gá cuốn viền')).toBeVisible();
  await press(worker, 'Chấm điểm');
  const mark = (name: string) => worker.getByLabel(`Số điểm của ${name}`);
  await type(mark('Trần Văn Lộc'), '75');
  await expect(worker.getByText('Tối đa 10')).toBeVisible();
  await press(worker, 'Lưu');
  await read(worker, /NHÂN SỰ 1: QEL000411 - Nguyễn Thị Kim Ngân[^]*Trần Văn Lộc: tối đa 10/);
  await expect(mark('Trần Văn Lộc')).toHaveValue('75');
  await type(mark('Trần Văn Lộc'), '7,5x');
  await expect(mark('Trần Văn Lộc')).toHaveValue('7,5');
  await mark('Nguyễn Thị Kim Ngân').fill('9');
  await worker.getByLabel('Nhận xét về Nguyễn Thị Kim Ngân').fill('Rõ ràng');

  // The plan is stopped meanwhile, so the marks aren't saved; they stay on the sheet.
  await press(manager, /^Dừng/);
  await press(manager, 'OK');
  await expect(button(manager, /^Bắt đầu chạy/)).toBeVisible();
  await press(worker, 'Lưu');
  await press(worker, 'OK');
  await read(worker, 'Kết quả chấm điểm chưa được lưu');
  await press(manager, /^Bắt đầu chạy/);
  await press(manager, 'OK');
  await expect(button(manager, /^Dừng/)).toBeVisible();
  await press(worker, 'Lưu');
  await press(worker, 'OK');
  await expect(worker.getByText('TRẢ LỜI THÀNH CÔNG')).toBeVisible();
  await expect(mark('Trần Văn Lộc')).toBeHidden();
  await expect(worker.getByText('7.5', { exact: true })).toBeVisible();
  await back(worker);
  await expect(row(worker, /^1\. XƯỞNG BÌNH MINH.*1 đã chấm điểm/)).toBeVisible();
  await expect(row(worker, /^1\. XƯỞNG BÌNH MINH.*Mới/)).toHaveCount(0);

  // The presenters fail to load at first, and the list of plans stays delayed. The rest of the form can still
  // be changed.
  const lines = 'GET /zund/api/grading/lines';
  let mend = backEnd.fault(lines, { status: 500 });
  const goOn = backEnd.fault('GET /zund/api/grading', { status: 500 });
  await press(manager, 'Sửa bảng chấm điểm');
  await expect(button(manager, /^Chọn đơn vị: - Xưởng Bình Minh$/)).toBeVisible();
  mend();
  await press(manager, 'Tải lại danh sách nhân sự');
  await expect(manager.getByLabel('Nội dung của Trần Văn Lộc')).toHaveValue('Gá cuốn viền');
  await manager.getByLabel('Nội dung của Nguyễn Thị Kim Ngân').fill('Kệ chỉ');
  await press(manager, 'Lưu');
  await read(manager, 'Sửa thành công');
  goOn();
  // Another unit is chosen before the presenters have loaded. They load first, and aren't moved to that unit
  // without asking.
  mend = backEnd.fault(lines, { status: 500 });
  await press(manager, 'Sửa bảng chấm điểm');
  await press(manager, /^Chọn đơn vị/);
  await manager.getByRole('checkbox', { name: 'Xưởng Bình Minh' }).click();
  await manager.getByRole('checkbox', { name: 'Xưởng Sông Hậu' }).click();
  await press(manager, 'Chọn');
  mend();
  await press(manager, 'Lưu');
  await expect(manager.getByLabel('Nội dung của Trần Văn Lộc')).toBeVisible();
  await press(manager, 'Lưu');
  await expect(manager.getByText(/sẽ bị bỏ: Trần Văn Lộc, Nguyễn Thị Kim Ngân$/)).toBeVisible();
  await press(manager, 'Giữ đơn vị cũ');
  await expect(button(manager, /^Chọn đơn vị: - Xưởng Bình Minh$/)).toBeVisible();
  // A plan can't be saved with a unit whose staff has failed to load.
  await press(manager, /^Chọn đơn vị/);
  await manager.getByRole('checkbox', { name: 'Xưởng Bình Minh' }).click();
  await manager.getByRole('checkbox', { name: 'Xưởng Sông Hậu' }).click();
  backEnd.fault('GET /zund/api/grading/staff', { status: 500, times: 1 });
  await press(manager, 'Chọn');
  await read(manager, 'Lỗi thử nghiệm');
  await press(manager, 'Lưu');
  await press(manager, 'Giữ đơn vị cũ');
  // The first unit stays selected, so its staff is available at once.
  await press(manager, /^Chọn đơn vị/);
  await manager.getByRole('checkbox', { name: 'Xưởng Sông Hậu' }).click();
  await press(manager, 'Chọn');
  await manager.getByRole('checkbox', { name: /^Lý Thu Sương/ }).click();
  await press(manager, 'OK');
  // The user leaves while the request is in flight, and it fails: the changes are restored.
  const answer = hold(backEnd, 'POST /zund/api/grading/edit', { status: 500 });
  await press(manager, 'Lưu');
  await back(manager);
  await answer();
  await read(manager, 'Lỗi thử nghiệm');
  await press(manager, 'Sửa bảng chấm điểm');
  await expect(manager.getByLabel('Nội dung của Lý Thu Sương')).toBeVisible();
  // The response is lost, but after the reload the changes are there.
  backEnd.fault('POST /zund/api/grading/edit', { lost: 'reply', times: 1 });
  await press(manager, 'Lưu');
  await press(manager, 'OK');
  await expect(button(manager, 'Nhập mới')).toHaveCount(0);
  await press(manager, 'Lưu');
  await read(manager, 'Sửa thành công');
  await press(manager, 'Sửa bảng chấm điểm');
  await expect(button(manager, /^Chọn đơn vị: - Xưởng Bình Minh\s+- Xưởng Sông Hậu$/)).toBeVisible();
  await expect(manager.getByLabel('Nội dung của Trần Văn Lộc')).toHaveValue('Gá cuốn viền');
  // Removing a unit also deselects its staff in the picker.
  await press(manager, /^Chọn đơn vị/);
  await manager.getByRole('checkbox', { name: 'Xưởng Bình Minh' }).click();
  await press(manager, 'Chọn');
  await press(manager, 'Bỏ');
  await press(manager, 'OK');
  await expect(manager.getByText('0 kết quả', { exact: true })).toBeVisible();

  await back(manager);
  await press(manager, 'Bỏ');
  await back(manager);
  await press(manager, 'Báo cáo chấm điểm');
  const download = manager.waitForEvent('download');
  await press(manager, 'Export');
  expect((await download).suggestedFilename()).toBe('cham_diem_thuyet_trinh.xls');
});
