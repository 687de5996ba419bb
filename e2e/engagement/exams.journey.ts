import { back, button, press, read } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

const cardOf = (birthday: string) =>
  ['079190000411', '', 'Nguyễn Thị Kim Ngân', birthday, 'Nữ', 'Ấp 2', '01012022'].join('|');

test('collects exam papers one by one, and registers a member once their card can be read', async ({
  page,
  camera,
  backEnd,
}) => {
  await signIn(page, people.clerk);
  await press(page, 'Thu bài và điểm danh');
  await press(page, 'Thu bài thi');
  const question = (paper: string) => page.getByRole('alert').getByText(paper);
  camera.show('BT-0007');
  await expect(question('BT-0007')).toBeVisible();
  // The question stays about the first paper, even if another one is scanned.
  camera.show('BT-0008');
  await page.waitForTimeout(1500);
  await expect(question('BT-0007')).toBeVisible();
  await press(page, 'Xác nhận');
  await expect(page.getByText('Thu bài thành công')).toBeVisible();
  await expect(question('BT-0008')).toBeVisible();
  // Saving fails: the paper is still under the camera, so the app asks again.
  backEnd.fault('POST /zund/api/checkin/baithi', { status: 500, times: 1 });
  await press(page, 'Xác nhận');
  await read(page, 'Lỗi thử nghiệm');
  await expect(question('BT-0008')).toBeVisible();
  await press(page, 'Hủy');
  camera.show('BT-0007');
  await press(page, 'Xác nhận');
  await expect(page.getByText(/^Bài thi đã thu lúc/)).toBeVisible();
  camera.show('BT-9999');
  await read(page, 'Mã QR này không phải của bài thi nào');
  await back(page);

  await press(page, 'Điểm danh đảng viên');
  await expect(page.getByLabel('Có mặt: 3')).toBeVisible();
  camera.show(cardOf('31021994'));
  await press(page, 'Quét QR');
  await read(page, 'QRCode CCCD không đúng định dạng');
  camera.show(cardOf('22071994'));
  await read(page, 'Điểm danh thành công');
  // The scanner waits for the next member and ignores the card that is still in view.
  await page.waitForTimeout(2500);
  await press(page, 'Đóng');
  await expect(page.getByLabel('Có mặt: 4')).toBeVisible();
  await expect(page.getByText('079190000411\n22/07/1994')).toBeVisible();
  await press(page, 'Quét QR');
  await read(page, 'Nguyễn Thị Kim Ngân đã điểm danh');
  await expect(page.getByLabel('Có mặt: 4')).toBeVisible();
  await expect(button(page, 'Quét QR')).toBeEnabled();
});
