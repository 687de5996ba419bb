import { dialogs } from '@/notices/dialogs';

let free = false;

/**
 * Leaves without asking about unsaved input: for screens that have done their work, and after the sign-in has
 * ended.
 */
export function leaveFreely(leave: () => void) {
  free = true;
  try {
    leave();
  } finally {
    free = false;
  }
}

/** Asks the user before unsaved input is discarded. If there is none, calls `drop` at once. */
export function confirmDiscard(unsaved: boolean, drop: () => void, mayBeStored = false) {
  if (!unsaved || free) return drop();
  const question = mayBeStored
    ? ['', 'Bỏ nội dung đang nhập?']
    : ['Bỏ nội dung chưa lưu?', 'Nội dung vừa nhập sẽ bị mất.'];
  void dialogs.ask(question[0], question[1], ['Bỏ', 'Nhập tiếp']).then(sure => sure && drop());
}
