import { actionsOf } from '@/store/actions';

import type { UserRecord } from '../../account/auth/types';
import { HomeSlice } from './slice';
import * as T from './types';

const action = actionsOf('app/features/home/', async () => (await import('./sagas')).HomeSagas);

export const { requestingHomeStart, requestingHomeStop, updateHomeState, showHomeError, dismissHomeMessage } =
  HomeSlice.actions;

type Answer<V> = ((value: V) => void) | null;

export const checkAppUpdate = action(
  'WELCOME_CHECK_APP_UPDATE',
  (onSuccess: Answer<boolean> = null, onError: (() => void) | null = null) => ({ onSuccess, onError }),
);

export const uploadAvatar = action(
  'WELCOME_UPLOAD_AVATAR',
  (image: { path: string }, onSuccess: Answer<UserRecord> = null) => ({ image, onSuccess }),
);

export const getShowDragToolTip = action('WELCOME_CHECK_SHOW_DRAG_TOOLTIP', (onSuccess: Answer<boolean>) => ({
  onSuccess,
}));
export const hideDragToolTip = action('WELCOME_SET_HIDE_DRAG_TOOLTIP');

export const updateFunctionsSort = action('WELCOME_SORT_FUNCTIONS', (list: T.MenuFunction[]) => ({ list }));
export const resumeLogin = action('HOME_RESUME_LOGIN');

export const loadLocalStorage = action('GET_LOCAL_STORAGE');
/** Fetches what the calendar keeps for times without network. */
export const getDataFromServer = action('GET_SERVER_DATA');
/** Copies the user's entries into the phone's own calendar. */
export const getLocalCalendar = action('GET_LOCAL_CALENDAR');
