import {
  addPhotos,
  anyPhoto,
  back,
  button,
  expect,
  openScreen,
  people,
  pickFiles,
  press,
  read,
  row,
  signIn,
  test,
} from '../app';

test('an audit goes from its plan to the ranking, with approvals taken back on the way', async ({
  page: auditor,
  otherPhone: manager,
  backEnd,
}) => {
  await signIn(auditor, people.inspector);
  await press(auditor, 'Chất lượng');
  await press(auditor, 'Đánh giá chất lượng nội bộ');
  await press(auditor, 'Kế hoạch đánh giá');
  await press(auditor, 'Thêm kế hoạch');
  await press(auditor, 'OK');
  await expect(auditor.getByRole('alert')).toHaveText('Chọn đơn vị');
  await press(auditor, /^Chi nhánh/);
  await auditor.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await press(auditor, 'OK');

  // The plan is saved. Next, only some criteria of a set are chosen.
  await press(auditor, /^Bộ tiêu chí/);
  await auditor.getByRole('radio', { name: 'Đánh giá chất lượng nội bộ' }).click();
  const tick = (name: string) => auditor.getByRole('checkbox', { name, exact: true });
  await expect(tick('Kim gãy được ghi sổ, đủ mảnh')).toBeChecked();
  await tick('TIÊU CHÍ').click();
  await press(auditor, 'OK');
  const notice = auditor.getByRole('alert');
  await expect(notice).toContainText('Chưa chọn tiêu chí');
  await notice.getByRole('button', { name: 'OK' }).click();
  await tick('Kiểm soát nguyên phụ liệu').click();
  await expect(tick('TIÊU CHÍ')).not.toBeChecked();
  await press(auditor, 'OK');
  await expect(row(auditor, /Sông Hậu.*Số tiêu chí: 3/)).toBeVisible();
  await press(auditor, 'Trình duyệt KH');
  await expect(button(auditor, 'Trình duyệt KH')).toHaveCount(0);

  await signIn(manager, people.manager);
  await openScreen(manager, 'IQAPlan', { mode: 'plan' });
  const plan = row(manager, /Số tiêu chí: 3/);
  const approve = button(manager, 'Phê duyệt KH');
  // The plan is approved but the response is lost: the list is reloaded and shows it.
  backEnd.fault('PUT /zund/api/iqa/plans/:id/approve', { lost: 'reply', times: 1 });
  await approve.first().click();
  await press(manager, 'OK');
  await expect(plan).toContainText('Đã duyệt');
  await button(manager, 'Huỷ PD KH').first().click();
  await expect(plan).toContainText('Đã hủy duyệt');
  // Approves two plans in quick succession.
  await approve.first().click();
  await approve.last().click();
  await expect(approve).toHaveCount(0);

  await back(auditor);
  await press(auditor, 'Kết quả đánh giá');
  await button(auditor, 'Cập nhật điểm').first().click();
  const judge = (criterion: RegExp, verdict: string) =>
    auditor
      .getByRole('radiogroup', { name: criterion })
      .getByRole('radio', { name: verdict, exact: true })
      .click();
  await judge(/^Vải được kiểm/, 'Đạt');
  await judge(/^Nguyên phụ liệu không đạt/, 'Đạt');
  await press(auditor, /^Kho giữ đúng/);
  await addPhotos(auditor);
  await auditor.getByRole('textbox', { name: 'Ghi chú' }).fill('Ẩm kế hỏng ');
  await press(auditor, 'Lưu');
  await read(auditor, /Dữ liệu nhập chưa đúng/);
  await judge(/^Kho giữ đúng/, 'Không đạt');
  await expect(auditor.getByLabel('Kết quả: 80.00%')).toBeVisible();
  backEnd.fault('POST /zund/api/iqa/plans/:id/scores', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(auditor, 'Lưu');
  await read(auditor, 'Máy chủ bận');
  await press(auditor, 'Lưu');
  await expect(auditor.getByText('Lưu thành công')).toBeVisible();

  // A new photo covers the saved one. When it is removed, the saved one is shown again.
  await pickFiles(auditor, anyPhoto, 'Thêm ảnh', 'Chọn từ thư viện');
  await expect(button(auditor, 'Thêm ảnh')).toHaveCount(0);
  await press(auditor, 'Xóa ảnh 1');
  await expect(button(auditor, 'Ảnh 1')).toBeVisible();
  await press(auditor, 'Xóa ảnh 1');
  await press(auditor, 'Xóa');
  await expect(button(auditor, 'Ảnh 1')).toHaveCount(0);
  await back(auditor);
  await button(auditor, 'Trình duyệt KQ').first().click();

  await back(manager);
  await openScreen(manager, 'IQAPlan', { mode: 'evaluate' });
  const result = row(manager, /Số tiêu chí: 3/);
  await button(manager, 'Phê duyệt KQ').first().click();
  await expect(result).toContainText('80.00%');
  await press(manager, 'Huỷ PD KQ');
  await expect(result).toContainText('Chưa đánh giá');
  await button(manager, 'Phê duyệt KQ').first().click();
  await expect(result).toContainText(/80.00% -\s+B/);

  await back(auditor);
  await press(auditor, 'Khắc phục lỗi');
  const mended = row(auditor, /Điểm: 20\/25/);
  await expect(mended).toContainText('Khắc phục: 0');
  await mended.click();
  await auditor.getByRole('textbox', { name: 'Khắc phục' }).fill('Đã thay ẩm kế');
  await expect(tick('Công ty (CT)')).toBeDisabled();
  await tick('Chi nhánh (CN)').click();
  await press(auditor, 'Lưu');
  await expect(mended).toContainText('Khắc phục: 1');

  await back(auditor);
  await press(auditor, 'Xếp hạng chi nhánh');
  await expect(auditor.getByText('80.00')).toBeVisible();
  await back(auditor);
  await press(auditor, 'Báo cáo');
  await expect(auditor.getByText('26.67')).toHaveCount(2);
  const report = auditor.waitForEvent('download');
  await press(auditor, 'Xuất Excel');
  expect((await report).suggestedFilename()).toMatch(/_iqa_sqp\.xls$/);
});

test('lists an audit in the future month it is planned for', async ({ page }) => {
  await signIn(page, people.inspector);
  await openScreen(page, 'IQAPlan', { mode: 'plan' });
  await press(page, /^Tháng: /);
  await press(page, 'Năm sau');
  await press(page, /^Tháng 3 năm/);
  await button(page, 'Thêm kế hoạch').first().click();
  await press(page, /^Chi nhánh/);
  await page.getByRole('radio', { name: 'Xưởng may Sông Hậu' }).click();
  await press(page, 'OK');
  await expect(button(page, /^Bộ tiêu chí/)).toBeVisible();
  await back(page);
  await expect(row(page, /Sông Hậu.*Thời gian: 01\/03/)).toBeVisible();
});

test('saves the points even if a photo is missing, and asks before replacing a colleague’s photo', async ({
  page: auditor,
  otherPhone: colleague,
}) => {
  const criterion = 'Kho giữ đúng nhiệt độ và độ ẩm';
  for (const [page, maNS] of [
    [auditor, people.inspector],
    [colleague, people.manager],
  ] as const) {
    await signIn(page, maNS);
    await openScreen(page, 'IQADetail', { idKeHoach: 4, mode: 'update' });
    await addPhotos(page);
  }
  await press(colleague, 'Lưu');
  await expect(colleague.getByText('Lưu thành công')).toBeVisible();

  await press(auditor, 'Lưu');
  const question = auditor.getByText(`${criterion}: Ảnh`);
  await expect(question).toBeVisible();
  await press(auditor, 'Xem lại');
  await auditor.evaluate(() => {
    for (const { src } of document.images) if (src.startsWith('blob:')) URL.revokeObjectURL(src);
  });
  await press(auditor, 'Lưu');
  await read(auditor, `Ảnh không còn trên máy, hãy chụp lại:\n${criterion}`);
  await expect(auditor.getByText('Đã lưu, trừ ảnh chưa gửi được')).toBeVisible();
  await expect(question).toHaveCount(0);
  await expect(button(auditor, 'Ảnh 1')).toBeVisible();
  await expect(button(auditor, 'Thêm ảnh')).toBeVisible();
});
