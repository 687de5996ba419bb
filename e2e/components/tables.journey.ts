import { button, expect, openGallery, press, tab, test } from '../app';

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

test('a calendar shows one day, and today or the first one of a month that is turned to', async ({
  page,
}) => {
  await page.clock.setFixedTime('2026-07-15T23:30:00+07:00');
  await tab(page, 'Thực đơn').click();
  const shows = (day: string) => expect(page.getByTestId('day')).toHaveText(`Thực đơn ngày ${day}`);
  await press(page, '4 tháng 5 2026, có dữ liệu');
  await shows('2026-05-04');
  await press(page, 'Tháng sau');
  await shows('2026-06-01');
  await press(page, 'Tháng sau');
  await shows('2026-07-15');
  await press(page, 'Xem một tuần');
  await press(page, 'Tuần trước');
  await shows('2026-07-06');
  await press(page, '12 tháng 7 2026');
  await press(page, 'Hôm nay');
  await shows('2026-07-15');
  await expect(button(page, '13 tháng 7 2026')).toBeInViewport();
});
