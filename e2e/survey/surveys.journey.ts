import {
  addPhotos,
  back,
  button,
  closeBehindAnother,
  expect,
  hold,
  people,
  press,
  read,
  row,
  signIn,
  tab,
  test,
} from '../app';

test('a survey with every kind of question goes to one sewing line, is answered, changed and read as charts', async ({
  page: manager,
  otherPhone: worker,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await press(manager, 'Khảo sát');
  await press(manager, 'Thêm khảo sát');
  await manager.getByLabel('Tiêu đề').fill('Học cắt chỉ');
  await press(manager, /^Chọn loại khảo sát/);
  await manager.getByText('Khảo sát đào tạo').click();
  // The app asks before a template replaces the input, which the user can keep.
  await press(manager, 'Sau đào tạo');
  await press(manager, 'Giữ lại');
  await expect(manager.getByLabel('Tiêu đề')).toHaveValue('Học cắt chỉ');
  await press(manager, /^Chọn loại khảo sát/);
  await manager.getByText('Khảo sát đào tạo').last().click();
  await press(manager, 'Sau đào tạo');
  await press(manager, 'Dùng mẫu');
  await read(manager, 'Vui lòng kiểm tra lại mẫu trước khi lưu khảo sát');
  await manager.getByLabel('Tiêu đề').fill('Học cắt chỉ');

  await press(manager, 'Thêm câu hỏi');
  await manager.getByLabel('Nội dung câu hỏi').fill('Bạn cần thêm gì?');
  await manager.getByRole('radio', { name: 'Chọn nhiều đáp án' }).click();
  await manager.getByLabel('Đáp án 1', { exact: true }).fill('Kéo mới');
  await press(manager, 'Xong');
  await expect(manager.getByText('Phải tạo ít nhất 2 đáp án')).toBeVisible();
  await closeBehindAnother(manager, 'Kéo mới');
  await press(manager, 'Khảo sát');
  await press(manager, 'Thêm khảo sát');
  await expect(manager.getByLabel('Đáp án 1', { exact: true })).toHaveValue('Kéo mới');
  await manager.getByLabel('Đáp án 2', { exact: true }).fill('Thứ khác');
  await manager
    .getByRole('checkbox', { name: /^Đ\/A phụ/ })
    .last()
    .click();
  await press(manager, 'Xong');
  await expect(manager.getByText('3. Bạn cần thêm gì?')).toBeVisible();

  await press(manager, 'Lưu khảo sát');
  await read(manager, '- Chưa chọn đơn vị tiếp nhận');
  await press(manager, /^Đơn vị tiếp nhận/);
  await press(manager, 'Phòng ban của Xưởng Bình Minh');
  await manager.getByRole('checkbox', { name: 'Chuyền 5' }).click();
  await press(manager, 'Chọn');
  // The request is lost. When the user sends it again, the current input is sent.
  await manager.getByLabel('Tiêu đề').fill('Học cắt');
  backEnd.fault('POST /zund/api/surveys', { lost: 'request', times: 1 });
  await press(manager, 'Lưu khảo sát');
  await press(manager, 'OK');
  await manager.getByLabel('Tiêu đề').fill('Học cắt chỉ');
  await press(manager, 'Lưu khảo sát');
  await press(manager, 'Gửi thêm');
  await read(manager, 'Thêm mới khảo sát thành công');

  // A new survey doesn't run until it is started.
  await expect(tab(manager, 'Không chạy')).toHaveAttribute('aria-selected', 'true');
  await expect(row(manager, /Học cắt/)).toHaveCount(1);
  await row(manager, /Học cắt chỉ/).click();
  await press(manager, 'Bắt đầu chạy khảo sát');
  await press(manager, 'OK');
  await expect(manager.getByRole('button', { name: 'Dừng khảo sát' })).toBeVisible();

  await signIn(worker, people.worker);
  await press(worker, 'Khảo sát');
  const asked = row(worker, /Học cắt chỉ/);
  await expect(asked).toContainText('Mới');
  await asked.click();
  await worker.getByRole('checkbox', { name: 'Thứ khác' }).click();
  await worker.getByPlaceholder('Vì sao bạn chọn vậy?').fill('Đèn tối');
  await worker.getByRole('checkbox', { name: 'Kéo mới' }).click();
  await press(worker, 'Gửi câu trả lời');
  await read(worker, 'Bạn chưa trả lời câu 1');
  await worker.getByRole('radio', { name: 'Dễ hiểu' }).click();
  await worker.getByLabel('Bạn muốn học thêm nội dung nào?').fill('May túi');
  // The response is lost. After the reload the answers count as saved, whatever order they are in.
  backEnd.fault('POST /zund/api/surveys/answers', { lost: 'reply', times: 1 });
  await press(worker, 'Gửi câu trả lời');
  await press(worker, 'OK');
  await expect(button(worker, 'Nhập mới')).toHaveCount(0);
  await back(worker);
  await expect(asked).not.toContainText('Mới');

  // Answers can be changed while the survey is running; the earlier ones are filled in.
  await asked.click();
  await expect(worker.getByPlaceholder('Vì sao bạn chọn vậy?')).toHaveValue('Đèn tối');
  await worker.getByRole('radio', { name: 'Khó hiểu' }).click();
  await press(worker, 'Tải lại');
  await press(worker, 'Gửi câu trả lời');
  await read(worker, 'Cảm ơn bạn đã trả lời khảo sát');

  await press(manager, 'Tải lại');
  await expect(manager.getByText(/^1 \/ \d+$/)).toBeVisible();
  await press(manager, 'Báo cáo');
  await expect(manager.getByText('2. Khó hiểu (1 đã trả lời)')).toBeVisible();
  await expect(manager.getByRole('img', { name: /Đ\/A 1: 1 50%.*Đ\/A 2: 1 50%/ })).toBeVisible();
  await manager.getByPlaceholder('Nhập danh sách email').fill('ha@qel.vn, lan@qel');
  await press(manager, 'GỬI MAIL');
  await read(manager, /^lan@qel/);
  await manager.getByPlaceholder('Nhập danh sách email').fill('ha@qel.vn, lan@qel.vn');
  await press(manager, 'GỬI MAIL');
  await read(manager, /^GỬI BÁO CÁO THÀNH CÔNG/);

  // The app asks before saving, as that replaces questions that people have already answered.
  await back(manager);
  await press(manager, 'Sửa khảo sát');
  await press(manager, 'Xóa câu 2');
  await press(manager, 'OK');
  await press(manager, 'Lưu khảo sát');
  await expect(manager.getByText(/Đã có 1 người trả lời/)).toBeVisible();
  backEnd.fault('POST /zund/api/surveys/edit', { lost: 'reply', times: 1 });
  await press(manager, 'Lưu');
  await press(manager, 'OK');
  await expect(button(manager, 'Nhập mới')).toHaveCount(0);
  await press(manager, 'Lưu khảo sát');
  await read(manager, 'Sửa khảo sát thành công');
  await expect(manager.getByText('- Xưởng Bình Minh [Chuyền may 5]')).toBeVisible();
  await press(manager, 'Xóa khảo sát');
  await press(manager, 'OK');
  await read(manager, 'Đã xóa');
  await expect(row(manager, /Học cắt chỉ/)).toHaveCount(0);
});

test('a meal survey begins with its template, and keeps its picture when it is changed', async ({
  page: manager,
  otherPhone: worker,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await press(manager, 'Khảo sát');
  await press(manager, 'Thêm khảo sát');
  await press(manager, /^Chọn loại khảo sát/);
  await manager.getByText('Khảo sát bữa ăn ca').click();
  await expect(manager.getByLabel('Tiêu đề')).toHaveValue('Chất lượng bữa ăn ca');
  // A template's texts are removed when another kind is chosen, and return with the template.
  await press(manager, /^Chọn loại khảo sát/);
  await manager.getByText('Khảo sát ý kiến người lao động').click();
  await expect(manager.getByLabel('Tiêu đề')).toHaveValue('');
  await press(manager, 'Đóng');
  await press(manager, /^Chọn loại khảo sát/);
  await manager.getByText('Khảo sát bữa ăn ca').click();
  await addPhotos(manager);
  await manager.getByLabel('Tiêu đề').fill('Món mới');
  await press(manager, 'Lưu khảo sát');
  await read(manager, 'Thêm mới khảo sát thành công');

  await row(manager, /Món mới/).click();
  await press(manager, 'Bắt đầu chạy khảo sát');
  await press(manager, 'OK');
  await press(manager, 'Sửa khảo sát');
  await expect(button(manager, 'Ảnh 1')).toBeVisible();
  await manager.getByLabel('Tiêu đề').fill('Món mới tuần này');
  await press(manager, 'Xóa câu 2');
  await press(manager, 'OK');
  // The user leaves while the request is in flight, and it fails: the changes are restored.
  const answer = hold(backEnd, 'POST /zund/api/surveys/edit', { status: 500 });
  await press(manager, 'Lưu khảo sát');
  await back(manager);
  await answer();
  await read(manager, 'Lỗi thử nghiệm');
  await press(manager, 'Sửa khảo sát');
  await expect(manager.getByLabel('Tiêu đề')).toHaveValue('Món mới tuần này');
  await expect(manager.getByText('Câu hỏi (1)')).toBeVisible();
  await press(manager, 'Lưu khảo sát');
  await read(manager, 'Sửa khảo sát thành công');

  await signIn(worker, people.worker);
  await press(worker, 'Khảo sát');
  await row(worker, /Món mới tuần này/).click();
  await expect(button(worker, 'Ảnh 1')).toBeVisible();
  await worker.getByRole('radio', { name: 'Ngon', exact: true }).click();

  // The survey is stopped while somebody answers it: they get a message, and their answers stay on the screen.
  await press(manager, 'Dừng khảo sát');
  await press(manager, 'OK');
  await expect(button(manager, 'Bắt đầu chạy khảo sát')).toBeVisible();
  await press(worker, 'Gửi câu trả lời');
  await read(worker, 'Khảo sát đã dừng, không nhận câu trả lời');
  await expect(worker.getByRole('radio', { name: 'Ngon', exact: true })).toBeChecked();
});
