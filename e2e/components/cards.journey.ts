import { readFileSync } from 'node:fs';

import { expect, openScreen, people, press, signIn, test } from '../app';

test('a card is kept as the picture that is seen', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'GalleryCards');
  const kept = page.waitForEvent('download');
  await press(page, 'Tải về');
  const file = await kept;
  expect(file.suggestedFilename()).toBe('Thư mời TM-0021.png');
  const picture = readFileSync(await file.path());
  const [width, height] = [16, 20].map(offset => picture.readUInt32BE(offset));
  const card = (await page.getByText('THƯ MỜI').locator('..').boundingBox())!;
  expect(width).toBeCloseTo(card.width * 2, -1);
  expect(height).toBeCloseTo(card.height * 2, -1);
});
