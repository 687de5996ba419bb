/**
 * Takes phone-sized screenshots of the built browser app (`scripts/build-web` first), step by step:
 *
 *   npx tsx tools/look.ts as=QEL000001 open=Profile shot=/tmp/profile.png "tap=Cập nhật" shot=/tmp/next.png
 *
 * as=CODE signs in; open=ROUTE or open=ROUTE{"id":5} opens a screen; tap=TEXT presses a button, link or text;
 * type=PLACEHOLDER=TEXT fills a field; scroll=PX; wait=MS; shot=FILE; fault=ROUTE{"delay":60000} delays or
 * fails requests, spoil=lists null spoils responses (`devserver/faults.ts`). WEB=folder uses another build than
 * dist/web, such as one with a large font size (`tools/letters/enlarged.tsx`), WIDTH=360 a narrower phone.
 */
import type { Page } from '@playwright/test';

import type { Spoiled } from '../devserver/faults';
import type { BackEnd } from '../e2e/app';
import { enter, show, withPhone } from './phone';

const steps: Record<string, (page: Page, value: string, backEnd: BackEnd) => Promise<unknown>> = {
  as: enter,
  open: (page, value) => {
    const [, name, params] = /^(\w+)(.*)$/.exec(value)!;
    return show(page, name, params ? JSON.parse(params) : undefined);
  },
  tap: async (page, text) => {
    const button = page
      .getByRole('button', { name: text })
      .or(page.getByRole('tab', { name: text }))
      .or(page.getByText(text, { exact: true }))
      .last();
    await button.click({ timeout: 5000 });
  },
  type: (page, value) => {
    const [field, text] = value.split('=');
    return page.getByPlaceholder(field).or(page.getByLabel(field)).last().fill(text);
  },
  fault: async (_, value, backEnd) => {
    const [, route, fault] = /^(.*?)({.*)$/.exec(value)!;
    backEnd.fault(route, JSON.parse(fault));
  },
  spoil: async (_, how, backEnd) => backEnd.spoil(how as Spoiled),
  scroll: async (page, way) => {
    const { width, height } = page.viewportSize()!;
    await page.mouse.move(width / 2, height / 2);
    await page.mouse.wheel(0, Number(way));
  },
  wait: (page, ms) => page.waitForTimeout(Number(ms)),
  shot: async (page, path) => {
    await page.waitForTimeout(600);
    await page.screenshot({ path });
  },
};

const look = () =>
  withPhone(async (phone, backEnd) => {
    const page = await phone.newPage();
    page.on(
      'response',
      reply => reply.status() >= 400 && console.error(reply.status(), reply.request().method(), reply.url()),
    );
    page.on('pageerror', error => console.error('page:', error.message));
    page.on('console', message => {
      if (message.type() === 'error' && !message.text().startsWith('Failed to load'))
        console.error('console:', message.text());
    });
    await page.goto('/');
    await page.getByPlaceholder('Mã nhân sự').waitFor();
    for (const argument of process.argv.slice(2)) {
      const [name, ...value] = argument.split('=');
      await steps[name](page, value.join('='), backEnd);
    }
  });

look().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
