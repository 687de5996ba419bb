import type { Page } from '@playwright/test';

import { written } from '../../devserver/demo';
import { back, button, openScreen, press, read, row, tableRow } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

const quantities = (page: Page) => page.getByRole('textbox', { name: /^SL thực tế/ });
/** Only visible texts, as the list behind has the same states. */
const stated = (page: Page, state: string) => page.getByText(state).filter({ visible: true });
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

test('finds a lab order by its code, saves the received quantity once, and shows the report', async ({
  page,
  camera,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await press(page, 'Lab Test');
  await press(page, 'Kết quả');
  await expect(row(page, 'Đơn: 5001')).toBeVisible();
  await press(page, 'Quét mã đơn');
  camera.show('5002');
  await expect(page.getByText('Chi tiết đơn hàng')).toBeVisible();
  camera.show();

  await press(page, 'Xác nhận');
  await read(page, 'Vui lòng nhập số lượng thực tế');
  await quantities(page).first().fill('12');
  // Removes the planned date: it isn't known yet when the test will be finished.
  await press(page, /^Dự kiến xong/);
  await press(page, 'Bỏ chọn');
  // The order is confirmed but the response is lost.
  const received = 'POST /zund/api/lab-tests/orders/confirm';
  backEnd.fault(received, { lost: 'reply', times: 1 });
  await press(page, 'Xác nhận');
  await press(page, 'OK');
  await expect(quantities(page).first()).toHaveValue('12');
  await quantities(page).first().fill('13');
  await press(page, 'Xác nhận');
  await expect(stated(page, 'Đang thử nghiệm')).toHaveCount(1);
  await expect(stated(page, 'Chờ nhận mẫu')).toHaveCount(1);
  await expect(page.getByText('qel000102')).toBeVisible();
  await expect(quantities(page).first()).toHaveValue('13');
  await expect(button(page, 'Từ chối')).toHaveCount(0);
  await expect(button(page, 'Dự kiến xong: Chưa chọn')).toBeVisible();
  // The quantity received can still be corrected; only then is there something to confirm.
  const confirm = button(page, 'Xác nhận');
  await expect(confirm).toHaveCount(0);
  await quantities(page).first().fill('14');
  await confirm.click();
  await expect(page.getByText('Thành công').last()).toBeVisible();
  await expect(confirm).toHaveCount(0);
  await expect(quantities(page).first()).toHaveValue('14');

  // Nothing is unsaved, so going back doesn't ask.
  await back(page);
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Mã đơn/ mã hàng/chi nhánh').fill('binh 5010');
  await expect(row(page, /Đơn: \d+/)).toHaveCount(0);
  await page.getByPlaceholder('Mã đơn/ mã hàng/chi nhánh').fill('hau song 5010');
  await row(page, 'Đơn: 5010').click();
  await expect(quantities(page)).toHaveCount(0);
  const download = page.waitForEvent('download');
  await press(page, 'Share');
  expect((await download).suggestedFilename()).toBe('Báo cáo test - bao_cao_5010_2.xls');
  await button(page, 'Xem file').first().click();
  await expect(page.getByText('Xem tài liệu')).toBeVisible();
  await expect(button(page, 'Tải về')).toBeVisible();
});

test('an order is refused for a reason; failed tests are counted, and read one by one', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openScreen(page, 'LabTestDetail', { data: { id_dmDonHang: 5003 } });
  await press(page, 'Từ chối');
  await button(page, 'Từ chối').last().click();
  await expect(page.getByText('Vui lòng nhập lý do từ chối')).toBeVisible();
  await page.getByRole('textbox', { name: 'Lý do' }).fill('Thiếu mẫu');
  backEnd.fault('POST /zund/api/lab-tests/orders/refuse', { status: 500, message: 'Máy chủ bận', times: 1 });
  await button(page, 'Từ chối').last().click();
  await read(page, 'Máy chủ bận');
  await button(page, 'Từ chối').last().click();
  await expect(quantities(page)).toHaveCount(0);
  await expect(button(page, 'Xác nhận')).toHaveCount(0);

  await openScreen(page, 'LabTestReport');
  await press(page, 'Lập báo cáo');
  await press(page, 'Áp dụng');
  await read(page, 'Vui lòng chọn loại báo cáo');
  await choose(page, 'Số lượng mẫu FAIL');
  await press(page, /^Tháng/);
  await choose(page, '-');
  // Year in which the laboratory received order 5018.
  const received = written(Date.now() - 68 * 86_400_000).slice(6, 10);
  await press(page, /^Năm/);
  await choose(page, String(received));
  await press(page, 'Áp dụng');
  await expect(page.getByText(`Năm ${received}`)).toBeVisible();
  await tableRow(page, '5018').click();
  await expect(page.getByText('Chi tiết FAIL')).toBeVisible();
  await expect(page.getByText('FAIL', { exact: true })).toBeVisible();
  await expect(page.getByText(/^Phòng lab: Lab/)).toBeVisible();
  // Opens the result, which is too long for its line.
  await button(page, 'Xem').first().click();
  await expect(page.getByText(/^Kết quả: .*lô vải khác$/)).toBeVisible();
});
