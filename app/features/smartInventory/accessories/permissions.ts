import { dialogs } from '@/notices/dialogs';
import { hasRight } from '@/utils/PermissionHelpers';

import { NO_RIGHT } from '../permissions';

export const canUpdateKhoPL = hasRight('updateKhoPL');

/** Does it for who may change the warehouse; the others are told. */
export function ifMayUpdate(act: () => void, refusal = NO_RIGHT, title = 'Cảnh báo') {
  if (canUpdateKhoPL()) act();
  else void dialogs.tell(title, refusal, 'warning');
}
