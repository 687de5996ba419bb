import { type BrowserContext, chromium, type Page } from '@playwright/test';

import { startBackEnd } from '../devserver';
import { type BackEnd, people, signIn } from '../e2e/app';
import config from '../playwright.config';

/**
 * Opens the built browser app on a phone-sized screen, with a mock back end of its own. The environment
 * variable WEB selects another build, WIDTH another screen width.
 */
export async function withPhone(visit: (phone: BrowserContext, backEnd: BackEnd) => Promise<void>) {
  const backEnd = await startBackEnd({ web: process.env.WEB ?? 'dist/web' });
  const { launchOptions, ...options } = config.use!;
  if (process.env.WIDTH) options.viewport = { width: Number(process.env.WIDTH), height: 740 };
  const browser = await chromium.launch(launchOptions);
  try {
    await visit(await browser.newContext({ ...(options as object), baseURL: backEnd.url }), backEnd);
  } finally {
    await browser.close();
    await backEnd.close();
  }
}

export async function enter(page: Page, maNS: string) {
  await signIn(page, maNS);
  await page.getByPlaceholder('Mật khẩu').waitFor({ state: 'detached' });
}

/** Opens any screen, without type checks, as the name comes from data. */
export const show = (page: Page, screen: string, params?: object) =>
  page.evaluate(([name, given]) => (globalThis as any).openScreen(name, given), [screen, params] as const);

/**
 * Visits these screens as the manager, on several phones at the same time. `start` returns a page on which the
 * app is ready to open the screen.
 */
export async function tour(
  screens: string[],
  phones: number,
  visit: (screen: string, start: () => Promise<Page>, backEnd: BackEnd) => Promise<void>,
) {
  const left = [...screens];
  const visitNext = async (phone: BrowserContext, backEnd: BackEnd) => {
    phone.setDefaultTimeout(20_000);
    const first = await phone.newPage();
    await enter(first, people.manager);
    await first.close();
    const start = async () => {
      backEnd.spoil();
      const page = await phone.newPage();
      await page.goto('/');
      await page.getByRole('button', { name: /^Thông báo(,|$)/ }).waitFor();
      await page.waitForLoadState('networkidle');
      return page;
    };
    for (let screen = left.shift(); screen; screen = left.shift()) await visit(screen, start, backEnd);
  };
  await Promise.all(Array.from({ length: phones }, () => withPhone(visitNext)));
}
