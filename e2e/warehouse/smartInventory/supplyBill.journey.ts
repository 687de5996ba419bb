import { back, button, chooseWarehouse, hold, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

const POST = 'POST /zund/api/smart-inventory/phieu-xuat-kho/:id';

test('rolls are issued against a bill by scan: never more than there is, and nothing typed is lost', async ({
  page,
  camera,
  backEnd,
}) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Phiếu xuất vật tư']) await press(page, name);
  await chooseWarehouse(page, 'CN Bình Minh - Kho vải');
  await row(page, 'PXK-0001').click();
  await expect(page.getByText('Xuất trước cho chuyền may mẫu')).toBeVisible();
  const openScanner = async () => {
    await press(page, 'Quét mã cây vải');
    await page.getByRole('radio', { name: 'Vải lót' }).click();
  };
  const scanned = page.waitForResponse(/the-kho-cuon-xuat/);
  camera.show('CV002332');
  await openScanner();

  const sheet = page.getByRole('dialog', { name: 'Nhập số lượng xuất' });
  const quantity = sheet.getByLabel('Số lượng xuất cây R02332');
  await expect(quantity).toHaveValue('94');
  await quantity.fill('94,001');
  await expect(sheet.getByText('Tối đa: 94')).toBeVisible();
  await press(page, 'Xuất kho');
  await read(page, 'Nhập quá số lượng thực tế');

  await quantity.fill('12,5');
  await press(page, 'Close');
  await press(page, 'Nhập tiếp');
  // The user leaves while the request is in flight, and it fails: the quantity is restored for this roll only.
  const answer = hold(backEnd, POST, { status: 409, message: 'Máy chủ bận' });
  const issued = page.waitForRequest(request => /phieu-xuat-kho/.test(request.url()));
  await press(page, 'Xuất kho');
  // Fields that the back end sent as null are sent back as null.
  const [roll] = (await (await scanned).json()).result;
  expect(roll.tenCo_VatTu).toBeNull();
  const { listTheKhoCuon, id_NPL_Nhap } = (await issued).postDataJSON();
  expect(listTheKhoCuon).toEqual([{ ...roll, soLuong_Xuat: '12.5', id_NPL_Nhap }]);
  await back(page);
  await answer();
  await read(page, 'Máy chủ bận');
  camera.show('CV002333');
  await openScanner();
  await expect(sheet.getByLabel('Số lượng xuất cây R02333')).toHaveValue('101.25');
  camera.show('CV002332');
  await press(page, 'Close');
  await expect(quantity).toHaveValue('12.5');

  // The roll is issued but the response is lost. It is marked as unconfirmed, even when the label is scanned
  // again.
  await quantity.fill('13');
  backEnd.fault(POST, { lost: 'reply', times: 1 });
  await press(page, 'Xuất kho');
  await read(page, 'Network Error');
  const doubt = sheet.getByText('có thể đã lưu rồi');
  await expect(doubt).toBeVisible();
  await expect(sheet.getByText('81', { exact: true })).toBeVisible();
  camera.show('CV002333');
  await press(page, 'Close');
  await expect(sheet.getByText('101.25')).toBeVisible();
  await expect(doubt).toBeHidden();
  // Waits until the label that was scanned before counts as gone, as the scanner would otherwise ignore it.
  await page.waitForTimeout(2500);
  camera.show('CV002332');
  await press(page, 'Close');
  await expect(quantity).toHaveValue('13');
  await expect(doubt).toBeVisible();
  await quantity.fill('12.5');
  await press(page, 'Xuất kho');
  await press(page, 'Xem lại');
  await press(page, 'Xuất kho');
  await press(page, 'Gửi thêm');
  await expect(page.getByText('Đã xuất 1 cây vải')).toBeVisible();
  await expect(sheet).toBeHidden();
  camera.show('CV002333');
  await expect(sheet.getByText('101.25')).toBeVisible();
  await press(page, 'Xuất kho');
  await expect(page.getByText('Đã xuất 1 cây vải')).toBeVisible();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('3', { exact: true })).toBeVisible();

  await back(page);
  await expect(page.getByText('166.75', { exact: true })).toBeVisible();
  // The roll is removed but the response is lost: the reloaded list shows it.
  backEnd.fault('DELETE /zund/api/smart-inventory/phieu-xuat-kho/:id', { lost: 'reply', times: 1 });
  await press(page, 'Xóa cây R02333');
  await press(page, 'Xóa');
  await read(page, 'Network Error');
  await expect(button(page, 'Xóa cây R02333')).toBeHidden();
  await expect(row(page, /Vải lót.*Thực xuất: 65.5/s)).toBeVisible();
});
