import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import type { ActionOutcome } from './outcomes';
import { whenSettled } from './watchers';

export const dispatch = (action: AppAction) => AppStore.dispatch(action);

/** Sends an action and waits until its worker has ended. Whoever reports a failure, it isn't the one who asks this. */
export function dispatchForOutcome(action: AppAction): Promise<ActionOutcome> {
  const ended = whenSettled(action);
  dispatch(action);
  return ended;
}

/** The same for who only has to know whether all went well. */
export const dispatchAndWait = async (action: AppAction) => (await dispatchForOutcome(action)) === 'done';
