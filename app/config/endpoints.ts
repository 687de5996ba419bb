import { EnvConfig } from './EnvConfig';

/** The back ends' bases. Each feature's `services.ts` lists its endpoints on them, by their keys. */
export const main = (path: string) => EnvConfig.API_ENDPOINT + path;
export const production = (path: string) => EnvConfig.API_CBC + path;
export const digitalOffice = (path: string) => EnvConfig.VPS_DOMAIN + path;
