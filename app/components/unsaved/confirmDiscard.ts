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
export function confirmDiscard(unsaved: boolean, drop: () => void, mayBeStored = false) {
  if (!unsaved || free) return drop();
  const question = mayBeStored
    ? ['', 'Bỏ nội dung đang nhập?']
    : ['Bỏ nội dung chưa lưu?', 'Nội dung vừa nhập sẽ bị mất.'];
  void dialogs.ask(question[0], question[1], ['Bỏ', 'Nhập tiếp']).then(sure => sure && drop());
}
