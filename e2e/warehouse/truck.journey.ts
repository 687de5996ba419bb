import type { Page } from '@playwright/test';

import dayjs from '@/utils/dates';

import { addPhotos, back, button, openScreen, press, read, row, tab, tapTwice } from '../app';
import { expect, people, signIn, test } from '../fakeCamera';

const photos = (page: Page) => page.getByRole('button', { name: /^Ảnh \d/ });

test('on a poor network a truck is let in once, gets its photos and a bill, and is let out', async ({
  page: guard,
  otherPhone: other,
  backEnd,
  camera,
}) => {
  await signIn(guard, people.guard);
  await press(guard, 'Xe ra vào');
  await tab(guard, 'Đã ra').click();
  await tapTwice(guard, button(guard, 'Thêm xe vào'));
  await expect(guard.getByText('Vui lòng nhập biển số xe')).toHaveCount(0);
  await press(guard, 'Lưu');
  await expect(guard.getByText('Vui lòng nhập biển số xe')).toBeVisible();

  await addPhotos(guard);
  await guard.getByLabel('Biển số xe (*)').fill('51c.777.88');
  await press(guard, /^Loại hàng/);
  await guard.getByRole('radio', { name: 'Xuất hàng giặt' }).click();
  camera.show('079190000001|023456789|Lý Văn Tám|01021990|Nam|Vĩnh Long|05062021');
  await guard.getByLabel('Tên lái xe').fill('Tám');
  await press(guard, 'Quét CCCD của lái xe');
  await press(guard, 'Thay');
  await expect(guard.getByLabel('Số CCCD')).toHaveValue('079190000001');
  camera.show();
  backEnd.fault('POST /zund/api/trucks', { lost: 'reply', times: 1 });
  await press(guard, 'Lưu');
  await press(guard, 'OK');
  await press(guard, 'Lưu');
  await press(guard, 'Xem lại');
  await back(guard);
  await expect(row(guard, /51C777\.88/)).toHaveCount(1);

  await row(guard, /51C777\.88/).click();
  await expect(photos(guard)).toHaveCount(1);
  let sent = 0;
  guard.on('response', reply => void (reply.request().method() === 'PUT' && reply.ok() && sent++));
  await addPhotos(guard, { count: 2 });
  backEnd.fault('PUT /zund/api/trucks/:id', { status: 409, message: 'Máy chủ bận', times: 1 });
  await press(guard, 'Gửi 2 ảnh mới');
  await read(guard, 'Máy chủ bận');
  // One photo is uploaded. Leaving would discard the other, so the app asks.
  await back(guard);
  await press(guard, 'Nhập tiếp');
  await press(guard, 'Gửi 1 ảnh mới');
  await expect(button(guard, /^Gửi/)).toHaveCount(0);
  expect(sent).toBe(2);
  await expect(photos(guard)).toHaveCount(3);

  const number = guard.getByPlaceholder('Số phiếu xuất');
  await number.fill('PXVT-9999');
  await press(guard, 'Tìm phiếu');
  await expect(guard.getByText('Không có phiếu xuất nào mang số PXVT-9999')).toBeVisible();
  // This bill is cancelled, so it can't be assigned to the truck.
  await number.fill('PXVT-0005');
  await press(guard, 'Tìm phiếu');
  await expect(button(guard, 'Gắn vào xe 51C777.88')).toBeDisabled();
  await back(guard);
  await expect(button(guard, 'Gắn vào xe 51C777.88')).toHaveCount(0);
  // A second tap on the keyboard's search key hits the button that has taken its place: half a second of taps.
  await guard.evaluate(() => {
    let end = Infinity;
    const tapAttach = () => {
      const attach = document.querySelector<HTMLElement>('[aria-label="Gắn vào xe 51C777.88"]');
      if (attach) end = Math.min(end, performance.now() + 500);
      if (performance.now() < end) requestAnimationFrame(tapAttach);
      attach?.click();
    };
    tapAttach();
  });
  await number.fill('pxvt-0004');
  await number.press('Enter');
  await expect(guard.getByText('Tên vật tư')).toBeVisible();
  backEnd.fault('POST /zund/api/trucks/bills', { lost: 'reply', times: 1 });
  await press(guard, 'Gắn vào xe 51C777.88');
  await press(guard, 'OK');
  await press(guard, 'Gắn vào xe 51C777.88');
  await press(guard, 'Xem lại');
  await back(guard);
  await expect(row(guard, /PXVT-0004/)).toBeVisible();

  await signIn(other, people.storekeeper);
  await openScreen(other, 'ListTruck');
  await expect(row(other, /51C777\.88/)).toBeVisible();
  await expect(button(other, 'Thêm xe vào')).toHaveCount(0);
  await row(other, /51C777\.88/).click();
  await row(other, /PXVT-0004/).click();
  await expect(other.getByText('Tên vật tư')).toBeVisible();
  await expect(button(other, /^Gắn vào xe/)).toHaveCount(0);

  await press(guard, 'Cho xe ra');
  await expect(guard.getByText('Xe có 1 phiếu xuất.')).toBeVisible();
  await button(guard, 'Cho xe ra').last().click();
  await expect(guard.getByText('Đã ra').last()).toBeVisible();
  await expect(button(guard, 'Cho xe ra')).toHaveCount(0);
  await expect(number).toHaveCount(0);
  await back(guard);
  await expect(row(guard, /51D-/).first()).toBeVisible();
  await expect(row(guard, /51C777\.88/)).toHaveCount(0);
  await tab(guard, 'Đã ra').click();
  await expect(row(guard, /51C777\.88/)).toBeVisible();

  // The gate's phone stays on past midnight: trucks that are still inside have to be let out.
  const tomorrow = dayjs().add(1, 'day');
  await guard.clock.setFixedTime(tomorrow.valueOf());
  await row(guard, /51C777\.88/).click();
  await back(guard);
  await expect(row(guard, /51C777\.88/)).toBeVisible();
  await press(guard, 'Xem hôm nay');
  await expect(button(guard, tomorrow.format('DD/MM/YYYY'))).toBeVisible();
  await expect(button(guard, 'Xem hôm nay')).toHaveCount(0);
});

test('doesn’t let a truck out twice, even if only the list shows that it has left', async ({
  page: guard,
  otherPhone: other,
}) => {
  await signIn(guard, people.guard);
  await signIn(other, people.manager);
  for (const phone of [guard, other]) {
    await press(phone, 'Xe ra vào');
    await row(phone, /51D-/).first().click();
    await expect(phone.getByText('Trạng thái')).toBeVisible();
  }
  const letOut = async (phone: Page) => {
    await press(phone, 'Cho xe ra');
    await button(phone, 'Cho xe ra').last().click();
  };
  await addPhotos(other);
  await press(other, 'Gửi 1 ảnh mới');
  await expect(button(other, /^Gửi/)).toHaveCount(0);
  await letOut(other);
  await expect(other.getByText('Đã ra').last()).toBeVisible();
  const sent: string[] = [];
  guard.on('request', request => void (request.method() === 'PUT' && sent.push(request.url())));
  await letOut(guard);
  await read(guard, /vừa cập nhật/);
  expect(sent).toEqual([]);
  await expect(button(guard, 'Cho xe ra')).toHaveCount(0);

  // This truck arrived yesterday.
  await back(guard);
  await tab(guard, 'Đã ra').click();
  await row(guard, /64H-00950/).click();
  await expect(guard.getByText('Trạng thái')).toBeVisible();
  await expect(button(guard, 'Cho xe ra')).toHaveCount(0);
});

test('saves the next truck as a new one after a truck that got no response', async ({ page, backEnd }) => {
  await signIn(page, people.guard);
  await press(page, 'Xe ra vào');
  const letIn = async (plate: string) => {
    await press(page, 'Thêm xe vào');
    const field = page.getByLabel('Biển số xe (*)');
    await field.fill('');
    await field.pressSequentially(plate);
    await page.getByLabel('Nội dung').fill('Nhập thực phẩm');
    await press(page, 'Lưu');
  };
  backEnd.fault('POST /zund/api/trucks', { lost: 'reply', times: 1 });
  await letIn('51c77701');
  await press(page, 'OK');
  await back(page);
  await letIn('51c77702');
  for (const plate of [/51C77701/, /51C77702/]) await expect(row(page, plate)).toHaveCount(1);
  // Nothing of the last truck is left in the form.
  await press(page, 'Thêm xe vào');
  await expect(page.getByLabel('Biển số xe (*)')).toHaveValue('');
});

test('doesn’t attach a bill to a truck that has left in the meantime', async ({
  page: guard,
  otherPhone: other,
}) => {
  await signIn(guard, people.guard);
  await signIn(other, people.manager);
  for (const phone of [guard, other]) {
    await press(phone, 'Xe ra vào');
    await row(phone, /51D-/).first().click();
  }
  await guard.getByPlaceholder('Số phiếu xuất').fill('PXVT-0004');
  await press(guard, 'Tìm phiếu');
  await expect(guard.getByText('Tên vật tư')).toBeVisible();
  await press(other, 'Cho xe ra');
  await button(other, 'Cho xe ra').last().click();
  await expect(other.getByText('Đã ra').last()).toBeVisible();
  const sent: string[] = [];
  guard.on('request', request => void (request.method() === 'POST' && sent.push(request.url())));
  await press(guard, /^Gắn vào xe/);
  await read(guard, /vừa cập nhật/);
  expect(sent).toEqual([]);
});

test('reloads the report after a failure, and for another branch', async ({ page, backEnd }) => {
  await signIn(page, people.manager);
  await press(page, 'Xe ra vào');
  backEnd.fault('GET /zund/api/trucks/report', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Báo cáo xe ra vào');
  await read(page, 'Máy chủ bận');
  await press(page, 'Thử lại');
  const report = page.frameLocator('iframe');
  await expect(report.getByText('60 lượt xe')).toBeVisible();
  await press(page, /Bình Minh/);
  await page.getByRole('radio', { name: 'Xưởng Sông Hậu' }).click();
  await expect(report.getByText('Xe ra vào: Xưởng may Sông Hậu')).toBeVisible();
});
