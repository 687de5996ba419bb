/**
 * Whether screens bear a company of thousands: `scripts/build-web && npx tsx tools/bench/lists.ts [part of a name]`.
 * Opens every screen on replies with 5000 entries and lists the slowest: how long the phone's processor was busy until
 * the screen stood and then while it was scrolled, and how many elements it drew. `SLOW` tells how many times slower
 * than this machine the phone is.
 */
import { chromium, type Page } from '@playwright/test';

import { startBackEnd } from '../../devserver';
import config from '../../playwright.config';
import { samples, screens } from '../screens';

const SLOW = Number(process.env.SLOW ?? 4);
/** Screens opened at the same time. */
const PHONES = 3;
/** Milliseconds and elements above which a screen is named. */
const MOST = { opening: 1500 * SLOW, scrolling: 500 * SLOW, elements: 4000 };

const routes = screens(process.argv[2] ?? '');

interface Found {
  name: string;
  opening: number;
  scrolling: number;
  elements: number;
}

async function measure(page: Page, name: string, params?: object): Promise<Found> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return SLOW * 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  const before = await busy();
  await page.evaluate(([route, given]) => (globalThis as any).openScreen(route, given), [
    name,
    params,
  ] as const);
  await page.waitForTimeout(500);
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(300);
  const stood = await busy();
  await page.mouse.move(195, 500);
  for (let screens = 0; screens < 10; screens++) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  return { name, opening: stood - before, scrolling: (await busy()) - stood, elements };
}

/** Opens one screen after the other, as long as there are some. */
async function open(left: string[], given: Record<string, object>, found: Found[]) {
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
      backEnd.spoil();
      const page = await start();
      await page.getByRole('button', { name: /^Thông báo/ }).waitFor();
      await page.waitForLoadState('networkidle');
      backEnd.spoil('lists long');
      const never = { name, opening: Infinity, scrolling: Infinity, elements: Infinity };
      found.push(await measure(page, name, given[name]).catch(() => never));
      await page.close();
    }
  } finally {
    await browser.close();
    await backEnd.close();
  }
}

async function bench() {
  const found: Found[] = [];
  const given = await samples();
  const total = routes.length;
  await Promise.all(Array.from({ length: PHONES }, () => open(routes, given, found)));
  const slow = found.filter(
    ({ opening, scrolling, elements }) =>
      opening > MOST.opening || scrolling > MOST.scrolling || elements > MOST.elements,
  );
  slow.sort((a, b) => b.opening + b.scrolling - a.opening - a.scrolling);
  console.log(`${total} screens opened, ${slow.length} of them slow or long`);
  for (const { name, opening, scrolling, elements } of slow)
    console.log(
      `${name}: ${Math.round(opening)} ms to open, ${Math.round(scrolling)} ms to scroll, ${elements} elements`,
    );
}

bench().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
