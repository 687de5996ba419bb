import { EnvConfig } from './EnvConfig';

/** The back ends' bases. Each feature's `requests.ts` has its addresses on them. */
export const main = (path: string) => EnvConfig.API_ENDPOINT + path;
export const production = (path: string) => EnvConfig.API_CBC + path;
export const digitalOffice = (path: string) => EnvConfig.VPS_DOMAIN + path;
