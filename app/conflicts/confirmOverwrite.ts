import { dialogs } from '@/notices/dialogs';

/** Asks before a save overwrites what colleagues have saved meanwhile: `stored` has a line for each value. */
export const confirmOverwrite = async (stored: readonly string[], otherwise = 'Xem lại') =>
  !stored.length ||
  dialogs.ask(
    'CẢNH BÁO',
    ['Người khác vừa sửa. Nếu bạn lưu, nội dung này của họ sẽ bị thay:', ...stored].join('\n'),
    ['Lưu', otherwise],
  );
