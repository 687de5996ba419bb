import {
  addPhotos,
  back,
  button,
  expect,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  signInToListen,
  tab,
  tableRow,
  test,
} from '../../app';
import { judge } from '../../criteria';

test('opens an error from a push message, and shows the team’s fix to the QA leader', async ({
  page,
  otherPhone: worker,
  backEnd,
}) => {
  await signInToListen(worker, people.worker);
  await signIn(page, people.inspector);
  const team = { phongBanId: 45, tenPhongBan: 'Chuyền may 5', maHang: 'AK-2201', id_MocGio: 3 };
  await openScreen(page, 'QALeaderDetail', { data: { idLoaiKiem: 3, isAdd: true, ...team } });
  await judge(page, 'Bỏ mũi, đứt chỉ', 'Không đạt');
  await press(page, /^Nhân viên/);
  await page.getByRole('radio', { name: /Võ Thị Mai/ }).click();
  await press(page, /^Nguyên nhân và giải pháp/);
  for (const name of ['Hướng dẫn lại thao tác', 'Đổi người may'])
    await page.getByRole('checkbox', { name }).click();
  await press(page, 'OK');
  // The details of a fault stay visible even if the result is changed to "passed".
  await judge(page, 'Bỏ mũi, đứt chỉ', 'Đạt');
  await expect(button(page, /^Nhân viên.*Võ Thị Mai/)).toBeVisible();
  await judge(page, 'Bỏ mũi, đứt chỉ', 'Không đạt');
  await page.getByRole('textbox', { name: 'Số sản phẩm lỗi thực tế' }).fill('1');
  await press(page, 'Lưu');
  await expect(page.getByText('Lưu kết quả thành công')).toBeVisible();

  await button(worker, 'Thông báo: QA leader').last().click();
  await row(worker, /^Chuyền may 5 · AK-2201.*Bỏ mũi, đứt chỉ.*Đổi người may/).click();
  await press(worker, 'Cập nhật');
  await worker.getByPlaceholder('Nhập nội dung sửa lỗi').fill('Đã may lại');
  await addPhotos(worker);
  // The input is kept if saving fails.
  backEnd.fault('POST /zund/api/qa-leader/fixes', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(worker, 'Lưu');
  await read(worker, 'Máy chủ bận');
  // The other fix for the same fault has a text of its own.
  await openScreen(worker, 'QALeaderRepairList');
  await row(worker, /^Chuyền may 5 · AK-2201.*Hướng dẫn lại thao tác/).click();
  await press(worker, 'Cập nhật');
  await expect(worker.getByPlaceholder('Nhập nội dung sửa lỗi').last()).toHaveValue('');
  for (let screens = 0; screens < 2; screens++) await back(worker);
  await press(worker, 'Lưu');
  await expect(worker.getByText('Lưu kết quả thành công')).toBeVisible();
  await expect(button(worker, 'Ảnh 1')).toBeVisible();
  await expect(worker.getByText('QEL000405 - Võ Thị Mai')).toBeVisible();
  await back(worker);
  await expect(row(worker, /^Chuyền may 5 · AK-2201.*Đã xử lý/)).toBeVisible();

  await press(page, 'Sửa lỗi');
  await row(page, /^Chuyền may 5 · AK-2201.*Đã xử lý.*Võ Thị Mai/).click();
  await expect(page.getByText('Đã may lại').first()).toBeVisible();
  await expect(button(page, 'Ảnh 1')).toBeVisible();
});

test('opens the summary of fixes from branch to team to list', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await press(page, 'Chất lượng');
  await press(page, 'QA leader');
  await press(page, 'Tổng hợp khắc phục v2');
  const branch = tableRow(page, 'Xưởng Bình Minh');
  const total = Number(/(\d+)[^\d]*[\d.]+%$/.exec((await branch.textContent())!)?.[1]);
  await expect(page.getByRole('img', { name: /Xưởng Bình Minh: \d+ [\d.]+%/ })).toBeVisible();

  // The late response of the other tab isn't shown in this one.
  backEnd.fault('GET /zund/api/qa-leader/fixes/by-cause', { delay: 500 });
  await tab(page, 'Nguyên nhân lỗi').click();
  await expect(branch).toHaveCount(0);
  await tab(page, 'Đơn vị').click();
  await expect(branch).toBeVisible();
  await page.waitForTimeout(700);
  await expect(branch).toBeVisible();

  await branch.click();
  const teams = tableRow(page, /^chuyền may \d/);
  await expect(teams).toHaveCount(3);
  await teams.first().click();
  const fixes = row(page, /Chưa xử lý|Đã xử lý/);
  await expect(fixes.first()).toBeVisible();
  expect(await fixes.count()).toBeLessThan(total);
  await tab(page, 'Nhóm lỗi').click();
  await fixes.first().click();
  await expect(page.getByRole('heading', { name: 'Chi tiết khắc phục lỗi' })).toBeVisible();
});

test('opens the hours and checks of a team that was checked too rarely', async ({ page }) => {
  await signIn(page, people.manager);
  await openScreen(page, 'QALeaderReport');
  await expect(page.getByRole('button', { name: 'Chi nhánh: Xưởng may Bình Minh' })).toBeVisible();
  await press(page, 'Áp dụng');
  await tableRow(page, 'chuyền may 1', '1 / 2').click();
  await tableRow(page, /^\d+ %$/).click();
  await expect(row(page, /chuyền may 1/)).toHaveCount(1);
});
