/*
 * Follows posts in the staff network from writing to deletion, along with reloading the feed,
 * unfinished drafts and the pictures of a page. Two phones are used where one user has to see what
 * another did. Faults hold, reject or lose responses, and the tests then check that the text
 * survives and that the number of posts is right. Most tests begin with openNetwork, which returns
 * once the feed is quiet.
 */
import type { Locator, Page } from '@playwright/test';

import {
  addPhotos,
  anyPhoto,
  back,
  button,
  expect,
  hold,
  people,
  pickFiles,
  press,
  read,
  signIn,
  signInToListen,
  tab,
  test,
  touch,
} from '../app';

/**
 * Posts are found by this text as a part of their content, so a post is still found after more
 * words are added behind it.
 */
const TEXT = 'Chuyền 5 đã xong đơn hàng áo khoác!';

const openNetwork = async (page: Page, maNS: string) => {
  await signIn(page, maNS);
  await press(page, 'Mạng xã hội');
  // Waits until the feed has loaded: its photos would otherwise be counted among those added to a post.
  await expect(button(page, 'Bình luận').first()).toBeVisible();
  await page.waitForLoadState('networkidle');
};
/** Finds the post with this text. */
const post = (page: Page) => page.getByText(TEXT);

test('a post with photos is liked and talked about by a colleague, changed and taken away', async ({
  page: manager,
  otherPhone: inspector,
  backEnd,
}) => {
  await openNetwork(manager, people.manager);
  await press(manager, 'Bạn đang nghĩ gì?');
  await manager.getByLabel('Nội dung').fill(TEXT);
  await addPhotos(manager, { count: 2 });
  // Publishing fails: the text is kept, and is published only once.
  const answer = hold(backEnd, 'POST /zund/api/hrm/posts', { status: 409, message: 'Máy chủ bận' });
  // The response is held, so the user can leave the form before the refusal arrives. The message
  // then appears on the feed, and the form has the text again when it is opened.
  await press(manager, 'Đăng');
  await back(manager);
  await expect(manager.getByLabel('Nội dung')).toBeHidden();
  await expect(button(manager, 'Bình luận').first()).toBeVisible();
  await answer();
  await press(manager, 'OK');
  await press(manager, 'Bạn đang nghĩ gì?');
  await expect(manager.getByLabel('Nội dung')).toHaveValue(TEXT);
  // Two quick taps must publish one post, which the count below proves.
  await button(manager, 'Đăng').dblclick();
  await expect(manager.getByLabel('Nội dung')).toHaveCount(0);
  await expect(post(manager)).toHaveCount(1);

  await openNetwork(inspector, people.inspector);
  await expect(post(inspector)).toBeVisible();
  await expect(button(inspector, 'Ảnh 2').first()).toBeVisible();
  await button(inspector, 'Thích').first().click();
  await button(inspector, 'Bình luận').first().click();
  const comment = inspector.getByPlaceholder('Viết bình luận');
  await comment.fill('Chúc mừng cả chuyền');
  await press(inspector, 'Gửi');
  await expect(comment).toHaveValue('');
  await expect(inspector.getByText('Chúc mừng cả chuyền')).toBeVisible();
  await press(inspector, 'Đóng');
  await expect(inspector.getByText('1 bình luận').first()).toBeVisible();

  // The manager's phone leaves the network and opens it again before looking for the comment that
  // was written on the other phone.
  await back(manager);
  await press(manager, 'Mạng xã hội');
  await manager.getByText('1 bình luận', { exact: true }).first().click();
  await expect(manager.getByText('Chúc mừng cả chuyền')).toBeVisible();
  await press(manager, 'Đóng');

  await button(manager, 'Hành động').first().click();
  await press(manager, 'Sửa bài viết');
  await press(manager, 'OK');
  // The post had two photos. After the first is removed, the other one moves up and is called "Ảnh
  // 1" below.
  await press(manager, 'Xóa ảnh 1');
  await manager.getByLabel('Nội dung').fill(`${TEXT} Cảm ơn mọi người.`);
  await press(manager, 'Lưu');
  await expect(manager.getByLabel('Nội dung')).toHaveCount(0);
  await expect(manager.getByText('Cảm ơn mọi người.')).toBeVisible();
  // The remaining photo is still there. As it is the only one, it opens directly.
  await button(manager, 'Ảnh 1').first().click();
  await expect(manager.getByRole('dialog', { name: 'Xem ảnh, video' })).toBeVisible();
  await press(manager, 'Đóng');

  await button(manager, 'Hành động').first().click();
  await press(manager, 'Xoá bài viết');
  await press(manager, 'OK');
  // The changed text still begins with the original one, so this count would also find the edited
  // post if it had stayed.
  await expect(post(manager)).toHaveCount(0);
});

test('reloads the feed when it is pulled down, while the user keeps reading', async ({ page, backEnd }) => {
  await openNetwork(page, people.manager);
  await expect(button(page, 'Bình luận').first()).toBeVisible();
  // Without the delay the reload could end before the loading text is checked and before the user
  // scrolls on.
  const answer = backEnd.fault('GET /zund/api/hrm/posts', { delay: 60_000 });
  // Draws a finger 400 pixels down, from 200 to 600, which pulls the feed.
  await touch(page, [
    { x: 200, y: 200 },
    { x: 200, y: 600 },
  ]);
  await expect(page.getByText('Đang tải', { exact: true })).toBeVisible();
  // Both waits are registered before the scrolling and before the held response is released, as a
  // response that came earlier would be missed.
  const pages = [1, 2].map(number => page.waitForResponse(new RegExp(`hrm/posts.*iPage=${number}`)));
  await page.mouse.move(200, 400);
  // Scrolls up to 15,000 pixels in ten steps, with a short pause after each, so that the feed can
  // react while the reload is still pending.
  for (let way = 0; way < 10; way++) {
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(50);
  }
  answer();
  await Promise.all(pages);
  await expect(page.getByText('Đang tải', { exact: true })).toBeHidden();
});

test('keeps an unfinished post, and sends one without a response again only if its author says so', async ({
  page,
  backEnd,
}) => {
  await signInToListen(page, people.manager);
  await press(page, 'Mạng xã hội');
  const author = page.getByRole('link', { name: 'Đặng Mỹ Linh' }).first();
  await author.click();
  // The prompt has a space before the question mark here and under "Tôi", but none on the feed.
  // The tests use both spellings on purpose of the place they are in.
  await press(page, 'Bạn đang nghĩ gì ?');
  await page.getByLabel('Nội dung').fill('Chúc mừng Linh');
  // The notification takes the user away from a form that isn't finished. Going back has to show
  // the same draft.
  backEnd.outside.push('all', 'Mạng nhân sự', 'Có người thích bài viết của bạn', { type: 'HRM_LIKE' });
  await press(page, 'Thông báo: Mạng nhân sự');
  await expect(page.getByLabel('Nội dung')).toBeHidden();
  await back(page);
  await expect(page.getByLabel('Nội dung')).toHaveValue('Chúc mừng Linh');
  await press(page, 'Đăng');
  await expect(page.getByLabel('Nội dung')).toHaveCount(0);
  await back(page);

  // The post is saved but the response is lost, and the user has already left the form.
  await tab(page, 'Tôi').click();
  await press(page, 'Bạn đang nghĩ gì ?');
  await page.getByLabel('Nội dung').fill(TEXT);
  await addPhotos(page);
  const answer = hold(backEnd, 'POST /zund/api/hrm/posts', { lost: 'reply' });
  await press(page, 'Đăng');
  await back(page);
  await press(page, 'Bạn đang nghĩ gì ?');
  // While the first post is still under way, a newly opened form starts empty, so its text can't
  // be sent twice by accident.
  await expect(page.getByLabel('Nội dung')).toHaveValue('');
  await back(page);
  await tab(page, 'Nhật ký').click();
  await answer();
  await read(page, 'Dữ liệu có thể đã lưu rồi');
  // One post is found although its response was lost, which shows that the back end did save it.
  await expect(post(page)).toHaveCount(1);
  await tab(page, 'Tôi').click();
  await press(page, 'Bạn đang nghĩ gì ?');
  // Once the loss is known, the text is back in the form. The author decides whether to send it
  // again.
  await expect(page.getByLabel('Nội dung')).toHaveValue(TEXT);
  await press(page, 'Đăng');
  // Choosing to look again sends nothing. The second press asks again, and the confirmation that
  // follows creates the second post counted below.
  await press(page, 'Xem lại');
  await press(page, 'Đăng');
  await press(page, 'Gửi thêm');
  await expect(page.getByLabel('Nội dung')).toHaveCount(0);
  await tab(page, 'Nhật ký').click();
  await expect(post(page)).toHaveCount(2);
  // The address shows that the photo comes from the server and is no longer the file picked on
  // this phone.
  await expect(button(page, 'Ảnh 1').first().locator('img').last()).toHaveAttribute('src', /uploads/);
  await press(page, 'Bạn đang nghĩ gì?');
  await expect(page.getByLabel('Nội dung')).toHaveValue('');
});

test('lets a page’s manager change its picture and cover, and shows the new picture in its posts', async ({
  page,
  otherPhone,
  backEnd,
}) => {
  const pick = (what: string) => pickFiles(page, anyPhoto, what, 'Chọn ảnh có sẵn');
  // Checks where a picture comes from. An address with "uploads" is expected unless the caller
  // gives another pattern.
  const isNew = async (picture: Locator, address = /uploads/) =>
    expect(picture.locator('img').first()).toHaveAttribute('src', address);
  /** No response contains the address of a cover, so the phone that sent it shows the picked file. */
  const picked = /^blob/;
  await openNetwork(page, people.inspector);
  await tab(page, 'Tôi').click();
  await press(page, /16 người theo dõi/);
  await button(page, 'Thích').first().click();
  await expect(page.getByText('17 người đang theo dõi')).toBeVisible();

  const avatar = button(page, 'Ảnh đại diện').last();
  // A rejected picture must leave the old one in place, which is checked by its address after the
  // message is closed.
  backEnd.fault('POST /zund/api/hrm/pages/avatar', { status: 403, message: 'Ảnh bị từ chối', times: 1 });
  await pick('Đổi ảnh đại diện');
  await expect(page.getByText('Ảnh bị từ chối')).toBeVisible();
  await press(page, 'OK');
  await expect(avatar.locator('img')).toHaveAttribute('src', /BM/);
  // This time the reply is lost, so the user picks the picture once more, and the new one then has
  // to show.
  backEnd.fault('POST /zund/api/hrm/pages/avatar', { lost: 'reply', times: 1 });
  await pick('Đổi ảnh đại diện');
  await press(page, 'OK');
  await pick('Đổi ảnh đại diện');
  await isNew(avatar);
  // The picture is also shown beside the page's posts, so it has to change there as well as in the
  // page's header.
  await isNew(button(page, 'Ảnh của Xưởng may Bình Minh').first());
  await pick('Đổi ảnh bìa');
  await isNew(button(page, 'Ảnh bìa').last(), picked);
  await back(page);
  await isNew(button(page, /17 người theo dõi/), picked);

  // This phone didn't pick the file, so it can show the new picture only by loading it from the
  // server.
  await openNetwork(otherPhone, people.worker);
  await isNew(button(otherPhone, 'Ảnh của Xưởng may Bình Minh').first());
});
