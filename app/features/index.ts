import { extraFeatures } from '@extra-features';

import { Strings } from '@/i18n';
import { startStore, startWatchers } from '@/store/AppStore';

import { auth } from './auth';
import { home } from './home';
import type { Feature } from './manifest';
import { notification } from './notification';
import { planned } from './planned';

/** Every feature of the app. A new one is a folder and a line here. */
export const features: Feature[] = [auth, home, notification, planned, ...extraFeatures];

/** Builds store, workers and string table from the features; the navigator reads their routes by itself. */
export function startFeatures() {
  for (const { texts } of features) Object.assign(Strings.screens, texts);
  startStore(Object.assign({}, ...features.map(({ slices }) => slices)));
  startWatchers(features.map(({ watchers = [] }) => watchers));
}
