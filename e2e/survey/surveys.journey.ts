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
  // What was typed isn't replaced by the sample without a question, and goes on when it is kept.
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
  // It got lost on its way: what stands there by then goes out.
  await manager.getByLabel('Tiêu đề').fill('Học cắt');
  backEnd.fault('POST /zund/api/surveys', { lost: 'request', times: 1 });
  await press(manager, 'Lưu khảo sát');
  await press(manager, 'OK');
  await manager.getByLabel('Tiêu đề').fill('Học cắt chỉ');
  await press(manager, 'Lưu khảo sát');
  await press(manager, 'Gửi');
  await read(manager, 'Thêm mới khảo sát thành công');

  // A new one doesn't run until it is started.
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
  // Its answer gets lost: read again, it is there, in whatever order it was given.
  backEnd.fault('POST /zund/api/surveys/answers', { lost: 'reply', times: 1 });
  await press(worker, 'Gửi câu trả lời');
  await press(worker, 'OK');
  await expect(button(worker, 'Nhập mới')).toHaveCount(0);
  await back(worker);
  await expect(asked).not.toContainText('Mới');

  // As long as it runs, answers can be changed; those given stay as they were.
  await asked.click();
  await expect(worker.getByPlaceholder('Vì sao bạn chọn vậy?')).toHaveValue('Đèn tối');
  await worker.getByRole('radio', { name: 'Khó hiểu' }).click();
  await press(worker, 'Tải lại');
  await press(worker, 'Ở lại');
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

  // Saving replaces the questions that people have answered.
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
  // What a template brought goes with its kind, and comes again with it.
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
  // Left while it is being saved, which fails: what was written stands there again.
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

  // It is stopped while somebody answers: that is told, and what was chosen stays.
  await press(manager, 'Dừng khảo sát');
  await press(manager, 'OK');
  await expect(button(manager, 'Bắt đầu chạy khảo sát')).toBeVisible();
  await press(worker, 'Gửi câu trả lời');
  await read(worker, 'Khảo sát đã dừng, không nhận câu trả lời');
  await expect(worker.getByRole('radio', { name: 'Ngon', exact: true })).toBeChecked();
});
