import { button, expect, openApprovals, openGallery, people, row, signIn, tapTwice, test } from '../app';

test('a second tap at the same place never presses what the first one has brought up', async ({ page }) => {
  await openGallery(page, 'GalleryTaps');
  const pressed = page.getByTestId('pressed');
  for (const pause of [150, 600]) {
    await tapTwice(page, button(page, 'Mở'), pause);
    await expect(pressed).toHaveText(/Mở$/);
    await tapTwice(page, button(page, 'Xong'), pause);
    await expect(pressed).toHaveText(/Mở, Xong$/);
    await tapTwice(page, button(page, 'Trình duyệt'), pause);
    await expect(pressed).toHaveText(/Xong, Trình duyệt$/);
    await tapTwice(page, button(page, 'Gửi'), pause);
    await expect(pressed).toHaveText(/Trình duyệt, Gửi$/);
    await button(page, 'Duyệt').click();
  }
});

test('a button that counts takes each tap, and so does one beside the last tap', async ({ page }) => {
  await openGallery(page, 'GalleryTaps');
  const count = button(page, /^Thêm 1/);
  await tapTwice(page, count, 130);
  await tapTwice(page, count, 130);
  await expect(page.getByTestId('pressed')).toHaveText('Thêm 1 (0), Thêm 1 (1), Thêm 1 (2), Thêm 1 (3)');
  const { x, y, width } = (await button(page, 'Trình duyệt').boundingBox())!;
  await page.touchscreen.tap(x + 60, y + 60);
  await page.touchscreen.tap(x + width - 60, y + 60);
  await expect(page.getByTestId('pressed')).toHaveText(/Trình duyệt, Duyệt$/);
});

test('"back" pressed twice leaves one screen', async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Đề nghị thanh toán');
  await row(page, 'ĐNTT-0001').click();
  await expect(page.getByText('Số đề nghị')).toBeVisible();
  await tapTwice(page, button(page, 'Quay lại'));
  await expect(row(page, 'ĐNTT-0001')).toBeVisible();
});

test('the place of a tap is the same in a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 1300, height: 844 });
  await openGallery(page, 'GalleryTaps');
  await tapTwice(page, button(page, 'Mở'), 300);
  await expect(page.getByTestId('pressed')).toHaveText('Mở');
});
