import { Strings } from '@/i18n';
import { whenIdle } from '@/platform/idle';
import { startStore, startWatchers } from '@/store/AppStore';

import { auth } from './account/auth';
import type { Feature } from './manifest';
import { features } from './registered';

function start(added: Feature[]) {
  features.push(...added);
  for (const { texts } of added) Object.assign(Strings.screens, texts);
  startStore(added.flatMap(({ slices = [] }) => slices));
}

/** All the sign-in form needs, so that it stands soon. */
export function startSignIn() {
  start([auth]);
  startWatchers();
}

/** Builds store and string table from the features; the navigator takes up their routes by itself. */
export async function startFeatures() {
  if (!features.length) startSignIn();
  if (features.length > 1) return;
  const { lazyFeatures } = await import('./lazyFeatures');
  if (features.length === 1) start(lazyFeatures.flatMap(load => load()));
}

/** The same while somebody fills in the sign-in form, a piece at a time: typing must not falter. */
export async function prepareFeatures() {
  if (features.length > 1) return;
  const { lazyFeatures } = await import('./lazyFeatures');
  for (const load of lazyFeatures) {
    await new Promise<void>(whenIdle);
    load();
  }
  await startFeatures();
}
