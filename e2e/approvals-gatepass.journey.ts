/*
 * Approves a gate pass by one step and checks that the next step is refused to the same person,
 * then that a pass which can't be found leaves nothing of the previous one on the screen. The
 * first test reaches its pass through the state filter of the list, the second through push
 * messages.
 */
import { expect, people, signIn, test } from './app';

test('a gate pass is found by its state, approved a step, and refused to who may not sign on', async ({
  page,
}) => {
  // A plain name matches any button that contains it, so several can fit; the last one is pressed.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await signIn(page, people.accountant);
  await press('Phê duyệt');
  await press('Phiếu xuất ra cổng');
  await press(/^Trạng thái/);
  await press('Trình duyệt');
  await press(/PXRC-0004/);
  await press('Phê duyệt 2');
  await expect(page.getByText('Duyệt phiếu thành công')).toBeVisible();
  await press('OK');
  await expect(page.getByText('KTT CN duyệt')).toBeVisible();
  await expect(page.getByText('Ngô Bích Thủy')).toBeVisible();

  await press('Phê duyệt 3');
  await expect(page.getByText('Bạn không có quyền duyệt ở cấp này')).toBeVisible();
  await press('OK');
  // The refusal changes nothing: the step stays open and its button can still be pressed.
  await expect(page.getByRole('button', { name: 'Phê duyệt 3' })).toBeEnabled();

  await press('Quay lại');
  // Another pass of the chosen state has to appear first, so that the missing one isn't explained
  // by an empty list.
  await expect(page.getByRole('button', { name: /PXRC-0007/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /PXRC-0004/ })).toHaveCount(0);
});

test('a pass that fails to load leaves nothing of the one before to decide about', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  const push = (id: number) =>
    backEnd.outside.push(people.manager, 'Phiếu ra cổng', `Phiếu ${id}`, { type: 'PhieuRaCong_Detail', id });
  // Repeats the push until a notification shows, because the page may not be listening yet. The
  // push gives no value, so the count after "??" is what gets polled.
  await expect
    .poll(() => push(1) ?? page.getByRole('button', { name: 'Phiếu ra cổng' }).count())
    .toBeGreaterThan(0);
  // The repeated pushes may have left several notifications, hence the last one.
  await page.getByRole('button', { name: 'Thông báo: Phiếu ra cổng' }).last().click();
  await expect(page.getByText('PXRC-0001')).toBeVisible();
  push(999);
  await page.getByRole('button', { name: 'Thông báo: Phiếu ra cổng' }).last().click();
  await expect(page.getByText('Không tìm thấy phiếu ra cổng')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('PXRC-0001')).toHaveCount(0);
  // With pass 1 gone, its buttons must be gone as well, or a decision would still apply to it.
  await expect(page.getByRole('button', { name: 'Hủy' })).toHaveCount(0);
});
