import { type Answer, replyNotice } from '@/components/documents/replyNotice';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';

interface Sending {
  /** Why it can't be sent. */
  refusal: string | undefined;
  title: string;
  question: string;
  /** What the answers are called. */
  answers?: [yes: string, no: string];
  send: (onSuccess: (reply: Answer) => void) => AppAction;
  /** After the user has read the back end's answer. */
  onRead?: () => void;
}

export type Asked = Promise<AppAction | undefined>;

/** The action that sends what was entered, once the user has confirmed it: for the `send` of a form. */
export async function asked({
  refusal,
  title,
  question,
  answers = ['Xác nhận', 'Cancel'],
  send,
  onRead,
}: Sending): Asked {
  if (refusal !== undefined) return void dialogs.tell('Cảnh báo', refusal, 'warning');
  if (!(await dialogs.ask(title, question, answers))) return undefined;
  return send(reply => void replyNotice(reply).then(onRead));
}

export async function sendAsked(sending: Sending) {
  const action = await asked(sending);
  if (action) dispatch(action);
}
