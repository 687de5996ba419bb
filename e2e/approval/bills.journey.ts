import type { Page } from '@playwright/test';

import { back, expect, hold, openApprovals, people, press, read, signIn, signInToListen, test } from '../app';

const bill = (page: Page, number: string) => page.getByRole('button', { name: number });

const signature = (page: Page, name: string) => page.getByText(name, { exact: true });

async function decide(page: Page, decision: string, answer: string) {
  await press(page, decision);
  await press(page, 'OK');
  await read(page, answer);
}

test('a bill is signed by two people in turn, each seeing what the other did', async ({
  page,
  otherPhone: director,
}) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất thành phẩm');
  await bill(page, 'PXTP-0001').click();
  await decide(page, 'TP DUYỆT', 'Duyệt phiếu thành công');
  await expect(signature(page, 'NGÔ BÍCH THỦY')).toBeVisible();
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toBeDisabled();
  await back(page);
  await expect(bill(page, 'PXTP-0002')).toBeVisible();
  await expect(bill(page, 'PXTP-0001')).toHaveCount(0);

  await signIn(director, people.manager);
  await openApprovals(director, 'Phiếu xuất thành phẩm');
  await bill(director, 'PXTP-0001').click();
  await expect(signature(director, 'NGÔ BÍCH THỦY')).toBeVisible();
  await decide(director, 'GĐ DUYỆT', 'Duyệt phiếu thành công');
  await expect(signature(director, 'TRẦN THU HÀ')).toBeVisible();

  await page.getByRole('tab', { name: 'Đã duyệt' }).click();
  await bill(page, 'PXTP-0001').click();
  await expect(signature(page, 'TRẦN THU HÀ')).toBeVisible();
});

test('keeps a user from undoing a cancellation or approval that they haven’t seen', async ({
  page,
  otherPhone: director,
}) => {
  for (const [phone, person] of [
    [page, people.accountant],
    [director, people.manager],
  ] as const) {
    await signIn(phone, person);
    await openApprovals(phone, 'Phiếu xuất thành phẩm');
    await phone.getByRole('tab', { name: 'Tất cả' }).click();
    await bill(phone, 'PXTP-0001').click();
  }
  await decide(page, 'TP DUYỆT', 'Duyệt phiếu thành công');
  // The director's screen is stale: it doesn't show the accountant's signature yet.
  await decide(director, 'HỦY DUYỆT', 'Người khác vừa cập nhật mục này');
  await expect(signature(director, 'NGÔ BÍCH THỦY')).toBeVisible();
  await decide(director, 'HỦY DUYỆT', 'Đã hủy duyệt phiếu');
  await expect(director.getByRole('button', { name: 'GĐ DUYỆT' })).toBeEnabled();
});

test('lets the user decide on the bill opened from a push message, and on no other', async ({
  page,
  backEnd,
}) => {
  const push = (type: string, id: number) =>
    backEnd.outside.push(people.accountant, type, `Phiếu số ${id} chờ bạn duyệt`, { type, id });
  await signInToListen(page, people.accountant);
  push('PXTP', 2);
  // Without the user's rights it would have no buttons.
  backEnd.fault('GET /zund/api/approval/permission', { status: 500, message: 'Máy chủ bận', times: 1 });
  await page.getByRole('button', { name: 'Thông báo: PXTP' }).click();
  await read(page, 'Máy chủ bận');
  await press(page, 'Thử lại');
  await expect(page.getByText('PXTP-0002')).toBeVisible();
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toBeEnabled();

  // A bill of another kind with the same number, which fails to load.
  backEnd.fault('GET /zund/api/approval/pxvt/:id', { lost: 'request' });
  push('PXVT', 2);
  await page.getByRole('button', { name: 'Thông báo: PXVT' }).click();
  await read(page, 'Network Error');
  await expect(page.getByRole('heading', { name: 'Phiếu xuất vật tư' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'TP DUYỆT' })).toHaveCount(0);
  await back(page);
  await decide(page, 'HỦY DUYỆT', 'Đã hủy duyệt phiếu');
  await expect(page.getByText('PXTP-0002')).toBeVisible();
  await expect(page.getByRole('button', { name: 'HỦY DUYỆT' })).toBeDisabled();
});

test('names the bill of a failed decision if the user has opened the next one', async ({ page, backEnd }) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất thành phẩm');
  await bill(page, 'PXTP-0001').click();
  const answer = hold(backEnd, 'PUT /zund/api/approval/pxtp/:id', { status: 500, message: 'Máy chủ bận' });
  await press(page, 'TP DUYỆT');
  await press(page, 'OK');
  await back(page);
  await bill(page, 'PXTP-0002').click();
  await answer();
  await expect(page.getByRole('alert').getByText('PXTP-0001')).toBeVisible();
  await read(page, 'Máy chủ bận');
});

test('removes a signed bill from the list, even if the user went back before the response', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất thành phẩm');
  await bill(page, 'PXTP-0001').click();
  const store = backEnd.fault('PUT /zund/api/approval/pxtp/:id', { delay: 30_000 });
  await press(page, 'TP DUYỆT');
  await press(page, 'OK');
  await back(page);
  await expect(bill(page, 'PXTP-0001')).toBeVisible();
  store();
  await read(page, 'Duyệt phiếu thành công');
  await expect(bill(page, 'PXTP-0001')).toHaveCount(0);
});

test('opens another list while searches hang', async ({ page, backEnd }) => {
  await signIn(page, people.accountant);
  await openApprovals(page, 'Phiếu xuất thành phẩm');
  await expect(bill(page, 'PXTP-0001')).toBeVisible();
  backEnd.fault('GET /zund/api/approval/list-bill', { delay: 30_000 });
  await press(page, 'Tìm kiếm');
  await page.getByRole('textbox').pressSequentially('PXTP-000', { delay: 100 });
  await back(page);
  await press(page, 'Đề nghị thanh toán');
  await expect(page.getByRole('button', { name: 'ĐNTT-' }).first()).toBeVisible();
});

test('shows the kinds of bills after a retry if the user’s rights failed to load', async ({
  page,
  backEnd,
}) => {
  backEnd.fault('GET /zund/api/approval/permission', { lost: 'request', times: 1 });
  await signIn(page, people.accountant);
  await press(page, 'Phê duyệt');
  await read(page, 'Network Error');
  await press(page, 'Thử lại');
  await press(page, 'Phiếu xuất thành phẩm');
  await expect(bill(page, 'PXTP-0001')).toBeVisible();
});
