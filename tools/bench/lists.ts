/**
 * Checks whether the screens cope with a company of thousands: `scripts/build-web && npx tsx
 * tools/bench/lists.ts [names as a RegExp]`. Opens every screen with responses of 5000 entries, scrolls it, and
 * searches and selects in its first picker. Prints the screens that kept the phone's processor busy for too
 * long or rendered what isn't in view, and exits with 1 if there are any. `SLOW` says how many times slower the
 * phone is than this machine.
 */
import type { Page } from '@playwright/test';

import { show, tour } from '../phone';
import { samples, screens } from '../screens';

const SLOW = Number(process.env.SLOW ?? 4);
/** Screens opened at the same time. */
const PHONES = 3;
/** Limits in milliseconds, for `elements` in page elements: a screen that exceeds one is reported. */
const MOST = { opening: 1500 * SLOW, scrolling: 1000 * SLOW, choosing: 1000 * SLOW, elements: 4000 };

interface Found {
  name: string;
  opening: number;
  scrolling: number;
  /** Missing if the screen has no searchable list to choose from. */
  choosing?: number;
  elements: number;
}

/** Searches and selects in the first searchable list; returns false if there is none. */
async function choose(page: Page) {
  const fields = page.getByRole('button', { name: /: |^Chọn/ }).filter({ visible: true });
  const sheet = page.getByRole('dialog').last();
  const entry = sheet.getByRole('radio').or(sheet.getByRole('checkbox')).first();
  for (const field of (await fields.all()).slice(0, 5)) {
    await field.click({ timeout: 2000 });
    await page.waitForTimeout(500);
    if ((await entry.count()) && (await sheet.getByRole('textbox').count())) {
      await sheet.getByRole('textbox').first().pressSequentially('an', { delay: 100 });
      await page.waitForTimeout(300);
      if (await entry.count()) await entry.click({ timeout: 5000 });
      await page.waitForTimeout(300);
      return true;
    }
    await page.keyboard.press('Escape');
    await page.waitForTimeout(300);
  }
  return false;
}

async function measure(page: Page, name: string, params?: object): Promise<Found> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return SLOW * 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  const before = await busy();
  await show(page, name, params);
  await page.waitForTimeout(500);
  // Embedded pages from other servers never finish loading here.
  await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
  await page.waitForTimeout(300);
  const stood = await busy();
  await page.mouse.move(195, 500);
  for (let screens = 0; screens < 10; screens++) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  const scrolled = await busy();
  const chosen = await choose(page).catch(() => false);
  return {
    name,
    opening: stood - before,
    scrolling: scrolled - stood,
    choosing: chosen ? (await busy()) - scrolled : undefined,
    elements,
  };
}

const isSlow = ({ opening, scrolling, choosing = 0, elements }: Found) =>
  opening > MOST.opening ||
  scrolling > MOST.scrolling ||
  choosing > MOST.choosing ||
  elements > MOST.elements;

const ms = (time = 0) => `${Math.round(time)} ms`;

function tell(screen: Found) {
  const { name, opening, scrolling, choosing, elements } = screen;
  if (isSlow(screen))
    console.log(
      `${name}: ${ms(opening)} to open, ${ms(scrolling)} to scroll, ${ms(choosing)} to choose, ${elements} elements`,
    );
}

async function bench() {
  const found: Found[] = [];
  const given = await samples();
  await tour(screens(process.argv[2] ?? ''), PHONES, async (name, start, backEnd) => {
    const page = await start();
    backEnd.spoil('lists long');
    const never = { name, opening: Infinity, scrolling: Infinity, elements: Infinity };
    const screen = await measure(page, name, given[name]).catch(() => never);
    tell(screen);
    found.push(screen);
    await page.close();
  });
  const slow = found.filter(isSlow);
  const pickers = found.filter(({ choosing }) => choosing !== undefined).length;
  console.log(`${found.length} screens and ${pickers} pickers opened, ${slow.length} slow or long`);
  process.exitCode = Number(slow.length > 0);
}

bench().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
