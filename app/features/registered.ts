import type { Feature } from './manifest';

/**
 * The features of the running app, for what is built from them: navigator, home grid, notification routes.
 * Filled by `startFeatures` while the app loads; kept apart from it, since the features themselves look here.
 */
export const features: Feature[] = [];
