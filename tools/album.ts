/**
 * Takes a picture of every screen, to compare them: `scripts/build-web && npx tsx tools/album.ts FOLDER [names]`, where
 * `names` can match several, such as 'Create|Add'. SPOIL='lists null' shows them without what they read (`tools/look.ts`).
 */
import { chromium } from '@playwright/test';
import { mkdirSync } from 'fs';

import { startBackEnd } from '../devserver';
import type { Spoiled } from '../devserver/faults';
import config from '../playwright.config';
import { samples, screens } from './screens';

const [folder, part = ''] = process.argv.slice(2);
/** Screens opened at the same time. */
const PHONES = Number(process.env.PHONES ?? 4);

async function take(left: string[], given: Record<string, object>) {
  const backEnd = await startBackEnd({ web: process.env.WEB ?? 'dist/web' });
  const { launchOptions, ...phone } = config.use!;
  const browser = await chromium.launch(launchOptions);
  const context = await browser.newContext(phone as object);
  context.setDefaultTimeout(20_000);
  const start = async () => {
    const page = await context.newPage();
    await page.goto(backEnd.url);
    return page;
  };
  try {
    const first = await start();
    await first.getByPlaceholder('Mã nhân sự').fill('QEL000001');
    await first.getByPlaceholder('Mật khẩu').fill('demo123');
    await first.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
    await first.getByPlaceholder('Mật khẩu').waitFor({ state: 'detached' });
    await first.close();
    for (let name = left.shift(); name; name = left.shift()) {
      try {
        backEnd.spoil();
        const page = await start();
        await page.getByRole('button', { name: /^Thông báo/ }).waitFor();
        await page.waitForLoadState('networkidle');
        if (process.env.SPOIL) backEnd.spoil(process.env.SPOIL as Spoiled);
        await page.evaluate(([route, params]) => (globalThis as any).openScreen(route, params), [
          name,
          given[name],
        ] as const);
        await page.waitForTimeout(700);
        await page.waitForLoadState('networkidle');
        await page.waitForTimeout(300);
        await page.screenshot({ path: `${folder}/${name}.png` });
        await page.close();
      } catch (error) {
        console.error(name, String(error).slice(0, 150));
      }
    }
  } finally {
    await browser.close();
    await backEnd.close();
  }
}

async function album() {
  mkdirSync(folder, { recursive: true });
  const given = await samples();
  const routes = screens(new RegExp(part));
  await Promise.all(Array.from({ length: PHONES }, () => take(routes, given)));
}

album().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
