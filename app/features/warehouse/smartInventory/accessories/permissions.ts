import type { HeaderMenuEntry } from '@/components/layers/HeaderMenu';
import { dialogs } from '@/notices/dialogs';
import { hasRight } from '@/utils/PermissionHelpers';

import { NO_RIGHT } from '../permissions';

export const canUpdateKhoPL = hasRight('updateKhoPL');

/** Does it for who may change the warehouse; the others are told. */
export function ifMayUpdate(act: () => void, refusal = NO_RIGHT, title = 'Cảnh báo') {
  if (canUpdateKhoPL()) act();
  else void dialogs.tell(title, refusal, 'warning');
}

/** The same for the entries of a menu. */
export const ifAllowed = (entries: HeaderMenuEntry[]): HeaderMenuEntry[] =>
  entries.map(({ text, onPress }) => ({ text, onPress: () => ifMayUpdate(onPress) }));
