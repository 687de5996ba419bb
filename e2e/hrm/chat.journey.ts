import type { Locator, Page, WebSocketRoute } from '@playwright/test';

import {
  anyPhoto,
  back,
  button,
  expect,
  hold,
  longPress,
  openScreen,
  people,
  pickFiles,
  press,
  read,
  row,
  signIn,
  signInToListen,
  tab,
  test,
} from '../app';

const ROOM = 'Kế hoạch sản xuất AK-2201';

const composer = (page: Page) => page.getByLabel('Nhập tin nhắn');

async function say(page: Page, ...texts: string[]) {
  for (const text of texts) {
    await composer(page).fill(text);
    await press(page, 'Gửi');
  }
}

async function openRoom(page: Page, room: string) {
  await row(page, /^Tin nhắn/).click();
  await row(page, room).click();
}

/** Finds a message in the open conversation. The list of rooms behind it may have the same text. */
const message = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

/** Returns which of these texts the conversation shows, from top to bottom and including repetitions. */
const shownOf = (page: Page, texts: string[]) =>
  page.getByText(new RegExp(`^(${texts.join('|')})$`)).evaluateAll(found =>
    found
      .filter(element => element.checkVisibility({ visibilityProperty: true }))
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map(element => element.textContent),
  );

/**
 * The list of messages is flipped, so that it starts at the bottom, and each row is flipped back. This checks
 * that a text isn't upside down.
 */
const isUpright = (text: Locator) =>
  text.evaluate(element => {
    let turn = 1;
    for (let at: Element | null = element; at; at = at.parentElement)
      turn *= new DOMMatrix(getComputedStyle(at).transform).d;
    return turn > 0;
  });

/** Simulates a network that can fail, which also closes open connections. */
async function breakable(page: Page) {
  const sockets = new Set<WebSocketRoute>();
  let online = true;
  await page.routeWebSocket(/socket\.io/, async socket => {
    if (!online) return socket.close();
    sockets.add(socket).add(socket.connectToServer());
  });
  return async (works: boolean) => {
    online = works;
    await page.context().setOffline(!works);
    if (!works) for (const socket of sockets) await socket.close();
    sockets.clear();
  };
}

test('delivers quick messages once and in order, even after a network failure, and counts the unread ones', async ({
  page: manager,
  otherPhone: inspector,
}) => {
  const setOnline = await breakable(inspector);
  await signIn(manager, people.manager);
  await openRoom(manager, ROOM);
  const connected = inspector.waitForResponse(/chat\/rooms/);
  await signIn(inspector, people.inspector);
  await connected;
  await say(manager, 'Một', 'Hai', 'Ba');
  await expect(button(inspector, 'Tin nhắn, 3')).toBeVisible();

  await press(inspector, 'Tin nhắn, 3');
  await row(inspector, `${ROOM}, 3 tin chưa đọc`).click();
  await expect(message(inspector, 'Ba')).toBeVisible();
  await say(manager, 'Bốn');
  await expect(message(inspector, 'Bốn')).toBeVisible();

  await setOnline(false);
  await say(inspector, 'Em nghe');
  await read(inspector, 'Network Error');
  await expect(composer(inspector)).toHaveValue('Em nghe');
  await say(manager, 'Năm', 'Sáu');
  await expect(message(manager, 'Sáu')).toBeVisible();
  await setOnline(true);
  const all = ['Một', 'Hai', 'Ba', 'Bốn', 'Năm', 'Sáu'];
  await expect.poll(() => shownOf(inspector, all)).toEqual(all);
  await press(inspector, 'Gửi');
  // If the first attempt to reconnect hangs, the next one comes up to 30 seconds later.
  await expect
    .poll(() => shownOf(manager, [...all, 'Em nghe']), { timeout: 60_000 })
    .toEqual([...all, 'Em nghe']);
  await say(manager, 'Tốt lắm');
  await expect(message(inspector, 'Tốt lắm')).toBeVisible();

  await back(inspector);
  await expect(row(inspector, new RegExp(`^${ROOM}`))).toContainText('Tốt lắm');
  await expect(row(inspector, /chưa đọc/)).toHaveCount(0);
  await back(inspector);
  await expect(button(inspector, 'Tin nhắn')).toBeVisible();
});

test('creates a chat group, which an absent member opens from a push message to reply with a picture', async ({
  page: manager,
  otherPhone: keeper,
  backEnd,
}) => {
  await signInToListen(keeper, people.storekeeper);
  await signIn(manager, people.manager);
  await row(manager, /^Tin nhắn/).click();
  await press(manager, 'Tạo nhóm');
  await press(manager, 'Tạo nhóm');
  await read(manager, 'Chưa đặt tên nhóm');
  await manager.getByLabel('Tên nhóm').fill('Hội thao xưởng');
  for (const name of ['Phạm Ngọc Lan', 'Lê Văn Bình', 'Đỗ Quang Dũng'])
    await manager.getByRole('checkbox', { name }).click();
  await press(manager, 'Bỏ chọn Đỗ Quang Dũng');
  // The user leaves while the request is in flight, and it fails: the group's name and members are restored.
  const answer = hold(backEnd, 'POST /zund/api/hrm/chat/groups', { status: 409 });
  await press(manager, 'Tạo nhóm');
  await back(manager);
  await answer();
  await read(manager, 'Lỗi thử nghiệm');
  await press(manager, 'Tạo nhóm');
  await expect(manager.getByLabel('Tên nhóm')).toHaveValue('Hội thao xưởng');
  await press(manager, 'Tạo nhóm');
  expect(await isUpright(manager.getByText('Hãy gửi tin nhắn đầu tiên'))).toBe(true);
  await press(manager, '3 thành viên');
  await expect(manager.getByRole('dialog')).toContainText('QEL000203');
  await press(manager, 'Đóng');
  await say(manager, 'Ai có mẫu áo đội?');

  await press(keeper, 'Thông báo: Hội thao xưởng');
  await expect(keeper.getByText('Ai có mẫu áo đội?')).toBeVisible();
  await pickFiles(keeper, anyPhoto, 'Gửi ảnh', 'Chọn từ thư viện');
  await expect(button(keeper, 'Ảnh 1')).toBeVisible();
  // The manager's phone loses the connection while it downloads the photo.
  await manager.route(/\/uploads\//, request => request.abort(), { times: 1 });
  await press(keeper, 'Gửi');
  const missing = manager.getByText('Chưa tải được ảnh');
  await expect(missing).toBeVisible();
  await expect(missing).toBeHidden();
  await press(manager, 'Xem ảnh');
  const saved = manager.waitForEvent('download');
  await longPress(manager, manager.getByRole('dialog').getByRole('img', { name: 'Ảnh' }), saved);
  expect((await saved).suggestedFilename()).toMatch(/\.jpg$/);
});

test("a conversation that didn't load stays unread, is tried until it does, and goes on further back", async ({
  page,
  backEnd,
}) => {
  const messages = 'GET /zund/api/hrm/chat/messages';
  const mend = backEnd.fault(messages, { status: 502 });
  await signIn(page, people.manager);
  await openRoom(page, 'Chuyền may 5');
  await expect(page.getByText('Chưa tải được tin nhắn')).toBeVisible();
  await back(page);
  await row(page, 'Chuyền may 5, 2 tin chưa đọc').click();
  mend();
  const pictures = button(page, 'Xem ảnh');
  await expect(pictures).not.toHaveCount(0);
  await back(page);
  await expect(row(page, /Chuyền may 5, .* chưa đọc/)).toHaveCount(0);

  await row(page, 'Chuyền may 5').click();
  const goOn = backEnd.fault(messages, { lost: 'request' });
  const top = button(page, 'Chưa tải được. Thử lại');
  await expect(async () => {
    await pictures.last().hover();
    await page.mouse.wheel(0, -3000);
    await expect(top).toBeVisible({ timeout: 500 });
  }).toPass();
  goOn();
  await expect(async () => {
    // The list may also load by itself, if it is still scrolling.
    if (await top.isVisible()) await top.dispatchEvent('click', undefined, { timeout: 500 });
    await expect(top).toBeHidden({ timeout: 500 });
  }).toPass();
});

test('sends a message from a colleague’s profile in the existing chat with them', async ({
  page,
  backEnd,
}) => {
  await signInToListen(page, people.manager);
  await openScreen(page, 'Hrm');
  await tab(page, 'Danh bạ').click();
  const search = page.getByPlaceholder('Tìm theo tên hoặc mã nhân sự');
  await search.fill(people.accountant);
  await search.press('Enter');
  await row(page, 'Ngô Bích Thủy').click();
  const asked = page.waitForRequest(/idNhom=/);
  await press(page, 'Nhắn tin');
  await say(page, 'Chị xem giúp em nhé');
  await expect(message(page, 'Chị xem giúp em nhé')).toBeVisible();

  // A notification about the open chat doesn't open it a second time.
  const idGroup = new URL((await asked).url()).searchParams.get('idNhom');
  const data = { type: 'HRM_CHAT', dataRoute: 'HrmChatDetail', idGroup, countMember: 3 };
  backEnd.outside.push(people.manager, 'Tin nhắn', 'Ngô Bích Thủy: Vâng', data);
  await page.getByRole('button', { name: 'Thông báo: Tin nhắn' }).click();
  await expect(page.getByText('3 thành viên')).toBeVisible();
  await back(page);
  await expect(button(page, 'Nhắn tin')).toBeVisible();
  await openScreen(page, 'HrmChatList');
  await expect(row(page, 'Ngô Bích Thủy, Chị xem giúp em nhé')).toBeVisible();
});
