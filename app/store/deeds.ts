import { EnvConfig } from '@/config/EnvConfig';
import { senderOf } from '@/notices/senders';
import { Deed, deedOf, isBegun, settle } from '@/services/deed';

import type { AppAction } from './createReducer';
import type { Change } from './watchers';

const owners = new WeakMap<AppAction, object>();
const ownerOf = (action: AppAction) => owners.get(action) ?? action;

/**
 * Names the owner of what an action sends, such as a form. All actions of one owner are tries of the same deed, also
 * with corrected content, until one of them succeeds. An action that has an owner already keeps it.
 */
export function ownedBy(owner: object, action: AppAction) {
  if (!owners.has(action)) owners.set(action, owner);
  return action;
}

/** Two actions of one kind are the same thing if a button was pressed twice, but not if two forms have sent them. */
export const isOneThing = (action: AppAction, other: AppAction) => owners.get(action) === owners.get(other);

/** How many changes have ended, by the screen that sent them. */
const ended = new WeakMap<object, number>();
export const changesOf = (screen: object) => ended.get(screen) ?? 0;

/** Presses of buttons whose answers were lost, by the type and payload of their actions. */
const unanswered = new Map<string, { deed: Deed; screen?: object }>();

const pressOf = ({ type, payload }: AppAction) => JSON.stringify([type, payload]);

/**
 * The deed that an action belongs to. A button that is pressed again after a lost answer goes on with the deed of the
 * first press. Once its screen has been read again, the user has seen the result, and another press is a new deed.
 */
export function beginDeed(action: AppAction, change?: Change): Deed {
  const owner = ownerOf(action);
  const pressedBefore = change && owner === action && unanswered.get(pressOf(action))?.deed;
  const deed = deedOf(owner, () => pressedBefore || new Deed());
  deed.begin(change);
  return deed;
}

/** The answer to the action was lost: the back end may have stored the change. */
export const mayBeDone = (action: AppAction) => isBegun(ownerOf(action)) && deedOf(ownerOf(action)).mayBeDone;

/**
 * A press that failed leaves what is shown in doubt: it may be done all the same, or was refused for what others did.
 * What adds something can simply be pressed again where the back end knows that it is the same.
 */
export const leavesDoubt = (action: AppAction, change?: Change) =>
  change === 'steps' ||
  change === 'deletes' ||
  (ownerOf(action) === action && mayBeDone(action) && !(change === 'adds' && EnvConfig.KNOWS_KEYS));

/** Actions that succeeded by keeping the version that an earlier try had stored: see `Deed`. */
const former = new WeakSet<AppAction>();
export const hasKeptFormer = (action: AppAction) => former.has(action);

export function endDeed(action: AppAction, change: Change | undefined, well: boolean) {
  const owner = ownerOf(action);
  const deed = deedOf(owner);
  const isOpen = !well && deed.mayBeDone;
  if (deed.keptFormer) former.add(action);
  if (!isOpen) settle(owner);
  if (!change) return;
  const screen = senderOf(action);
  if (screen) ended.set(screen, changesOf(screen) + 1);
  if (owner !== action) return;
  if (isOpen) unanswered.set(pressOf(action), { deed, screen });
  else unanswered.delete(pressOf(action));
}

/** Whoever has read a screen anew knows what became of his presses there. */
export function forgetPressesOf(screen: object) {
  for (const [press, entry] of unanswered) if (entry.screen === screen) unanswered.delete(press);
}

/** After signing out: the next user's presses have nothing to do with these. */
export const forgetDeeds = () => unanswered.clear();
