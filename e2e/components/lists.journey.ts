/*
 * Tests how lists draw, load, filter and reload their rows, mainly on a gallery screen that is
 * opened afresh for each test. That screen prints how often a row was drawn and, after 'Đã hỏi',
 * which pages were requested, so the tests read the app's behaviour from its own text. `scroll`
 * uses the mouse wheel, and `pull` imitates a finger, because reloading by pulling needs touch.
 */
import type { Page } from '@playwright/test';

import { expect, hold, openScreen, people, read, signIn, test } from '../app';

test.beforeEach(async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'GalleryLists');
});

async function scroll(page: Page, distance: number) {
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, distance);
}

/** Pulls the list down with a finger. */
async function pull(page: Page, distance: number) {
  // Playwright's mouse can't drag like a finger, so the touches go through the DevTools protocol,
  // which ties this helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: y == null ? [] : [{ x: 200, y }] });
  await send('touchStart', 300);
  // Moves in steps of 20, as a single jump wouldn't look like a drag. A distance of 160 gives nine
  // moves, from y = 300 to y = 460.
  for (let moved = 0; moved <= distance; moved += 20) await send('touchMove', 300 + moved);
  await send('touchEnd');
}

test('5,000 rows scroll without all being drawn, and a changed row is drawn again alone', async ({
  page,
}) => {
  const rows = page.getByRole('button', { name: /^Cây vải/ });
  await page.getByText('Cây vải 3, vẽ 1 lần').click();
  // The tap changes row 3, which is drawn a second time, while its neighbour must stay at one
  // drawing.
  await expect(page.getByText('Cây vải 3, vẽ 2 lần')).toBeVisible();
  await expect(page.getByText('Cây vải 2, vẽ 1 lần')).toBeVisible();
  await expect(async () => {
    await scroll(page, 3000);
    await expect(page.getByText(/^Cây vải 5\d\d,/).first()).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });
  expect(await rows.count()).toBeLessThan(200);
  // Row 100 was passed on the way to the rows from 500 on, so it must have been removed from the
  // page again.
  await expect(page.getByText(/^Cây vải 100,/)).toHaveCount(0);
});

test('loads each page of a list once, stops at the end and reloads when pulled down', async ({ page }) => {
  await page.getByRole('tab', { name: 'Theo trang' }).click();
  const asked = page.getByText('Đã hỏi');
  await expect(page.getByText('Phiếu 1000')).toBeVisible();
  await expect(asked).toHaveText('Đã hỏi: Kho vải 1');
  const pages = ['Kho vải 1'];
  // Pairs the next page with a row that must exist exactly once after it. Page 4 is still
  // requested but adds nothing, so 961 is expected again and the list has to stop there.
  for (const [next, last] of [
    [2, 971],
    [3, 961],
    [4, 961],
  ]) {
    pages.push(`Kho vải ${next}`);
    await scroll(page, 300);
    await scroll(page, 3000);
    await expect(asked).toHaveText(`Đã hỏi: ${pages.join(', ')}`);
    await expect(page.getByText(`Phiếu ${last}`)).toHaveCount(1);
    // Waits for the load to end, so that the next round doesn't scroll while a request is running.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
  await scroll(page, -9000);
  await page.getByRole('button', { name: 'Đến ngày cuối' }).click();
  await expect(page.getByText('Phiếu 961')).toBeInViewport();
  await scroll(page, -300);
  await scroll(page, 3000);
  // A request that must not happen can't be waited for, so a late one gets 600 ms to show up.
  await page.waitForTimeout(600);
  await expect(asked).toHaveText(`Đã hỏi: ${pages.join(', ')}`);

  // Away from the top, pulling down only scrolls. The same pull reloads once row 1000 is in view,
  // and then asks for the first page alone.
  await pull(page, 160);
  await expect(asked).toHaveText(`Đã hỏi: ${pages.join(', ')}`);
  await expect(async () => {
    await scroll(page, -9000);
    await expect(page.getByText('Phiếu 1000')).toBeInViewport({ timeout: 200 });
  }).toPass();
  await pull(page, 160);
  await expect(asked).toHaveText(`Đã hỏi: ${pages.join(', ')}, Kho vải 1`);
});

test('never shows rows of the previous filter, even if the new one fails or finds nothing', async ({
  page,
}) => {
  await page.getByRole('tab', { name: 'Theo trang' }).click();
  const asked = page.getByText('Đã hỏi');
  await expect(page.getByText('Phiếu 1000')).toBeVisible();

  await page.getByRole('tab', { name: 'Mất mạng' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(/^Phiếu/)).toHaveCount(0);
  // After a failure nobody knows whether the list is empty, so it must show neither the old rows
  // nor the text for an empty list.
  await expect(page.getByText('Chưa có phiếu')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Kho trống' }).click();
  await expect(page.getByText('Chưa có phiếu')).toBeVisible();

  // Three rows don't fill the screen, but the user can still load the next page.
  await page.getByRole('tab', { name: 'Kho phụ liệu' }).click();
  await expect(page.getByText('Phiếu 998')).toBeVisible();
  await scroll(page, 100);
  await expect(asked).toHaveText(/Kho phụ liệu 1, Kho phụ liệu 2$/);
});

test('keeps the scroll position when the user returns to a list, and reloads its first page', async ({
  page,
}) => {
  await page.getByRole('tab', { name: 'Theo trang' }).click();
  const row = page.getByText('Phiếu 975');
  await expect(async () => {
    await scroll(page, 300);
    await expect(row).toBeInViewport({ timeout: 200 });
  }).toPass();
  const busy = page.getByRole('progressbar');
  // Scrolling may have started another page. The requests are only noted once it has arrived, or
  // it would later look like one caused by the return.
  await expect(busy).toHaveCount(0);
  const asked = await page.getByText('Đã hỏi').textContent();

  await openScreen(page, 'GalleryCharts');
  await page.getByRole('button', { name: 'Quay lại' }).click();
  await expect(page.getByText('Đã hỏi')).toHaveText(`${asked}, Kho vải 1`);
  await expect(busy).toHaveCount(0);
  // Checks again after loading has ended, as the reloaded first page could have triggered further
  // pages.
  await expect(page.getByText('Đã hỏi')).toHaveText(`${asked}, Kho vải 1`);
  await expect(row).toBeInViewport();
});

test('shows that a list is loading after it was pulled down, until the response arrives', async ({
  page,
  backEnd,
}) => {
  await openScreen(page, 'GT_NS');
  await read(page, /^Nếu bạn có người quen/);
  await expect(page.getByRole('button', { name: /\d{4}/ }).first()).toBeVisible();
  const loading = page.getByText('Đang tải', { exact: true });
  await expect(loading).toHaveCount(0);
  // Set after the first load has finished, so that only the reload caused by the pull is held.
  const answer = hold(backEnd, 'GET /zund/api/referrals');
  await pull(page, 160);
  await expect(loading).toBeVisible();
  await answer();
  await expect(loading).toHaveCount(0);
});
