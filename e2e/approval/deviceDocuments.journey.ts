import type { Page } from '@playwright/test';

import { back, button, expect, openApprovals, people, press, read, row, signIn, test } from '../app';

/** Takes a decision, confirms the question and checks the back end's response. */
async function decide(page: Page, decision: string, yes: string, answer: string) {
  await press(page, decision);
  await page.getByRole('dialog').getByRole('button', { name: yes, exact: true }).click();
  await read(page, answer);
}

test('a transfer is approved over two levels by two people', async ({ page, otherPhone: director }) => {
  await signIn(page, people.accountant);
  await expect(button(page, 'Phê duyệt')).toBeVisible();
  // The list has to open even if other areas or older versions have left such values on the phone.
  await page.evaluate(() => {
    localStorage.setItem('chiNhanh', '"01"');
    localStorage.setItem('status_device_transfer', '{"id":');
  });
  await openApprovals(page, 'Điều chuyển thiết bị');
  await row(page, 'QĐ-0001').click();
  await expect(button(page, 'KTT CN')).toBeDisabled();
  await decide(page, 'KTT CT', 'Phê duyệt', 'Duyệt thành công');
  await expect(button(page, 'KTT CT')).toBeDisabled();
  await decide(page, 'GĐ CT', 'Phê duyệt', 'Bạn không có quyền duyệt ở cấp này');

  await signIn(director, people.manager);
  await openApprovals(director, 'Điều chuyển thiết bị');
  await row(director, 'QĐ-0001').click();
  await expect(director.getByText('Ngô Bích Thủy')).toBeVisible();
  await decide(director, 'GĐ CT', 'Phê duyệt', 'Duyệt thành công');
  await expect(button(director, 'Huỷ')).toHaveCount(0);
  await back(director);
  await expect(row(director, 'QĐ-0001')).toContainText('Đã duyệt');
});

test('loads the next page if the user reaches the end of a list while it reloads', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Điều chuyển thiết bị');
  await row(page, 'QĐ-0001').click();
  await expect(button(page, 'GĐ CT')).toBeVisible();
  backEnd.fault('GET /zund/api/device/dieuchuyen', { delay: 2000, times: 1 });
  await back(page);
  await row(page, 'QĐ-0002').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row(page, 'QĐ-0030')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  await expect(row(page, 'QĐ-0031')).toBeAttached();
});

test('keeps the approval levels of an export bill after its transfer was opened', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Phiếu xuất thiết bị');
  await row(page, 'PXTB-0001').click();
  await expect(button(page, 'PTGĐ')).toBeEnabled();
  await row(page, 'Số quyết định').click();
  await expect(button(page, 'GĐ CT')).toBeEnabled();

  // The bill shows its own levels even if it fails to reload on the way back.
  const mend = backEnd.fault('GET /zund/api/device/phieuxuat/:id', { lost: 'request' });
  await back(page);
  await read(page, 'Network Error');
  mend();
  await expect(button(page, 'GĐ CT')).toHaveCount(0);
  await decide(page, 'KTT CT', 'Phê duyệt', 'Duyệt thành công');
  await expect(button(page, 'KTT CT')).toBeDisabled();

  await decide(page, 'Huỷ', 'Hủy duyệt', 'Đã hủy duyệt');
  await expect(row(page, 'PXTB-0001')).toContainText('Đã hủy');
});
