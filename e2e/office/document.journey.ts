import { button, expect, openedFile, people, press, read, row, signIn, tab, test } from '../app';

test('an internal document is found, read and downloaded; a file that is gone opens nothing', async ({
  page,
}) => {
  await signIn(page, people.manager);
  await tab(page, 'Menu').click();
  await press(page, 'Văn bản nội bộ');
  await press(page, 'Tìm kiếm');
  const field = page.getByPlaceholder('Tìm trong trích yếu, số văn bản');
  await field.fill('239/TB');
  await field.press('Enter');
  await expect(button(page, /^Tải về/)).toHaveCount(1);

  // The document itself as a PDF, named after its summary.
  const own = openedFile(page);
  await press(page, 'Tải về Lịch nghỉ lễ và làm bù quý I');
  await own;

  await row(page, /^Lịch nghỉ lễ và làm bù quý I/).click();
  await expect(page.getByText('Mạc Văn Khánh')).toBeVisible();
  const signed = openedFile(page);
  await press(page, 'Tải về Văn bản đã ký.pdf');
  await signed;
  const form = page.waitForEvent('download', file => file.suggestedFilename() === 'Biểu mẫu đăng ký.docx');
  await press(page, 'Tải về Biểu mẫu đăng ký.docx');
  await form;

  let opened = 0;
  page.on('popup', () => opened++);
  await press(page, 'Tải về Phụ lục cũ.pdf');
  await read(page, 'Tệp không còn trên máy chủ');
  expect(opened).toBe(0);
});
