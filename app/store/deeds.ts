import { Deed, deedOf, isBegun, settle } from '@/services/deed';

import type { AppAction } from './createReducer';

const owners = new WeakMap<AppAction, object>();
const ownerOf = (action: AppAction) => owners.get(action) ?? action;

/**
 * Says what the action sends, where that can be corrected before it is stored: whatever is sent for the same owner is
 * the same to the back end, until one of these actions has ended well.
 */
export function ownedBy(owner: object, action: AppAction) {
  owners.set(action, owner);
  return action;
}

/** For so long the same press is taken for another try. Whoever presses after that means to. */
const isRemembered = (since: number) => Date.now() - since < 15 * 60_000;

/** Presses that got no answer, by all they would send. */
const unanswered = new Map<string, { deed: Deed; since: number }>();

const pressOf = ({ type, payload }: AppAction) => JSON.stringify([type, payload]);

/** A button that is pressed again because no answer came does the same. */
function pressedBefore(action: AppAction): Deed | undefined {
  const { deed, since = 0 } = unanswered.get(pressOf(action)) ?? {};
  return isRemembered(since) ? deed : undefined;
}

/** What the user does by this action. */
export function beginDeed(action: AppAction, sends: boolean): Deed {
  const owner = ownerOf(action);
  const isPress = sends && owner === action && unanswered.size > 0;
  const deed = deedOf(owner, () => (isPress && pressedBefore(action)) || new Deed());
  deed.begin();
  return deed;
}

/** It got no answer, so nobody knows. Sent once more, the very same action tells. */
export const mayBeDone = (action: AppAction) => isBegun(ownerOf(action));

export function endDeed(action: AppAction, sends: boolean, well: boolean) {
  const owner = ownerOf(action);
  const deed = deedOf(owner);
  const isOpen = !well && deed.mayBeDone;
  if (!isOpen) settle(owner);
  if (!sends) return;
  for (const [press, { deed: other, since }] of unanswered) {
    if (well && other !== deed) other.forgetSettings();
    if (other === deed || !isRemembered(since)) unanswered.delete(press);
  }
  if (isOpen && owner === action) unanswered.set(pressOf(action), { deed, since: Date.now() });
}

/** Another user's presses are others. */
export const forgetDeeds = () => unanswered.clear();
