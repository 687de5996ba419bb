import { expect, openScreen, people, signIn, test } from '../app';

test('reads a chart’s figures to screen readers, and shows those of a column when it is pressed', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await openScreen(page, 'GalleryCharts');

  const chart = page.getByRole('img', { name: /^LAO ĐỘNG ĐI LÀM\. QEL 1: Gián tiếp 45, Phụ trợ 188,/ });
  await chart.scrollIntoViewIfNeeded();
  // This part of the column is too low for its number, which stands above the column.
  await expect(chart.getByText('45', { exact: true })).toBeVisible();
  await chart.getByText('912').click();
  await expect(page.getByText('Gián tiếp 45', { exact: true })).toBeVisible();
});
