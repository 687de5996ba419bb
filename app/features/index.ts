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

/** Starts only what the sign-in form needs, so that it appears quickly. */
export function startSignIn() {
  start([auth]);
  startWatchers();
}

/**
 * Adds all features: their slices to the store, their texts to `Strings`. The navigator picks up their routes
 * by itself.
 */
export async function startFeatures() {
  if (!features.length) startSignIn();
  if (features.length > 1) return;
  const { lazyFeatures } = await import('./lazyFeatures');
  if (features.length === 1) start(lazyFeatures.flatMap(load => load()));
}

/**
 * Loads the features while the user fills in the sign-in form: one by one in idle moments, so that typing stays
 * smooth.
 */
export async function prepareFeatures() {
  if (features.length > 1) return;
  const { lazyFeatures } = await import('./lazyFeatures');
  for (const load of lazyFeatures) {
    await new Promise<void>(whenIdle);
    load();
  }
  await startFeatures();
}
