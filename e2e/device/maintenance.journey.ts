import { back, button, expect, openScreen, people, press, read, row, signIn, tab, test } from '../app';

test('a maintenance is planned, begun, given its spare parts and completed', async ({ page, backEnd }) => {
  await signIn(page, people.mechanic);
  await openScreen(page, 'DetailDevice', { id_TaiSan: 12 });
  await tab(page, 'Bảo dưỡng (v2)').click();
  await press(page, 'Thêm bảo dưỡng');
  await press(page, 'Cấp 2');
  await page.getByRole('dialog').getByText('28', { exact: true }).first().click();
  await press(page, 'Chọn ngày');
  await read(page, 'Đã lên kế hoạch bảo dưỡng 1K-01012');
  await row(page, 'Bảo dưỡng cấp 2').click();

  const note = page.getByLabel('Ghi chú');
  await note.fill('Dầu còn nửa bình');
  await press(page, 'Thêm phụ tùng');
  await press(page, 'Thêm mới');
  await read(page, 'Vui lòng nhập số lượng phụ tùng');
  await page.getByLabel('Chân vịt nhựa').fill('2');
  // Quantities hidden by a search are sent too, and nothing is lost if the request fails.
  await page.getByPlaceholder('Search').fill('KIM');
  await expect(page.getByLabel('Chân vịt nhựa')).toBeHidden();
  await page.getByLabel('Kim DB×1 số 11').fill('10');
  backEnd.fault('POST /zund/api/device/v3/linh-kien-bao-duong', {
    status: 409,
    message: 'Máy chủ bận',
    times: 1,
  });
  await press(page, 'Thêm mới');
  await read(page, 'Máy chủ bận');
  backEnd.fault('POST /zund/api/device/v3/linh-kien-bao-duong', { lost: 'request', times: 1 });
  await press(page, 'Thêm mới');
  await read(page, 'Network Error');
  await page.getByLabel('Kim DB×1 số 11').fill('12');
  await press(page, 'Thêm mới');
  await press(page, 'Gửi thêm');
  await expect(page.getByText('12 cây')).toBeVisible();
  await expect(page.getByText('10 cây')).toHaveCount(0);
  await expect(page.getByText('2 cái')).toHaveCount(1);

  await expect(note).toHaveValue('Dầu còn nửa bình');
  // The maintenance is started but the response is lost: the next step doesn't undo it.
  backEnd.fault('PUT /zund/api/device/v3/bao-duong/:id', { lost: 'reply', times: 1 });
  await press(page, 'Bắt đầu bảo dưỡng');
  await read(page, 'Network Error');
  await expect(button(page, 'Bắt đầu bảo dưỡng')).toHaveCount(0);
  await press(page, 'Hoàn thành bảo dưỡng');
  await read(page, 'Đã hoàn thành bảo dưỡng');
  await expect(note).toHaveValue('Dầu còn nửa bình');
  await expect(note).not.toBeEditable();
  await back(page);
  const done = row(page, 'Bảo dưỡng cấp 2');
  await expect(done).toContainText('Thực hiện');
  await done.getByRole('button', { name: /^Xóa kế hoạch/ }).click();
  await press(page, 'Xóa');
  await expect(done).toHaveCount(0);
});

test('keeps the start and the note of a planned maintenance, although the back end doesn’t return them', async ({
  page,
}) => {
  await signIn(page, people.mechanic);
  await openScreen(page, 'MantainHistory', { id_TaiSan: 12 });
  await row(page, 'Chờ bảo dưỡng').click();
  const note = page.getByLabel('Ghi chú');
  const begin = button(page, 'Bắt đầu bảo dưỡng');
  await note.fill('Dầu còn nửa bình');
  await begin.click();
  await read(page, 'Đã bắt đầu bảo dưỡng');
  await expect(begin).toHaveCount(0);
  await expect(note).toHaveValue('Dầu còn nửa bình');
  // The note is kept when the user leaves the screen during the work.
  await back(page);
  await row(page, 'Chờ bảo dưỡng').click();
  await expect(note).toHaveValue('Dầu còn nửa bình');
  await expect(begin).toHaveCount(0);
  await press(page, 'Hoàn thành bảo dưỡng');
  await read(page, 'Đã hoàn thành bảo dưỡng');
  await expect(button(page, 'Hoàn thành bảo dưỡng')).toHaveCount(0);
  await expect(note).toHaveValue('Dầu còn nửa bình');
});
