import type { Feature } from '../manifest';

/**
 * Areas the company has but the app doesn't yet: their tiles, tabs and notifications are there and say so when
 * opened. Whoever builds one moves its file into the manifest of the new feature.
 */
export const planned: Feature[] = [];
