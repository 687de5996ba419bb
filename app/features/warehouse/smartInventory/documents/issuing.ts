import { dialogs } from '@/notices/dialogs';

import { canSmartInventory } from '../permissions';

const noRight: [title: string, text: string] = ['Cảnh báo', 'Tài khoản chưa được phân quyền'];

/** Calls `act` if the user may issue fabric; otherwise shows a message. */
export function ifMayIssue(act: () => void) {
  if (canSmartInventory()) act();
  else void dialogs.tell(...noRight, 'warning');
}

/** Options for removing rolls from bills and orders. */
export const issueRemoval = {
  allowed: canSmartInventory,
  refusal: noRight,
  question: ['Xoá', 'Bạn muốn xoá?', 'Xóa', 'Cancel'] as [string, string, string, string],
};
