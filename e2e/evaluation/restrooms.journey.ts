import { back, button, openScreen, press, read } from '../app';
import { addPhoto, judge } from '../criteria';
import { expect, people, signIn, test } from '../fakeCamera';

test('a restroom is checked by its code, mended, checked again and approved', async ({
  page: checker,
  otherPhone: manager,
  backEnd,
  camera,
}) => {
  await signIn(checker, people.inspector);
  await press(checker, 'Đánh giá');
  await press(checker, 'Kiểm tra nhà vệ sinh');
  await press(checker, 'Quét QRCODE');
  camera.show('WC/10');
  const third = button(checker, /^Lần 3/);
  await expect(third).toHaveAccessibleName(/Chưa kiểm tra/);
  camera.show();
  await third.click();

  await judge(checker, 'Bồn rửa tay', 'Đạt');
  await judge(checker, 'Bồn cầu', 'Đạt');
  await judge(checker, 'Vòi xịt', 'Ko đạt');
  await checker.getByPlaceholder('Nhập mô tả...').fill('Vòi gãy');
  await addPhoto(checker);
  await press(checker, 'Lưu');
  await read(checker, /Một số thiết bị chưa có kết quả kiểm tra/);
  await judge(checker, 'Xà phòng, giấy vệ sinh', 'Đạt');
  backEnd.fault('POST /zund/api/restrooms/rows/:id/image', { status: 500, message: 'Máy chủ bận', times: 1 });
  await press(checker, 'Lưu');
  await read(checker, /1 ảnh chưa gửi được/);
  // The results are stored, the photo is still here.
  await expect(checker.getByRole('radio')).toHaveCount(0);
  await expect(checker.getByText('Ảnh chưa gửi được', { exact: true })).toBeVisible();
  await press(checker, 'Lưu');
  await read(checker, 'Thành công!');
  await expect(third).toHaveAccessibleName(/Đã kiểm tra/);
  await openScreen(checker, 'EvaluationDetailWC', { id_KiemTra: 19 });
  await read(checker, 'Đã được kiểm tra!');

  await signIn(manager, people.manager);
  await press(manager, /^Thông báo/);
  await manager.getByText(/Vệ sinh hằng ngày- Đã kiểm tra xong!/).click();
  await expect(manager.getByText('Vòi gãy')).toBeVisible();
  await expect(button(manager, 'Ảnh 1')).toBeVisible();
  await press(manager, 'Khắc phục');
  await press(manager, 'Giao khắc phục');
  const assign = button(manager, 'Giao khắc phục').last();
  await assign.click();
  await read(manager, 'Vui lòng chọn người khắc phục');
  const choose = async (field: RegExp, entry: string | RegExp) => {
    await press(manager, field);
    await manager.getByRole('radio', { name: entry }).click();
  };
  await choose(/^Đơn vị/, 'Xưởng may Bình Minh');
  await choose(/^Phòng ban/, 'Tổ cơ điện');
  await choose(/^Người khắc phục/, /Hà Trọng Nghĩa/);
  await assign.click();
  await read(manager, 'Vui lòng chọn hạn khắc phục');
  await press(manager, /^Hạn khắc phục/);
  await manager.getByRole('button', { name: /^28/ }).click();
  await assign.click();
  await read(manager, 'Thành công!');
  await expect(manager.getByText('Đang khắc phục')).toBeVisible();

  await press(manager, 'Báo đã khắc phục');
  await manager.getByRole('textbox', { name: 'Biện pháp khắc phục' }).fill('Thay vòi mới');
  await press(manager, 'Lưu');
  await read(manager, 'Vui lòng chụp ảnh khắc phục');
  await addPhoto(manager);
  await press(manager, 'Lưu');
  await read(manager, 'Thành công!');
  await expect(manager.getByText('Chờ duyệt')).toBeVisible();
  await press(manager, 'Duyệt');
  await read(manager, 'Thành công!');
  await expect(manager.getByText('Đã duyệt')).toBeVisible();

  await back(manager);
  await press(manager, /^Bồn cầu/);
  await manager.getByRole('checkbox', { name: 'Kiểm tra lại' }).first().click();
  await press(manager, 'Kiểm tra lại');
  await read(manager, 'Thành công!');
  await judge(manager, 'Bồn cầu', 'Đạt');
  await press(manager, 'Lưu');
  await read(manager, 'Thành công!');
  await press(manager, 'Duyệt');
  await button(manager, 'Duyệt').last().click();
  await expect(manager.getByText('Đã duyệt')).toBeVisible();
  await expect(button(manager, 'Duyệt')).toHaveCount(0);
});
