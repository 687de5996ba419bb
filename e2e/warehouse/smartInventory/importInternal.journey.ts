import { back, button, chooseWarehouse, expect, people, press, read, row, signIn, test } from '../../app';

test('receives all rolls from another warehouse at once and puts them on locations', async ({ page }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Nhập chuyển nội bộ']) await press(page, name);
  await row(page, 'PNB-0005').click();
  await press(page, 'Xem danh sách cây cuộn đã xuất');
  await read(page, 'Chưa chọn kho');
  await back(page);
  await chooseWarehouse(page, 'CN Bình Minh - Kho vải');
  await row(page, 'PNB-0005').click();
  await press(page, 'Xem danh sách cây cuộn đã xuất');
  await press(page, 'Xác nhận nhập chuyển nội bộ');
  await press(page, 'Xác nhận');
  await read(page, 'Đã nhập 4 cây cuộn');

  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Chọn tất cả' }).click();
  // Filtering by material keeps the rolls of the other one selected.
  await row(page, /Vải lót.*Số lượng/).click();
  await expect(row(page, /Vải chính/)).toHaveCount(1);
  await press(page, 'Cập nhật vị trí');
  await expect(button(page, 'Kho: CN Bình Minh - Kho vải')).toBeVisible();
  await press(page, 'Vị trí: Chọn vị trí');
  await page.getByRole('radio', { name: 'B3', exact: true }).click();
  await press(page, 'Cập nhật vị trí');
  await expect(page.getByText('Đã cập nhật vị trí 4 cây vải', { exact: true })).toBeVisible();
  await back(page);
  await expect(page.getByText('B3', { exact: true })).toHaveCount(2);
  await press(page, 'Cập nhật vị trí');
  await read(page, 'Hãy chọn tối thiểu 1 cây vải');
});
