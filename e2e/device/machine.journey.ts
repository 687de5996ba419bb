import { button, expect, openScreen, people, press, read, signIn, test } from '../app';

const place = { id_ViTri: 45, tenViTri: 'Chuyền may 5', tenChiNhanh: 'Xưởng may Bình Minh' };

test('reports a machine at the location scanned last, and allows only one open proposal for it', async ({
  page,
}) => {
  await signIn(page, people.mechanic);
  await expect(button(page, 'Thiết bị')).toBeVisible();
  const declare = (location: object) =>
    page.evaluate(text => localStorage.setItem('location', text), JSON.stringify(location));

  // A place scanned long ago can lack its branch.
  await declare(place);
  await openScreen(page, 'DetailDevice', { id_TaiSan: 12 });
  await press(page, 'Báo vị trí');
  await press(page, 'Xác nhận');
  await read(page, 'Cần quét lại vị trí');
  await declare({ ...place, maChiNhanh: '01' });
  await openScreen(page, 'LocationDevice');
  await openScreen(page, 'DetailDevice', { id_TaiSan: 13 });
  await press(page, 'Báo vị trí');
  await expect(page.getByRole('alert').getByText('Chuyền may 5 - Xưởng may Bình Minh')).toBeVisible();
  await press(page, 'Xác nhận');
  await read(page, 'Thiết bị đang ở Chuyền may 5');
  await press(page, 'Báo sử dụng');
  await press(page, 'Xác nhận');
  await read(page, 'Đã báo sử dụng tại Chuyền may 5');

  await press(page, 'Đề nghị');
  const reason = page.getByRole('textbox', { name: 'Lý do' });
  await reason.fill('Trục chính mòn');
  await press(page, /^Loại đề nghị/);
  await page.getByText('Đề nghị thanh lý', { exact: true }).click();
  await press(page, 'Xác nhận');
  await read(page, 'Đã gửi đề nghị');
  await press(page, 'Đề nghị');
  await reason.fill('Cần cho chuyền 2');
  await press(page, 'Xác nhận');
  await read(page, 'Thiết bị đã được: Đề nghị thanh lý');
  await expect(reason).toHaveValue('Cần cho chuyền 2');
});
