import { back, button, chooseWarehouse, press, read, row, signIn, signOut } from '../app';
import { expect, people, test } from '../fakeCamera';

const POST = 'POST /zund/api/smart-inventory/phieu-xuat-kho/:id';
const HOME = 3;

test('a storekeeper shelves a delivered roll and issues one, which the cutter finds at the table', async ({
  page,
  camera,
  backEnd,
}) => {
  const home = async (screens = HOME) => {
    for (let left = screens; left > 0; left--) await back(page);
    await expect(button(page, 'Kho')).toBeVisible();
  };
  await signIn(page, people.storekeeper);
  await press(page, 'Chấm công');
  await press(page, 'Chấm công vào');
  await expect(page.getByText('Chấm công vào thành công')).toBeVisible();
  await home(1);

  for (const name of ['Kho', 'Nguyên liệu', 'Biên bản giám định']) await press(page, name);
  await row(page, 'BBGD-0001').click();
  camera.show('TEM-0001');
  await button(page, 'Dán').first().click();
  await expect(button(page, 'Đã dán')).toBeVisible();
  // The first roll's label is still in front of the camera.
  await button(page, 'Dán').first().click();
  await expect(page.getByText(/^Nhãn này đã dán cho cây/)).toBeVisible();
  camera.show('TEM-0002');
  await expect(button(page, 'Đã dán')).toHaveCount(2);
  camera.show();
  await back(page);
  await back(page);

  await press(page, 'Phiếu xuất vật tư');
  await chooseWarehouse(page, 'CN Bình Minh - Kho vải');
  await row(page, 'PXK-0001').click();
  await press(page, 'Quét mã cây vải');
  camera.show('CV002332');
  await page.getByRole('radio', { name: 'Vải lót' }).click();
  await page.getByLabel('Số lượng xuất cây R02332').fill('12,5');
  backEnd.fault(POST, { lost: 'reply', times: 1 });
  await press(page, 'Xuất kho');
  await read(page, 'Network Error');
  await press(page, 'Xuất kho');
  await press(page, 'Xem lại');
  // The roll was issued: it is on the bill.
  camera.show();
  await press(page, 'Close');
  await back(page);
  await expect(page.getByText('R02332')).toBeVisible();
  await home(4);

  await signOut(page);
  await signIn(page, people.cutter);
  await press(page, 'Phòng cắt');
  await press(page, 'Tiến độ cắt');
  await row(page, /Sơ đồ/).first().click();
  await press(page, 'Thêm cây vải');
  await press(page, 'Quét mã QR cây vải');
  camera.show('CV002332');
  await press(page, 'OK');
  await expect(page.getByLabel('Cây vải', { exact: true })).toHaveValue('R02332');
  await expect(page.getByLabel('Số mét', { exact: true })).toHaveValue('12.5');
});
