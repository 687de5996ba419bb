import type { ComponentType } from 'react';

import type { MenuFunction } from './home/types';
import type { AppAction, Slice } from '@/store/createReducer';
import type { WatcherList } from '@/store/watchers';

type Load = () => Promise<{ default: ComponentType<any> }>;

/** What a feature brings to the app. Everything but its key is optional; `index.ts` beside this lists them. */
export interface Feature {
  key: string;
  slices?: Record<string, Slice>;
  watchers?: WatcherList;
  /** Screens by route name, loaded when first opened: `() => import('./screens/Profile')`. */
  routes?: { [R in keyof App.Routes]?: Load };
  texts?: Partial<App.Texts>;
  /** The home tiles that lead into the feature, with their pictures; the server grants them by id. */
  functions?: MenuFunction[];
  /** Sent whenever the phone reports a connection. */
  whenOnline?: () => AppAction[];
}
