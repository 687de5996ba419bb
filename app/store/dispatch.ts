import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import type { ActionOutcome } from './outcomes';
import { whenSettled } from './watchers';

export const dispatch = (action: AppAction) => AppStore.dispatch(action);

/**
 * Dispatches an action and resolves when its worker has ended. The worker reports failures; the caller doesn't
 * have to.
 */
export function dispatchForOutcome(action: AppAction): Promise<ActionOutcome> {
  const ended = whenSettled(action);
  dispatch(action);
  return ended;
}

/** Dispatches an action and resolves to whether its worker succeeded. */
export const dispatchAndWait = async (action: AppAction) => (await dispatchForOutcome(action)) === 'done';
