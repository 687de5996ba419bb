import { back, button, openScreen, press, read, row } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

test('a fire extinguisher is found by its label, checked line by line and moved', async ({
  page,
  backEnd,
  camera,
}) => {
  await signIn(page, people.guard);
  await press(page, 'Bảo hộ lao động');
  await press(page, 'Quét mã QR thiết bị');
  camera.show('https://qel.example/thietbi?id=4');
  await expect(page.getByText('Mã QR này không phải của thiết bị')).toBeVisible();
  camera.show('https://qel.example/thietbi?code=PCCC-004');
  await expect(page.getByText('Bình chữa cháy bột 8 kg')).toBeVisible();
  await expect(page.getByText('Chưa kiểm tra lần nào')).toBeVisible();

  backEnd.fault('GET /zund/api/labor-protection/kiemtra', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Kiểm tra');
  await read(page, 'Máy chủ bận');
  await expect(button(page, 'Lưu')).toHaveCount(0);
  await back(page);
  await press(page, 'Kiểm tra');
  const lines = page.getByRole('checkbox');
  await expect(lines).toHaveCount(6);
  for (const line of (await lines.all()).slice(1)) await line.click();
  await press(page, 'Thêm ghi chú: Kim đồng hồ áp suất ở vạch xanh');
  await page.getByPlaceholder('Ghi chú').fill('Tụt áp');
  // The check is saved but the response is lost: a second one is only added if the user confirms it.
  backEnd.fault('POST /zund/api/labor-protection/kiemtra', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await press(page, 'Lưu');
  await press(page, 'Xem lại');
  await back(page);
  await expect(page.getByText(/^Lần kiểm tra/)).toHaveText(['Lần kiểm tra 1']);

  await press(page, 'Chuyển vị trí');
  await press(page, /^Khu vực/);
  await page.getByRole('radio', { name: 'Nhà ăn' }).click();
  await press(page, 'Cập nhật vị trí');
  await read(page, 'Đã cập nhật vị trí');
  await expect(page.getByText('Nhà ăn')).toBeVisible();
  await press(page, 'Ngừng sử dụng');
  await press(page, 'Xác nhận');
  await read(page, 'Đã cập nhật thiết bị');
  await expect(button(page, 'Sử dụng lại')).toBeVisible();

  // Going back skips the scanner.
  await back(page);
  const search = async (code: string) => {
    await press(page, 'Nhập mã thiết bị');
    await page.getByPlaceholder('Mã thiết bị').pressSequentially(code);
    await press(page, 'Tìm kiếm');
  };
  await search('PCCC-004');
  await expect(page.getByText('Các lần kiểm tra')).toBeVisible();
  // The input field is empty for the next code.
  await back(page);
  await search('TU-2');
  await row(page, /Bình chữa cháy CO2 5 kg/).click();
  await expect(page.getByText('Các lần kiểm tra')).toBeVisible();
});

test('the label of inspected equipment opens its sheet', async ({ page, camera }) => {
  await signIn(page, people.guard);
  await openScreen(page, 'LaborProtection');
  await press(page, /yêu cầu nghiêm ngặt/);
  camera.show('ATNN-99');
  await expect(page.getByText('Không tìm thấy thiết bị có mã này')).toBeVisible();
  camera.show('https://qel.example/atnn?code=ATNN-02');
  await expect(page.getByText('Xe nâng điện 1,5 tấn')).toBeVisible();
  await expect(page.getByText('Chưa có').first()).toBeVisible();
  await back(page);
  await expect(button(page, 'Nhập mã thiết bị')).toBeVisible();
});
