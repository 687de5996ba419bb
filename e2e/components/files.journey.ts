import type { Page } from '@playwright/test';
import { Resvg } from '@resvg/resvg-js';

import {
  button,
  expect,
  openedFile,
  openScreen,
  pdf,
  people,
  pickFiles,
  press,
  read,
  signIn,
  test,
  touch,
} from '../app';

/** A picture as phones take them, larger than a server accepts. */
const photo = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: new Resvg(
    '<svg xmlns="http://www.w3.org/2000/svg" width="2400" height="1200"><rect width="2400" height="900" fill="teal"/></svg>',
  )
    .render()
    .asPng(),
});

test.beforeEach(async ({ page }) => {
  await signIn(page, people.inspector);
  await openScreen(page, 'GalleryFiles');
});

/** Opens the phone's library from the first or second field of the page. */
async function openLibrary(page: Page, field = 0) {
  const library = page.waitForEvent('filechooser');
  await button(page, 'Thêm ảnh').nth(field).click();
  await press(page, 'Chọn từ thư viện');
  return library;
}

test('adds, shows, removes and sends photos, and resends only those that failed', async ({
  page,
  backEnd,
}) => {
  const seam = button(page, 'Ảnh 4');
  await (await openLibrary(page)).setFiles([photo('a.png'), photo('a.png'), photo('b.png'), photo('c.png')]);
  await expect(page.getByText('Chỉ được chọn tối đa 4 file')).toBeVisible();
  await (await openLibrary(page)).setFiles([photo('a.png'), photo('a.png'), photo('b.png')]);
  await expect(seam).toBeVisible();

  await seam.click();
  const viewer = page.getByRole('dialog', { name: 'Xem ảnh, video' });
  await expect(viewer.getByRole('img', { name: 'Ảnh' })).toBeVisible();
  await viewer.getByRole('button', { name: 'Đóng' }).click();
  await press(page, 'Xóa ảnh 2');
  await expect(seam).toBeHidden();

  backEnd.fault('POST /zund/api/profile/avatar', { status: 500, times: 1 });
  await press(page, 'Gửi ảnh');
  await expect(page.getByText('Đã lưu 1, lỗi 1')).toBeVisible();
  await press(page, 'Gửi ảnh');
  await expect(page.getByText('Đã lưu 1, lỗi 0')).toBeVisible();
  await press(page, 'Gửi ảnh');
  await expect(page.getByText('Đã lưu 0, lỗi 0')).toBeVisible();

  const address = (await button(page, 'Ảnh 3').locator('img').getAttribute('src'))!;
  expect(address).toContain('/office_files/uploads/');
  const width = await page.evaluate(
    async uri => (await createImageBitmap(await (await fetch(uri)).blob())).width,
    address,
  );
  expect(width).toBe(1500);
});

test('photos are turned by a swipe, and one that is enlarged moves instead', async ({ page }) => {
  await (await openLibrary(page)).setFiles([photo('a.png'), photo('b.png')]);
  await button(page, 'Ảnh 2').click();
  const picture = page.getByRole('dialog', { name: 'Xem ảnh, video' }).getByRole('img', { name: 'Ảnh' });
  const isOf = async (number: number) => {
    const address = await button(page, `Ảnh ${number}`).locator('img').getAttribute('src');
    await expect(picture.locator('img')).toHaveAttribute('src', address!);
    await expect(picture).toBeInViewport({ ratio: 1 });
  };
  const swipe = (way: number) =>
    touch(page, [
      { x: 190, y: 200 },
      { x: 190 + way, y: 200 },
    ]);
  await isOf(2);
  await swipe(-150);
  await isOf(3);
  // The third picture is the last one.
  await swipe(-150);
  await isOf(3);
  // Simulates that the phone is rotated.
  await page.setViewportSize({ width: 320, height: 600 });
  await isOf(3);
  await page.mouse.dblclick(160, 200);
  const place = async () => (await picture.boundingBox())!;
  await expect.poll(async () => (await place()).width).toBeCloseTo(320 * 2.5, 0);
  const { x } = await place();
  await swipe(100);
  expect((await place()).x).toBeGreaterThan(x + 50);
  await page.mouse.dblclick(160, 200);
  await swipe(150);
  await isOf(2);
});

test('adds a photo to the row it was taken for, even if the user has moved on', async ({ page }) => {
  const library = await openLibrary(page, 1);
  await press(page, 'Nhãn mác: 0 ảnh');
  await library.setFiles([photo('a.png')]);
  await expect(button(page, 'Đường may: 1 ảnh')).toBeVisible();
  await expect(button(page, 'Nhãn mác: 0 ảnh')).toBeVisible();
});

test('a file is opened, shared, or said to be missing', async ({ page }) => {
  const tab = openedFile(page);
  await press(page, 'Ảnh bìa.png');
  await tab;

  const download = page.waitForEvent('download');
  await press(page, 'Báo cáo tháng 12.xls');
  expect((await download).suggestedFilename()).toBe('Báo cáo tháng 12.xls');

  await press(page, /^Quyết định số 15/);
  await read(page, 'Máy chủ đang gặp lỗi (404)');

  await pickFiles(page, { ...pdf('Biên bản.pdf'), buffer: Buffer.alloc(1500) }, 'Thêm tài liệu');
  await expect(page.getByText('1,5 KB')).toBeVisible();
  await press(page, 'Xóa Biên bản.pdf');
  await expect(page.getByText('1,5 KB')).toBeHidden();
});
