import { useSelector } from 'react-redux';

import { AppStore } from './AppStore';
import type { AppAction } from './createReducer';
import { whenEnded } from './watchers';

export const useAppSelector = useSelector.withTypes<App.State>();

const nobody: NonNullable<App.State['AuthReducer']['user']> = {};

/** Who is signed in; an empty record while a screen still shows after signing out. */
export const useUser = () => useAppSelector(state => state.AuthReducer.user) ?? nobody;

export const dispatch = (action: AppAction) => AppStore.dispatch(action);

/** Sends an action and waits until its worker has ended: true where all went well, whoever reports a failure. */
export function perform(action: AppAction): Promise<boolean> {
  const ended = whenEnded(action);
  dispatch(action);
  return ended;
}
