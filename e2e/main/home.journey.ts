/*
 * Drives the home screen through a browser: its tiles, the order they are kept in, and the tabs
 * next to them. Each test signs in as one of `people`, whose rights decide which tiles and tabs
 * there are, and then works by accessible names and visible text. Replies and code files are
 * altered or blocked by routes in the browser, so a route has to be set before the request that it
 * should catch. `otherPhone` is a second page on which another user is compared with the first.
 */
import { expect, openScreen, people, signIn, test } from '../app';

test('a tile opens its function and the way back leads home; an area not built yet says so', async ({
  page,
}) => {
  // Keyed by a tile's `screen`. The entry is spread over the tile from the real reply, so it
  // replaces just the fields that it names, and a tile without an entry stays as it is, because
  // spreading undefined adds nothing. The fixed ids make the stored history predictable.
  const told: Record<string, object> = {
    GembaWalkHome: { id: 1, name: 'Gemba walk', screen: 'GembaWalkOfNextYear' },
    Salary: { id: 2 },
  };
  await page.route('**/auth/login', async route => {
    const response = await route.fetch();
    const reply = await response.json();
    const functions = reply.functions.map((tile: { screen: string }) => ({ ...tile, ...told[tile.screen] }));
    await route.fulfill({ response, json: { ...reply, functions } });
  });
  await signIn(page, people.manager);
  await page.getByRole('button', { name: 'Lương', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Lương' })).toBeVisible();
  await page.getByRole('button', { name: 'Quay lại' }).click();
  await page.getByRole('button', { name: 'Gemba walk' }).click();
  await expect(page.getByText('Chức năng đang được nâng cấp.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Trần Thu Hà')).toBeVisible();
  // Salary (2) was pressed before Gemba walk (1), so the list isn't in the order of pressing. The
  // 1 is there although its screen couldn't be opened.
  expect(await page.evaluate(() => localStorage.getItem('history_menu'))).toBe('[1,2]');
});

test('offers a retry if a screen’s code can’t be loaded', async ({ page }) => {
  await signIn(page, people.worker);
  // The code of this screen is requested when the tile is pressed, so blocking it after signing in
  // is early enough. The same block would also stop the retry, which is why it is lifted before
  // that.
  await page.route('**/Salary-*.js', route => route.abort());
  await page.getByRole('button', { name: 'Lương', exact: true }).click();
  await expect(page.getByText('Không mở được màn hình này')).toBeVisible();
  await page.unroute('**/Salary-*.js');
  await page.getByRole('button', { name: 'Thử lại' }).click();
  await expect(page.getByRole('heading', { name: 'Lương' })).toBeVisible();
});

test('tiles stay where they were dragged, and the hint is not shown again', async ({ page }) => {
  await signIn(page, people.inspector);
  // Finds the tiles by their accessible names, which differ in case from the text they show.
  // Matches come in document order, so an index into them is a place on the screen.
  const names = () => page.getByRole('button', { name: /^(Chất lượng|Đánh giá|Đèn tín hiệu chuyền)$/ });
  await expect(names()).toHaveText([/CHẤT LƯỢNG/, /ĐÁNH GIÁ/, /ĐÈN TÍN HIỆU/]);
  const hint = page.getByRole('button', { name: /sắp xếp/ });
  await hint.click();
  await expect(hint).toHaveCount(0);
  // The tiles move up once the hint is gone.
  await names().first().scrollIntoViewIfNeeded();

  const place = async (tile: number) => (await names().nth(tile).boundingBox())!;
  const [from, to] = [await place(0), await place(2)];
  await page.mouse.move(from.x + 20, from.y + 20);
  await page.mouse.down();
  // A tile grows when it is held, and the others make room for it.
  await expect.poll(async () => (await place(0)).width).toBeGreaterThan(from.width);
  await page.mouse.move(to.x + 40, to.y + 20, { steps: 10 });
  await expect.poll(async () => Math.abs((await place(1)).x - from.x)).toBeLessThan(2);
  await page.mouse.up();
  // The new order must be stored before the page is reloaded, or there would be nothing to
  // restore.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('functions_order'))).not.toBeNull();
  // Letting go of a dragged tile must not count as pressing it.
  await expect(page.getByRole('heading', { name: 'Chất lượng' })).toHaveCount(0);

  await page.reload();
  await expect(names().first()).toHaveAccessibleName('Đánh giá');
  await expect(hint).toHaveCount(0);
});

test('the news tile opens the news tab, and without that tab a screen of its own', async ({
  page,
  otherPhone: other,
}) => {
  await signIn(page, people.inspector);
  await page.getByRole('button', { name: 'Bản tin' }).click();
  await expect(page.getByRole('tab', { name: 'Bản tin' })).toHaveAttribute('aria-selected', 'true');
  // The manager has a tab for documents instead of the one for news.
  await signIn(other, people.manager);
  await other.getByRole('button', { name: 'Bản tin' }).click();
  await expect(other.getByRole('heading', { name: 'Bản tin' })).toBeVisible();
  await expect(other.getByRole('tab')).toHaveCount(0);
});

test('shows only the tabs that the user has a right to', async ({ page, otherPhone: other }) => {
  await signIn(page, people.worker);
  await expect(page.getByRole('tab')).toHaveCount(2);
  await signIn(other, people.manager);
  await other.getByRole('tab', { name: 'Văn bản' }).click();
  await expect(other.getByRole('tab', { name: 'Văn bản', selected: true })).toBeVisible();

  await openScreen(other, 'Home', { func: { id: 8, screen: 'Report' } });
  await expect(other.getByRole('tab', { name: 'Báo cáo', selected: true })).toBeVisible();
});
