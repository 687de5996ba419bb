import type { AppAction } from '@/store/createReducer';

import * as T from './types';

export const registerID = (): AppAction => ({ type: T.NOTIFICATION_REGISTER_ID });
export const deRegisterID = (): AppAction => ({ type: T.NOTIFICATION_DEREGISTER_ID });
export const updateBadgeNumber = (badge: number) => ({
  type: T.NOTIFICATION_UPDATE_BADGE,
  payload: { badge },
});
