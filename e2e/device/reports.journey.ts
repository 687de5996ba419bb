import { back, button, expect, openScreen, people, press, read, signIn, tableRow, test } from '../app';

test("a branch's figures lead down to a machine, and follow it where it is moved", async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await expect(button(page, 'Thiết bị')).toBeVisible();
  const place = {
    id_ViTri: 45,
    tenViTri: 'Chuyền may 5',
    maChiNhanh: '01',
    tenChiNhanh: 'Xưởng may Bình Minh',
  };
  await page.evaluate(text => localStorage.setItem('location', text), JSON.stringify(place));
  await press(page, 'Thiết bị');
  backEnd.fault('GET /zund/api/device/tonghop_vitri', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Báo cáo tổng hợp vị trí');
  await read(page, 'Máy chủ bận');
  await back(page);
  await press(page, 'Báo cáo tổng hợp vị trí');
  await expect(tableRow(page, 'Xưởng may Bình Minh')).toContainText('40');
  await tableRow(page, 'Xưởng may Bình Minh').click();
  await tableRow(page, 'Chuyền may 1').click();
  await expect(tableRow(page, 'Máy may 1 kim')).toContainText('3');
  await tableRow(page, 'Máy may 1 kim').click();
  await expect(page.getByText(/^1K-/)).toHaveText(['1K-01009', '1K-01012', '1K-01015']);

  await openScreen(page, 'DetailDevice', { id_TaiSan: 12 });
  await press(page, 'Báo vị trí');
  await press(page, 'Xác nhận');
  await read(page, 'Thiết bị đang ở Chuyền may 5');
  for (let screen = 0; screen < 3; screen++) await back(page);
  await expect(tableRow(page, 'Chuyền may 1')).toContainText('7');
  await tableRow(page, 'Chuyền may 5').click();
  await tableRow(page, 'Máy may 1 kim').click();
  await expect(page.getByText('1K-01012')).toBeVisible();
  for (let level = 0; level < 4; level++) await back(page);

  // All reports share the chosen branch.
  await press(page, 'Báo cáo kế hoạch SDTB');
  await expect(button(page, 'Máy may 1 kim, Hiện có: 24')).toBeVisible();
  await press(page, /^Chi nhánh/);
  await page.getByText('Xưởng may Sông Hậu', { exact: true }).click();
  await press(page, /^Máy may 1 kim, SD Trên chuyền: /);
  await expect(page.getByText(/^1K-02/).first()).toBeVisible();
  await expect(page.getByText(/^1K-01/)).toHaveCount(0);
  await page.getByText('Máy may 1 kim điện tử').first().click();
  await expect(page.getByText('Người sử dụng:')).toBeVisible();
  await page.keyboard.press('Escape');
  await back(page);
  await press(page, /^Máy may 1 kim, Nhu cầu PACN: /);
  await expect(page.getByText('Chuyền may 1').first()).toBeVisible();
  await back(page);
  await back(page);
  await press(page, 'Yêu cầu sửa chữa');
  await expect(button(page, /^Chi nhánh.*Sông Hậu/)).toBeVisible();
  await back(page);
  await press(page, 'Lịch bảo dưỡng');
  await expect(page.getByText(/^..-02\d+$/).first()).toBeVisible();
  await expect(page.getByText(/^..-0[13]\d+$/)).toHaveCount(0);
});
