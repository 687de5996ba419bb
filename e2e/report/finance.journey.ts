import { today } from '../../devserver/demo';
import { back, button, expect, openScreen, people, press, read, signIn, tab, test } from '../app';

const profits = 'GET /zund/api/reports/profit';
const months = 'GET /zund/api/reports/profit/months';

test('lets an accountant approve months, and never shows another year’s figures or months', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.accountant);
  backEnd.fault(months, { status: 500, message: 'Máy chủ bận', times: 1 });
  await openScreen(page, 'ReportProfit');
  await read(page, 'Máy chủ bận');
  const [, , thisYear] = today();
  const turnTo = async (year: number) => {
    await press(page, /^Chọn năm/);
    await press(page, `Năm ${year}`);
  };
  const approve = async () => press(page, 'Duyệt các tháng');
  const month = (number: number) => page.getByRole('checkbox', { name: `Tháng ${number}`, exact: true });

  await turnTo(thisYear - 1);
  await expect(page.getByText('Tháng 1', { exact: true })).toBeVisible();
  // The youngest branch opened during that year.
  await expect(page.getByText('Xưởng may Đồng Xanh')).toBeVisible();
  await approve();
  await month(5).click();
  backEnd.fault('POST /zund/api/reports/profit/months', { lost: 'reply', times: 1 });
  await press(page, 'Duyệt');
  await read(page, 'Network Error');
  await expect(month(5)).toBeChecked();
  await month(2).click();
  await press(page, 'Duyệt');
  await expect(month(5)).toBeHidden();

  backEnd.fault(profits, { status: 500, message: 'Máy chủ bận', times: 1 });
  await turnTo(thisYear - 2);
  await read(page, 'Máy chủ bận');
  await expect(page.getByText('Xưởng may Bình Minh')).toBeHidden();
  await press(page, 'Thử lại');
  await expect(page.getByText('Xưởng may Bình Minh')).toBeVisible();
  await expect(page.getByText('Xưởng may Đồng Xanh')).toBeHidden();
  await approve();
  await expect(month(2)).not.toBeChecked();
  await page.keyboard.press('Escape');

  await turnTo(thisYear - 1);
  await approve();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await expect(month(2)).toBeChecked();

  // The response is lost and the user closes the dialog: it then has to show the saved state, as the next
  // approval would otherwise undo it.
  await month(7).click();
  backEnd.fault('POST /zund/api/reports/profit/months', { lost: 'reply', times: 1 });
  await press(page, 'Duyệt');
  const again = page.waitForResponse(reply => /profit.months/i.test(reply.url()));
  await read(page, 'Network Error');
  await again;
  await press(page, 'Đóng');
  await approve();
  await expect(month(7)).toBeChecked();
});

test('shows the cash figures of the chosen period', async ({ page, backEnd }) => {
  await page.clock.install({ time: '2026-03-15T05:00:00Z' });
  await signIn(page, people.accountant);
  await tab(page, 'Báo cáo').click();
  await press(page, 'Dòng tiền');
  await press(page, 'Dự kiến chi');
  await expect(button(page, /^Thời gian: 01\/02\/2026.*31\/03\/2026/)).toBeVisible();
  await back(page);
  await press(page, 'Thu chi');
  const wages = page.getByText('Lương', { exact: true }).locator('xpath=../..');
  await expect(wages).toContainText('2,294,000,000');
  const goOn = backEnd.fault('GET /zund/api/reports/cash/moves', { delay: 30_000 });
  await press(page, /^Thời gian/);
  await press(page, /^2 tháng 3 2026/i);
  await press(page, /^3 tháng 3 2026/i);
  await expect(button(page, /^Thời gian: 02\/03\/2026.*03\/03\/2026/)).toBeVisible();
  await expect(page.getByText('2,294,000,000')).toBeHidden();
  goOn();
  await expect(wages).toContainText('148,000,000');
});
