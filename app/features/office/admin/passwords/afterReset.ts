import { Strings } from '@/i18n';

/** What is left of the selection once the back end has said whose password it reset, and what to tell. */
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
