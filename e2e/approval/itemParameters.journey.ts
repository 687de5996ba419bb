import { back, expect, openApprovals, people, press, read, signIn, test } from '../app';

test("an item's marks are saved and seen in the list", async ({ page }) => {
  await signIn(page, people.manager);
  await openApprovals(page, 'Cập nhật thông số mã hàng');
  const item = page.getByRole('button', { name: 'AK-2207/33' });
  await expect(item).toHaveAccessibleName(/Đổi vật tư: có.*Huỷ phê duyệt 2: không/);
  await item.click();
  await page.getByRole('switch', { name: 'Thay đổi vật tư' }).click();
  await page.getByRole('switch', { name: 'Huỷ phê duyệt 2' }).click();
  await back(page);
  await press(page, 'Ở lại');
  await press(page, 'Lưu');
  await read(page, 'Đã lưu thông số mã hàng');
  await expect(item).toHaveAccessibleName(/Đổi vật tư: không.*Huỷ phê duyệt 2: có/);
});
