import type { Page } from '@playwright/test';

import {
  back,
  button,
  expect,
  hold,
  longPress,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  tapTwice,
  test,
} from '../app';

async function openFeed(page: Page, who: string) {
  await signIn(page, who);
  await openScreen(page, 'Hrm');
}

const field = (page: Page) => page.getByPlaceholder('Viết bình luận');

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await press(page, 'Gửi');
  await expect(field(page)).toHaveValue('');
}

test('a comment is written once, answered by a colleague, changed and deleted with its answer', async ({
  page,
  otherPhone,
  backEnd,
}) => {
  await openFeed(page, people.manager);
  const count = row(page, /^\d+ bình luận$/).first();
  const before = parseInt((await count.textContent())!);
  await count.click();
  backEnd.fault('POST /zund/api/hrm/comments', { status: 500, message: 'Máy chủ bận', times: 1 });
  await field(page).fill('Cả chuyền giỏi quá');
  await press(page, 'Gửi');
  await read(page, 'Máy chủ bận');
  await expect(field(page)).toHaveValue('Cả chuyền giỏi quá');
  await button(page, 'Gửi').dblclick();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('Cả chuyền giỏi quá')).toHaveCount(1);

  await openFeed(otherPhone, people.worker);
  await row(otherPhone, `${before + 1} bình luận`)
    .first()
    .click();
  await button(otherPhone, 'Trả lời').first().click();
  await expect(otherPhone.getByText(/^Đang trả lời/)).toBeVisible();
  await press(otherPhone, 'Biểu tượng cảm xúc');
  await press(otherPhone, '😀');
  await expect(field(otherPhone)).toHaveValue('😀');
  await write(otherPhone, 'Em cảm ơn chị');
  await expect(otherPhone.getByText('Em cảm ơn chị')).toBeVisible();
  // The worker can only change their own comment.
  await expect(button(otherPhone, 'Sửa hoặc xóa bình luận')).toHaveCount(1);

  await press(page, 'Đóng');
  await row(page, `${before + 1} bình luận`)
    .first()
    .click();
  await expect(page.getByText('Em cảm ơn chị')).toBeVisible();
  await button(page, 'Sửa hoặc xóa bình luận').first().click();
  await press(page, 'Sửa bình luận');
  await expect(field(page)).toHaveValue('Cả chuyền giỏi quá');
  await write(page, 'Cả chuyền rất giỏi');
  await expect(page.getByText('Cả chuyền rất giỏi')).toBeVisible();
  await expect(page.getByText('Em cảm ơn chị')).toBeVisible();
  // The response to an edit is lost, and the user cancels it: the comment is shown as it was saved.
  await button(page, 'Sửa hoặc xóa bình luận').first().click();
  await press(page, 'Sửa bình luận');
  await expect(field(page)).toHaveValue('Cả chuyền rất giỏi');
  backEnd.fault('POST /zund/api/hrm/comments/edit', { lost: 'reply', times: 1 });
  await field(page).fill('Cả chuyền giỏi thật');
  await press(page, 'Gửi');
  await read(page, 'Network Error');
  await press(page, 'Huỷ');
  await expect(page.getByText('Cả chuyền giỏi thật')).toBeVisible();
  await button(page, 'Sửa hoặc xóa bình luận').first().click();
  await press(page, 'Xoá bình luận');
  await press(page, 'OK');
  await expect(page.getByText('Em cảm ơn chị')).toHaveCount(0);
  await press(page, 'Đóng');
  await expect(count).toHaveText(`${before} bình luận`);
});

test('keeps an answer that failed to send when its sheet closes, and a thread when another was opened on top', async ({
  page,
  backEnd,
}) => {
  await openFeed(page, people.manager);
  const comments = button(page, 'Bình luận');
  await comments.first().click();
  await button(page, 'Trả lời').nth(1).click();
  await field(page).fill('Để em hỏi lại');
  const answer = hold(backEnd, 'POST /zund/api/hrm/comments', { status: 500, message: 'Máy chủ bận' });
  await press(page, 'Gửi');
  await press(page, 'Đóng');
  await answer();
  await read(page, 'Máy chủ bận');
  await comments.first().click();
  await expect(page.getByText(/^Đang trả lời/)).toBeVisible();
  await press(page, 'Gửi');
  // The new answer isn't hidden among the other answers to that comment.
  await expect(page.getByText('Để em hỏi lại')).toBeInViewport();

  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Ảnh của/ })
    .first()
    .click();
  await expect(page.getByText('Trang cá nhân')).toBeVisible();
  await comments.last().click();
  await press(page, 'Đóng');
  await back(page);
  await expect(page.getByText('Để em hỏi lại')).toBeVisible();
});

test('sends a comment begun in a page’s name in that name, but not the comments after it', async ({
  page,
}) => {
  await openFeed(page, people.manager);
  await page.getByLabel('Ảnh của Xưởng may Bình Minh').first().click();
  await page.getByRole('heading', { name: 'Xưởng may Bình Minh' }).last().waitFor();
  const open = () =>
    row(page, /bình luận$/)
      .first()
      .click();
  const own = page.getByLabel('Ảnh của Trần Thu Hà').last();
  const asPage = page.getByLabel('Ảnh của Xưởng may Bình Minh').last();
  await open();
  await own.click();
  await press(page, 'Xưởng may Bình Minh');
  await field(page).fill('Cảm ơn cả xưởng');
  await press(page, 'Đóng');
  await open();
  await expect(field(page)).toHaveValue('Cảm ơn cả xưởng');
  const sent = page.waitForRequest(
    request => request.method() === 'POST' && /hrm\/comments/.test(request.url()),
  );
  await press(page, 'Gửi');
  expect((await sent).postData()).toContain('VIDADUV01');
  await expect(field(page)).toHaveValue('');
  await expect(asPage).toBeVisible();
  await press(page, 'Đóng');
  await open();
  await expect(own).toBeVisible();
});

test('likes a post on a tap and loves it on a long press, and shows the saved reaction if that fails', async ({
  page,
  backEnd,
}) => {
  await openFeed(page, people.manager);
  const like = button(page, 'Thích').first();
  const counts = row(page, /lượt bày tỏ cảm xúc$/).first();
  const count = (number: number) =>
    expect(counts).toHaveAttribute('aria-label', `${number} lượt bày tỏ cảm xúc`);
  await tapTwice(page, like);
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(counts).toHaveAttribute('aria-label', /^\d/);
  const before = parseInt((await counts.getAttribute('aria-label'))!) - 1;
  // After several quick taps, the last one counts.
  for (let taps = 0; taps < 3; taps++) await like.click();
  await count(before);

  await longPress(page, like, button(page, 'Yêu thích').waitFor());
  await press(page, 'Yêu thích');
  const loved = button(page, 'Yêu thích').first();
  await expect(loved).toHaveAttribute('aria-pressed', 'true');
  await count(before + 1);
  backEnd.fault('POST /zund/api/hrm/reactions', { status: 500, message: 'Máy chủ bận', times: 1 });
  await loved.click();
  await read(page, 'Máy chủ bận');
  await expect(loved).toHaveAttribute('aria-pressed', 'true');

  await counts.click();
  await page.getByRole('tab', { name: /^Yêu thích/ }).click();
  await expect(page.getByText('Trần Thu Hà').last()).toBeVisible();
});
