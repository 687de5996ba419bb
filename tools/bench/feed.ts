/**
 * Measures whether a long feed scrolls smoothly: `scripts/build-web && npx tsx tools/bench/feed.ts`. Loads all
 * posts of the mock back end, scrolls back over them for ten seconds, and prints the frames per second and the
 * work per screenful. A busy machine draws fewer frames; the work stays the same.
 */
import { people, press } from '../../e2e/app';
import { enter, withPhone } from '../phone';

const POSTS = 1000;
const PAGE = 20;
const SECONDS = 10;
/** Scrolling speed in pixels per second: a hard flick. */
const SPEED = 3000;

/** Runs in the browser: scrolls the list up and counts the frames drawn meanwhile. */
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

const measure = () =>
  withPhone(async phone => {
    const page = await phone.newPage();
    let pages = 0;
    page.on('response', reply => void (reply.url().includes('/hrm/posts?') && pages++));
    await enter(page, people.manager);
    await press(page, 'Mạng xã hội');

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
    const screens = way / page.viewportSize()!.height;
    console.log(`${Math.round(drawn)} pictures a second`);
    console.log(`${Math.round((((await work()) - before) * 1000) / screens)} ms of work for each screenful`);
  });

measure().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
