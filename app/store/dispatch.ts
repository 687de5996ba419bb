import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import { whenEnded } from './watchers';

export const dispatch = (action: AppAction) => AppStore.dispatch(action);

/** Sends an action and waits until its worker has ended: true where all went well, whoever reports a failure. */
export function perform(action: AppAction): Promise<boolean> {
  const ended = whenEnded(action);
  dispatch(action);
  return ended;
}
