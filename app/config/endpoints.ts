import { EnvConfig } from './EnvConfig';

/**
 * The addresses of the back end's operations by their keys, as the installation has them. Services take them from here,
 * fill their placeholders by `fillUrl` and add at most a path, an id or a query. The company's table lacks some of them:
 * those stand under ENDPOINTS_TO_AGREE, and may be missing.
 */
export const Endpoints: Readonly<Record<keyof Table, string>> = {
  ...EnvConfig.ENDPOINTS,
  ...EnvConfig.ENDPOINTS_TO_AGREE,
};

type Table = typeof EnvConfig.ENDPOINTS & typeof EnvConfig.ENDPOINTS_TO_AGREE;
