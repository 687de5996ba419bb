import type { ComponentType } from 'react';

import type { MenuItemProps } from '@/components/rows/MenuItem';
import type { AppImages } from '@/config/AppImages';
import type { AppAction, NamedSlice } from '@/store/createReducer';
import type { RecordId } from '@/utils/recordId';

import type { NotificationRules } from './main/notification/rules';

export interface ScreenCode {
  default: ComponentType<any>;
}

/** Loads a screen's code. Returns it at once if it is part of the app's start, as for the sign-in. */
export type Load = () => ScreenCode | Promise<ScreenCode>;

/** A bottom tab of the main screen. Of several at one position the first that is visible shows. */
export interface Tab {
  name: App.RouteName;
  position: number;
  visible: () => boolean;
  /** Not drawn: it names the tab for screen readers. */
  label: string;
  icon: { name: string; set?: 'ion' | 'fa'; grow?: number };
  screen: Load;
}

/** A row or tile in a menu that several features fill. */
export interface MenuEntry extends Pick<
  MenuItemProps,
  'label' | 'iconName' | 'iconSet' | 'imageAssets' | 'imageLink'
> {
  /** Its place in the whole menu: 1 is the top. */
  place: number;
  screen: App.RouteName;
  params?: object;
  /** Asked again whenever the store changes. */
  visible?: () => boolean;
}

/**
 * What a feature brings to the app. Everything but its key is optional. `app/types.d.ts` tells what its `index.ts`
 * declares beside it.
 */
export interface Feature {
  /** The path of its folder. */
  key: string;
  slices?: NamedSlice[];
  /** Screens by route name, loaded when first opened: `() => import('./screens/Profile')`. */
  routes?: { [R in App.RouteName]?: Load };
  /**
   * Identifies the record that a route shows, if its params are more than an id. By this, `navigate` returns to
   * a record that is open already, and drafts find their record again, whatever the other params are.
   */
  records?: { [R in App.RouteName]?: (params: NonNullable<App.Routes[R]>) => RecordId };
  texts?: Partial<App.Texts>;
  /** The home tiles that lead into the feature; the back end grants them by their route. */
  functions?: { name: string; screen: App.RouteName; image: keyof typeof AppImages }[];
  /** How a home tile opens a route that needs more than the tile's own params, whatever tile names it. */
  openTile?: { [R in App.RouteName]?: () => void };
  /** What it adds to the menus of other features, by the menu's route. */
  menus?: { [Menu in App.RouteName]?: MenuEntry[] };
  tabs?: Tab[];
  /** Where notifications about its records lead. */
  notifications?: NotificationRules;
  /** Sent whenever the phone reports a connection. */
  whenOnline?: () => AppAction[];
  /** Sent whenever the home tab gains or loses focus. */
  whenHome?: () => AppAction[];
  /** Changes that never reached the back end, and would be lost by signing out: where users find them, and whether there are any. */
  unsent?: {
    title: string;
    isThere: () => Promise<boolean>;
    /** Kept under its owner's name: if the sign-in expires, it waits on the phone while a colleague uses the app. */
    hasOwner?: boolean;
  };
}
