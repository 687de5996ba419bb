import { EnvConfig } from '@/config/EnvConfig';
import { senderOf } from '@/notices/senders';
import { Deed, deedOf, isBegun, settle } from '@/services/deed';

import type { AppAction } from './createReducer';
import type { Change } from './watchers';

const owners = new WeakMap<AppAction, object>();
const ownerOf = (action: AppAction) => owners.get(action) ?? action;

/**
 * Says what the action sends, where that can be corrected before it is stored: whatever is sent for the same owner is
 * the same to the back end, until one of these actions has ended well. Who has made the action knows best.
 */
export function ownedBy(owner: object, action: AppAction) {
  if (!owners.has(action)) owners.set(action, owner);
  return action;
}

/** What two forms send are two things, though by the same action; pressed twice, a button sends one. */
export const isOneThing = (action: AppAction, other: AppAction) => owners.get(action) === owners.get(other);

/** How many changes have ended, by the screen that sent them. */
const ended = new WeakMap<object, number>();
export const changesOf = (screen: object) => ended.get(screen) ?? 0;

/** Presses that got no answer, by all they would send. */
const unanswered = new Map<string, { deed: Deed; screen?: object }>();

const pressOf = ({ type, payload }: AppAction) => JSON.stringify([type, payload]);

/**
 * What the user does by this action. A button that is pressed again for want of an answer does the same; once its screen
 * was read again, he has seen what became of it, and presses for something new.
 */
export function beginDeed(action: AppAction, change?: Change): Deed {
  const owner = ownerOf(action);
  const pressedBefore = change && owner === action && unanswered.get(pressOf(action))?.deed;
  const deed = deedOf(owner, () => pressedBefore || new Deed());
  deed.begin(change);
  return deed;
}

/** It got no answer, so nobody knows. */
export const mayBeDone = (action: AppAction) => isBegun(ownerOf(action)) && deedOf(ownerOf(action)).mayBeDone;

/**
 * A press that failed leaves what is shown in doubt: it may be done all the same, or was refused for what others did. What
 * adds something can simply be pressed again where the back end knows that it is the same.
 */
export const leavesDoubt = (action: AppAction, change?: Change) =>
  change === 'steps' ||
  change === 'deletes' ||
  (ownerOf(action) === action && mayBeDone(action) && !(change === 'adds' && EnvConfig.KNOWS_KEYS));

/** Ended well, but what is stored is what was sent before: see `Deed`. */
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

/** Another user's presses are others. */
export const forgetDeeds = () => unanswered.clear();
