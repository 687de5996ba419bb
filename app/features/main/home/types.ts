import type { ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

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
