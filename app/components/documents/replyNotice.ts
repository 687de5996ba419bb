import { dialogs } from '@/notices/dialogs';

export interface Reply {
  code?: number | string | null;
  message?: string | null;
}

/** Shows what the back end answered to a decision, as it comes; resolves when the user has read it. */
export const replyNotice = ({ code, message }: Reply) =>
  dialogs.tell(message ?? '', code == null ? '' : String(code));
