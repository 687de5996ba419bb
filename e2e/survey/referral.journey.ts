import { back, expect, hold, people, press, read, row, signIn, test } from '../app';

test('saves a referral on a poor network, and lets a colleague find, call and hide it', async ({
  page: worker,
  otherPhone: inspector,
  backEnd,
}) => {
  await signIn(worker, people.worker);
  await press(worker, 'Giới thiệu nhân sự');
  await read(worker, /^Nếu bạn có người quen/);
  await press(worker, 'Giới thiệu nhân sự');
  await worker.getByLabel('Họ tên *').fill('Lý Thị Bông');
  await press(worker, 'Cập nhật');
  await expect(worker.getByText('Thiếu năm sinh')).toBeVisible();
  await worker.getByLabel('Năm sinh *').fill('1999');
  await worker.getByLabel('Số điện thoại *').fill('0911222333');
  await worker.getByLabel('Học vấn *').fill('Lớp 12');
  await press(worker, /^Khu vực làm việc/);
  await worker.getByText('Xưởng may Sông Hậu').last().click();
  backEnd.fault('POST /zund/api/referrals', { lost: 'reply', times: 1 });
  await press(worker, 'Cập nhật');
  await press(worker, 'OK');
  await expect(worker.getByLabel('Họ tên *')).toHaveValue('Lý Thị Bông');
  // The applicant is saved although the response was lost: she is in the list.
  await press(worker, 'Cập nhật');
  await press(worker, 'Xem lại');
  await back(worker);
  const added = row(worker, /^LÝ THỊ BÔNG/);
  await expect(added).toHaveCount(1);

  // The worker can change their own referral.
  await added.click();
  await worker.getByLabel('Vị trí công việc mong muốn').fill('Công nhân may');
  // The user leaves while the request is in flight, and it fails: the changes are restored.
  const answer = hold(backEnd, 'POST /zund/api/referrals', { status: 500 });
  await press(worker, 'Cập nhật');
  await back(worker);
  await expect(worker.getByLabel('Họ tên *')).toBeHidden();
  await answer();
  await read(worker, 'Lỗi thử nghiệm');
  await added.click();
  await expect(worker.getByLabel('Vị trí công việc mong muốn')).toHaveValue('Công nhân may');
  await press(worker, 'Cập nhật');
  await expect(worker.getByLabel('Họ tên *')).toBeHidden();

  await signIn(inspector, people.inspector);
  await press(inspector, 'Giới thiệu nhân sự');
  await read(inspector, /^Nếu bạn có người quen/);
  await press(inspector, 'Tìm kiếm');
  await inspector.getByPlaceholder('Tên nhân sự').fill('bông');
  await inspector.keyboard.press('Enter');
  await row(inspector, /^LÝ THỊ BÔNG/).click();
  await expect(inspector.getByText('Công nhân may')).toBeVisible();
  await press(inspector, 'Ẩn nhân sự');
  await press(inspector, 'Xác nhận');
  await expect(row(inspector, /^LÝ THỊ BÔNG/)).toHaveCount(0);

  await worker.reload();
  await press(worker, 'Giới thiệu nhân sự');
  await read(worker, /^Nếu bạn có người quen/);
  await expect(row(worker, /Năm sinh/).first()).toBeVisible();
  await expect(added).toHaveCount(0);
});
