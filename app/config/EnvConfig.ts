import settings from '@installation';

/** Where the demo's stand-in back end runs: as the build was told, or in the browser where the page came from. */
const server = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || '';

/** The installation's settings, fixed when the app is built (see `settings/`). Secrets live nowhere else. */
export const EnvConfig: typeof settings = JSON.parse(JSON.stringify(settings).replaceAll('{server}', server));
