import { expect, type FileChooser, type Locator, type Page, test as base } from '@playwright/test';

import { startBackEnd } from '../devserver';
import type { Fault, Spoiled } from '../devserver/faults';

export type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;

/**
 * Each journey gets a mock back end of its own, which also serves the exported app in `dist/web`. Its responses
 * only have the fields that the company's back end is known to send. Tests whose title ends in "@assumed" also
 * get the `assumed` fields of `contract.json`, on which its developers haven't agreed yet. SPOIL spoils the
 * responses.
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
        `"${info.title}" didn't get these fields. If it needs them, its title has to end in "@assumed":`,
        ...[...backEnd.withheld].map(fields => `\n  ${fields}`),
      );
    // Requests that the company's real back end would have rejected.
    expect(backEnd.breaches).toEqual([]);
  },
  context: async ({ context }, provide) => {
    // Headless browsers don't report a changed network to the app, as others do.
    await context.addInitScript(() => {
      const { connection } = navigator as { connection?: EventTarget };
      for (const kind of ['online', 'offline'])
        addEventListener(kind, () => connection?.dispatchEvent(new Event('change')));
    });
    await provide(context);
  },
  page: async ({ page }, provide, info) => {
    // Logs program errors, for which users only see a general message.
    page.on('console', message => {
      if (message.type() === 'error' && /Error: .*\n +at /.test(message.text()))
        console.error(`"${info.title}": ${message.text()}`);
    });
    await provide(page);
  },
  baseURL: async ({ backEnd }, provide) => provide(backEnd.url),
  /** A second phone, for another user in the journey. */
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

export async function signIn(page: Page, maNS: string, password?: string) {
  await page.goto('/');
  await signInAgain(page, maNS, password);
}

/** Fills in the sign-in form that the app shows already, without a reload. */
export async function signInAgain(page: Page, maNS: string, password = 'demo123') {
  await page.getByPlaceholder('Mã nhân sự').fill(maNS);
  await page.getByPlaceholder('Mật khẩu').fill(password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
}

/**
 * Opens a screen of the component gallery instead of the sign-in form. Retries until the gallery's code has
 * loaded.
 */
export async function openGallery(page: Page, screen: App.RouteName) {
  await page.goto('/');
  const form = page.getByPlaceholder('Mã nhân sự');
  await form.waitFor();
  await expect(async () => {
    await page.evaluate(name => globalThis.openScreen(name), screen);
    await expect(form).toBeHidden({ timeout: 500 });
  }).toPass();
}

/** Opens a screen for a signed-in user, even if no menu leads to it yet. */
export async function openScreen<N extends App.RouteName>(page: Page, name: N, params?: App.Routes[N]) {
  await expect(page.getByPlaceholder('Mật khẩu')).toBeHidden();
  await page.evaluate(([route, given]) => globalThis.openScreen(route, given), [
    name,
    params as object,
  ] as const);
}

/** Waits until a request to the route has arrived and is being held. */
export const held = (backEnd: BackEnd, route: string) =>
  expect.poll(() => backEnd.holds(route), { message: `${route} is asked` }).toBe(true);

/**
 * Holds the next request to a route. The returned function waits until the request has arrived, and then lets
 * it end as `end` says.
 */
export function hold(backEnd: BackEnd, route: string, end: Omit<Fault, 'delay' | 'times'> = {}) {
  const goOn = backEnd.fault(route, { ...end, delay: 120_000, times: 1 });
  return async () => {
    await held(backEnd, route);
    goOn();
  };
}

/** Signs in, and waits until the phone has subscribed to push messages. */
export async function signInToListen(page: Page, maNS: string) {
  const listening = [/outside\/push/, /outside\/topics.*topic=all$/].map(url => page.waitForResponse(url));
  await signIn(page, maNS);
  await Promise.all(listening);
}

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const press = (page: Page, name: string | RegExp) => button(page, name).click();
export const back = (page: Page) => button(page, 'Quay lại').last().click();
/** Waits until a file opens in a new tab: a headless browser has no viewer for PDFs, but requests them. */
export const openedFile = (page: Page) =>
  page
    .context()
    .waitForEvent('request', request => request.url().startsWith('blob:') && request.isNavigationRequest());
/** Simulates the return from another app. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));
/** Simulates a crash or an empty battery, after the input has been persisted. */
export async function crash(page: Page, entered: string) {
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain(entered);
  await page.reload();
}
/** Simulates that another app is in front for this many seconds. */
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
/** Simulates that the user opens another app. */
export const leaveApp = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
/**
 * Simulates that the phone closes the app in the background, after the input has been persisted, and that the
 * user returns.
 */
export async function closeBehindAnother(page: Page, entered: string) {
  await leaveApp(page);
  await crash(page, entered);
}

/** Finds a pressable element with this text, such as a row or a card. */
export const row = (page: Page, text: string | RegExp) => page.getByRole('button', { name: text });

/** Finds a pressable row of a table that has all these cells, each with its whole text or the label of its icon. */
export const tableRow = (page: Page, ...cells: (string | RegExp)[]) =>
  cells.reduce(
    (rows, cell) =>
      rows.filter({ has: page.getByText(cell, { exact: true }).or(page.getByLabel(cell, { exact: true })) }),
    page.getByRole('button'),
  );

export async function chooseWarehouse(page: Page, name: string) {
  await press(page, 'Kho: Chọn kho');
  await page.getByRole('radio', { name }).click();
}

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Checks the message in a dialog and closes it. */
export async function read(page: Page, notice: string | RegExp) {
  await expect(page.getByRole('alert').getByText(notice)).toBeVisible();
  await press(page, 'OK');
}

/** A photo, for tests in which it doesn't matter which one. */
export const anyPhoto = 'app/assets/images/user_icon.png';
export const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });

/** Selects files on the phone; pressing the `buttons` in turn opens its file picker. */
export async function pickFiles(
  page: Page,
  files: Parameters<FileChooser['setFiles']>[0],
  ...buttons: (string | Locator)[]
) {
  const chooser = page.waitForEvent('filechooser');
  for (const next of buttons) await (typeof next === 'string' ? button(page, next) : next).click();
  await (await chooser).setFiles(files);
}

/** Adds photos to a photo field and waits until they are shown. `field` is the field's position on the screen. */
export async function addPhotos(page: Page, { count = 1, field = 0 } = {}) {
  const add = row(page, /^Thêm ảnh/).nth(field);
  // Taken before, as the button disappears once the field is full.
  const tiles = await add.locator('..').elementHandle();
  const photos = async () => (await tiles!.$$('[aria-label^="Ảnh "]')).length;
  const before = await photos();
  await pickFiles(page, Array<string>(count).fill(anyPhoto), add, 'Chọn từ thư viện');
  await expect.poll(photos).toBe(before + count);
}

/** Takes a decision on a document: confirms the question and checks the back end's response. */
export async function decide(page: Page, decision: string, question: string, answer: string) {
  await press(page, decision);
  await expect(page.getByText(question, { exact: true })).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, answer);
}

/** Taps an element and then, as many people do, the same place again, whatever lies there by then. */
export async function tapTwice(page: Page, target: Locator, pause = 400) {
  // Also waits until the element has stopped moving and can be tapped.
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  // Doesn't wait for the first tap's effect, which can take long on a busy machine.
  const first = tap();
  await page.waitForTimeout(pause);
  await Promise.all([first, tap()]);
}

type Spot = Record<'x' | 'y', number>;

/**
 * Moves one or more fingers at the same time. They stop before they are lifted, as a flick would keep
 * scrolling.
 */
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

/** Presses an element until the long press has had its effect. */
export async function longPress(page: Page, target: Locator, effect: Promise<unknown>) {
  await target.hover();
  await page.mouse.down();
  await effect;
  await page.mouse.up();
}

/** Swipes to the left over an element, by `way` pixels. */
export async function swipe(page: Page, target: Locator, way: number) {
  // Also waits until the element has stopped moving.
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  const from = { x: x + width - 20, y: y + height / 2 };
  await touch(page, [from, { ...from, x: from.x - way }]);
}

/** Opens a kind of document in the user's approvals. */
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

/** Types key by key, like a person. */
export async function type(field: Locator, text: string) {
  await field.click();
  // Waits until the field has selected what it holds, or a slow browser would select the first key too.
  await field.evaluate(() => new Promise(resolve => setTimeout(resolve, 0)));
  await field.pressSequentially(text, { delay: 50 });
}
