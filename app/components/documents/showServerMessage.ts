import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';

export interface ServerMessage {
  code?: number | string | null;
  message?: string | null;
}

/**
 * Text of a code. Numbers such as 200 are left out: below "Đã xuất 3 cây vải" (3 rolls issued) one would look
 * like a quantity.
 */
export const wordsOf = (reply: ServerMessage | null) =>
  typeof reply?.code === 'number' ? '' : asText(reply?.code);

/** For answers whose code is the title of the notice, and the message its text. */
export const codeFirst = (reply: ServerMessage | null): ServerMessage => ({
  message: wordsOf(reply),
  code: reply?.message,
});

/**
 * Shows the back end's message about a decision unchanged, and resolves when the user has read it. If the
 * response has no message, the app says that the decision was successful.
 */
export function showServerMessage(reply: ServerMessage | null) {
  const [title, words] = [asText(reply?.message), wordsOf(reply)];
  return dialogs.tell(title || words ? title : Strings.common.defaultSuccessTitle, words);
}

/** Shows the back end's message after a change, and reloads the list or record on the screen meanwhile. */
export function tellChanged(reply: ServerMessage | null) {
  reloadShown();
  void showServerMessage(reply);
}
