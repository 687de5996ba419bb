import { button, hold, openScreen, people, press, read, row } from '../app';
import { expect, signIn, test } from '../fakeCamera';

test('a delivery is received by the tags of its machines, which can be added and taken out later', async ({
  page,
  backEnd,
  camera,
}) => {
  await signIn(page, people.mechanic);
  await openScreen(page, 'LocationDevice');
  await press(page, 'Biên bản tiếp nhận');
  await press(page, 'Tạo biên bản tiếp nhận');
  await press(page, /^Chi nhánh/);
  await page.getByRole('radio', { name: 'Xưởng may Bình Minh' }).click();
  const name = page.getByPlaceholder('Tên biên bản');
  await name.fill('Máy may đợt này');
  await press(page, 'Tạo biên bản');
  await read(page, 'Vui lòng nhập đủ thông tin');

  await press(page, 'Thêm thiết bị');
  const note = page.getByPlaceholder('Ghi chú tiếp nhận');
  const confirm = () => press(page, 'Xác nhận');
  camera.show('TS-9999');
  await expect(page.getByText('Không tìm thấy tài sản có mã này')).toBeVisible();
  camera.show('TS-0001');
  await note.fill('Đủ phụ kiện');
  await confirm();
  await expect(page.getByLabel('Đã quét 1')).toBeVisible();
  camera.show('TS-0002');
  // The note for one machine is suggested for the next.
  await expect(note).toHaveValue('Đủ phụ kiện');
  await confirm();
  await expect(page.getByLabel('Đã quét 2')).toBeVisible();
  camera.show('TS-0001');
  await expect(page.getByText(/đã có trong danh sách/)).toBeVisible();
  camera.show();
  await button(page, 'Quay lại').last().click();
  await expect(page.getByText('Danh sách tài sản (2)')).toBeVisible();
  // The user leaves while the request is in flight, and the response is lost: name and machines are restored
  // until the user starts over.
  const answer = hold(backEnd, 'POST /zund/api/device/tao-bien-ban-tiep-nhan', { lost: 'reply' });
  await press(page, 'Tạo biên bản');
  await button(page, 'Quay lại').last().click();
  await answer();
  await read(page, 'Network Error');
  await press(page, 'Tạo biên bản tiếp nhận');
  await expect(page.getByText('Danh sách tài sản (2)')).toBeVisible();
  await expect(name).toHaveValue('Máy may đợt này');
  await press(page, 'Nhập mới');
  await press(page, 'Bỏ');
  await expect(name).toHaveValue('');
  await expect(page.getByText('Danh sách tài sản (0)')).toBeVisible();
  await button(page, 'Quay lại').last().click();

  const record = row(page, /Máy may đợt này/);
  await expect(record).toHaveCount(1);
  await expect(record).toContainText('SL: 2');
  await record.click();
  await press(page, 'Thêm thiết bị');
  camera.show('TS-0003');
  await note.fill('Thiếu chân vịt');
  backEnd.fault('POST /zund/api/device/bien-ban-tiep-nhan/:id', {
    status: 409,
    message: 'Máy chủ bận',
    times: 1,
  });
  await confirm();
  await read(page, 'Máy chủ bận');
  await expect(note).toHaveValue('Thiếu chân vịt');
  // The note is kept even if the user closes the scanner by mistake.
  camera.show();
  await press(page, 'Đóng');
  await button(page, 'Quay lại').last().click();
  await press(page, 'Thêm thiết bị');
  camera.show('TS-0003');
  await expect(note).toHaveValue('Thiếu chân vịt');
  await confirm();
  await read(page, 'Đã thêm tài sản vào biên bản');
  // The machine is on the record now, so it can't be added again.
  camera.show();
  await page.waitForTimeout(2500);
  camera.show('TS-0003');
  await expect(page.getByText(/đã có trong danh sách/)).toBeVisible();
  camera.show();
  await button(page, 'Quay lại').last().click();
  await expect(page.getByText('Danh sách tài sản (3)')).toBeVisible();
  await page.getByRole('button', { name: /^Xóa / }).first().click();
  await button(page, 'Xóa').last().click();
  await expect(page.getByText('Danh sách tài sản (2)')).toBeVisible();
  await press(page, 'Xóa');
  await button(page, 'Xóa').last().click();
  await read(page, 'Đã xóa biên bản');
  await expect(record).toHaveCount(0);
});
