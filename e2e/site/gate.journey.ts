import type { Page } from '@playwright/test';

import { back, openScreen, press, read } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

const lastPassage = (page: Page) => page.getByText(/^Lần cuối tại/);
const reason = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

test('records when an employee leaves through a gate, with the reason, and when they return', async ({
  page,
  backEnd,
  camera,
}) => {
  const sent: object[] = [];
  page.on('request', request => {
    if (request.method() === 'POST' && request.url().endsWith('/gate/passages'))
      sent.push(request.postDataJSON());
  });
  await signIn(page, people.worker);
  await press(page, 'Đăng ký ra cổng');

  // This code hangs next to the gate's own.
  camera.show('KHU-VE-SINH-3');
  await press(page, 'RA CỔNG');
  await read(page, 'Mã QR này không phải của cổng nào');
  camera.show('CONG-01-1');
  await press(page, 'RA CỔNG');
  await expect(page.getByText('Cổng chính Xưởng may Bình Minh')).toBeVisible();
  await press(page, 'XÁC NHẬN');
  await read(page, 'Bạn chưa chọn lý do ra ngoài');
  await reason(page, 'Khác').click();
  await press(page, 'XÁC NHẬN');
  await read(page, 'Bạn chưa nhập lý do khác');
  await page.getByPlaceholder('Nhập lý do khác').fill('Đón con ốm');
  await reason(page, 'Khác').click();

  // A scan isn't recorded before the user confirms it. If the response to that is lost, the user decides
  // whether to send it again.
  await back(page);
  await press(page, 'Nhập tiếp');
  backEnd.fault('POST /zund/api/gate/passages', { lost: 'reply', times: 1 });
  await press(page, 'XÁC NHẬN');
  await press(page, 'OK');
  await expect(lastPassage(page)).toContainText('CONG-01-1');
  await press(page, 'XÁC NHẬN');
  await press(page, 'Xem lại');
  expect(sent).toHaveLength(1);
  await press(page, 'XÁC NHẬN');
  await press(page, 'Gửi thêm');
  await expect(page.getByText('Xác nhận thành công')).toBeVisible();
  expect(sent).toEqual(Array(2).fill({ qrCode: 'CONG-01-1', lyDo: 'Khác: Đón con ốm', status: 'OUT' }));

  camera.show('CONG-01-2');
  await press(page, 'VÀO CỔNG');
  await expect(page.getByText('BẠN ĐANG CHỌN VÀO')).toBeVisible();
  await expect(reason(page, 'Khác')).toHaveCount(0);
  await press(page, 'XÁC NHẬN');
  await expect(lastPassage(page)).toContainText('CONG-01-2');
  expect(sent[2]).toEqual({ qrCode: 'CONG-01-2', lyDo: '', status: 'IN' });

  // The passage is recorded but the response is lost. It is shown as the last one even if the user cancels.
  camera.show('CONG-01-1');
  await press(page, 'VÀO CỔNG');
  backEnd.fault('POST /zund/api/gate/passages', { lost: 'reply', times: 1 });
  await press(page, 'XÁC NHẬN');
  await press(page, 'OK');
  await press(page, 'Hủy');
  await expect(lastPassage(page)).toContainText('CONG-01-1');
  // The next scan is a new passage, so the app doesn't ask whether it was sent before.
  camera.show('CONG-01-2');
  await press(page, 'RA CỔNG');
  await press(page, 'XÁC NHẬN');
  await expect(lastPassage(page)).toContainText('CONG-01-2');
  await back(page);
});

test('says what to choose or which right is missing, and loads the report to its last page', async ({
  page,
  otherPhone,
}) => {
  await signIn(otherPhone, people.worker);
  await openScreen(otherPhone, 'TrackingEmployeeReport');
  await expect(otherPhone.getByText('Bạn chưa có quyền xem báo cáo của các chi nhánh')).toBeVisible();

  await signIn(page, people.manager);
  await press(page, 'Báo cáo ra cổng');
  await press(page, 'Chọn chi nhánh');
  await page.getByRole('checkbox', { name: /Sông Hậu/ }).click();
  await press(page, 'Áp dụng');
  const places = page.getByText(/: Dãy \d/);
  await expect(places.first()).toHaveText('Xưởng may Sông Hậu: Dãy 1');
  await press(page, /^Bộ lọc/);
  await press(page, 'Thiết lập lại');
  await press(page, 'Áp dụng');
  await expect(places.first()).toHaveText('Xưởng may Bình Minh: Dãy 1');
  const lastRow = page.getByText(/^Xưởng may Đồng Xanh: Dãy/);
  await expect(async () => {
    await page
      .getByText(/^Vị trí/)
      .last()
      .hover();
    await page.mouse.wheel(0, 3000);
    await expect(lastRow.first()).toBeVisible({ timeout: 500 });
  }).toPass();
});
