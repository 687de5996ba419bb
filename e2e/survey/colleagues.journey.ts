import { button, expect, held, openScreen, people, press, read, signIn, test } from '../app';

const START_STOP = 'POST /zund/api/surveys/start-stop';

test('keeps two managers of a survey from undoing each other’s changes', async ({
  page: manager,
  otherPhone: clerk,
  backEnd,
}) => {
  for (const [page, who] of [
    [manager, people.manager],
    [clerk, people.clerk],
  ] as const) {
    await signIn(page, who);
    await openScreen(page, 'SurveyMenuDetail', { idSurvey: 7 });
    await expect(button(page, 'Bắt đầu chạy khảo sát')).toBeVisible();
  }
  await press(manager, 'Bắt đầu chạy khảo sát');
  await press(manager, 'OK');
  await expect(button(manager, 'Dừng khảo sát')).toBeVisible();
  await press(clerk, 'Bắt đầu chạy khảo sát');
  await press(clerk, 'OK');
  await read(clerk, 'Người khác vừa cập nhật mục này. Vui lòng xem lại trước khi làm tiếp.');
  await expect(button(clerk, 'Dừng khảo sát')).toBeVisible();

  // The survey is stopped but fails to reload. The button is disabled, as pressing it again would start the
  // survey.
  const goOn = backEnd.fault(START_STOP, { delay: 30_000 });
  await press(clerk, 'Dừng khảo sát');
  await press(clerk, 'OK');
  await held(backEnd, START_STOP);
  const heal = backEnd.fault('GET /zund/api/surveys/overview', { status: 500 });
  goOn();
  await read(clerk, 'Lỗi thử nghiệm');
  await expect(button(clerk, 'Dừng khảo sát')).toBeDisabled();
  heal();
  await press(clerk, 'Thử lại');
  await expect(button(clerk, 'Bắt đầu chạy khảo sát')).toBeEnabled();

  for (const page of [manager, clerk]) await press(page, 'Sửa khảo sát');
  await manager.getByLabel('Tiêu đề').fill('Chỗ làm');
  await clerk.getByLabel('Nội dung').fill('Một phút thôi');
  await press(clerk, 'Lưu khảo sát');
  await press(clerk, 'Lưu');
  await read(clerk, 'Sửa khảo sát thành công');
  await press(manager, 'Lưu khảo sát');
  await read(manager, 'Sửa khảo sát thành công');
  await expect(manager.getByRole('heading', { name: 'Chỗ làm' })).toBeVisible();
  await expect(manager.getByText('Một phút thôi')).toBeVisible();
});

test('adds a new presenter to a sheet that is being filled in, and keeps its marks', async ({
  page: manager,
  otherPhone: member,
}) => {
  await signIn(member, people.worker);
  await openScreen(member, 'EmpGradingDetail', { idEmpGrading: 1 });
  await press(member, 'Chấm điểm');
  const marks = member.getByLabel(/^Số điểm của/);
  await expect(marks).toHaveCount(3);
  for (const mark of await marks.all()) await mark.fill('8');

  await signIn(manager, people.manager);
  await openScreen(manager, 'EmpGradingAdd', { idEmpGrading: 1 });
  await press(manager, 'Chọn nhân sự');
  await manager.getByRole('checkbox', { checked: false }).first().click();
  await press(manager, 'OK');
  await press(manager, 'Lưu');
  await read(manager, 'Sửa thành công');

  await press(member, 'Lưu');
  await press(member, 'OK');
  await read(member, 'Kết quả chấm điểm chưa được lưu');
  await expect(marks).toHaveCount(4);
  await expect(marks.first()).toHaveValue('8');
  for (const mark of await marks.all()) if (!(await mark.inputValue())) await mark.fill('9');
  await press(member, 'Lưu');
  await press(member, 'OK');
  await expect(member.getByText('TRẢ LỜI THÀNH CÔNG')).toBeVisible();
});
