/*
 * Plays videos and opens pictures on a gallery screen, and checks the media elements themselves as
 * well as the controls. `middle` finds where to grab a control, `drag` moves it with the mouse,
 * and `read` then polls a property of the video until it fits, because playing and seeking take
 * time.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, openScreen, people, signIn, test } from '../app';

test.beforeEach(async ({ page }) => {
  await signIn(page, people.worker);
  await openScreen(page, 'GalleryMedia');
});

/**
 * Returns an expectation that is still to be completed, as in `read(video, 'paused').toBe(true)`,
 * and not a value. The property's name is passed along because the inner function runs in the
 * browser and can't see `what`.
 */
const read = (video: Locator, what: 'currentTime' | 'muted' | 'paused') =>
  expect.poll(() => video.evaluate((element, name) => (element as any)[name], what));

/** Drags a control from its centre by a number of points, and releases it once `before` has run. */
async function drag(
  page: Page,
  from: { x: number; y: number },
  distance: number,
  before?: () => Promise<void>,
) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + distance / 2, from.y);
  await page.mouse.move(from.x + distance, from.y);
  // Runs while the button is still down, which lets a test check what happens during the drag.
  await before?.();
  await page.mouse.up();
}

async function middle(control: Locator) {
  // A hidden control has no box, and the destructuring would then throw, so the control must be
  // visible.
  const { x, y, width, height } = (await control.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2, width };
}

test('a video opens over the screen, obeys its controls and closes', async ({ page }) => {
  await page.getByRole('button', { name: 'Xem video' }).click();
  const viewer = page.getByRole('dialog', { name: 'Xem ảnh, video' });
  const video = viewer.locator('video');
  await read(video, 'currentTime').toBeGreaterThan(0.2);

  const seekBar = viewer.getByRole('slider', { name: 'Vị trí phát' });
  const half = await middle(seekBar);
  // Starts at the middle and moves a quarter of the width, which ends at three quarters of the
  // bar.
  await drag(page, half, half.width / 4);
  await read(video, 'currentTime').toBeGreaterThan(14.5);
  // Seeking must not stop a video that was playing.
  await read(video, 'paused').toBe(false);

  const volume = viewer.getByRole('slider', { name: 'Âm lượng' });
  // Far to the left the volume must reach zero and mute the video; dragging back to the right must
  // unmute it.
  await drag(page, await middle(volume), -200);
  await read(video, 'muted').toBe(true);
  await drag(page, await middle(volume), 75);
  await read(video, 'muted').toBe(false);

  // Clicks in the page, as a slow machine would turn a double tap into two taps.
  await viewer.getByRole('button', { name: 'Ẩn nút điều khiển' }).evaluate(async (picture: HTMLElement) => {
    picture.click();
    // Gives the page one turn between the clicks, so that the first is handled before the second
    // arrives.
    await new Promise(next => setTimeout(next));
    picture.click();
  });
  await expect(viewer.getByRole('button', { name: 'Thu nhỏ' })).toBeVisible();
  await viewer.getByRole('button', { name: 'Ẩn nút điều khiển' }).click();
  await expect(seekBar).toBeHidden();
  await viewer.getByRole('button', { name: 'Hiện nút điều khiển' }).click();

  // Released at the very end, the video stops. Playing it again starts from the beginning.
  await drag(page, half, half.width);
  await read(video, 'paused').toBe(true);
  await viewer.getByRole('button', { name: 'Phát' }).click();
  await read(video, 'paused').toBe(false);
  await read(video, 'currentTime').toBeLessThan(5);

  await viewer.getByRole('button', { name: 'Quay lại' }).click();
  await expect(viewer).toBeHidden();
});

test('plays and stops the videos of a list, and seeks when the user drags the slider', async ({ page }) => {
  const video = page.locator('video');
  await page.getByRole('button', { name: 'Phát đoạn dưới' }).click();
  await read(video, 'currentTime').toBeGreaterThan(0.2);
  await page.getByRole('button', { name: 'Dừng đoạn dưới' }).click();
  await read(video, 'paused').toBe(true);

  const seekBar = page.getByRole('slider', { name: 'Vị trí phát' });
  const bar = await middle(seekBar);
  // The position is checked before the release, so the picture has to follow the finger and not
  // wait for the end of the drag.
  await drag(page, bar, bar.width / 4, () => read(video, 'currentTime').toBeGreaterThan(14.5));
  // A stopped video must stay stopped after seeking, unlike the playing one in the viewer.
  await read(video, 'paused').toBe(true);
  await seekBar.press('ArrowLeft');
  // One key press must go back by more than 4 seconds: from over 14.5 to under 10.5.
  await read(video, 'currentTime').toBeLessThan(10.5);
});

test('pictures open over the screen, and a double tap enlarges an encoded one', async ({ page }) => {
  const viewer = page.getByRole('dialog', { name: 'Xem ảnh, video' });
  await page.getByRole('button', { name: 'Ảnh trên máy chủ' }).click();
  await expect(viewer.getByRole('img', { name: 'Ảnh' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(viewer).toBeHidden();

  await page.getByRole('button', { name: 'Ảnh base64' }).click();
  const picture = viewer.getByRole('img', { name: 'Ảnh' });
  const before = await middle(picture);
  await page.mouse.dblclick(before.x, before.y);
  // Polls because the enlargement may take a few frames. A picture 300 wide must become 750 wide,
  // to within half a point.
  await expect.poll(async () => (await middle(picture)).width).toBeCloseTo(before.width * 2.5, 0);
  await viewer.getByRole('button', { name: 'Đóng' }).click();
  await expect(viewer).toBeHidden();
});
