import { back, button, chooseWarehouse, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

test('returns the rest of a roll from production, and lets the user remove it from the note', async ({
  page,
  camera,
  backEnd,
}) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Nhập lại sau xuất']) await press(page, name);
  await chooseWarehouse(page, 'CN Bình Minh - Kho vải');
  await row(page, 'PNL-0001').click();
  await press(page, 'Xem danh sách cây cuộn đã xuất');
  await row(page, 'R00027').click();

  const quantity = page.getByLabel('Số lượng', { exact: true });
  const scan = async (code: string, answer: string) => {
    await press(page, 'Xác nhận thêm');
    camera.show(code);
    await read(page, answer);
    camera.show();
  };
  await scan('CV000027', 'Vui lòng nhập số lượng nhập lại');
  await quantity.fill('12,5,');
  await scan('CV000027', 'Số lượng: Số không đúng');
  await quantity.fill('60,5');
  await scan('CV000027', 'Đã nhập quá số lượng xuất');
  await quantity.fill('13');
  await scan('CV000030', 'Mã QR không thuộc cây vải này');
  // The request is lost. The user corrects the quantity, and the current input is sent.
  backEnd.fault('POST /zund/api/smart-inventory/nhap-lai-sau-xuat/:id', { lost: 'request', times: 1 });
  await scan('CV000027', 'Network Error');
  await quantity.fill('12,5');
  const returned = page.waitForRequest(request => request.method() === 'POST');
  await press(page, 'Xác nhận thêm');
  camera.show('CV000027');
  await press(page, 'Gửi thêm');
  await read(page, 'Nhập lại cây vải thành công');
  // Fields that the back end sent as null are sent back as null.
  expect((await returned).postDataJSON()).toMatchObject({ tenCo_VatTu: null, soLuong_Nhap: '12.5' });

  await expect(button(page, 'Xác nhận thêm')).toBeHidden();
  // What was returned isn't offered again.
  await expect(row(page, /R00027/)).toHaveCount(0);
  await back(page);
  const roll = row(page, /R00027.*AK-2207/s);
  await expect(roll.getByText('12.5')).toBeVisible();
  const material = row(page, 'Đã nhập: 12.5');
  backEnd.fault('GET /zund/api/smart-inventory/nhap-lai-sau-xuat/:id', { status: 500, times: 1 });
  await material.click();
  await read(page, 'Lỗi thử nghiệm');
  await expect(page.getByText('Chưa tải được dữ liệu. Vui lòng thử lại.')).toBeVisible();
  await material.click();
  await press(page, 'Xóa cây R00027');
  await press(page, 'Xóa');
  await expect(roll).toBeHidden();
  await expect(page.getByText('Đã nhập: 12.5')).toBeHidden();
});
