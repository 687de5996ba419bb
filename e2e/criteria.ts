import type { Page } from '@playwright/test';

/** Steps for filling in a sheet of criteria. */

/** Sets the result of a criterion, or removes it. */
export const judge = (page: Page, criterion: string, verdict: string) =>
  page
    .getByRole('radiogroup', { name: criterion })
    .getByRole('radio', { name: verdict, exact: true })
    .click();

/** Finds a figure above the sheet, such as "Kết quả: 67%". */
export const figure = (page: Page, text: string) => page.getByLabel(text, { exact: true });
