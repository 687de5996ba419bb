import type { Page } from '@playwright/test';

import type { CheckedLay } from '@/features/production/cutting/quality/types';

import { written } from '../../../devserver/demo';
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
  tab,
  test,
} from '../../app';

const judge = (page: Page, criterion: string, verdict: string) =>
  page
    .getByRole('radiogroup', { name: criterion, exact: true })
    .getByRole('radio', { name: verdict, exact: true })
    .click();

/** Expands today's section. If it is the only day of the month, it is expanded already. */
async function openToday(page: Page) {
  const today = written(Date.now()).slice(0, 10).replaceAll('/', '-');
  const day = row(page, `Ngày ${today}`);
  if ((await day.getAttribute('aria-expanded')) !== 'true') await day.click();
}

const openLay = (page: Page) =>
  row(page, /Thứ tự trải: 1/)
    .last()
    .click();

test('a lay that fails its spread check and its cut check is checked a second time after each', async ({
  page,
  backEnd,
}) => {
  await signIn(page, people.inspector);
  await press(page, 'Chất lượng');
  await press(page, 'Chất lượng phòng cắt');
  await press(page, 'Kiểm trải');
  await openToday(page);
  await openLay(page);

  const spread = ['Đúng vật tư, đúng màu', 'Đúng sơ đồ và khổ vải', 'Không căng, không chùng'];
  for (const criterion of [...spread, 'Đủ số lá', 'Không lẫn ánh màu']) await judge(page, criterion, 'Đạt');
  await judge(page, 'Mép vải thẳng', 'Không đạt');
  await addPhotos(page);
  await page.getByRole('textbox', { name: 'Nguyên nhân' }).fill('Lệch 5 mm ở đầu bàn');
  await press(page, 'Lưu nháp');
  await read(page, /- Chiều cao lớp vải phải > 0\s+- Bạn phải kiểm hết các tiêu chí/);
  await judge(page, 'Kết quả chung', 'Không đạt');
  await page.getByLabel('Chiều cao lớp vải').fill('12,5');

  // The input is kept if saving fails, and is there when the draft is reopened.
  backEnd.fault('POST /zund/api/cutting/checks', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(page, 'Lưu nháp');
  await read(page, 'Máy chủ bận');
  await press(page, 'Lưu nháp');
  await press(page, 'Cập nhật');
  await back(page);
  await openLay(page);
  await expect(page.getByLabel('Chiều cao lớp vải')).toHaveValue('12.5');
  await expect(page.getByRole('textbox', { name: 'Nguyên nhân' })).toHaveValue('Lệch 5 mm ở đầu bàn');
  await expect(button(page, 'Ảnh 1')).toBeVisible();
  await press(page, 'Xác nhận');
  await expect(page.getByText('Khi xác nhận bạn sẽ phải thực hiện kiểm lại')).toBeVisible();
  await press(page, 'Đồng ý');

  const repair = async (photos: number) => {
    await press(page, 'Kiểm lần 2');
    await judge(page, 'Kết quả chung lần 2', 'Đạt');
    await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Đã chỉnh lại');
    await addPhotos(page);
    await expect(button(page, 'Ảnh 1')).toHaveCount(photos);
    await press(page, 'Xác nhận lần 2');
    await press(page, 'Đồng ý');
    await expect(page.getByText('Ghi chú: Đã chỉnh lại')).toBeVisible();
    await expect(button(page, 'Kiểm lần 2')).toHaveCount(0);
    await expect(button(page, 'Ảnh 1')).toHaveCount(photos);
  };
  await repair(2);
  await back(page);
  await back(page);

  // The lay can be cut now; then the cut parts are checked.
  await press(page, 'Kiểm cắt');
  await openToday(page);
  await openLay(page);
  await judge(page, 'Đúng dấu bấm', 'Đạt');
  await press(page, 'Lưu nháp');
  await read(page, 'Bạn phải nhập số lượng chi tiết BTP');
  const cut = ['Mép cắt không xơ', 'Lá trên và lá dưới bằng nhau', 'Đủ chi tiết'];
  for (const criterion of [...cut, 'Đánh số đúng thứ tự', 'Kết quả chung'])
    await judge(page, criterion, 'Đạt');
  await page.getByLabel('Chi tiết chính').fill('38');
  await page.getByLabel('Chi tiết phụ').fill('2');
  await page.getByLabel('BTP lỗi').fill('3');
  await expect(page.getByText('Tỉ lệ lỗi: 7.5%')).toBeVisible();
  // The back end doesn't return a draft's counts, so they have to be entered again after a restart.
  await press(page, 'Lưu nháp');
  await expect(button(page, 'Cập nhật')).toBeVisible();
  await page.reload();
  await press(page, 'Chất lượng');
  await press(page, 'Chất lượng phòng cắt');
  await press(page, 'Kiểm cắt');
  await openToday(page);
  await openLay(page);
  await press(page, 'Xác nhận');
  await read(page, 'Vui lòng nhập lại: Chi tiết chính, Chi tiết phụ, BTP lỗi');
  await page.getByLabel('Chi tiết chính').fill('38');
  await page.getByLabel('Chi tiết phụ').fill('2');
  await press(page, 'Xác nhận');
  await read(page, 'Vui lòng nhập lại: BTP lỗi');
  await page.getByLabel('BTP lỗi').fill('3');
  await press(page, 'Xác nhận');
  await press(page, 'Đồng ý');
  await press(page, 'Tiếp tục');
  await expect(button(page, 'Kiểm lần 2')).toBeVisible();
  await back(page);

  // There are too many faulty parts, so the lay has failed whatever result the inspector chose.
  await tab(page, 'Đã kiểm').click();
  await openToday(page);
  await expect(page.getByText('LỖI')).toBeVisible();
  await openLay(page);
  await repair(1);
  await back(page);
  await expect(page.getByText('LỖI')).toHaveCount(0);
});

test('keeps one inspector from overwriting another’s changes that they haven’t seen', async ({
  page,
  otherPhone: other,
}) => {
  const spreading = { idThuTuTrai: 35, maHang: 'AK-2201', thuTuTrai: 1 } as CheckedLay;
  await signIn(page, people.inspector);
  await signIn(other, people.manager);
  for (const phone of [page, other]) {
    await openScreen(phone, 'KiemTraiDetail', { spreading, iTrangThai: 1 });
    const criteria = ['Đúng vật tư, đúng màu', 'Đúng sơ đồ và khổ vải', 'Không căng, không chùng'];
    for (const criterion of [...criteria, 'Đủ số lá', 'Không lẫn ánh màu', 'Mép vải thẳng'])
      await judge(phone, criterion, 'Đạt');
    await judge(phone, 'Kết quả chung', 'Không đạt');
    await phone.getByLabel('Chiều cao lớp vải').fill('27');
  }
  const sent: string[] = [];
  other.on('request', request => request.method() === 'POST' && sent.push(request.url()));
  // The other inspector's draft is rejected, as it would reopen the check that was just confirmed.
  await press(page, 'Xác nhận');
  await press(page, 'Đồng ý');
  await press(page, 'Kiểm lần 2');
  await press(other, 'Lưu nháp');
  await read(other, 'Người khác vừa cập nhật mục này');

  await judge(page, 'Kết quả chung lần 2', 'Không đạt');
  await judge(other, 'Kết quả chung lần 2', 'Đạt');
  await press(page, 'Xác nhận lần 2');
  await press(page, 'Đồng ý');
  await expect(page.getByText('Lưu thành công')).toBeVisible();
  await press(other, 'Xác nhận lần 2');
  await press(other, 'Đồng ý');
  await read(other, 'Người khác vừa cập nhật mục này');
  expect(sent).toEqual([]);
});
