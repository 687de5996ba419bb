import { Deed } from '@/services/deed';

import type { AppAction } from './createReducer';

/** Deeds that may not be done yet, by what stands for them: the message, say, or the action that sent it first. */
const deeds = new WeakMap<object, Deed>();
const owners = new WeakMap<AppAction, object>();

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

function pressedBefore(action: AppAction): Deed | undefined {
  if (!unanswered.size) return undefined;
  const { deed, since = 0 } = unanswered.get(pressOf(action)) ?? {};
  return isRemembered(since) ? deed : undefined;
}

/**
 * What the user does by this action. Sent again it is the same, as is a button that is pressed again because no answer
 * came.
 */
export function beginDeed(action: AppAction, sends: boolean): Deed {
  const owner = owners.get(action) ?? action;
  const deed =
    deeds.get(owner) ?? (sends && owner === action ? pressedBefore(action) : undefined) ?? new Deed();
  deeds.set(owner, deed);
  deed.begin();
  return deed;
}

export function endDeed(action: AppAction, sends: boolean, well: boolean) {
  const owner = owners.get(action) ?? action;
  const deed = deeds.get(owner);
  if (well) deeds.delete(owner);
  if (!sends || !deed) return;
  for (const [press, { deed: other, since }] of unanswered) {
    if (well && other !== deed) other.forgetSettings();
    if (other === deed || !isRemembered(since)) unanswered.delete(press);
  }
  if (!well && deed.isBegun) unanswered.set(pressOf(action), { deed, since: Date.now() });
}

/** Another user's presses are others. */
export const forgetDeeds = () => unanswered.clear();
