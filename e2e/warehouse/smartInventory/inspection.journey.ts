import { back, button, press, read, row, signIn } from '../../app';
import { expect, people, test } from '../../fakeCamera';

test('a delivered roll is inspected, labelled and put on a location', async ({ page, camera, backEnd }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Biên bản giám định']) await press(page, name);
  await row(page, 'BBGD-0001').click();

  // The last rolls of the delivery haven't been inspected yet.
  const roll = row(page, 'PL1-17');
  const label = button(page, 'Dán').last();
  await page.getByRole('button', { name: 'Lot: Tất cả' }).click();
  await page.getByRole('radio', { name: '6', exact: true }).click();
  await expect(row(page, 'PL1-18')).toBeHidden();
  await label.click();
  await read(page, 'Cây vải chưa được giám định');
  await press(page, 'Cập nhật');
  await press(page, 'Cập nhật giám định');

  backEnd.fault('PUT /zund/api/smart-inventory/packing-list-item/:id', {
    status: 500,
    message: 'Máy chủ bận',
    times: 1,
  });
  await label.click();
  camera.show('TEM-0017');
  await read(page, 'Máy chủ bận');
  await label.click();
  await expect(button(page, 'Đã dán')).toBeDisabled();
  camera.show();

  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Chọn', exact: true }).click();
  await roll.click();
  await press(page, 'Cập nhật');
  await press(page, 'Cập nhật vị trí');

  // Adds another roll by scanning its label, and sets the location by scanning its plate.
  await press(page, 'Quét mã cây vải');
  camera.show('CV000012');
  await expect(page.getByLabel('Đã quét 2')).toBeVisible();
  await expect(page.getByText('Đã thêm cây R00012')).toBeVisible();
  camera.show();
  await back(page);
  await press(page, 'Cập nhật vị trí');
  await read(page, 'Vui lòng chọn vị trí');
  await press(page, 'Quét mã vị trí');
  camera.show('VT-2-C5');
  await expect(button(page, 'Vị trí: C5')).toBeVisible();
  await press(page, 'Cập nhật vị trí');
  await expect(page.getByText('Đã cập nhật vị trí 2 cây vải')).toBeVisible();
  await expect(page.getByText('Quét mã cây vải để thêm vào danh sách')).toBeVisible();
  await back(page);
  await expect(roll.getByText('C5')).toBeVisible();
  // The rolls are deselected, so that the next action doesn't include them.
  await press(page, 'Cập nhật');
  await press(page, 'Cập nhật vị trí');
  await read(page, 'Bạn cần chọn cuộn vải');
});

test('a label stuck on the wrong roll is taken off and bound to the right one', async ({ page, camera }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Nguyên liệu', 'Biên bản giám định']) await press(page, name);
  await row(page, 'BBGD-0001').click();
  const label = button(page, 'Dán');
  camera.show('TEM-0001');
  await label.nth(1).click();
  await expect(button(page, 'Đã dán')).toHaveCount(1);
  await label.first().click();
  await expect(page.getByText('Nhãn này đã dán cho cây PL1-2, hãy quét nhãn khác')).toBeVisible();
  await press(page, 'Đóng');

  await row(page, 'PL1-2').click();
  await press(page, 'Gỡ mã QR');
  await press(page, 'Gỡ');
  await read(page, 'Thành công');
  await expect(page.getByText('Chưa dán')).toBeVisible();
  await back(page);
  await label.first().click();
  await expect(button(page, 'Đã dán')).toBeVisible();
  await row(page, 'PL1-1').first().click();
  await expect(page.getByText('TEM-0001')).toBeVisible();
});
