import { readFile } from 'node:fs/promises';

import { back, button, expect, people, press, read, row, signIn, test } from '../app';

test('the traffic lights of a day lead to a sewer, and the month comes as a spreadsheet', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Chất lượng');
  await press(page, 'Kiểm Inline, Endline');
  await press(page, 'Đèn tín hiệu theo mốc giờ');
  const elsewhere = row(page, /Cao Minh Đức/).first();
  await expect(elsewhere).toBeVisible();
  await page.getByRole('radio', { name: 'Sông Hậu' }).click();
  await expect(elsewhere).toBeHidden();
  await page.getByRole('radio', { name: 'Chuyền may 2' }).click();
  await expect(row(page, /Bùi Thị Thanh/)).toHaveCount(0);
  await row(page, /Thái Thị Yến/)
    .first()
    .click();
  await expect(page.getByText('13h30 - 15h00')).toBeVisible();
  await expect(page.getByLabel(/^(Đèn (đỏ|vàng)|Chưa kiểm)$/).last()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('13h30 - 15h00')).toBeHidden();
  await back(page);

  await press(page, 'Đèn tín hiệu theo tháng');
  const file = button(page, 'Xuất Excel Thái Thị Yến');
  backEnd.fault('POST /zund/api/qc/traffic-lights/month/excel', {
    status: 500,
    message: 'Máy bận',
    times: 1,
  });
  await file.click();
  await read(page, 'Máy bận');
  const download = page.waitForEvent('download');
  await file.click();
  const sheet = await download;
  expect(sheet.suggestedFilename()).toMatch(
    /^Báo cáo Traffic Light theo mốc giờ tháng \d+, năm \d{4} - qc_report_traffic_light_month\.xls$/,
  );
  const [, ...lines] = (await readFile(await sheet.path(), 'utf8')).split('\n').map(line => line.split('\t'));
  expect(new Set(lines.map(([, name]) => name))).toEqual(new Set(['Thái Thị Yến']));
});
