import {
  back,
  bell,
  button,
  expect,
  hold,
  openScreen,
  people,
  press,
  read,
  row,
  signIn,
  signInToListen,
  test,
} from '../app';

test('creates and books a meeting room, and rejects a second booking for the same time', async ({
  page,
  backEnd,
}) => {
  await signInToListen(page, people.manager);
  const openRooms = async () => {
    await press(page, 'Phòng họp');
    await row(page, 'Chọn chi nhánh').or(row(page, 'Văn phòng công ty')).first().click();
    await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  };
  await openRooms();
  await press(page, 'Thêm');
  await page.getByPlaceholder('Nhập tên phòng họp').fill('Phòng đào tạo');
  await page.getByPlaceholder('Nhập số ghế').fill('25');
  await press(page, 'Tạo');
  await read(page, 'Vui lòng nhập đầy đủ thông tin phòng họp và thiết bị.');
  await page.getByRole('tab', { name: 'Thêm thiết bị' }).click();
  await page.getByPlaceholder('Tên thiết bị').fill('Máy chiếu');
  await page.getByPlaceholder('Số lượng').fill('2');
  await press(page, 'Tình Trạng');
  await page.getByRole('radio', { name: 'Sử dụng tốt' }).click();
  await page.getByRole('tab', { name: 'Tạo phòng họp' }).click();
  await press(page, 'Tạo');
  await read(page, 'Thêm phòng họp thành công!');

  await row(page, 'Phòng đào tạo').click();
  await expect(page.getByText('Máy chiếu × 2')).toBeVisible();
  await press(page, 'Đặt phòng họp');
  const chair = button(page, /^Người chủ trì/);
  const chooseChair = async () => {
    await chair.click();
    await page.getByRole('radio', { name: /Lê Văn Bình/ }).click();
    await expect(chair).toContainText('Lê Văn Bình');
  };
  await chooseChair();
  await chair.click();
  await press(page, 'Bỏ chọn');
  await expect(chair).toContainText('Chưa chọn');
  await chooseChair();
  await press(page, 'Chọn đơn vị: Xưởng may Bình Minh');
  await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await expect(chair).toContainText('Chưa chọn');
  await page.getByPlaceholder('Nội dung họp...').fill('Duyệt mẫu');
  await press(page, 'Chọn người tham gia');
  await press(page, 'Chọn đơn vị: Chưa chọn');
  await page.getByRole('radio', { name: 'Xưởng may Bình Minh' }).click();
  await page.getByRole('checkbox', { name: /Lê Văn Bình/ }).click();
  await page.keyboard.press('Escape');
  await press(page, 'Nhập tiếp');
  await button(page, 'OK').last().click();
  // The room is booked but the response is lost: on the next attempt the user's own meeting blocks it.
  backEnd.fault('POST /zund/api/meetingroom/bookings', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await read(page, 'Dữ liệu có thể đã lưu rồi');
  await press(page, 'Lưu');
  const peopleRead = page.waitForResponse(/units\/\d+\/people/);
  await press(page, 'Gửi thêm');
  await read(
    page,
    /Phòng đào tạo đã có người đặt trong thời gian này\s+Có thể lần gửi trước đã lưu rồi, vui lòng kiểm tra lại./,
  );
  await expect(page.getByPlaceholder('Nội dung họp...')).toHaveValue('Duyệt mẫu');
  await peopleRead;
  await expect(page.getByText(/chưa tải lại được/)).toBeHidden();
  await back(page);
  await back(page);
  await expect(row(page, 'Phòng đào tạo')).toContainText('Đang họp');

  // The meeting is in the host's calendar, the approver is notified, and cancelling it frees the room.
  await back(page);
  // A meeting late in the evening continues on the next day, and is listed on both.
  const inCalendar = page.getByRole('button', { name: /Duyệt mẫu( \(Ngày \d\/2\))?$/ });
  await page.getByRole('tab', { name: 'Lịch' }).click();
  await expect(inCalendar.first()).toBeVisible();
  await page.getByRole('tab', { name: 'Trang chủ' }).click();
  await bell(page).click();
  await row(page, 'đặt Phòng đào tạo: Duyệt mẫu').first().click();
  backEnd.fault('PUT /zund/api/meetingroom/bookings/:id/accept', {
    page: '{"message": "Phòng đang sửa chữa"}',
    times: 1,
  });
  await press(page, 'Duyệt');
  await read(page, 'Phòng đang sửa chữa');
  await press(page, 'Duyệt');
  await read(page, 'Thành công');
  await expect(page.getByText('Bạn đã duyệt')).toBeVisible();
  await expect(button(page, 'Duyệt')).toHaveCount(0);
  await press(page, 'Hủy lịch họp');
  await press(page, 'Hủy lịch');
  await read(page, 'Thành công');
  await back(page);
  await openRooms();
  await expect(row(page, 'Phòng đào tạo')).toContainText('Trống');
  await expect(button(page, 'Xoá')).toHaveCount(4);

  // The user leaves while a room's device is being saved, which fails: the input is restored.
  const openChange = () =>
    row(page, 'Phòng đào tạo').locator('..').getByRole('button', { name: 'Sửa' }).click();
  await openChange();
  await page.getByPlaceholder('Số lượng').fill('3');
  const answer = hold(backEnd, 'PUT /zund/api/meetingroom/devices/:id', { status: 500 });
  await press(page, 'Lưu');
  await back(page);
  await expect(button(page, 'Thêm')).toBeVisible();
  await answer();
  await read(page, 'Lỗi thử nghiệm');
  await openChange();
  await expect(page.getByPlaceholder('Số lượng')).toHaveValue('3');
  const name = page.getByPlaceholder('Nhập tên phòng họp');
  await name.fill('Phòng họp A1');
  await press(page, 'Lưu');
  await read(page, 'Tên phòng họp đã có');
  await name.fill('Phòng đào tạo');
  await press(page, 'Lưu');
  await press(page, 'OK');
  await row(page, 'Phòng đào tạo').click();
  await expect(page.getByText('Máy chiếu × 3')).toBeVisible();
});

test('doesn’t approve a meeting that was cancelled in the meantime, and repeats it with the same guests', async ({
  page,
  context,
  backEnd,
}) => {
  await signIn(page, people.manager);
  const meeting = { dataMeeting: { id: 1, roomID: 1, noiDung: '' } };
  await openScreen(page, 'DetailBookingMeetingRoom', meeting);
  await expect(button(page, 'Duyệt')).toBeVisible();
  const elsewhere = await context.newPage();
  await elsewhere.goto('/');
  await expect(row(elsewhere, 'Phòng họp')).toBeVisible();
  await openScreen(elsewhere, 'DetailBookingMeetingRoom', meeting);
  await press(elsewhere, 'Hủy lịch họp');
  await press(elsewhere, 'Hủy lịch');
  await read(elsewhere, 'Thành công');
  await press(page, 'Duyệt');
  await read(page, 'Lịch họp này đã hủy');
  await press(page, 'Đặt lại');
  await expect(page.getByText(/Người tham gia họp: [1-9]/)).toBeVisible();

  // If the participants fail to load, saving asks first, as it would remove them.
  const sent: string[] = [];
  elsewhere.on('request', request => request.method() !== 'GET' && sent.push(request.url()));
  backEnd.fault('GET /zund/api/meetingroom/bookings/:id', { status: 500 });
  await openScreen(elsewhere, 'BookingMeetingRoom', { roomID: 1, meeting: { id: 1 } });
  await read(elsewhere, 'Lỗi thử nghiệm');
  await press(elsewhere, 'Lưu');
  await press(elsewhere, 'Xem lại');
  expect(sent).toEqual([]);
});
