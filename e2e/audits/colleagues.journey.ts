import { addPhotos, expect, openScreen, people, press, read, signIn, test } from '../app';
import { judge } from '../criteria';

const CHANGED = /^Người khác vừa cập nhật mục này/;
/** Response that would appear if a request had been sent. */
const sent = { status: 500, message: 'Đã gửi đi' };

test('shows corrected scores before they are approved, and doesn’t undo a fix reported in the meantime', async ({
  page: manager,
  otherPhone: auditor,
  backEnd,
}) => {
  await signIn(manager, people.manager);
  await signIn(auditor, people.inspector);
  await openScreen(manager, 'IQAPlan', { mode: 'evaluate' });
  await expect(manager.getByText('Phê duyệt KQ')).toBeVisible();
  await openScreen(auditor, 'IQADetail', { idKeHoach: 4, mode: 'update' });
  await judge(auditor, 'Kho giữ đúng nhiệt độ và độ ẩm', 'Đạt');
  await judge(auditor, 'Hàng lỗi được tách khỏi hàng đạt', 'Không đạt');
  await press(auditor, 'Lưu');
  await expect(auditor.getByText('Lưu thành công')).toBeVisible();
  backEnd.fault('PUT /zund/api/iqa/results/:id/approve', { ...sent, times: 1 });
  await press(manager, 'Phê duyệt KQ');
  await read(manager, CHANGED);
  // The manager has seen the new scores, so the approval is sent.
  await press(manager, 'Phê duyệt KQ');
  await read(manager, sent.message);

  const fix = { id_KiemTra_ChiTiet: 1802 };
  await openScreen(manager, 'EvaluationFixWC', fix);
  await expect(manager.getByText('Đang khắc phục')).toBeVisible();
  await openScreen(auditor, 'EvaluationFixWC', fix);
  await press(auditor, 'Báo đã khắc phục');
  await auditor.getByRole('textbox', { name: 'Biện pháp khắc phục' }).fill('Thay vòi mới');
  await addPhotos(auditor);
  await press(auditor, 'Lưu');
  await read(auditor, 'Thành công!');
  backEnd.fault('DELETE /zund/api/restrooms/fixes/:id', sent);
  await press(manager, 'Hủy giao');
  await press(manager, 'Xác nhận');
  await read(manager, CHANGED);
  await expect(manager.getByText('Đã báo khắc phục')).toBeVisible();
});
