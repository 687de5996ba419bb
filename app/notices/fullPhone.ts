import { dialogs } from './dialogs';

export const FULL_PHONE =
  'Điện thoại đã hết bộ nhớ. Hãy xoá bớt ảnh, video hoặc ứng dụng không dùng, rồi thử lại.';

let telling: Promise<boolean> | undefined;

/** Tells the user once that nothing can be written. Until the app is closed, everything stays in its memory. */
export function tellFullPhone() {
  telling ??= dialogs
    .tell(
      'Điện thoại đã hết bộ nhớ',
      'Bạn vẫn làm việc tiếp được, nhưng những gì chưa gửi sẽ mất khi đóng ứng dụng. Hãy xoá bớt ảnh, video hoặc ứng dụng không dùng.',
      'warning',
    )
    .then(wasRead => {
      if (!wasRead) telling = undefined;
      return wasRead;
    });
}
