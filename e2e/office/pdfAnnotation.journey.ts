import { button, crash, expect, openedFile, openScreen, people, press, signIn, test, touch } from '../app';

test('a page is drawn on, a stroke taken back, and the document saved with the rest', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'PdfAnnotate');
  await press(page, 'Trang sau');
  await expect(page.getByText('Page 2/3')).toBeVisible();
  await press(page, 'Vẽ');
  const strokes = page.getByLabel('Vùng vẽ').locator('path');
  await touch(page, [
    { x: 60, y: 300 },
    { x: 300, y: 340 },
  ]);
  await touch(page, [
    { x: 60, y: 400 },
    { x: 300, y: 440 },
  ]);
  await expect(strokes).toHaveCount(2);
  // Erases the first line and undoes that; the second undo removes the second line.
  await press(page, 'Tẩy');
  await touch(page, [
    { x: 180, y: 290 },
    { x: 180, y: 350 },
  ]);
  await expect(strokes).toHaveCount(1);
  await press(page, 'Hoàn tác');
  await expect(strokes).toHaveCount(2);
  await press(page, 'Hoàn tác');
  await expect(strokes).toHaveCount(1);
  await press(page, 'Vẽ xong');

  // Clearing a page doesn't affect the others.
  await press(page, 'Trang sau');
  await press(page, 'Vẽ');
  await press(page, 'Xóa hết nét vẽ');
  await press(page, 'Vẽ xong');
  await press(page, 'Trang trước');
  await expect(strokes).toHaveCount(1);
  await press(page, 'Save');
  await expect(page.getByText('Đã lưu', { exact: true })).toBeVisible();
  const file = openedFile(page);
  await press(page, 'Mở tệp');
  await file;
  await expect(button(page, 'Save')).toBeVisible();
});

test('clears only the strokes of the current page', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'PdfAnnotate_v2');
  await press(page, 'Vẽ');
  const strokes = page.getByLabel('Vùng vẽ').locator('path');
  const line = [
    { x: 60, y: 400 },
    { x: 300, y: 440 },
  ] as const;
  await touch(page, [...line]);
  await press(page, 'Vẽ xong');
  // The first page is still partly visible.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 450);
  await expect(page.getByText('Page 2/3')).toBeInViewport();
  await press(page, 'Vẽ');
  await press(page, 'Xóa hết nét vẽ');
  await touch(page, [...line]);
  await expect(strokes).toHaveCount(2);
  // The drawing is still there after a crash.
  await crash(page, 'points');
  await page.getByRole('tab', { name: 'Menu' }).waitFor();
  await openScreen(page, 'PdfAnnotate_v2');
  await expect(strokes.first()).toBeAttached();
});
