import {
  addPhotos,
  back,
  button,
  expect,
  people,
  press,
  read,
  signIn,
  tableRow,
  tapTwice,
  test,
} from '../app';

test('a garment out of tolerance is measured, sent again after a failure, and counted as failed', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await press(page, 'Chất lượng');
  await press(page, 'Kiểm Inline, Endline');
  await expect(button(page, 'Báo vị trí nhân sự')).toBeVisible();
  await button(page, 'Kiểm Inline, Endline').last().click();
  await press(page, 'Chọn tổ may');
  await press(page, 'Mã hàng: Chưa chọn');
  for (const name of ['VD-341', 'Cuối chuyền']) await page.getByRole('radio', { name, exact: true }).click();
  await page.getByLabel('Màu').fill('Trắng');
  await page.getByLabel('Cỡ').fill('M');
  await press(page, 'Áp dụng');
  await press(page, 'Tải kết quả kiểm thông số');
  const counts = tableRow(page, 'Trắng / M');
  const [, passed, failed] = /(\d)(\d)$/.exec((await counts.textContent())!)!.map(Number);

  await press(page, 'Đo');
  const chest = page.getByLabel('Thực tế: Vòng ngực');
  await expect(chest).toHaveValue('88');
  await chest.fill('');
  await press(page, 'Gửi kết quả');
  await read(page, 'Còn điểm đo chưa nhập hoặc không phải là số');

  await press(page, 'Vòng ngực');
  await page.getByRole('radio', { name: '2', exact: true }).click();
  await expect(chest).toHaveValue('90');
  await addPhotos(page);
  // The request is lost: the unchanged counts show that the garment isn't saved.
  backEnd.fault('POST /zund/api/qc/measure/results', { lost: 'request', times: 1 });
  await press(page, 'Gửi kết quả');
  await press(page, 'OK');
  await back(page);
  await expect(counts).toHaveText(new RegExp(`${passed}${failed}$`));
  await press(page, 'Đo');
  await expect(chest).toHaveValue('90');
  await press(page, 'Gửi kết quả');
  await press(page, 'Gửi thêm');
  await expect(page.getByRole('alert').getByText('Ngoài dung sai')).toBeVisible();
  await expect(chest).toHaveValue('88');
  await expect(button(page, 'Ảnh 1')).toHaveCount(0);
  // The next garment is as it should be, and counts once.
  await tapTwice(page, button(page, 'Gửi kết quả'));
  await expect(page.getByRole('alert').getByText('Đạt', { exact: true })).toBeVisible();

  await back(page);
  await expect(counts).toHaveText(new RegExp(`${passed + 1}${failed + 1}$`));

  // Deselects the station: the next garment is measured without one.
  await press(page, 'Cài đặt');
  await page.getByRole('radio', { name: 'Cuối chuyền' }).click();
  await press(page, 'Áp dụng');
  await press(page, 'Tải kết quả kiểm thông số');
  // The user goes back before the response arrives: its message is shown on the previous screen.
  await press(page, 'Đo');
  await chest.fill('86');
  const goOn = backEnd.fault('POST /zund/api/qc/measure/results', { delay: 30_000, times: 1 });
  await press(page, 'Gửi kết quả');
  await back(page);
  await expect(counts).toBeVisible();
  goOn();
  await expect(page.getByText('Ngoài dung sai')).toBeVisible();
  await expect(counts).toHaveText(new RegExp(`${passed + 1}${failed + 2}$`));

  // The report includes the same garments.
  await back(page);
  await press(page, 'Báo cáo kiểm thông số');
  await tableRow(page, 'VD-341').click();
  await expect(page.getByText('Trắng / M', { exact: true })).toBeVisible();
  await expect(page.getByText(/Tổ Chuyền may 5 \(\d+\)/).first()).toBeVisible();
});

test('counts the garments measured on a day, and opens them @assumed', async ({ page }) => {
  await signIn(page, people.inspector);
  await press(page, 'Chất lượng');
  await press(page, 'Kiểm Inline, Endline');
  await press(page, 'Thống kê kiểm thông số');
  await page.getByRole('tab', { name: 'Endline' }).click();
  const item = tableRow(page, 'Chuyền may 5', 'VD-341');
  const [, passed, failed] = /(\d)(\d)$/.exec((await item.textContent())!)!.map(Number);
  await item.click();
  await expect(tableRow(page, 'VD-341', 'Đạt')).toHaveCount(passed);
  await expect(tableRow(page, 'VD-341', 'Không đạt')).toHaveCount(failed);
});
