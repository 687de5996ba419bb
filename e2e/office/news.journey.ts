import {
  back,
  button,
  expect,
  openAdminTool,
  openMenu,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  tab,
  test,
  touch,
} from '../app';

test('a news item is rated, answered and commented on, and the comment is moderated', async ({
  backEnd,
  page,
  otherPhone: other,
}) => {
  await signIn(page, people.inspector);
  await tab(page, 'Bản tin').click();
  await row(page, 'Thực đơn mới của nhà ăn từ tháng này').first().click();

  await page.getByRole('checkbox', { name: 'Bún riêu' }).click();
  await expect(page.getByRole('checkbox', { name: 'Bún riêu' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Canh chua cá' }).click();
  await expect(page.getByRole('checkbox', { name: 'Canh chua cá' })).toBeChecked();
  await page.getByRole('radio', { name: '4 sao' }).last().click();
  await expect(page.getByRole('radio', { name: '4 sao' }).last()).toBeChecked();

  const field = page.getByPlaceholder('Viết bình luận');
  await field.fill('Xin thêm món bánh xèo');
  // The comment is saved but the response is lost, and the check for it fails too. Sending it again doesn't add
  // a second comment.
  backEnd.fault('POST /zund/api/news/:id/comments', { lost: 'reply', times: 1 });
  const mend = backEnd.fault('GET /zund/api/news/:id/comments', { lost: 'request' });
  await press(page, 'Gửi');
  await read(page, 'Dữ liệu có thể đã lưu rồi');
  await press(page, 'Gửi');
  await read(page, 'Network Error');
  mend();
  // The response is delayed: the end of the list comes into view, and requests the next page, before the new
  // comment has loaded.
  const hurry = backEnd.fault('GET /zund/api/news/:id/comments', { replyDelay: 500 });
  await press(page, 'Gửi');
  await expect(field).toHaveValue('');
  await expect(page.getByText('Xin thêm món bánh xèo')).toHaveCount(1);
  hurry();

  // The list shows the rating too, and the answers are restored.
  await back(page);
  await expect(page.getByRole('radio', { name: '4 sao', checked: true })).toHaveCount(1);
  await row(page, 'Thực đơn mới của nhà ăn từ tháng này').first().click();
  await expect(page.getByRole('checkbox', { name: 'Bún riêu' })).toBeChecked();

  // Others can read the comment once it is approved.
  await signIn(other, people.manager);
  await openAdminTool(other, 'Duyệt bình luận');
  await expect(other.getByText('Xin thêm món bánh xèo')).toBeVisible();
  await button(other, 'Duyệt').first().click();
  await expect(other.getByText('Xin thêm món bánh xèo')).toHaveCount(0);
  await openScreen(other, 'NewsDetail', { news: { id: 2 } });
  await expect(other.getByText('Xin thêm món bánh xèo')).toBeVisible();
  await button(other, 'Reply').first().click();
  await other.getByPlaceholder('Viết bình luận').fill('Tuần sau có nhé');
  await press(other, 'Gửi');
  await expect(other.getByPlaceholder('Viết bình luận')).toHaveValue('');
  await expect(other.getByText('Tuần sau có nhé')).toBeVisible();

  // A notification opens the thread that is already open: it has to reload, even if its end comes into view
  // meanwhile.
  backEnd.fault('GET /zund/api/news/:id/comments', { replyDelay: 500 });
  const renewed = page.waitForRequest(/comments\?page=1$/);
  await openScreen(page, 'NewsDetail', { news: { id: 2 } });
  await renewed;
  await page.getByText('Xin thêm món bánh xèo').hover();
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText('Show 1 comments')).toBeVisible();
});

test('plays a programme while the user reads on, and searches the news when they pause typing', async ({
  page,
}) => {
  await signIn(page, people.storekeeper);
  await tab(page, 'Bản tin').click();
  const other = row(page, 'Giải bóng đá Xưởng may Bình Minh 2026').first();
  await expect(other).toBeVisible();
  await press(page, 'Tìm kiếm');
  const searches: string[] = [];
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/news')) searches.push(searchParams.get('text') ?? '');
  });
  // Stops the clock, as typing is slow on a busy machine and each letter would start a search.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 10_000);
  await page.getByPlaceholder('Tìm tên tài liệu').pressSequentially('phat thanh');
  expect(searches).toEqual([]);
  await page.clock.resume();
  await expect.poll(() => searches).toEqual(['phat thanh']);
  await expect(other).toBeHidden();
  await expect(page.getByText('BẢN TIN PHÁT THANH ĐẦU TUẦN', { exact: true })).toBeVisible();

  await button(page, 'Phát').first().click();
  await expect(button(page, 'Tạm dừng')).toBeVisible();
  await expect(page.getByText('-01:1', { exact: false }).first()).toBeVisible();
  await expect(page.getByText(/^00:(0[1-9]|[1-5]\d)$/)).toBeVisible();
});

test('doesn’t filter the news tab when the user searches the list opened from the menu', async ({ page }) => {
  await signIn(page, people.storekeeper);
  await tab(page, 'Bản tin').click();
  const first = row(page, 'Giải bóng đá Xưởng may Bình Minh 2026').first();
  await expect(first).toBeVisible();
  await openMenu(page);
  await press(page, 'Bản tin');
  await press(page, 'Tìm kiếm');
  const field = page.getByPlaceholder('Tìm tên tài liệu');
  await field.fill('phat thanh');
  await field.press('Enter');
  await expect(first).toBeHidden();
  await back(page);
  await tab(page, 'Bản tin').click();
  await expect(first).toBeVisible();
});

test('pictures are looked at one after the other, and a video is heard in place of a programme', async ({
  page,
}) => {
  await signIn(page, people.storekeeper);
  await tab(page, 'Bản tin').click();
  await button(page, 'Phát').first().click();
  await expect(button(page, 'Tạm dừng')).toBeVisible();

  await row(page, 'Giải bóng đá Xưởng may Bình Minh 2026').first().click();
  await button(page, 'Ảnh 3').click();
  const viewer = page.getByRole('dialog', { name: 'Xem ảnh, video' });
  const shown = (picture: number) => viewer.locator(`img[src$="-${picture}.png"]`).locator('..');
  await expect(shown(3)).toBeInViewport({ ratio: 1 });
  await touch(page, [
    { x: 300, y: 400 },
    { x: 80, y: 400 },
  ]);
  await expect(shown(4)).toBeInViewport({ ratio: 1 });
  await press(page, 'Đóng');
  await expect(viewer).toHaveCount(0);
  await back(page);

  await expect(button(page, 'Tạm dừng')).toBeVisible();
  await button(page, 'Xem video Thao tác tra tay áo đúng cách').first().click();
  await expect(button(page, 'Toàn màn hình')).toBeVisible();
  await press(page, 'Đóng');
  await expect(viewer).toHaveCount(0);
  await expect(button(page, 'Tạm dừng')).toHaveCount(0);
});
