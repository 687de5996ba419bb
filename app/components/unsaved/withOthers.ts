import { dialogs } from '@/notices/dialogs';
import { pick } from '@/utils/withChanges';

import { differs, enteredFields } from './differs';

/**
 * A whole record to send: as others have `stored` it by now, with what the user has entered since it was `from`. Where
 * both have changed one of the named texts, he sees theirs and says which one stays.
 */
export async function withOthers<R extends object>(
  stored: R,
  record: R,
  from: R,
  texts: Partial<Record<keyof R, string>>,
): Promise<R> {
  const entered = enteredFields(record, from);
  const changedByBoth = enteredFields(stored, from).filter(
    field => texts[field] && entered.includes(field) && differs(pick(record, [field]), pick(stored, [field])),
  );
  const theirs = changedByBoth.map(field => `${texts[field]}: ${String(stored[field])}`);
  const question = ['Đồng nghiệp vừa sửa, lưu sẽ thay:', ...theirs].join('\n');
  const replaces = !theirs.length || (await dialogs.ask('CẢNH BÁO', question, ['Lưu', 'Giữ bản đó']));
  return {
    ...stored,
    ...pick(record, replaces ? entered : entered.filter(field => !changedByBoth.includes(field))),
  };
}

/** The same of what is chosen among many: what others have added and taken out stays so. */
export function withChosen<T>(
  stored: readonly T[],
  chosen: readonly T[],
  from: readonly T[],
  idOf: (row: T) => unknown,
) {
  const isIn = (rows: readonly T[]) => {
    const ids = new Set(rows.map(idOf));
    return (row: T) => ids.has(idOf(row));
  };
  const [isStored, isChosen, wasChosen] = [stored, chosen, from].map(isIn);
  return [
    ...stored.filter(row => isChosen(row) || !wasChosen(row)),
    ...chosen.filter(row => !wasChosen(row) && !isStored(row)),
  ];
}
