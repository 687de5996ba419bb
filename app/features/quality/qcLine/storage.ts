import { stored } from '@/utils/stored';

import type { QCLineConfig } from './types';

export const lineConfig = stored<QCLineConfig | null>('@QCLineConfig', null);

/** Clusters of sewing workers, by id. */
export const clusterButtons = stored<number[]>('ns_cum_buttons', [], {
  parse: text => (text ? text.split(',').map(Number) : undefined),
  stringify: buttons => buttons.join(','),
});
