import settings from '@installation';

/** The demo installation lies on the stand-in back end; in the browser that is the server the page came from. */
const server = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || '';

/** The installation's settings, fixed when the app is built (see `settings/`). Secrets live nowhere else. */
export const EnvConfig: typeof settings = JSON.parse(JSON.stringify(settings).replaceAll('{server}', server));
