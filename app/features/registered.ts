import { useAppSelector } from '@/store/hooks';

import type { Feature } from './manifest';

/**
 * The features of the running app, for what is built from them: navigator, home grid, notification routes. The
 * sign-in is there from the start, `startFeatures` adds the others; kept apart from it, since the features
 * themselves look here.
 */
export const features: Feature[] = [];

/** Re-renders the component when features are added. */
export function useFeatures() {
  useAppSelector(() => features.length);
  return features;
}
