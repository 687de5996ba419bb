import type { Page } from '@playwright/test';

/** What inspectors do with a sheet of criteria, whatever is checked. */

/** Gives a criterion its result, or takes it back. */
export const judge = (page: Page, criterion: string, verdict: string) =>
  page
    .getByRole('radiogroup', { name: criterion })
    .getByRole('radio', { name: verdict, exact: true })
    .click();

/** A figure above the sheet, as "Kết quả: 67%". */
export const figure = (page: Page, text: string) => page.getByLabel(text, { exact: true });
