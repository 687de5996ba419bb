import type { AppAction } from '@/store/createReducer';

import type { UserRecord } from '../auth/types';
import { HomeSlice } from './slice';
import * as T from './types';

export const { requestingHomeStart, requestingHomeStop, updateHomeState, showHomeError, dismissHomeMessage } =
  HomeSlice.actions;

type Answer<V> = ((value: V) => void) | null;

export const checkAppUpdate = (onSuccess: Answer<boolean> = null, onError: (() => void) | null = null) => ({
  type: T.WELCOME_CHECK_APP_UPDATE,
  payload: { onSuccess, onError },
});

export const uploadAvatar = (image: { path: string }, onSuccess: Answer<UserRecord> = null) => ({
  type: T.WELCOME_UPLOAD_AVATAR,
  payload: { image, onSuccess },
});

export const getEPAYUrl = (onSuccess: Answer<string>) => ({
  type: T.WELCOME_GET_EPAY_URL,
  payload: { onSuccess },
});
export const getShowDragToolTip = (onSuccess: Answer<boolean>) => ({
  type: T.WELCOME_CHECK_SHOW_DRAG_TOOLTIP,
  payload: { onSuccess },
});
export const hideDragToolTip = (): AppAction => ({ type: T.WELCOME_SET_HIDE_DRAG_TOOLTIP });

export const updateFunctionsSort = (list: T.MenuFunction[]) => ({
  type: T.WELCOME_SORT_FUNCTIONS,
  payload: { list },
});
export const resumeLogin = (): AppAction => ({ type: T.HOME_RESUME_LOGIN });

export const saveIP_Wan = (data: string, onSuccess: (() => void) | null = null) => ({
  type: T.SAVE_IP_WAN,
  payload: { data, onSuccess },
});
export const loadLocalStorage = (): AppAction => ({ type: T.GET_LOCAL_STORAGE });
/** Fetches what the calendar keeps for times without network. */
export const getDataFromServer = (): AppAction => ({ type: T.GET_SERVER_DATA });
/** Copies the user's entries into the phone's own calendar. */
export const getLocalCalendar = (): AppAction => ({ type: T.GET_LOCAL_CALENDAR });
