import type { Page } from '@playwright/test';

import { back, button, expect, people, press, signIn, test } from '../app';

const TEXT = 'Chuyền 5 đã xong đơn hàng áo khoác!';
const png = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

const openNetwork = async (page: Page, maNS: string) => {
  await signIn(page, maNS);
  await press(page, 'Nhân sự');
};
/** The first post that says so. */
const post = (page: Page) => page.getByText(TEXT);

async function addPhotos(page: Page, count: number) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Thêm ảnh, video');
  await press(page, 'Chọn từ thư viện');
  const files = Array.from({ length: count }, (_, place) => ({
    name: `anh-${place}.png`,
    mimeType: 'image/png',
    buffer: png,
  }));
  await (await chooser).setFiles(files);
  await expect(button(page, `Xoá ảnh ${count}`)).toBeVisible();
}

test('a post with photos is liked and talked about by a colleague, changed and taken away', async ({
  page: manager,
  otherPhone: inspector,
  backEnd,
}) => {
  await openNetwork(manager, people.manager);
  await press(manager, 'Bạn đang nghĩ gì ?');
  await manager.getByLabel('Nội dung').fill(TEXT);
  await addPhotos(manager, 2);
  // What was written isn't lost, and isn't posted twice.
  backEnd.fault('POST /zund/api/hrm/posts', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(manager, 'Đăng');
  await press(manager, 'OK');
  await button(manager, 'Đăng').dblclick();
  await expect(manager.getByLabel('Nội dung')).toHaveCount(0);
  await expect(post(manager)).toHaveCount(1);

  await openNetwork(inspector, people.inspector);
  await expect(post(inspector)).toBeVisible();
  await expect(button(inspector, 'Ảnh 2').first()).toBeVisible();
  await button(inspector, 'Thích').first().click();
  await button(inspector, 'Bình luận').first().click();
  const comment = inspector.getByPlaceholder('Viết bình luận');
  await comment.fill('Chúc mừng cả chuyền');
  await press(inspector, 'Gửi');
  await expect(comment).toHaveValue('');
  await expect(inspector.getByText('Chúc mừng cả chuyền')).toBeVisible();
  await press(inspector, 'Đóng');
  await expect(inspector.getByText('1 bình luận').first()).toBeVisible();

  await back(manager);
  await press(manager, 'Nhân sự');
  await manager.getByText('1 bình luận', { exact: true }).first().click();
  await expect(manager.getByText('Chúc mừng cả chuyền')).toBeVisible();
  await press(manager, 'Đóng');

  await button(manager, 'Hành động').first().click();
  await press(manager, 'Sửa bài viết');
  await press(manager, 'OK');
  await press(manager, 'Xoá ảnh 1');
  await manager.getByLabel('Nội dung').fill(`${TEXT} Cảm ơn mọi người.`);
  await press(manager, 'Lưu');
  await expect(manager.getByText('Cảm ơn mọi người.')).toBeVisible();
  // The photo that was left is still there: alone, it opens by itself.
  await button(manager, 'Ảnh 1').first().click();
  await expect(manager.getByRole('dialog', { name: 'Xem ảnh, video' })).toBeVisible();
  await press(manager, 'Đóng');

  await button(manager, 'Hành động').first().click();
  await press(manager, 'Xoá bài viết');
  await press(manager, 'OK');
  await expect(post(manager)).toHaveCount(0);
});
