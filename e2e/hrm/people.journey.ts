/*
 * Runs the staff directory and the following of colleagues through the browser, with searches,
 * unit filters, paging and profiles. Each test signs in as the manager, opens the network and goes
 * to the directory tab. Where a failure or slow network matters, a fault is set on the back end
 * before the action that sends the request. Results are then checked by the counter and by the
 * rows shown.
 */
import { back, button, expect, people, press, read, row, signIn, tab, test } from '../app';

test('finds a colleague by name and by code, and lists them among the followed people', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await tab(page, 'Danh bạ').click();
  const search = page.getByPlaceholder('Tìm theo tên hoặc mã nhân sự');
  const searchFor = async (text: string) => {
    await search.fill(text);
    await search.press('Enter');
  };
  // The fault has to be in place before the search sends its request. As it applies once, the
  // search repeated below gets a real answer.
  backEnd.fault('GET /zund/api/hrm/people/filtered', { status: 500, message: 'Máy chủ bận', times: 1 });
  await searchFor('MỸ LINH');
  await read(page, 'Máy chủ bận');
  // The text is still in the field, so Enter alone repeats the search. The capitals still find the
  // one person written as Đặng Mỹ Linh.
  await search.press('Enter');
  await expect(page.getByText('1 kết quả')).toBeVisible();
  await searchFor('qel000423');
  // Waits until the rows of the previous search are gone, so that the click below falls on the
  // list found by code.
  await expect(row(page, 'Đặng Mỹ Linh')).toBeHidden();
  await row(page, 'Cao Minh Đức').click();

  // While the list of followed people is loading, the button is disabled: pressing it again would unfollow.
  backEnd.fault('GET /zund/api/hrm/follows', { delay: 60_000 });
  // On a slow network the user can still use the rest of the staff network.
  const goOn = backEnd.fault('POST /zund/api/hrm/follows', { delay: 60_000 });
  // The request to follow is held from here until goOn is called. Leaving for the chat and coming
  // back shows that the button stays disabled meanwhile.
  await press(page, 'Theo dõi');
  await press(page, 'Nhắn tin');
  await back(page);
  await expect(page.getByRole('button', { name: 'Theo dõi' })).toBeDisabled();
  goOn();
  await expect(button(page, 'Bỏ theo dõi')).toBeVisible();
  await back(page);
  await expect(search).toHaveValue('qel000423');
  await press(page, 'Xóa từ khóa');
  await expect(row(page, 'Lê Văn Bình')).toBeVisible();
  await tab(page, 'Theo dõi').click();
  await expect(page.getByText('4 kết quả')).toBeVisible();
  await expect(row(page, 'Cao Minh Đức').filter({ visible: true })).toBeVisible();
});

test('never unfollows somebody because the list of followed people failed to load', async ({
  page,
  backEnd,
}) => {
  backEnd.fault('GET /zund/api/hrm/follows', { status: 500, times: 1 });
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await press(page, 'OK');
  await tab(page, 'Danh bạ').click();
  await tab(page, 'Theo dõi').click();
  // The first fault was used up when the network opened. The list is asked for again with the
  // profile, so a second one is set to make that fail too.
  backEnd.fault('GET /zund/api/hrm/follows', { status: 500, times: 1 });
  await row(page, /QEL0004/)
    .filter({ visible: true })
    .first()
    .click();
  await press(page, 'OK');
  // The user already follows this person, but the list failed to load: sending the request would unfollow.
  backEnd.fault('POST /zund/api/hrm/follows', { status: 500 });
  // The POST would fail with 500, so the button can change to its opposite only if the app finds
  // out in another way that the person is followed.
  await press(page, 'Theo dõi');
  await expect(button(page, 'Bỏ theo dõi')).toBeVisible();
});

test('the directory is narrowed by unit, though the units came only at the second try', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  backEnd.fault('GET /zund/api/hrm/branches', { lost: 'request', times: 1 });
  await press(page, 'Mạng xã hội');
  // The wait starts before the tap, because a request that failed earlier would be missed.
  const failed = page.waitForEvent('requestfailed');
  await tab(page, 'Danh bạ').click();
  await failed;
  await page.getByPlaceholder('Tìm theo tên hoặc mã nhân sự').fill('lê');
  await press(page, 'Bộ lọc');
  await page.getByText('Xưởng Sông Hậu', { exact: true }).click();
  await press(page, 'Áp dụng');
  await expect(page.getByText('1 kết quả')).toBeVisible();
  await expect(row(page, 'Lê Văn Bình')).toBeHidden();
  // The name of the button tells that a filter is active. Resetting takes effect after it is
  // applied, and then Lê Văn Bình is listed again.
  await press(page, 'Bộ lọc, đang lọc');
  await press(page, 'Thiết lập lại');
  await press(page, 'Áp dụng');
  await expect(row(page, 'Lê Văn Bình')).toBeVisible();
});

test('keeps a search in the directory while people are chosen for a group', async ({ page }) => {
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await tab(page, 'Danh bạ').click();
  const search = page.getByPlaceholder('Tìm theo tên hoặc mã nhân sự');
  await search.fill('mỹ linh');
  await search.press('Enter');
  await expect(page.getByText('1 kết quả')).toBeVisible();
  await page.getByRole('tab', { name: /^Tin nhắn/ }).click();
  await press(page, 'Tạo nhóm');
  // This person doesn't match the search for "mỹ linh", so the list for choosing members isn't
  // narrowed by the search in the directory.
  await expect(page.getByRole('checkbox', { name: 'Lê Văn Bình' })).toBeVisible();
  await back(page);
  await tab(page, 'Danh bạ').click();
  await expect(page.getByText('1 kết quả')).toBeVisible();
  await expect(row(page, 'Đặng Mỹ Linh')).toBeVisible();
});

test('loads more people without moving the row under the finger, and returns from each profile', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Mạng xã hội');
  await tab(page, 'Danh bạ').click();
  await expect(page.getByText('20 kết quả')).toBeVisible();
  // Holds the next page of people, so that the position of a row can be measured before the new
  // rows arrive.
  const goOn = backEnd.fault('GET /zund/api/hrm/people/filtered', { delay: 60_000 });
  const last = row(page, /QEL000/).last();
  await last.hover();
  await page.mouse.wheel(0, 5000);
  // The row is remembered by its code, because last() would point to another row as soon as more
  // people are loaded.
  const [code] = (await last.textContent())!.match(/QEL\d+/)!;
  const place = async () => (await row(page, code).boundingBox())!.y;
  // Also waits until the list has stopped moving.
  await row(page, code).hover();
  // The comparison below has a precision of -1, which allows less than 5 pixels: from a position
  // of 400, the row may end up between 395 and 405.
  const before = await place();
  goOn();
  await expect(page.getByText('40 kết quả')).toBeVisible();
  // Allows a small difference, as the list may still have been slowing down.
  expect(await place()).toBeCloseTo(before, -1);

  await row(page, code).click();
  const reactions = row(page, /lượt bày tỏ cảm xúc$/).filter({ visible: true });
  await reactions.first().click();
  const list = page.getByText('Người đã bày tỏ cảm xúc');
  await page
    .getByText(/QEL|Xưởng/)
    .filter({ visible: true })
    .first()
    .click();
  // The list of reactions has to give way to the profile, and going back has to open it again
  // before the post itself is reached.
  await expect(list).toBeHidden();
  await back(page);
  await expect(list).toBeVisible();
  await back(page);
  await expect(reactions.first()).toBeVisible();
});
