import { button, expect, openGallery, test } from '../app';

test.beforeEach(async ({ page }) => {
  await openGallery(page, 'GalleryTables');
});

test('names and headings stay by their cells, wherever 400 rows by 31 days are scrolled', async ({
  page,
}) => {
  const cells = page.getByRole('button', { name: /^Điểm/ });
  await expect(page.getByText('Điểm 1', { exact: true })).toBeVisible();
  expect(await cells.count()).toBeLessThan(1000);

  const [name, head] = ['Điểm 200', '31'].map(text => page.getByText(text, { exact: true }));
  const cell = button(page, 'Điểm 200, 31: 3/3');
  await page.mouse.move(250, 400);
  await page.mouse.wheel(2000, 0);
  await expect(head).toBeInViewport();
  await page.mouse.wheel(0, 7000);
  await expect(name).toBeInViewport();
  await cell.click();
  await expect(page.getByTestId('pressed')).toHaveText('Điểm 200, 2026-05-31');

  const middles = await Promise.all(
    [cell, head, name].map(async one => {
      const { x, y, width, height } = (await one.boundingBox())!;
      return { x: x + width / 2, y: y + height / 2 };
    }),
  );
  expect(Math.abs(middles[0].x - middles[1].x)).toBeLessThan(2);
  expect(Math.abs(middles[0].y - middles[2].y)).toBeLessThan(2);
});
