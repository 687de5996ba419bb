import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import type { End } from './ends';
import { whenEnded } from './watchers';

export const dispatch = (action: AppAction) => AppStore.dispatch(action);

/** Sends an action and waits until its worker has ended. Whoever reports a failure, it isn't the one who asks this. */
export function send(action: AppAction): Promise<End> {
  const ended = whenEnded(action);
  dispatch(action);
  return ended;
}

/** The same for who only has to know whether all went well. */
export const perform = async (action: AppAction) => (await send(action)) === 'done';
