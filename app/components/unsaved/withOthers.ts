import { pick } from '@/utils/merge';

import { differs, enteredFields } from './differs';
import { mayReplace } from './mayReplace';

/**
 * A whole record to send: the newest, with what the user has entered. Where others have changed one of the named texts too,
 * he sees theirs and says which one stays.
 */
export async function withOthers<R extends object>(
  own: R,
  begun: R,
  newest: R,
  texts: Partial<Record<keyof R, string>>,
): Promise<R> {
  const entered = enteredFields(own, begun);
  const changedByBoth = enteredFields(newest, begun).filter(
    field => texts[field] && entered.includes(field) && differs(pick(own, [field]), pick(newest, [field])),
  );
  const theirs = changedByBoth.map(field => `${texts[field]}: ${String(newest[field])}`);
  const replaces = await mayReplace(theirs, 'Giữ bản đó');
  return {
    ...newest,
    ...pick(own, replaces ? entered : entered.filter(field => !changedByBoth.includes(field))),
  };
}
