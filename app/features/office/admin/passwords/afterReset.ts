import { Strings } from '@/i18n';

/** Returns the users whose password wasn't reset, who stay selected, and the message to show. */
export function afterReset(selected: string[], reset: string[]) {
  const remaining = selected.filter(maNS => !reset.includes(maNS));
  const { success, successWithError } = Strings.screens.admin;
  const message = remaining.length
    ? successWithError
        .replace('{n1}', String(selected.length - remaining.length))
        .replace('{n2}', String(remaining.length))
    : success;
  return { remaining, message };
}
