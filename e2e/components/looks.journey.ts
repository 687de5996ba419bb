/*
 * Tests small behaviours of sheets and empty lists on a gallery screen that opens without signing
 * in: a required reason, a steady scroll position and the button of an empty list. Only the first
 * test signs in, and it then opens the screen again.
 */
import { button, expect, openGallery, openScreen, people, press, signIn, test } from '../app';

test.beforeEach(async ({ page }) => {
  await openGallery(page, 'GalleryLooks');
});

test('requires a reason, and restores it if its sheet was closed by mistake', async ({ page }) => {
  // Drafts are kept per user, so the test has to sign in.
  await signIn(page, people.manager);
  await openScreen(page, 'GalleryLooks');
  const reason = page.getByRole('textbox', { name: 'Lý do' });
  await press(page, 'Từ chối phiếu');
  await press(page, 'Gửi lý do');
  // The refused attempt must leave the sheet open, as the reason is filled in right afterwards.
  await expect(page.getByText('Vui lòng nhập lý do')).toBeVisible();
  await reason.fill('Sai màu');
  await press(page, 'Đóng');
  await expect(reason).toBeHidden();
  await press(page, 'Từ chối phiếu');
  await expect(reason).toHaveValue('Sai màu');
  await press(page, 'Gửi lý do');
  await expect(page.getByTestId('reason')).toHaveText('Sai màu');
});

test('doesn’t scroll anything if a field gets the focus while its sheet opens', async ({ page }) => {
  const refuse = button(page, 'Từ chối phiếu');
  await refuse.scrollIntoViewIfNeeded();
  // Waits for the scroll event, which browsers only send with the next frame.
  await page.evaluate(() => new Promise(tell => requestAnimationFrame(() => requestAnimationFrame(tell))));
  // Not awaited yet, since the listeners must be in place before the click. Whichever comes first
  // decides: a scroll gives true, 500 ms after a focus without one gives false.
  const moves = page.evaluate(
    () =>
      new Promise(tell => {
        // Scroll events of inner elements don't bubble, so `true` catches them on their way down.
        document.addEventListener('scroll', () => tell(true), true);
        document.addEventListener('focusin', () => setTimeout(() => tell(false), 500), true);
      }),
  );
  await refuse.click();
  expect(await moves).toBe(false);
});

test('offers the next step on an empty list', async ({ page }) => {
  await press(page, 'Thêm xe');
  await expect(page.getByText('51C-12345')).toBeVisible();
  await expect(button(page, 'Thêm xe')).toBeHidden();
});
