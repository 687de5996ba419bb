/*
 * Approves and withdraws the payrolls of a branch as a whole and counts the ticks that mark
 * approved ones. The first test moves between two branches to see that approvals last, that a lost
 * answer is made good by reloading, and that a failed load leaves nothing to approve. The second
 * lets two users work on the same branch, where an approval based on an outdated list must not be
 * sent.
 */
import { expect, openApprovals, people, press, read, signIn, test } from '../app';

test('approves the payrolls of a month except one that can no longer be approved', async ({
  page,
  backEnd,
}) => {
  const ticks = page.getByRole('img', { name: 'Đã phê duyệt' });
  // The first argument is what the button shows now, so each call has to name the branch chosen
  // before. The last match is taken because the name may appear more than once.
  const chooseBranch = async (shown: string, branch: string) => {
    await press(page, shown);
    await page.getByText(branch, { exact: true }).last().click();
  };
  await signIn(page, people.manager);
  await openApprovals(page, 'Phê duyệt bảng lương');
  await chooseBranch('Chọn chi nhánh', 'Xưởng may Bình Minh');
  await expect(ticks).toHaveCount(1);
  await press(page, 'Phê duyệt');
  await read(page, 'Phê duyệt bảng lương thành công');
  // Two steps up from the name lead to the element around this payroll. It has no image, so it
  // stays without a tick while the others get theirs.
  const office = page.getByText('Tổ hoàn thành').locator('../..');
  await expect(office.getByRole('img')).toHaveCount(0);
  // Polling waits until the ticks have been drawn. The number is then kept, to be compared after
  // the branch has been left and chosen again.
  await expect.poll(() => ticks.count()).toBeGreaterThan(5);
  const approved = await ticks.count();

  // The approvals are still there when the branch is reloaded.
  await chooseBranch('Xưởng may Bình Minh', 'Xưởng may Sông Hậu');
  await expect(ticks).toHaveCount(1);
  // The response is lost, but the reloaded list shows the approvals.
  backEnd.fault('PUT /zund/api/salary-approval/status', { lost: 'reply', times: 1 });
  await press(page, 'Phê duyệt');
  await read(page, 'Network Error');
  await expect(ticks).not.toHaveCount(1);
  await chooseBranch('Xưởng may Sông Hậu', 'Xưởng may Bình Minh');
  await expect(ticks).toHaveCount(approved);
  await press(page, 'Phê duyệt');
  // The payroll that can't be approved doesn't count as open: the app reports that all are
  // approved, although one has no tick.
  await read(page, 'Tất cả các bảng lương đã phê duyệt');

  // If a branch fails to load, nothing of the previous one may remain to be approved.
  backEnd.fault('GET /zund/api/salary-approval/payrolls', { lost: 'request' });
  await chooseBranch('Xưởng may Bình Minh', 'Xưởng may Sông Hậu');
  // The error message has to be closed before the empty screen is checked.
  await press(page, 'OK');
  await expect(page.getByText('Tổ hoàn thành')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Phê duyệt', exact: true })).toHaveCount(0);
});

test('shows that a colleague has withdrawn payrolls before they are approved again', async ({
  page,
  otherPhone,
}) => {
  const sent: string[] = [];
  // Records attempts to change the status from the second phone, to tell a press that merely
  // reloaded from one that approved.
  otherPhone.on('request', request => {
    if (request.url().endsWith('/salary-approval/status')) sent.push(request.url());
  });
  const ticks = (phone: typeof page) => phone.getByRole('img', { name: 'Đã phê duyệt' });
  for (const [phone, person] of [
    [page, people.manager],
    [otherPhone, people.accountant],
  ] as const) {
    await signIn(phone, person);
    await openApprovals(phone, 'Phê duyệt bảng lương');
    await press(phone, 'Chọn chi nhánh');
    await phone.getByText('Xưởng may Bình Minh', { exact: true }).last().click();
    // Both lists must be loaded before the withdrawal, or the second phone would already know
    // about it.
    await expect(ticks(phone)).toHaveCount(1);
  }
  await press(page, 'Huỷ duyệt');
  await read(page, /thành công/);
  // The outdated list is noticed before anything is sent: the ticks drop from one to none and the
  // record stays empty. The next press sends exactly one request.
  await press(otherPhone, 'Phê duyệt');
  await read(otherPhone, 'Người khác vừa cập nhật mục này');
  await expect(ticks(otherPhone)).toHaveCount(0);
  expect(sent).toEqual([]);

  // The payrolls can be approved once the user has seen their current state.
  await press(otherPhone, 'Phê duyệt');
  await read(otherPhone, /thành công/);
  expect(sent).toHaveLength(1);
});
