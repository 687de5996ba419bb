/*
 * Takes ideas posted in the staff network through their levels of approval, with a worker, a team
 * leader and a foreman on separate phones. The worker posts, and each approver finds the idea in
 * the tab of its current level. A decision moves it to another tab, so the tests check both that
 * it has left one list and that it shows up in the next. Lost and failed responses are put in
 * between.
 */
import type { Page } from '@playwright/test';

import { addPhotos, bell, button, expect, people, press, read, row, signIn, tab, test } from '../app';

/**
 * This sentence identifies the idea in every list and on all phones, so one test must not post it
 * twice.
 */
const IDEA = 'Đặt thùng chỉ thừa ở đầu chuyền để tái sử dụng';
const [worker, teamLeader, foreman] = ['QEL000405', 'QEL000413', 'QEL000421'];

/**
 * The tab has to match the state the idea is in at that moment, or there is no row to tap.
 */
async function openIdea(page: Page, list: string) {
  await tab(page, list).click();
  await row(page, IDEA).click();
}
/**
 * Takes the last of the buttons with this name, as more than one may be on the page.
 */
const closeIdea = (page: Page) => button(page, 'Đóng').last().click();

test('an idea of pictures alone is opened and decided like the others', async ({ page, otherPhone }) => {
  await signIn(page, worker);
  await press(page, 'Mạng xã hội');
  await press(page, 'Bạn đang nghĩ gì?');
  await page.getByRole('radio', { name: 'Ý tưởng vàng' }).click();
  await addPhotos(page);
  await press(page, 'Đăng');
  await expect(page.getByLabel('Nội dung')).toHaveCount(0);

  await signIn(otherPhone, teamLeader);
  await press(otherPhone, /Ý tưởng vàng/i);
  await tab(otherPhone, 'Duyệt 1').click();
  // An idea of pictures alone has no text to look for, so the row is found by the name of its
  // author.
  await row(otherPhone, /Võ Thị Mai/).click();
  await press(otherPhone, 'Duyệt');
  await press(otherPhone, 'Xác nhận');
  await expect(otherPhone.getByText('DUYỆT THÀNH CÔNG')).toBeVisible();
});

test('shows an idea at its next level after an approval whose response was lost', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, /Ý tưởng vàng/i);
  await tab(page, 'Duyệt 1').click();
  // Any idea will do here, so the first row that shows a date such as 05/03/2020 is taken.
  await row(page, /\d\d\/\d\d\/\d{4}/)
    .first()
    .click();
  const asked = page.getByRole('alert');
  // The approval reaches the back end and only its reply is lost. Confirming the same level again
  // would therefore be wrong.
  backEnd.fault('POST /zund/api/hrm/ideas/decisions', { lost: 'reply', times: 1 });
  await press(page, 'Duyệt');
  await expect(asked.getByText('Duyệt 1')).toBeVisible();
  await press(page, 'Xác nhận');
  await press(page, 'OK');
  // After the error is closed, the idea shows its new level. The next question has to name that
  // level too.
  await expect(page.getByText('Duyệt 2', { exact: true }).last()).toBeVisible();
  await press(page, 'Duyệt');
  await expect(asked.getByText('Duyệt 2')).toBeVisible();
});

test('an idea posted in the staff network is approved over two levels, with a refusal that is taken back', async ({
  page,
  otherPhone,
  backEnd,
}) => {
  await signIn(page, worker);
  await press(page, 'Mạng xã hội');
  await press(page, 'Bạn đang nghĩ gì?');
  await page.getByRole('radio', { name: 'Ý tưởng vàng' }).click();
  await page.getByLabel('Nội dung').fill(IDEA);
  await press(page, 'Đăng');
  await expect(page.getByLabel('Nội dung')).toHaveCount(0);
  await expect(page.getByText(IDEA)).toBeVisible();

  await signIn(otherPhone, teamLeader);
  await press(otherPhone, /Ý tưởng vàng/i);
  await openIdea(otherPhone, 'Duyệt 1');
  await press(otherPhone, 'Duyệt');
  await press(otherPhone, 'Xác nhận');
  await expect(otherPhone.getByText('DUYỆT THÀNH CÔNG')).toBeVisible();
  // The next level is approved by somebody else.
  await expect(otherPhone.getByText('Người duyệt: QEL000413')).toBeVisible();
  await expect(button(otherPhone, 'Từ chối')).toHaveCount(0);
  await closeIdea(otherPhone);
  // Once approved, the idea leaves the list of the first level.
  await expect(row(otherPhone, IDEA)).toHaveCount(0);

  // A third phone needs a context of its own, so that the foreman's session is kept apart from the
  // other two. It is closed at the end of its part.
  const phone = await otherPhone.context().browser()!.newContext({ baseURL: backEnd.url });
  const reviewer = await phone.newPage();
  await signIn(reviewer, foreman);
  // The foreman comes to the idea through the notification, which leads to the list and not
  // directly to the idea.
  await bell(reviewer).click();
  await reviewer.getByText(/Ý tưởng của Võ Thị Mai chờ duyệt/).click();
  await row(reviewer, IDEA).click();
  await press(reviewer, 'Từ chối');
  await press(reviewer, 'Xác nhận');
  // A refusal needs a comment. Without one, the form stays open and says so.
  await press(reviewer, 'Xác nhận từ chối');
  await expect(reviewer.getByText('Chưa có nội dung nhận xét')).toBeVisible();
  const comment = reviewer.getByPlaceholder('Nội dung nhận xét');
  await comment.fill('Chưa có chỗ đặt thùng');
  // The decision fails once, and the comment has to survive so that the same button can simply be
  // pressed again.
  backEnd.fault('POST /zund/api/hrm/ideas/decisions', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(reviewer, 'Xác nhận từ chối');
  await read(reviewer, 'Máy chủ bận');
  await expect(comment).toHaveValue('Chưa có chỗ đặt thùng');
  await press(reviewer, 'Xác nhận từ chối');
  await expect(reviewer.getByText('Nhận xét: Chưa có chỗ đặt thùng')).toBeVisible();
  await closeIdea(reviewer);
  await expect(row(reviewer, IDEA)).toHaveCount(0);

  // The refused idea has moved to this tab. Taking the refusal back returns it to the second
  // level, where it can still be approved.
  await openIdea(reviewer, 'Từ chối');
  await press(reviewer, 'Khôi phục');
  await press(reviewer, 'Xác nhận');
  await expect(reviewer.getByText('KHÔI PHỤC THÀNH CÔNG')).toBeVisible();
  await closeIdea(reviewer);
  await openIdea(reviewer, 'Duyệt 2');
  await press(reviewer, 'Duyệt');
  await press(reviewer, 'Xác nhận');
  // The foreman has decided on the second level and is offered no button for the third.
  await expect(button(reviewer, 'Duyệt')).toHaveCount(0);
  await closeIdea(reviewer);

  await tab(reviewer, 'Duyệt 3').click();
  await expect(row(reviewer, IDEA)).toBeVisible();
  await button(reviewer, 'Bình luận').first().click();
  await reviewer.getByPlaceholder('Viết bình luận').fill('Đã tìm được chỗ');
  await press(reviewer, 'Gửi');
  await expect(reviewer.getByText('Đã tìm được chỗ')).toBeVisible();
  await phone.close();

  // The idea has the same comments as in the staff network.
  await page.reload();
  await press(page, 'Mạng xã hội');
  await expect(page.getByText('1 bình luận').first()).toBeVisible();
});
