import { dialogs } from '@/notices/dialogs';

let free = false;

/** For screens that have done their work, and where nobody is signed in any more: nothing is asked. */
export function leaveFreely(leave: () => void) {
  free = true;
  try {
    leave();
  } finally {
    free = false;
  }
}

/** The one question before something typed is thrown away. Where there is nothing, it isn't asked. */
export function askToDrop(unsaved: boolean, drop: () => void) {
  if (!unsaved || free) return drop();
  const question = 'Những gì vừa nhập sẽ mất.';
  void dialogs.ask('Bỏ những gì chưa lưu?', question, ['Bỏ', 'Ở lại']).then(sure => sure && drop());
}
