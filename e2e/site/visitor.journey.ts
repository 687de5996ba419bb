import dayjs from '@/utils/dates';

import { back, button, closeBehindAnother, hold, openScreen, press, read, row, tab } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

test('registers visitors by the code of their invitation, and signs them out', async ({
  page,
  otherPhone: office,
  backEnd,
  camera,
}) => {
  // The office registers the visitors and their invitation.
  await signIn(office, people.clerk);
  await press(office, 'Khách ra vào');
  await press(office, 'Quét thư mời');
  await read(office, 'Tài khoản chưa được phân quyền');
  await press(office, 'Chức năng khác');
  await office.getByRole('menuitem', { name: 'Danh sách khách' }).click();
  await press(office, 'Thêm mới khách');
  await press(office, 'Thêm mới');
  await read(office, 'Thiếu tên đầy đủ của khách');
  await office.getByLabel('Tên đầy đủ:').fill('Công ty An Phát');
  await office.getByLabel('Địa chỉ email:').fill('chi@anphat.example');
  // The visitors are saved but the response is lost: the user finds them in the list and corrects them there.
  backEnd.fault('POST /zund/api/visitors/danh-muc-khach', { lost: 'reply', times: 1 });
  await office.getByLabel('Địa chỉ email:').press('Enter');
  await press(office, 'OK');
  await press(office, 'Thêm mới');
  await press(office, 'Xem lại');
  await back(office);
  await press(office, 'Sửa hoặc xóa Công ty An Phát');
  await office.getByText('Cập nhật').click();
  await office.getByLabel('Tên đầy đủ:').fill('Công ty Chỉ may An Phát');
  await press(office, 'Cập nhật');
  await read(office, 'Đã cập nhật khách');
  await expect(row(office, /^Công ty.* An Phát/)).toHaveCount(1);
  await row(office, /^Công ty Chỉ may An Phát/).click();
  await press(office, 'Tạo thư mời');
  await press(office, 'Tạo thư mời');
  await expect(office.getByText('Vui lòng nhập người đại diện')).toBeVisible();
  await office.getByLabel('Người đại diện (*)').fill('Lê Minh Tâm');
  await office.getByLabel('Nội dung').fill('Giới thiệu chỉ mới');
  await press(office, /^Ngày đến/);
  await press(office, dayjs().format('D MMMM YYYY'));
  await office.getByRole('checkbox', { name: 'Khu kho' }).click();
  await press(office, 'Tạo thư mời');
  await read(office, 'Thành công');
  await row(office, /^Lê Minh Tâm/).click();
  await press(office, 'Cập nhật');
  await office.getByLabel('Địa điểm').fill('Phòng mẫu');
  await back(office);
  await press(office, 'Nhập tiếp');
  // The user leaves while the request is in flight, and it fails: the changes are restored.
  const answer = hold(backEnd, 'PUT /zund/api/visitors/giay-moi/:id', { status: 500 });
  await press(office, 'Cập nhật');
  await back(office);
  await answer();
  await read(office, 'Lỗi thử nghiệm');
  await press(office, 'Cập nhật');
  await expect(office.getByLabel('Địa điểm')).toHaveValue('Phòng mẫu');
  await expect(office.getByLabel('Người đại diện (*)')).toHaveValue('Lê Minh Tâm');
  await press(office, 'Cập nhật');
  await read(office, 'Thành công');
  await expect(office.getByText('Phòng mẫu')).toBeVisible();
  const code = await office.getByRole('img', { name: /^Mã QR/ }).getAttribute('aria-label');

  // The gate expects the visitors, and lets them in once.
  await signIn(page, people.guard);
  await press(page, 'Khách ra vào');
  await tab(page, 'Khách sắp đến').click();
  await expect(page.getByText('Lê Minh Tâm')).toBeVisible();
  camera.show('CONG-01-1');
  await press(page, 'Quét thư mời');
  await read(page, 'Không có thư mời nào với mã này');
  camera.show(code!.replace('Mã QR ', ''));
  await press(page, 'Quét thư mời');
  await expect(page.getByText('Giới thiệu chỉ mới').last()).toBeVisible();
  await press(page, 'Thêm mới');
  await read(page, 'Vui lòng chọn khu vực');
  await press(page, 'Khu vực: Chọn khu vực');
  await page.getByRole('radio', { name: 'Khu kho' }).click();
  await press(page, 'Thêm mới');
  await read(page, 'Vui lòng nhập số lượng khách');
  await page.getByLabel('Số lượng khách:').fill('2');
  backEnd.fault('POST /zund/api/visitors/khach-ra-vao', { lost: 'reply', times: 1 });
  await press(page, 'Thêm mới');
  await press(page, 'OK');
  // The visitors are registered as inside already, so the request isn't sent again.
  await press(page, 'Thêm mới');
  await read(page, /vừa cập nhật/);
  await back(page);

  // The same code is scanned when they leave.
  await press(page, 'Quét thư mời');
  await press(page, 'Xác nhận khách rời đi');
  await press(page, 'Xác nhận');
  await tab(page, 'Rời công ty').click();
  await row(page, /Lê Minh Tâm/).click();
  await expect(page.getByText('Giờ ra')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Xác nhận khách rời đi' })).toBeDisabled();
  await back(page);

  // The next visit isn't taken for a repetition of the first.
  await press(page, 'Quét thư mời');
  await expect(page.getByLabel('Số lượng khách:')).toBeVisible();
  await expect(page.getByText(/chưa có phản hồi/)).toHaveCount(0);
  await press(page, /^Khu vực: /);
  await page.getByRole('radio', { name: 'Khu kho' }).click();
  await page.getByLabel('Số lượng khách:').fill('3');
  await press(page, 'Thêm mới');
  await read(page, 'Khách đã vào công ty');

  // An invitation that was used can't be deleted.
  await press(office, 'Xóa');
  await office.getByRole('alert').getByRole('button', { name: 'Xóa' }).click();
  await read(office, 'Khách đã đến theo thư mời này nên không xóa được');
  await back(office);
  await expect(row(office, /^Lê Minh Tâm/)).toBeVisible();
});

test('adds visitors who arrive after midnight to a list that was opened in the evening', async ({
  page,
  camera,
}) => {
  const now = dayjs();
  await page.clock.setSystemTime(now.subtract(1, 'day').valueOf());
  await signIn(page, people.guard);
  await press(page, 'Khách ra vào');
  await expect(button(page, /^Ngày/)).toContainText(now.subtract(1, 'day').format('DD/MM/YYYY'));
  await page.clock.setSystemTime(now.valueOf());
  camera.show('1');
  await press(page, 'Quét thư mời');
  await press(page, /^Khu vực: /);
  await page.getByRole('radio', { name: 'Khu kho' }).click();
  await page.getByLabel('Số lượng khách:').pressSequentially('2');
  await press(page, 'Thêm mới');
  await read(page, 'Khách đã vào công ty');
  await expect(row(page, /Anna Lindqvist/)).toBeVisible();
});

test('shows the hosts on an invitation until they are removed @assumed', async ({ page }) => {
  await signIn(page, people.clerk);
  await button(page, 'Chấm công').waitFor();
  await openScreen(page, 'ListAppointment', { id_Khach: 1 });
  await press(page, 'Tạo thư mời');
  await page.getByLabel('Người đại diện (*)').fill('Lê Minh Tâm');
  await press(page, 'Chọn người tiếp khách');
  await page.getByRole('checkbox', { name: /^Lý Thu Sương/ }).click();
  await press(page, 'OK');
  await press(page, 'Tạo thư mời');
  await read(page, 'Thành công');
  await row(page, /^Lê Minh Tâm/).click();
  await press(page, 'Bỏ Lý Thu Sương');
  await page.getByRole('alert').getByRole('button', { name: 'Xóa' }).click();
  await expect(page.getByText('Lý Thu Sương', { exact: true })).toBeHidden();
});

test('restores the input for the right visitors if the phone closes the app while the camera is open', async ({
  page,
}) => {
  const guest = page.getByLabel('Người đại diện (*)');
  const open = async (id_Khach: number) => {
    await button(page, 'Chấm công').waitFor();
    await openScreen(page, 'AppointmentCreate', { id_Khach });
  };
  await signIn(page, people.clerk);
  await open(1);
  await guest.fill('Phạm Lan');
  await closeBehindAnother(page, 'Phạm Lan');
  await open(2);
  await expect(guest).toHaveValue('');
  await back(page);
  await open(1);
  await expect(guest).toHaveValue('Phạm Lan');
  await press(page, 'Tạo thư mời');
  await read(page, 'Thành công');
});
