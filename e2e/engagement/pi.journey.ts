import type { Page } from '@playwright/test';

import { back, button, expect, people, press, read, row, signIn, tab, test } from '../app';

const search = async (page: Page, field: string, text: string) => {
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder(field).fill(text);
};

test('contributions are recorded and confirmed, and all of them closed under one name', async ({
  page,
  backEnd,
}) => {
  const sent: any[] = [];
  page.on('request', request => {
    if (request.method() === 'POST' && request.url().includes('/nuoi-pi')) sent.push(request.postDataJSON());
  });
  await signIn(page, people.accountant);
  await press(page, 'Nuôi Pi');

  await press(page, 'Thêm đóng góp');
  await press(page, 'Lưu lại');
  await expect(page.getByText('Vui lòng chọn lỗi vi phạm')).toBeVisible();
  await press(page, /^Lỗi vi phạm/);
  await page.getByText('Họp trễ, không báo trước').click();
  await press(page, /^Phòng ban/);
  await page.getByRole('radio', { name: 'Phòng Kế toán' }).click();
  await expect(page.getByLabel('Số tiền thu')).toHaveValue('50,000');
  await page.getByLabel('Số tiền thu').fill('75000');
  await page.getByLabel('Ghi chú').fill('Cả phòng cùng trễ');

  // The request is lost: the contribution is only sent again if the user confirms it.
  backEnd.fault('POST /zund/api/nuoi-pi/them-nhieu-nguoi', { lost: 'request', times: 1 });
  await press(page, 'Lưu lại');
  await press(page, 'OK');
  await press(page, 'Lưu lại');
  await press(page, 'Gửi thêm');
  await read(page, 'Đã lưu 1 khoản đóng góp');
  expect(sent.at(-1)).toMatchObject({ soTien_Thu: '75000', soTien_Chi: 0, id_LoiThuongGap: 6 });
  // The form is ready for the next contribution, which needs an amount of its own.
  await press(page, 'Lưu lại');
  await expect(page.getByText('Số tiền không được bỏ trống')).toBeVisible();
  await back(page);
  await expect(row(page, /Thu: 75,000₫/)).toHaveCount(1);

  await tab(page, 'CHƯA NUÔI').click();
  await search(page, 'Tìm kiếm nhân sự, chi nhánh ...', 'KIM NGAN');
  const debtor = row(page, /^(?!.*đã nuôi$).*Nguyễn Thị Kim Ngân/);
  await expect(debtor).toHaveCount(1);
  await debtor.getByText('120,000₫').click();
  await press(page, 'Để hàng sai khu vực quy định đã nuôi');
  await press(page, 'OK');
  await expect(debtor).toContainText('100,000₫');
  expect(sent.at(-1)).toEqual([expect.objectContaining({ Ten_Loai: 'Để hàng sai khu vực quy định' })]);

  await press(page, 'Huỷ');
  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Báo cáo' }).click();
  await row(page, /Danh sách chờ chốt/).click();
  await press(page, 'Chốt danh sách');
  await page.getByPlaceholder('..', { exact: true }).fill('     ');
  await press(page, 'Xác nhận');
  await expect(page.getByText('Tên chốt quá ngắn')).toBeVisible();
  await page.getByPlaceholder('..', { exact: true }).fill('Chốt quỹ cuối năm');
  await press(page, 'Xác nhận');
  await read(page, /^Đã chốt \d+ khoản đóng góp$/);
  await expect(row(page, /Danh sách chờ chốt/)).toContainText('Thu: 0₫');

  await row(page, /Chốt quỹ cuối năm/).click();
  await expect(page.getByText(/^Tổng: [1-9]/)).toBeVisible();
  await expect(button(page, 'Chốt danh sách')).toHaveCount(0);
  await search(page, 'Tìm kiếm ..', 'ca phong');
  await expect(page.getByText(/^Tổng: /)).toHaveText('Tổng: 75,000₫');
  await row(page, /Phòng Kế toán 75,000/).click();
  await expect(page.getByText('Đã chốt')).toBeVisible();
  await expect(button(page, 'Xóa')).toHaveCount(0);
  await back(page);
  await press(page, 'BXH theo cá nhân');
  await expect(page.getByText('75,000₫', { exact: true })).toBeVisible();
});

test('records one violation for several people at once @assumed', async ({ page }) => {
  await signIn(page, people.accountant);
  await press(page, 'Nuôi Pi');
  await press(page, 'Thêm đóng góp');
  await press(page, /^Lỗi vi phạm/);
  await page.getByText('Họp trễ, không báo trước').click();
  const chooseUnit = async (name: string) => {
    await press(page, /^Đơn vị/);
    await page.getByRole('radio', { name }).click();
  };
  // Choosing another unit deselects the people of the previous one.
  await chooseUnit('Sông Hậu');
  await press(page, /^Nhân sự/);
  await page.getByRole('checkbox').first().click();
  await press(page, 'OK');
  await expect(button(page, 'Nhân sự: Chưa chọn')).toHaveCount(0);
  await chooseUnit('Bình Minh');
  await press(page, 'Nhân sự: Chưa chọn');
  for (const name of ['Phan Hữu Tài', 'Tô Thị Bé']) await page.getByText(name).last().click();
  await press(page, 'OK');
  await press(page, 'Lưu lại');
  await read(page, 'Đã lưu 2 khoản đóng góp');
});

test('lets the accountant delete a contribution, and shows team leaders only their own unit', async ({
  page,
  otherPhone,
}) => {
  await signIn(page, people.accountant);
  await press(page, 'Nuôi Pi');
  const rows = row(page, /Thu: /);
  const first = await rows.first().textContent();
  await rows.first().click();
  await press(page, 'Xóa');
  await page.getByRole('alert').getByRole('button', { name: 'Xóa' }).click();
  await read(page, 'Đã xóa khoản đóng góp');
  await expect(rows.first()).not.toHaveText(first!);

  await press(page, 'Chức năng khác');
  await page.getByRole('menuitem', { name: 'Danh mục lỗi vi phạm' }).click();
  await press(page, 'Thêm lỗi vi phạm');
  await page.getByLabel('Tên lỗi vi phạm').fill('Quên tắt đèn');
  await page.getByLabel('Số tiền thu').fill('12500');
  await press(page, 'Lưu lại');
  await read(page, 'Đã thêm lỗi vi phạm');
  await search(page, 'Tìm kiếm ..', 'TẮT đen');
  await expect(page.getByText('Thu: 12,500₫')).toBeVisible();

  await signIn(otherPhone, 'QEL000413');
  await press(otherPhone, 'Nuôi Pi');
  await expect(row(otherPhone, /Thu: /).first()).toBeVisible();
  await expect(row(otherPhone, /Sông Hậu|Đồng Xanh/)).toHaveCount(0);
  await expect(button(otherPhone, 'Chức năng khác')).toHaveCount(0);
  await row(otherPhone, /Thu: /).first().click();
  await press(otherPhone, 'Xóa');
  await read(otherPhone, 'Tài khoản chưa được phân quyền');
});
