import { type Reply, replyNotice } from '@/components/documents/replyNotice';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/hooks';

interface Sending {
  /** Why it can't be sent. */
  refusal: string | undefined;
  title: string;
  question: string;
  /** What the answers are called. */
  answers?: [yes: string, no: string];
  send: (onSuccess: (reply: Reply) => void) => AppAction;
  /** After the user has read the back end's answer. */
  onRead?: () => void;
}

/** Sends what was entered once the user has confirmed it. */
export async function sendAsked({
  refusal,
  title,
  question,
  answers = ['Xác nhận', 'Cancel'],
  send,
  onRead,
}: Sending) {
  if (refusal !== undefined) return void dialogs.tell('Cảnh báo', refusal, 'warning');
  if (!(await dialogs.ask(title, question, answers))) return;
  dispatch(send(reply => void replyNotice(reply).then(onRead)));
}
