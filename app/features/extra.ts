import type { Feature } from './manifest';

/** None in the app itself; builds for tools put theirs in this module's place (see `metro.config.js`). */
export const extraFeatures: Feature[] = [];
