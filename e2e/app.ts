import { expect, type FileChooser, type Locator, type Page, test as base } from '@playwright/test';

import { startBackEnd } from '../devserver';
import type { Fault, Spoiled } from '../devserver/faults';

export type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;

/**
 * Each journey gets a back end of its own, with the exported app on it: `dist/web`. It tells no more than the company's is
 * known to, and the `assumed` fields of `contract.json` only where a title ends in "@assumed": that can't be done until its
 * people have agreed on them. SPOIL spoils what it tells.
 */
export const test = base.extend<{ backEnd: BackEnd; otherPhone: Page }>({
  backEnd: async ({}, provide, info) => {
    const backEnd = await startBackEnd({ web: process.env.WEB ?? 'dist/web' });
    const known = info.tags.includes('@assumed') ? undefined : 'assumed missing';
    backEnd.spoil((process.env.SPOIL as Spoiled | undefined) ?? known);
    await provide(backEnd);
    await backEnd.close();
    const hasFailed = info.status !== info.expectedStatus || backEnd.breaches.length > 0;
    if (hasFailed && backEnd.withheld.size)
      console.error(
        `"${info.title}" got none of these. If it needs them, its title has to end in "@assumed":`,
        ...[...backEnd.withheld].map(fields => `\n  ${fields}`),
      );
    // What the company's back end would have refused.
    expect(backEnd.breaches).toEqual([]);
  },
  page: async ({ page }, provide, info) => {
    // Errors of the program, which the user only reads a general text about.
    page.on('console', message => {
      if (message.type() === 'error' && /Error: .*\n +at /.test(message.text()))
        console.error(`"${info.title}": ${message.text()}`);
    });
    await provide(page);
  },
  baseURL: async ({ backEnd }, provide) => provide(backEnd.url),
  /** For whoever else has a part in the journey. */
  otherPhone: async ({ browser, baseURL }, provide) => {
    const context = await browser.newContext({ baseURL });
    await provide(await context.newPage());
    await context.close();
  },
});

export { expect };

export const people = {
  manager: 'QEL000001',
  inspector: 'QEL000102',
  storekeeper: 'QEL000203',
  guard: 'QEL000304',
  worker: 'QEL000405',
  accountant: 'QEL000506',
  cutter: 'QEL000426',
  mechanic: 'QEL000431',
  technician: 'QEL000429',
  clerk: 'QEL000432',
};

export async function signIn(page: Page, maNS: string, password = 'demo123') {
  await page.goto('/');
  await page.getByPlaceholder('Mã nhân sự').fill(maNS);
  await page.getByPlaceholder('Mật khẩu').fill(password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
}

/** Opens a page of the kit's gallery in place of the sign-in form, as soon as the features behind it are there. */
export async function openGallery(page: Page, screen: App.RouteName) {
  await page.goto('/');
  const form = page.getByPlaceholder('Mã nhân sự');
  await form.waitFor();
  await expect(async () => {
    await page.evaluate(name => globalThis.openScreen(name), screen);
    await expect(form).toBeHidden({ timeout: 500 });
  }).toPass();
}

/** Opens a screen for who has signed in, also one that no menu leads to yet. */
export async function openScreen<N extends App.RouteName>(page: Page, name: N, params?: App.Routes[N]) {
  await expect(page.getByPlaceholder('Mật khẩu')).toBeHidden();
  await page.evaluate(([route, given]) => globalThis.openScreen(route, given), [
    name,
    params as object,
  ] as const);
}

/** Waits until a request to the route has come, and is being held back. */
export const held = (backEnd: BackEnd, route: string) =>
  expect.poll(() => backEnd.holds(route), { message: `${route} is asked` }).toBe(true);

/**
 * Holds the next request to a route back while the user goes on, however long that takes. What is given back waits until
 * it has come, and lets it end as said.
 */
export function hold(backEnd: BackEnd, route: string, end: Omit<Fault, 'delay' | 'times'> = {}) {
  const goOn = backEnd.fault(route, { ...end, delay: 120_000, times: 1 });
  return async () => {
    await held(backEnd, route);
    goOn();
  };
}

/** Signed in, and the phone listens to push messages. */
export async function signInToListen(page: Page, maNS: string) {
  const listening = [/outside\/push/, /outside\/topics.*topic=all$/].map(url => page.waitForResponse(url));
  await signIn(page, maNS);
  await Promise.all(listening);
}

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string | RegExp) => button(page, name).click();
export const back = (page: Page) => button(page, 'Quay lại').last().click();
/** As after another app was in front. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));
/** The app crashes, or the battery is empty, once what was entered is on the phone. */
export async function crash(page: Page, entered: string) {
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain(entered);
  await page.reload();
}
/** Another app is in front for that long. */
export async function leaveFor(page: Page, seconds: number) {
  const turn = (state: DocumentVisibilityState) =>
    page.evaluate(visibility => {
      Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  await page.clock.setFixedTime((await page.evaluate(() => Date.now())) + seconds * 1000);
  await turn('visible');
}
/** The user opens another app. */
export const leaveApp = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
/** The phone closes the app behind another one, once it has written down what was entered; the user comes back to it. */
export async function closeBehindAnother(page: Page, entered: string) {
  await leaveApp(page);
  await crash(page, entered);
}

/** What can be pressed and holds the text: a row of a list, a card. */
export const row = (page: Page, text: string | RegExp) => page.getByRole('button', { name: text });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Reads what a dialog tells, and closes it. */
export async function read(page: Page, notice: string | RegExp) {
  await expect(page.getByRole('alert').getByText(notice)).toBeVisible();
  await press(page, 'OK');
}

/** A photo as good as any other. */
export const anyPhoto = 'app/assets/images/user_icon.png';
export const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });

/** Gives the app files of the phone, for which it asks after these buttons. */
export async function pickFiles(
  page: Page,
  files: Parameters<FileChooser['setFiles']>[0],
  ...buttons: (string | Locator)[]
) {
  const chooser = page.waitForEvent('filechooser');
  for (const next of buttons) await (typeof next === 'string' ? button(page, next) : next).click();
  await (await chooser).setFiles(files);
}

/** Adds photos to a field for them, of several on the screen to the first one, and waits until they show. */
export async function addPhotos(page: Page, { count = 1, field = 0 } = {}) {
  const add = row(page, /^Thêm ảnh/).nth(field);
  // The button goes where there is no more room.
  const tiles = await add.locator('..').elementHandle();
  const photos = async () => (await tiles!.$$('[aria-label^="Ảnh "]')).length;
  const before = await photos();
  await pickFiles(page, Array<string>(count).fill(anyPhoto), add, 'Chọn từ thư viện');
  await expect.poll(photos).toBe(before + count);
}

/** Decides on a document: its question is answered with yes, and what the back end says read. */
export async function decide(page: Page, decision: string, question: string, answer: string) {
  await press(page, decision);
  await expect(page.getByText(question, { exact: true })).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, answer);
}

type Spot = Record<'x' | 'y', number>;

/** Fingers on the screen, which go their ways together; they are held for a moment, as a flick would carry on. */
export async function touch(page: Page, ...ways: [from: Spot, to: Spot][]) {
  const screen = await page.context().newCDPSession(page);
  const at = (part: number) =>
    ways.map(([from, to], id) => ({
      id,
      x: from.x + (to.x - from.x) * part,
      y: from.y + (to.y - from.y) * part,
    }));
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: ReturnType<typeof at>) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', at(0));
  for (let step = 0; step <= 20; step++) await send('touchMove', at(step / 20));
  await page.waitForTimeout(100);
  await send('touchMove', at(1));
  await send('touchEnd', []);
}

/** Keeps the finger on something until that has had its effect. */
export async function longPress(page: Page, target: Locator, effect: Promise<unknown>) {
  await target.hover();
  await page.mouse.down();
  await effect;
  await page.mouse.up();
}

/** A finger's way to the left. */
export async function swipe(page: Page, target: Locator, way: number) {
  // Also waits until it stands still.
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  const from = { x: x + width - 20, y: y + height / 2 };
  await touch(page, [from, { ...from, x: from.x - way }]);
}

/** Opens a kind of paper from the approvals of who is signed in. */
export async function openApprovals(page: Page, kind: string) {
  await press(page, 'Phê duyệt');
  await press(page, kind);
}

/** The way to the notification centre, not a message that is being shown. */
export const bell = (page: Page) => button(page, /^Thông báo(,|$)/);

export const openMenu = (page: Page) => page.getByRole('tab', { name: 'Menu' }).click();

/** Opens a tool of the administration menu. */
export async function openAdminTool(page: Page, name: string) {
  await openMenu(page);
  await press(page, 'Quản trị');
  await press(page, name);
}

export async function signOut(page: Page) {
  await openMenu(page);
  await page.getByRole('button', { name: 'Đăng xuất' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
}
