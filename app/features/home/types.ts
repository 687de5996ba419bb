import type { ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

const PREFIX = 'app/features/home/';

export const WELCOME_CHECK_APP_UPDATE = `${PREFIX}WELCOME_CHECK_APP_UPDATE`;
export const WELCOME_UPLOAD_AVATAR = `${PREFIX}WELCOME_UPLOAD_AVATAR`;
export const WELCOME_GET_EPAY_URL = `${PREFIX}WELCOME_GET_EPAY_URL`;
export const WELCOME_CHECK_SHOW_DRAG_TOOLTIP = `${PREFIX}WELCOME_CHECK_SHOW_DRAG_TOOLTIP`;
export const WELCOME_SET_HIDE_DRAG_TOOLTIP = `${PREFIX}WELCOME_SET_HIDE_DRAG_TOOLTIP`;
export const WELCOME_SORT_FUNCTIONS = `${PREFIX}WELCOME_SORT_FUNCTIONS`;
export const HOME_RESUME_LOGIN = `${PREFIX}HOME_RESUME_LOGIN`;
export const SAVE_IP_WAN = `${PREFIX}SAVE_IP_WAN`;
export const GET_LOCAL_STORAGE = `${PREFIX}GET_LOCAL_STORAGE`;
export const GET_SERVER_DATA = `${PREFIX}GET_SERVER_DATA`;
export const GET_LOCAL_CALENDAR = `${PREFIX}GET_LOCAL_CALENDAR`;

/** A function the server grants to the user, and a tile of the home grid. */
export interface MenuFunction {
  id: number;
  stt?: number;
  name: string;
  screen: string;
  params?: Record<string, unknown>;
  image?: ImageSourcePropType;
  iconComp?: ReactNode;
  customStyle?: StyleProp<ImageStyle>;
  /** Comes with the sign-in; a feature that counts for itself writes it to `functions` of `AuthReducer`. */
  badgeNumber?: number;
  /** Lowest build that may open it. */
  androidVersion?: number;
  iosVersion?: number;
}

export type HomeGroups = MenuFunction[];
