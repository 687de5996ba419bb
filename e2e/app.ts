import { test as base, expect, type Page } from '@playwright/test';

import { startBackEnd } from '../devserver';

type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;

/** Each journey gets a back end of its own, with the exported app on it: `dist/web`. */
export const test = base.extend<{ backEnd: BackEnd }>({
  backEnd: async ({}, provide) => {
    const backEnd = await startBackEnd({ web: process.env.WEB ?? 'dist/web' });
    await provide(backEnd);
    await backEnd.close();
  },
  baseURL: async ({ backEnd }, provide) => provide(backEnd.url),
});

export { expect };

export const people = {
  manager: 'QEL000001',
  inspector: 'QEL000102',
  storekeeper: 'QEL000203',
  guard: 'QEL000304',
  worker: 'QEL000405',
  accountant: 'QEL000506',
};

export async function signIn(page: Page, maNS: string, password = 'demo123') {
  await page.goto('/');
  await page.getByPlaceholder('Mã nhân sự').fill(maNS);
  await page.getByPlaceholder('Mật khẩu').fill(password);
  await page.getByRole('button', { name: 'Đăng nhập', exact: true }).click();
}

export const openMenu = (page: Page) => page.getByRole('tab', { name: 'Menu' }).click();

export async function signOut(page: Page) {
  await openMenu(page);
  await page.getByRole('button', { name: 'Đăng xuất' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
}
