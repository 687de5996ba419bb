import { back, button, expect, people, press, read, row, signIn, test } from '../app';

test('an inspector inspects a line and the shipment that the warehouse is about to send', async ({
  page,
  otherPhone: keeper,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await press(page, 'Chấm công');
  await press(page, 'Chấm công vào');
  await expect(page.getByText('Chấm công vào thành công')).toBeVisible();
  await back(page);

  await press(page, 'Chất lượng');
  await press(page, 'Kiểm Inline, Endline');
  await button(page, 'Kiểm Inline, Endline').last().click();
  await press(page, 'Chọn tổ may');
  await press(page, 'Mã hàng: Chưa chọn');
  for (const name of ['VD-341', 'Cuối chuyền']) await page.getByRole('radio', { name, exact: true }).click();
  await page.getByLabel('Màu').fill('Trắng');
  await page.getByLabel('Cỡ').fill('M');
  await press(page, 'Áp dụng');
  await expect(page.getByLabel('Đạt: 86', { exact: true })).toBeVisible();
  // The response is lost, but the line's counters show that the garment was counted.
  backEnd.fault('POST /zund/api/qc/line/reached', { lost: 'reply', times: 1 });
  await press(page, 'Đạt');
  await read(page, 'Network Error');
  await expect(page.getByLabel('Đạt: 87', { exact: true })).toBeVisible();
  await back(page);
  await back(page);

  await press(page, 'Kiểm Pre-final, Final');
  await row(page, /AK-2207 · PO: PO-7201/).click();
  await press(page, 'Final');
  await press(page, 'Tạo mới');
  await expect(page.getByLabel('Kết quả: Pass')).toBeVisible();
  await page.getByPlaceholder('Nhập mô tả').fill('Hàng đạt yêu cầu');
  await press(page, 'Lưu');
  await press(page, 'Đồng ý');
  await expect(button(page, 'Tạo mới')).toBeVisible();
  const shipment = await page
    .getByText(/SP, \d\d\/\d\d\/\d{4}/)
    .first()
    .textContent();

  // The warehouse shows the same shipping date.
  await signIn(keeper, people.storekeeper);
  for (const name of ['Kho', 'Thành phẩm', 'Packing list xuất']) await press(keeper, name);
  await expect(row(keeper, /PO-7201/)).toContainText(shipment!.slice(-10));
});
