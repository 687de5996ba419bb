import type { Page } from '@playwright/test';

import {
  back,
  button,
  expect,
  hold,
  pdf,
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

const TITLE = 'May mẫu áo khoác đợt 3';

const field = (page: Page) => page.getByPlaceholder('Tên công việc (bắt buộc)').last();
const message = (page: Page) => page.getByPlaceholder('Nhập trao đổi...');
const job = (page: Page, name: string) => page.getByRole('checkbox', { name: `Hoàn thành ${name}` });

async function addJob(page: Page, name: string) {
  await press(page, 'Thêm việc con');
  await field(page).fill(name);
  await button(page, 'Lưu').last().click();
  await expect(job(page, name)).toBeVisible();
}

test('sends a to-do to a colleague and back, with subtasks, files and messages', async ({
  page: manager,
  otherPhone: inspector,
  backEnd,
}) => {
  await signInToListen(manager, people.manager);
  await press(manager, 'Giao việc');
  await press(manager, 'Thêm');
  await press(manager, 'Lưu');
  await expect(manager.getByText('Chưa nhập tên công việc')).toBeVisible();
  await field(manager).fill(TITLE);
  await press(manager, /^Người thực hiện/);
  await manager.getByRole('radio', { name: /Lê Văn Bình/ }).click();
  await addJob(manager, 'Cắt vải');
  // The to-do is saved but the response is lost: the user finds it in the list and continues with it.
  backEnd.fault('POST /zund/api/calendar', { lost: 'reply', times: 1 });
  await press(manager, 'Lưu');
  await read(manager, 'Dữ liệu có thể đã lưu rồi');
  await press(manager, 'Lưu');
  await press(manager, 'Xem lại');
  await back(manager);
  await tab(manager, 'VIỆC ĐÃ GIAO').click();
  await row(manager, TITLE).click();
  await addJob(manager, 'May thân');

  await signIn(inspector, people.inspector);
  await press(inspector, 'Giao việc');
  await row(inspector, TITLE).click();
  await press(inspector, 'Xác nhận hoàn thành');
  await read(inspector, 'Chỉ người giao việc được xác nhận');
  await job(inspector, 'Cắt vải').click();
  await expect(job(inspector, 'Cắt vải')).toBeChecked();

  await pickFiles(inspector, pdf('so-do.pdf'), 'Thêm tệp', 'Tài liệu');
  await expect(button(inspector, 'so-do.pdf')).toBeVisible();

  await inspector.getByText('Hoàn thành', { exact: true }).click();
  await press(inspector, 'Lưu');
  await read(inspector, 'Đã cập nhật công việc');

  backEnd.fault('POST /zund/api/todo/:id/comments', { status: 500, message: 'Máy chủ bận', times: 1 });
  await message(inspector).fill('Đã cắt xong');
  await press(inspector, 'Gửi');
  await read(inspector, 'Máy chủ bận');
  await expect(message(inspector)).toHaveValue('Đã cắt xong');
  await press(inspector, 'Gửi');
  await expect(message(inspector)).toHaveValue('');
  await expect(inspector.getByText('Đã cắt xong')).toBeInViewport();

  await button(manager, 'Thông báo: Giao việc').last().click();
  await expect(manager.getByText('Đã cắt xong', { exact: true })).toBeVisible();
  await expect(button(manager, 'so-do.pdf')).toBeVisible();
  await expect(button(manager, 'Xóa so-do.pdf')).toHaveCount(0);
  await expect(job(manager, 'Cắt vải')).toBeChecked();
  await press(manager, 'Xác nhận hoàn thành');
  await press(manager, 'Xác nhận');
  await expect(manager.getByText('Đã xác nhận hoàn thành')).toBeVisible();
  await expect(button(manager, 'Xác nhận hoàn thành')).toHaveCount(0);
  // Reopening the to-do removes its confirmation.
  await manager.getByRole('radio', { name: 'Đang làm' }).click();
  await press(manager, 'Lưu');
  await read(manager, 'Đã cập nhật công việc');
  await expect(manager.getByText('Đã xác nhận hoàn thành')).toHaveCount(0);
  await press(manager, 'Xóa');
  await press(manager, 'OK');
  await read(manager, 'Đã xóa công việc');
  await expect(row(manager, 'Kiểm tra áo mẫu trước khi may đại trà')).toBeVisible();
  await expect(row(manager, TITLE)).toHaveCount(0);
});

test('a message stays with its to-do when another one is opened before the answer comes', async ({
  page,
  backEnd,
}) => {
  const [first, second] = ['Chuẩn bị hồ sơ đánh giá nhà máy', 'Kiểm tra áo mẫu trước khi may đại trà'];
  await signIn(page, people.manager);
  await press(page, 'Giao việc');
  await tab(page, 'VIỆC ĐÃ GIAO').click();
  await row(page, first).first().click();
  const goOn = backEnd.fault('POST /zund/api/todo/:id/comments', { delay: 60_000, times: 1 });
  await message(page).fill('Chuyền 2 xong rồi');
  await press(page, 'Gửi');
  await back(page);
  await row(page, second).click();
  await message(page).fill('Còn thiếu chỉ');
  goOn();
  await expect(message(page)).toHaveValue('Còn thiếu chỉ');
  const answer = hold(backEnd, 'POST /zund/api/todo/:id/comments', { status: 500, message: 'Máy chủ bận' });
  await press(page, 'Gửi');
  await back(page);
  await row(page, first).first().click();
  await expect(page.getByText('Chuyền 2 xong rồi')).toHaveCount(1);
  await expect(message(page)).toHaveValue('');
  await answer();
  await expect(page.getByRole('alert')).toContainText(second);
  await read(page, 'Máy chủ bận');
  await back(page);
  await row(page, second).click();
  await press(page, 'Gửi');
  await expect(page.getByText('Còn thiếu chỉ')).toBeInViewport();
  await expect(page.getByText('Chuyền 2 xong rồi')).toHaveCount(0);
});

test('clears a message without a response once it turns out to be saved, and sends the same text again', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.manager);
  await press(page, 'Giao việc');
  await tab(page, 'VIỆC ĐÃ GIAO').click();
  await row(page, 'Kiểm tra áo mẫu trước khi may đại trà').click();
  const said = page.getByText('Duyệt nhé', { exact: true });
  backEnd.fault('POST /zund/api/todo/:id/comments', { lost: 'reply' });
  for (const times of [1, 2]) {
    await message(page).fill('Duyệt nhé');
    const mend = backEnd.fault('GET /zund/api/todo/:id/comments', { lost: 'request' });
    await press(page, 'Gửi');
    await read(page, 'Dữ liệu có thể đã lưu rồi');
    // The message isn't sent again until the phone has checked whether it was saved.
    await press(page, 'Gửi');
    await read(page, 'Network Error');
    await expect(message(page)).toHaveValue('Duyệt nhé');
    mend();
    await back(page);
    await row(page, 'Kiểm tra áo mẫu trước khi may đại trà').click();
    await expect(message(page)).toHaveValue('');
    await expect(said).toHaveCount(times);
  }
});

test('shows the list at once after a to-do is confirmed, while it reloads', async ({ page, backEnd }) => {
  const title = 'Kiểm tra áo mẫu trước khi may đại trà';
  await signIn(page, people.manager);
  await press(page, 'Giao việc');
  await tab(page, 'VIỆC ĐÃ GIAO').click();
  await row(page, title).click();
  await press(page, 'Xác nhận hoàn thành');
  await press(page, 'Xác nhận');
  await expect(page.getByText('Đã xác nhận hoàn thành')).toBeVisible();
  backEnd.fault('GET /zund/api/todo/delivered', { delay: 60_000 });
  await back(page);
  await expect(row(page, title)).toBeVisible();
});
