import { back, expect, people, press, read, row, signIn, test } from '../../app';

test('the capacity of a model is changed, and a new model added', async ({ page, backEnd }) => {
  await signIn(page, people.storekeeper);
  for (const name of ['Kho', 'Cài đặt', 'Danh mục sức chứa']) await press(page, name);
  await row(page, 'MD-101').click();
  const capacity = page.getByLabel('Sức chứa tối đa:');
  await expect(page.getByLabel('Model_No:')).not.toBeEditable();
  // Types the number as the list shows it, with a thousands separator.
  await capacity.fill('2,500');
  await press(page, 'Thay đổi');
  await press(page, 'Sửa lại');
  await capacity.fill('2500');
  backEnd.fault('PUT /zund/api/smart-inventory/danh-muc-suc-chua', {
    status: 500,
    message: 'Máy chủ bận',
    times: 1,
  });
  await press(page, 'Thay đổi');
  await read(page, 'Máy chủ bận');
  await press(page, 'Thay đổi');
  await read(page, 'Cập nhật sức chứa thành công');
  await back(page);
  await expect(row(page, /MD-101.*2,500/s)).toBeVisible();

  await press(page, 'Thêm mới');
  await page.getByLabel('Model_No:').fill('MD-101');
  await capacity.fill('800');
  await press(page, 'Thêm mới');
  await read(page, 'Mã model đã tồn tại');
  await page.getByLabel('Model_No:').fill('NX-7');
  await press(page, 'Thêm mới');
  await read(page, 'Thêm model thành công');
  await back(page);
  await expect(row(page, /NX-7.*800/s)).toBeVisible();
});
