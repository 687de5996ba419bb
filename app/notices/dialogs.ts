import { type Alert, AppGlobals } from './AppGlobals';
import { noticeName } from './senders';

let queue: Promise<unknown> = Promise.resolve();
let generation = 0;
let unanswered = 0;

/** Opens a dialog once the earlier ones have closed. Resolves to false if it is dropped or replaced. */
function open(alert: Alert, withCancel: boolean): Promise<boolean> {
  const asked = generation;
  const nameNow = noticeName();
  const answer = queue.then(
    () =>
      new Promise<boolean>(resolve => {
        const no = () => resolve(false);
        if (asked !== generation || !AppGlobals.AlertModal) return no();
        AppGlobals.AlertModal.show({
          ...alert,
          about: nameNow(),
          onOk: () => resolve(true),
          onCancel: withCancel ? no : undefined,
          onReplaced: no,
        });
      }),
  );
  queue = answer;
  unanswered++;
  void answer.finally(() => unanswered--);
  return answer;
}

/** Questions that are open or waiting: a second tap on the same button doesn't ask again. */
const pending = new Set<string>();
/** Messages that are open or waiting: if ten photos fail for the same reason, the user reads it once. */
const unread = new Map<string, Promise<boolean>>();

export const dialogs = {
  /** One is open, or waits for another one to close. */
  areOpen: () => unanswered > 0,

  /** Says something and waits until it was read. */
  tell(title: string | number, message: string, icon: Alert['icon'] = 'info'): Promise<boolean> {
    const notice = JSON.stringify([title, message, noticeName()()]);
    const told = unread.get(notice) ?? open({ icon, title, message }, false);
    unread.set(notice, told);
    void told.finally(() => unread.delete(notice));
    return told;
  },

  /** Asks a question; the labels are those of yes and no. */
  ask: (
    title: string,
    message: string,
    [okLabel, cancelLabel]: [yes?: string, no?: string] = [],
    icon: Alert['icon'] = 'warning',
  ): Promise<boolean> => {
    const question = `${title}\n${message}`;
    if (pending.has(question)) return Promise.resolve(false);
    pending.add(question);
    return open({ icon, title, message, okLabel, cancelLabel }, true).finally(() => pending.delete(question));
  },

  /** Closes the one that is open and forgets those that wait, e.g. when the user has signed out. */
  drop() {
    generation++;
    AppGlobals.AlertModal?.drop();
  },
};
