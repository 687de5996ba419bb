import { expect, people, press, read, signIn, test } from '../app';

test('lets people clock in only on the company’s network, and shows the result', async ({
  page,
  backEnd,
}) => {
  const { switches } = backEnd.outside;
  const company = switches.address;
  /** Today's row of the user, with this number of recorded times. */
  const today = (times: number) =>
    page.locator('div', { hasText: new RegExp(`^Hôm nay\\s[\\d-]{10}(\\d\\d:\\d\\d){${times}}$`) }).first();

  await signIn(page, people.worker);
  await press(page, 'Chấm công');
  switches.address = '198.51.100.9';
  await press(page, 'Chấm công vào');
  await read(page, 'Bạn phải kết nối tới wifi của QEL để chấm công');
  backEnd.fault('GET /ip', { status: 500, times: 1 });
  await press(page, 'Chấm công vào');
  await read(page, /^Chưa biết điện thoại đang ở mạng nào/);
  await expect(page.getByText('Hôm nay')).toHaveCount(0);

  switches.address = company;
  await press(page, 'Chấm công vào');
  await expect(page.getByText('Chấm công vào thành công')).toBeVisible();
  await expect(today(1)).toBeVisible();

  // The time is saved but the response is lost.
  backEnd.fault('GET /zund/api/timekeeping/clock', { lost: 'reply', times: 1 });
  await press(page, 'Chấm công ra');
  await press(page, 'OK');
  await expect(today(2)).toBeVisible();

  await page.getByRole('tab', { name: 'Theo chi nhánh' }).click();
  await expect(page.getByText('QEL000405')).toBeVisible();
});
