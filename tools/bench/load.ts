/**
 * Measures what a phone asks of the servers: `scripts/build-web && npx tsx tools/bench/load.ts`. Prints the
 * requests and kilobytes of a start, of two returns to the app and of an opened feed, for three kinds of user,
 * and how 400 phones come back to the chat's server after its restart.
 */
import type { Page, Response } from '@playwright/test';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server } from 'socket.io';
import { io } from 'socket.io-client';

import { RECONNECTING } from '../../app/features/hrm/chat/reconnecting';
import { leaveFor, people, press } from '../../e2e/app';
import { enter, withPhone } from '../phone';

const MINUTE = 60;
const PHONES = 400;
/** Seconds for which the restarting server is down. */
const DOWN = 2;

/** Counts requests to the back end, not the app's own files, until the page has been quiet for a while. */
async function counted(page: Page, name: string, act: () => Promise<unknown>) {
  const replies: Response[] = [];
  const note = (reply: Response) => void (reply.url().includes('/zund/') && replies.push(reply));
  page.on('response', note);
  await act();
  await page.waitForTimeout(3000);
  await page.waitForLoadState('networkidle', { timeout: 10_000 }).catch(() => {});
  page.off('response', note);
  const sizes = await Promise.all(replies.map(async reply => (await reply.body().catch(() => '')).length));
  const kilobytes = Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000);
  console.log(`  ${name}: ${replies.length} requests, ${kilobytes} kB`);
  if (process.env.URLS) for (const reply of replies) console.log(`    ${new URL(reply.url()).pathname}`);
}

async function measureUser(kind: 'worker' | 'inspector' | 'manager') {
  await withPhone(async phone => {
    const first = await phone.newPage();
    await enter(first, people[kind]);
    await first.waitForTimeout(3000);
    await first.close();
    console.log(kind);
    const page = await phone.newPage();
    await counted(page, 'start', () => page.goto('/'));
    await counted(page, 'return after a minute', () => leaveFor(page, MINUTE));
    await counted(page, 'return after fifteen minutes', () => leaveFor(page, 15 * MINUTE));
    await counted(page, 'opened feed', () => press(page, 'Mạng xã hội'));
  });
}

async function measureReconnections() {
  const open = async (port = 0) => {
    const http = createServer();
    const server = new Server(http);
    await new Promise<void>(resolve => http.listen(port, '127.0.0.1', resolve));
    return { server, port: (http.address() as AddressInfo).port };
  };
  const { server, port } = await open();
  const options = { ...RECONNECTING, forceNew: true, transports: ['websocket'] };
  const phones = Array.from({ length: PHONES }, () => io(`http://127.0.0.1:${port}`, options));
  await Promise.all(phones.map(phone => new Promise<void>(resolve => phone.once('connect', resolve))));
  const began = Date.now();
  const back = Promise.all(
    phones.map(
      phone =>
        new Promise<number>(resolve =>
          phone.once('connect', () => resolve(Math.floor((Date.now() - began) / 1000))),
        ),
    ),
  );
  await server.close();
  await new Promise(resolve => setTimeout(resolve, DOWN * 1000));
  const { server: next } = await open(port);
  const perSecond = new Map<number, number>();
  for (const second of await back) perSecond.set(second, (perSecond.get(second) ?? 0) + 1);
  console.log(
    `${PHONES} phones are back within ${Math.max(...perSecond.keys()) + 1} seconds, at most ${Math.max(...perSecond.values())} in one`,
  );
  phones.forEach(phone => phone.disconnect());
  await next.close();
}

async function measure() {
  for (const kind of ['worker', 'inspector', 'manager'] as const) await measureUser(kind);
  await measureReconnections();
}

measure().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
