import { dialogs } from '@/notices/dialogs';

/** Asks where a save would replace what colleagues have stored meanwhile: a line for each. */
export const confirmOverwrite = async (stored: readonly string[], otherwise = 'Xem lại') =>
  !stored.length ||
  dialogs.ask('CẢNH BÁO', ['Đồng nghiệp vừa sửa, lưu sẽ thay:', ...stored].join('\n'), ['Lưu', otherwise]);
