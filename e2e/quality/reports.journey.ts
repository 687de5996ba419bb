import { readFile } from 'node:fs/promises';

import { button, expect, people, press, read, signIn, tableRow, test } from '../app';

test('finds a unit with a high error rate, and exports its week as a spreadsheet', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Chất lượng');
  await press(page, 'Kiểm Inline, Endline');
  await press(page, 'Báo cáo chất lượng');
  await page.getByRole('tab', { name: 'Endline' }).click();
  await tableRow(page, 'Sông Hậu').click();
  const team = page.getByText('Chuyền may 2');
  await expect(team).toBeVisible();

  backEnd.fault('GET /zund/api/qc/reports/unit/excel', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Xuất Excel');
  const week = button(page, /^Tuần/);
  const [, number] = /Tuần (\d+)/.exec((await week.textContent())!)!;
  await week.click();
  await read(page, 'Máy chủ bận');

  const download = page.waitForEvent('download');
  await press(page, 'Xuất Excel');
  await week.click();
  const file = await download;
  expect(file.suggestedFilename()).toMatch(
    new RegExp(`^Báo cáo QC chuyền tuần ${number}, .+ - \\d+_week_${number}\\.xls$`),
  );
  const rows = (await readFile(await file.path(), 'utf8')).split('\n').map(line => line.split('\t'));
  expect(rows.map(([name]) => name)).toEqual(['\ufeffChuyền', 'Chuyền may 1', 'Chuyền may 2']);
});
