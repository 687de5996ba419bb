import { expect, openScreen, people, press, signIn, test } from '../app';

test('shows a document page by page and saves it under its own name, or says that it is missing', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await openScreen(page, 'GalleryDocuments');
  await press(page, 'Văn bản.pdf');
  const viewer = page.getByRole('dialog', { name: 'Xem tài liệu' });
  await expect(viewer.getByRole('img', { name: /^Trang/ })).toHaveCount(3);
  const kept = page.waitForEvent('download');
  await press(page, 'Tải về');
  expect((await kept).suggestedFilename()).toMatch(/^\d{6}_.+_\d\d_\d\d_\d\d\.pdf$/);
  await viewer.getByRole('button', { name: 'Quay lại' }).click();
  await expect(viewer).toBeHidden();

  await press(page, 'Không còn.pdf');
  await expect(viewer.getByText('Chưa tải được dữ liệu. Vui lòng thử lại.')).toBeVisible();
  await expect(viewer.getByRole('img', { name: /^Trang/ })).toHaveCount(0);
});
