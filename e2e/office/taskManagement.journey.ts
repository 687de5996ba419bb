import type { Page } from '@playwright/test';

import { back, button, expect, pdf, people, pickFiles, press, read, row, signIn, tab, test } from '../app';

async function search(page: Page, text: string) {
  await press(page, 'Tìm kiếm');
  await page.getByPlaceholder('Tìm kiếm').last().fill(text);
  await page.getByPlaceholder('Tìm kiếm').last().press('Enter');
}

test('finds, changes and comments on an example task, and discards the changes with the screen', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Công việc');
  await search(page, 'chuyen may');
  await expect(row(page, 'Phần mềm quản lý công việc')).toHaveCount(0);
  await row(page, 'Cải tiến chuyền may').click();

  // Task lists share their search, so opening a list from another one clears it in both.
  await search(page, 'dự án');
  await expect(tab(page, 'Hoàn thành')).toHaveCount(0);
  await row(page, /4 trên 7$/)
    .first()
    .click();
  await expect(tab(page, 'Hoàn thành')).toBeVisible();
  await back(page);
  await expect(page.getByPlaceholder('Tìm kiếm').last()).toHaveValue('');

  await row(page, /T\.4, 4 Th11/)
    .first()
    .click();
  await press(page, 'Trạng thái: Chưa giao');
  await page.getByRole('radio', { name: 'Đang làm' }).click();
  await expect(button(page, 'Trạng thái: Đang làm')).toBeVisible();
  await press(page, 'Các bước');
  await page.getByPlaceholder('Nhập nội dung bước').fill('Chạy thử');
  await press(page, 'Lưu');
  await page.getByRole('checkbox', { name: 'Chạy thử' }).click();
  await expect(page.getByRole('checkbox', { name: 'Chạy thử' })).toBeChecked();

  await press(page, 'Viết bình luận...');
  const pick = (count: number) => {
    const files = Array.from({ length: count }, (_, index) => pdf(`bieu-mau-${index + 1}.pdf`));
    return pickFiles(page, files, 'Đính kèm tệp', 'Chọn tài liệu');
  };
  await pick(2);
  await expect(page.getByText('bieu-mau-2.pdf')).toBeVisible();
  await pick(6);
  await expect(page.getByText('Chỉ được chọn tối đa 5 file')).toBeVisible();
  await press(page, 'Gửi');
  await expect(page.getByRole('heading', { name: 'Bình luận (3)' }).last()).toBeVisible();
  await expect(page.getByText('bieu-mau-3.pdf')).toHaveCount(0);
  await back(page);

  await press(page, 'Chức năng khác');
  await press(page, 'Xóa công việc');
  await read(page, 'Xin lỗi vì sự bất tiện này');
  await back(page);
  await row(page, /T\.4, 4 Th11/)
    .first()
    .click();
  await expect(button(page, 'Trạng thái: Chưa giao')).toBeVisible();
});

test('a request becomes a task in a form that starts empty each time', async ({ page }) => {
  await signIn(page, people.manager);
  await press(page, 'Công việc');
  await tab(page, 'Yêu cầu').click();
  await row(page, 'Tất cả yêu cầu').click();
  await expect(page.getByRole('heading', { name: 'Đang làm (12)' })).toBeVisible();
  await row(page, 'Chỉnh sửa').first().click();

  const begin = async () => {
    await press(page, 'Chức năng khác');
    await press(page, 'Chuyển thành công việc');
  };
  await begin();
  await page.getByPlaceholder('Nhập tên công việc').fill('Sửa báo cáo');
  await press(page, 'Người thực hiện: Chọn một hoặc nhiều người');
  // One person, listed twice.
  const twice = page.getByRole('checkbox', { name: /NV0111/ });
  await twice.first().click();
  await expect(twice.last()).toBeChecked();
  await page.getByRole('checkbox', { name: /NV0101/ }).click();
  await press(page, 'Chọn');
  await expect(button(page, 'Người thực hiện: Trần Văn Hùng, Nguyễn Thị Mai')).toBeVisible();
  await press(page, 'Tạo');
  await expect(page.getByPlaceholder('Nhập tên công việc')).toHaveCount(0);
  await begin();
  await expect(page.getByPlaceholder('Nhập tên công việc')).toHaveValue('');
  await expect(button(page, 'Người thực hiện: Chọn một hoặc nhiều người')).toBeVisible();
});
