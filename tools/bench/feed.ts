/**
 * Whether a long feed scrolls at full rate: `scripts/build-web && npx tsx tools/bench/feed.ts`. Loads all posts the
 * stand-in has, flies back over them for ten seconds and tells how many pictures a second were drawn, and how much
 * work a screenful was. A busy machine draws fewer; the work stays the same.
 */
import { chromium } from '@playwright/test';

import { startBackEnd } from '../../devserver';
import config from '../../playwright.config';

const POSTS = 1000;
const PAGE = 20;
const SECONDS = 10;
/** Pixels a second: a hard flick. */
const SPEED = 3000;

/** In the browser: moves the list up, and counts what is drawn meanwhile. */
const fly = `new Promise(done => {
  const from = feed.scrollTop, began = performance.now();
  let drawn = 0;
  const step = now => {
    const passed = (now - began) / 1000;
    feed.scrollTop = from - passed * ${SPEED};
    drawn++;
    if (passed < ${SECONDS}) requestAnimationFrame(step);
    else done({ drawn: drawn / passed, way: from - feed.scrollTop });
  };
  requestAnimationFrame(step);
})`;

async function measure() {
  const backEnd = await startBackEnd({ web: process.env.WEB ?? 'dist/web' });
  const { launchOptions, viewport, ...phone } = config.use!;
  const browser = await chromium.launch(launchOptions);
  try {
    const page = await browser.newPage({ ...phone, viewport } as object);
    let pages = 0;
    page.on('response', reply => void (reply.url().includes('/hrm/posts?') && pages++));
    await page.goto(backEnd.url);
    await page.getByPlaceholder('Mã nhân sự').fill('QEL000001');
    await page.getByPlaceholder('Mật khẩu').fill('demo123');
    await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
    await page.getByRole('button', { name: 'Nhân sự', exact: true }).click();

    // The first posts are drawn before there are enough to scroll.
    await page.waitForFunction(() => {
      let element: any = document.querySelector('[aria-label="Bình luận"]');
      while (element && element.scrollHeight < element.clientHeight + 1000) element = element.parentElement;
      return ((globalThis as any).feed = element);
    });
    while (pages < POSTS / PAGE) {
      await page.evaluate('feed.scrollTop = feed.scrollHeight');
      await page.waitForTimeout(50);
    }
    const tools = await page.context().newCDPSession(page);
    await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const work = async () =>
      (await tools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')!.value;
    const before = await work();
    const { drawn, way } = await page.evaluate<Record<string, number>>(fly);
    const screens = way / viewport!.height;
    console.log(`${Math.round(drawn)} pictures a second`);
    console.log(`${Math.round((((await work()) - before) * 1000) / screens)} ms of work for each screenful`);
  } finally {
    await browser.close();
    await backEnd.close();
  }
}

measure().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
