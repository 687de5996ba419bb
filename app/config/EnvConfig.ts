import settings from '@installation';

/** Address of the demo's mock back end: as set for the build, or in the browser the page's own origin. */
const server = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || '';

/** The installation's settings, fixed when the app is built (see `settings/`). Secrets live nowhere else. */
export const EnvConfig: typeof settings = JSON.parse(JSON.stringify(settings).replaceAll('{server}', server));
