import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';

interface Sending {
  /** Reason why the request can't be sent, if any. */
  refusal: string | undefined;
  title: string;
  question: string;
  /** Labels of the buttons. */
  answers?: [yes: string, no: string];
  send: (onSuccess: (reply: ServerMessage) => void) => AppAction;
  /** Called once the user has closed the back end's message. */
  onRead?: () => void;
}

export type Asked = Promise<AppAction | undefined>;

/** Asks for confirmation, then returns the action to send; for the `send` option of a form. */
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
  return send(reply => void showServerMessage(reply).then(onRead));
}

export async function sendAsked(sending: Sending) {
  const action = await asked(sending);
  if (action) dispatch(action);
}
