import { expect, test } from '@playwright/test';

import { pageOf } from '@/platform/webPage/page';

test('never submits a form that is part of an HTML text from the back end', async ({ page }) => {
  const sent: string[] = [];
  page.on('request', request => sent.push(request.url()));
  const answer = page.waitForEvent('console');
  await page.setContent(
    pageOf('<form method="post" action="https://elsewhere.example"><input name="password"></form>'),
  );
  await page.getByRole('textbox').press('Enter', { noWaitAfter: true });
  expect((await answer).text()).toContain("form-action 'none'");
  expect(sent).toEqual([]);
});
