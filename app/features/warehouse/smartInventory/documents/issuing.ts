import { dialogs } from '@/notices/dialogs';

import { canSmartInventory } from '../permissions';

const noRight: [title: string, text: string] = ['Cảnh báo', 'Tài khoản chưa được phân quyền'];

/** Does it for who may issue fabric; the others are told. */
export function ifMayIssue(act: () => void) {
  if (canSmartInventory()) act();
  else void dialogs.tell(...noRight, 'warning');
}

/** How rolls are taken off bills and orders. */
export const issueRemoval = {
  allowed: canSmartInventory,
  refusal: noRight,
  question: ['Xoá', 'Bạn muốn xoá?', 'Xóa', 'Cancel'] as [string, string, string, string],
};
