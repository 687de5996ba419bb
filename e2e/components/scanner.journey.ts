import type { Page } from '@playwright/test';

import { openScreen, read, test as withoutCamera } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

async function openScanner(page: Page) {
  await signIn(page, people.storekeeper);
  await openScreen(page, 'GalleryScanner');
}

const listed = (page: Page, codes: string) => expect(page.getByText(`Đã quét: ${codes}`, { exact: true }));

test('scans a label once each time it is shown, and none while a dialog is open', async ({
  page,
  camera,
}) => {
  camera.show('?');
  await openScanner(page);
  await expect(page.getByText('QRCode không hợp lệ')).toBeVisible();
  camera.show('A1');
  await page.waitForTimeout(2500);
  await listed(page, '?').toBeVisible();

  await page.getByRole('button', { name: 'OK' }).click();
  await listed(page, '? A1').toBeVisible();
  await page.waitForTimeout(3000);
  await listed(page, '? A1').toBeVisible();

  camera.show();
  await page.waitForTimeout(2500);
  camera.show('A1');
  await listed(page, '? A1 A1').toBeVisible();
});

test('scans nothing while a request is in flight', async ({ page, camera }) => {
  let answer = () => {};
  const answered = new Promise<void>(resolve => (answer = resolve));
  await page.route('**/looked-up', async route => {
    await answered;
    await route.fulfill({ body: '' });
  });
  camera.show('...');
  await openScanner(page);
  await listed(page, '...').toBeVisible();
  camera.show('A1');
  await page.waitForTimeout(3500);
  await listed(page, '...').toBeVisible();
  answer();
  await listed(page, '... A1').toBeVisible();
});

test('the scan modal hands back a code, and keeps its torch for the next one', async ({ page, camera }) => {
  await openScanner(page);
  const open = page.getByRole('button', { name: 'QRScanModal' });
  await open.click();
  await page.getByRole('button', { name: 'Bật đèn pin' }).click();
  await expect(page.getByRole('button', { name: 'Tắt đèn pin' })).toBeVisible();
  await page.getByRole('button', { name: 'Đóng' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await open.click();
  await expect(page.getByRole('button', { name: 'Tắt đèn pin' })).toBeVisible();
  camera.show('A1');
  await listed(page, 'A1').toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('scans are gathered, each code once, and a wrong one is taken out', async ({ page, camera }) => {
  await signIn(page, people.storekeeper);
  await openScreen(page, 'GalleryScans');
  camera.show('BONG-1');
  await expect(page.getByLabel('Đã quét 1 cây')).toBeVisible();
  camera.show('BONG-2');
  await expect(page.getByLabel('Đã quét 2 cây')).toBeVisible();
  camera.show('BONG-1');
  await read(page, /đã được quét rồi/);
  await page.getByRole('button', { name: 'Xóa cây BONG-1' }).click();
  await expect(page.getByLabel('Đã quét 1 cây')).toBeVisible();
  await expect(page.getByText('BONG-2')).toBeVisible();
});

test('a photo is taken of what is scanned', async ({ page, camera }) => {
  camera.show('A1');
  await openScanner(page);
  await listed(page, 'A1').toBeVisible();
  await page.getByRole('button', { name: 'Chụp ảnh' }).click();
  const address = await page.getByRole('img', { name: 'Ảnh vừa chụp' }).getAttribute('src');
  const sides = await page.evaluate(async uri => {
    const { width, height } = await createImageBitmap(await (await fetch(uri)).blob());
    return [width, height];
  }, address!);
  expect(Math.max(...sides)).toBe(400);
});

withoutCamera('without the camera permission the user is told why the camera is needed', async ({ page }) => {
  await openScanner(page);
  await expect(page.getByText('Cần truy cập máy ảnh để thực hiện chức năng này!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Mở cài đặt' })).toBeVisible();
});
