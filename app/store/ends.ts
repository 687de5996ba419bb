import { dialogs } from '@/notices/dialogs';
import { senderOf } from '@/notices/senders';

import type { AppAction } from './createReducer';
import type { Change } from './watchers';

/** How an action has ended. `unclear`: a change got no answer, so it may be stored all the same. */
export type End = 'done' | 'failed' | 'unclear';

interface Owner {
  thing: object;
  mayBeStored: boolean;
}
const owners = new WeakMap<AppAction, Owner>();

/**
 * Names what an action is sent by, such as a form: another form's is another thing, though both do the same. `mayBeStored`
 * says that it has been tried before, and got no answer.
 */
export function ownedBy(thing: object, action: AppAction, mayBeStored: boolean) {
  owners.set(action, { thing, mayBeStored });
  return action;
}

/** Whether it is a second press of the same button, or another form's. */
export const isOneThing = (action: AppAction, other: AppAction) =>
  owners.get(action)?.thing === owners.get(other)?.thing;

/** Presses of plain buttons that got no answer, by the type and payload of their actions. */
const unanswered = new Set<string>();
const pressOf = ({ type, payload }: AppAction) => JSON.stringify([type, payload]);
/** After signing out: the next user's presses have nothing to do with these. */
export const forgetPresses = () => unanswered.clear();

/** It was sent before, and got no answer. */
export const mayBeStored = (action: AppAction) =>
  owners.get(action)?.mayBeStored ?? unanswered.has(pressOf(action));

export const UNCLEAR = 'Lần gửi trước không có trả lời, nên có thể đã được lưu.';
const QUESTION = 'Gửi những gì đang nhập thành mục mới?';
/** Only the user can tell whether what he adds would be there twice. */
export const askToAddAgain = () => dialogs.ask('', `${UNCLEAR} ${QUESTION}`, ['Gửi', 'Xem lại']);

/** How many changes have ended in all, and by the screen that sent them. */
let allEnded = 0;
const ended = new WeakMap<object, number>();
export const changeCount = () => allEnded;
export const changesOf = (screen: object) => ended.get(screen) ?? 0;

export function noteEnd(action: AppAction, change: Change | undefined, end: End) {
  if (!change) return;
  allEnded++;
  const screen = senderOf(action);
  if (screen) ended.set(screen, changesOf(screen) + 1);
  if (end === 'done') unanswered.delete(pressOf(action));
  else if (end === 'unclear' && !owners.has(action)) unanswered.add(pressOf(action));
}
