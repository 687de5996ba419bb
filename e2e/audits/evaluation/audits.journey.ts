import type { Page } from '@playwright/test';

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
  test,
} from '../../app';
import { figure, judge } from '../../criteria';

const openHub = async (page: Page, maNS: string) => {
  await signIn(page, maNS);
  await row(page, /^Đánh giá$/).click();
};
const cell = (page: Page, unit: string, xepLoai: string) =>
  button(page, `${unit}, ${written(Date.now()).slice(0, 5)}${xepLoai && `: ${xepLoai}`}`);

test('sends a fault and its photo from a 5S audit to the unit, which reports it as fixed', async ({
  page,
  otherPhone: manager,
  backEnd,
}) => {
  await openHub(page, people.inspector);
  await press(page, 'Đánh giá 5S');
  await cell(page, 'Sông Hậu', '').click();
  await press(page, '5S khu vực sản xuất');
  await judge(page, 'Máy móc sạch bụi và dầu', 'Không đạt');
  await expect(figure(page, 'Kết quả: 80.00%')).toBeVisible();
  await addPhotos(page);
  await page.getByLabel('Điểm trừ (tối đa 10)').fill('12');
  await press(page, 'Lưu');
  await expect(page.getByText('Điểm trừ tối đa là 10: Máy móc sạch bụi và dầu')).toHaveCount(2);
  await press(page, 'OK');
  await page.getByLabel('Điểm trừ (tối đa 10)').fill('4');

  // The audit is saved but the response is lost: further changes belong to that audit, and don't create a
  // second one.
  backEnd.fault('POST /zund/api/evaluation/5s/audits/:type', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  // The photo is saved, too: it isn't sent again.
  await expect(button(page, 'Lưu')).toBeDisabled();
  await expect(button(page, /^Ảnh \d/)).toHaveCount(1);
  const note = page.getByLabel('Ghi chú');
  await note.fill('Dầu loang ');
  const stored = page.waitForResponse(response => response.request().method() === 'POST');
  const readAgain = stored.then(() => page.waitForResponse(/evaluation\/5s\//));
  await press(page, 'Lưu');
  await readAgain;
  await expect(page.getByText('Lưu thành công')).toBeVisible();
  // The user can keep typing after the reload.
  await note.pressSequentially('dưới máy');
  await expect(note).toHaveValue('Dầu loang dưới máy');
  await expect(page.getByLabel('Điểm trừ (tối đa 10)')).toHaveValue('4');
  await expect(button(page, 'Ảnh 1')).toBeVisible();

  await openHub(manager, people.manager);
  await press(manager, 'Khắc phục lỗi 5S');
  await press(manager, /^Đơn vị/);
  await manager.getByRole('radio', { name: 'Sông Hậu' }).click();
  const error = row(manager, /^Máy móc sạch bụi và dầu/);
  await error.click();
  await manager.getByRole('link', { name: /^Ảnh/ }).click();
  await expect(manager.getByRole('img', { name: 'Ảnh' })).toBeVisible();
  await press(manager, 'Đóng');
  await press(manager, 'Đã khắc phục');
  await press(manager, 'OK');
  await read(manager, 'Xác nhận khắc phục thành công');
  await expect(row(manager, /^Thùng rác được phân loại/)).toBeVisible();
  await expect(error).toHaveCount(0);
});

test('saves the location of a fault, and shows it to users who can’t change it @assumed', async ({
  page,
  otherPhone: worker,
  backEnd,
}) => {
  await openHub(page, people.inspector);
  await expect(button(page, 'Đánh giá 5S')).toBeVisible();
  const audit = { idKiemTra: 1, donViID: 101, tenTat: 'Bình Minh', ngayKiemTra: '' };
  await openScreen(page, 'Audit5SDetail', { type: 0, audit });
  await judge(page, 'Lối đi thông thoáng, đúng vạch kẻ', 'Không đạt');
  await button(page, 'Nơi có lỗi').click();
  await page.getByRole('checkbox', { name: 'Chuyền may 2' }).click();
  await page.getByRole('checkbox', { name: 'Chuyền may 1' }).click();
  await press(page, 'OK');
  await button(page, 'Người chịu trách nhiệm').click();
  for (const name of [/^Trần Văn Lộc/, /^Nguyễn Thị Kim Ngân/])
    await page.getByRole('checkbox', { name }).click();
  await press(page, 'OK');
  // The response is lost, but after the reload the audit is there, and nothing is left to save.
  backEnd.fault('POST /zund/api/evaluation/5s/audits/:type', { lost: 'reply', times: 1 });
  await press(page, 'Lưu');
  await press(page, 'OK');
  await expect(button(page, 'Lưu')).toBeDisabled();
  await expect(button(page, 'Nhập mới')).toHaveCount(0);
  await signIn(worker, people.worker);
  await openScreen(worker, 'Audit5SDetail', { type: 0, audit });
  await expect(worker.getByText('Chuyền may 2')).toBeVisible();

  // The people responsible stay visible even if the criterion passes after all.
  await judge(page, 'Lối đi thông thoáng, đúng vạch kẻ', 'Đạt');
  await expect(page.getByText(/Trần Văn Lộc/)).toBeVisible();
});

test('uploads a hygiene photo at once, removes a deleted audit from the list, and hides audits from other users', async ({
  page,
  otherPhone: worker,
  backEnd,
}) => {
  await openHub(page, people.inspector);
  await press(page, 'Đánh giá an toàn vệ sinh');
  await press(page, 'Đánh giá an toàn vệ sinh');
  await cell(page, 'Bình Minh', '').click();
  await judge(page, 'Tủ lạnh dưới 5 °C, có sổ theo dõi', 'Không đạt');
  await expect(page.getByLabel('Điểm trừ (tối đa 10)')).toHaveValue('10');
  await press(page, 'Lưu');
  await expect(page.getByText('Lưu thành công')).toBeVisible();
  const uploaded = page.waitForResponse(/hygiene\/audit\/\d+\/\d+\/images/);
  await addPhotos(page);
  await uploaded;
  await expect(button(page, 'Lưu')).toBeDisabled();
  await expect(button(page, 'Ảnh 1')).toBeVisible();

  // The photo is uploaded but the response is lost. It is uploaded again, which does no harm.
  const upload = 'POST /zund/api/evaluation/hygiene/audit/:id/:criterion/images';
  backEnd.fault(upload, { lost: 'reply', times: 1 });
  await addPhotos(page);
  await press(page, 'OK');
  await expect(button(page, 'Ảnh 3')).toBeVisible();
  await page.getByLabel('Ghi chú').fill('Nhiệt kế hỏng');
  await press(page, 'Lưu');
  await expect(button(page, 'Lưu')).toBeDisabled();
  await back(page);
  await cell(page, 'Bình Minh', 'B').click();
  await expect(page.getByLabel('Ghi chú')).toHaveValue('Nhiệt kế hỏng');
  await expect(button(page, /^Ảnh \d/)).toHaveCount(3);
  await press(page, 'Xóa');
  await button(page, 'Xóa').last().click();
  await expect(cell(page, 'Bình Minh', '')).toBeVisible();

  await signIn(worker, people.worker);
  await openScreen(worker, 'HomeEvaluation');
  await expect(button(worker, 'Khắc phục lỗi 5S')).toBeVisible();
  await expect(worker.getByRole('button', { name: /^Đánh giá/ })).toHaveCount(0);
});
