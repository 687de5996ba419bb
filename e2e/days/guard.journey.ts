import { back, button, press, read, row, signIn, tab } from '../app';
import { expect, people, test } from '../fakeCamera';

test('a guard walks his round, lets a truck out with its bill and a guest in', async ({
  page,
  camera,
  context,
}) => {
  await signIn(page, people.guard);
  await press(page, 'Tuần tra');
  await row(page, /Đến giờ tuần tra.*Xưởng may/).click();
  camera.show('12');
  await press(page, 'Quét QRCode');
  await expect(page.getByText('Đã ghi nhận tuần tra')).toBeVisible();
  camera.show();
  await back(page);

  // Bills that were approved for today are assigned to their truck.
  await press(page, 'Xe ra vào');
  await row(page, /29C123\.11.*Xuất thành phẩm/).click();
  await row(page, /PXTP-0009/).click();
  await expect(page.getByText('Đã duyệt')).toBeVisible();
  await back(page);
  await press(page, 'Cho xe ra');
  await expect(page.getByText('Xe có 1 phiếu xuất.')).toBeVisible();
  await button(page, 'Cho xe ra').last().click();
  await expect(page.getByText('Đã ra').last()).toBeVisible();
  await back(page);
  await back(page);

  await press(page, 'Khách ra vào');
  await tab(page, 'Khách sắp đến').click();
  await expect(page.getByText('Anna Lindqvist').first()).toBeVisible();
  camera.show('9');
  await press(page, 'Quét thư mời');
  await press(page, 'Khu vực: Chọn khu vực');
  await page.getByRole('radio', { name: 'Khu văn phòng' }).click();
  await page.getByLabel('Số lượng khách:').fill('2');
  // The guard briefly loses the network.
  await context.setOffline(true);
  await press(page, 'Thêm mới');
  await press(page, 'OK');
  await context.setOffline(false);
  await press(page, 'Thêm mới');
  await read(page, 'Khách đã vào công ty');
});
