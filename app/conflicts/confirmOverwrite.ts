import { dialogs } from '@/notices/dialogs';

/** Asks where a save would replace what colleagues have stored meanwhile: a line for each. */
export const confirmOverwrite = async (stored: readonly string[], otherwise = 'Xem lại') =>
  !stored.length ||
  dialogs.ask(
    'CẢNH BÁO',
    ['Người khác vừa sửa. Nếu bạn lưu, nội dung này của họ sẽ bị thay:', ...stored].join('\n'),
    ['Lưu', otherwise],
  );
