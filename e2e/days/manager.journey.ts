import { back, expect, people, press, read, row, signIn, signInToListen, tab, test } from '../app';

test('a manager signs a bill she was told of, gives a task that is done, and reads who is at work', async ({
  page,
  otherPhone: inspector,
  backEnd,
}) => {
  await signInToListen(page, people.manager);
  await press(page, /^Thông báo, \d+/);
  await row(page, /^Chưa đọc, Phê duyệt, Phiếu xuất vật tư/).click();
  // The response is lost, but the reloaded bill shows the signature.
  backEnd.fault('PUT /zund/api/approval/pxvt/:id', { lost: 'reply', times: 1 });
  await press(page, 'GĐ DUYỆT');
  await press(page, 'OK');
  await read(page, 'Network Error');
  await expect(page.getByText('TRẦN THU HÀ', { exact: true })).toBeVisible();
  await back(page);
  await back(page);

  await press(page, 'Giao việc');
  await press(page, 'Thêm');
  await page.getByPlaceholder('Tên công việc (bắt buộc)').last().fill('Kiểm lại lô áo khoác');
  await press(page, /^Người thực hiện/);
  await page.getByRole('radio', { name: /Lê Văn Bình/ }).click();
  await press(page, 'Lưu');
  await read(page, 'Đã giao việc');

  await signIn(inspector, people.inspector);
  await press(inspector, 'Giao việc');
  await row(inspector, 'Kiểm lại lô áo khoác').click();
  await inspector.getByText('Hoàn thành', { exact: true }).click();
  await press(inspector, 'Lưu');
  await read(inspector, 'Đã cập nhật công việc');

  await back(page);
  await back(page);
  await tab(page, 'Báo cáo').click();
  await press(page, 'Báo cáo trực quan');
  await expect(page.getByRole('img', { name: /^Ngày .*CÔNG NHÂN: / })).toBeVisible();
});
