import type { ComponentType } from 'react';

import type { AppAction, Slice } from '@/store/createReducer';

import type { MenuFunction } from './home/types';
import type { NotificationRules } from './notification/rules';

export type Load = () => Promise<{ default: ComponentType<any> }>;

/** A bottom tab of the main screen. Of several at one position the first that is visible shows. */
export interface Tab {
  name: string;
  position: number;
  visible: () => boolean;
  /** Not drawn: it names the tab for screen readers. */
  label: string;
  icon: { name: string; set?: 'ion' | 'fa'; grow?: number };
  screen: Load;
}

/** What a feature brings to the app. Everything but its key is optional; `index.ts` beside this lists them. */
export interface Feature {
  key: string;
  slices?: Record<string, Slice>;
  /** Screens by route name, loaded when first opened: `() => import('./screens/Profile')`. */
  routes?: { [R in keyof App.Routes]?: Load };
  texts?: Partial<App.Texts>;
  /** The home tiles that lead into the feature, with their pictures; the server grants them by id. */
  functions?: MenuFunction[];
  tabs?: Tab[];
  /** Where notifications about its records lead. */
  notifications?: NotificationRules;
  /** Sent whenever the phone reports a connection. */
  whenOnline?: () => AppAction[];
  /** Sent whenever the home tab gains or loses focus. */
  whenHome?: () => AppAction[];
  /** Whether it holds changes that never reached the back end: signing out would lose them. */
  unsent?: () => Promise<boolean>;
}
