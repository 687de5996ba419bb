import type { HeaderMenuEntry } from '@/components/layers/HeaderMenu';
import { dialogs } from '@/notices/dialogs';
import { hasRight } from '@/utils/PermissionHelpers';

import { NO_RIGHT } from '../permissions';

export const canUpdateKhoPL = hasRight('updateKhoPL');

/** Calls `act` if the user may change the warehouse; otherwise shows a message. */
export function ifMayUpdate(act: () => void, refusal = NO_RIGHT, title = 'Cảnh báo') {
  if (canUpdateKhoPL()) act();
  else void dialogs.tell(title, refusal, 'warning');
}

/** Applies `ifMayUpdate` to all entries of a menu. */
export const ifAllowed = (entries: HeaderMenuEntry[]): HeaderMenuEntry[] =>
  entries.map(({ text, onPress }) => ({ text, onPress: () => ifMayUpdate(onPress) }));
