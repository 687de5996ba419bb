import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';

export interface ServerMessage {
  code?: number | string | null;
  message?: string | null;
}

/** What a code says. One like 200 says nothing: below "Đã xuất 3 cây vải" it would be taken for a quantity. */
export const wordsOf = (reply: ServerMessage | null) =>
  typeof reply?.code === 'number' ? '' : asText(reply?.code);

/** For answers whose code is the title of the notice, and the message its text. */
export const codeFirst = (reply: ServerMessage | null): ServerMessage => ({
  message: wordsOf(reply),
  code: reply?.message,
});

/**
 * Shows what the back end answered to a decision, as it comes; resolves when the user has read it. A bare "OK" or nothing
 * at all says that it is done.
 */
export function showServerMessage(reply: ServerMessage | null) {
  const [title, words] = [asText(reply?.message), wordsOf(reply)];
  return dialogs.tell(title || words ? title : Strings.common.defaultSuccessTitle, words);
}

/** For a change that a list or record in view shows: it is read anew, while the user reads the answer. */
export function tellChanged(reply: ServerMessage | null) {
  reloadShown();
  void showServerMessage(reply);
}
