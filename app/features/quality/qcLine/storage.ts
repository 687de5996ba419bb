import { likeSample, maybe } from '@/store/told';
import { stored } from '@/utils/stored';

import type { QCLineConfig } from './types';

/** Older versions kept the ids as they came, some of them as texts, and no colour or size where there was none. */
const sample = { donViID: 0, phongBanID: 0, maHang: 0, qcType: 0, cumKCS: maybe(0), size: '', color: '' };

export const lineConfig = stored<QCLineConfig | null>('@QCLineConfig', null, {
  parse: text => likeSample(maybe(sample), JSON.parse(text)),
  stringify: JSON.stringify,
});

/** Clusters of sewing workers, by id. */
export const clusterButtons = stored<number[]>('ns_cum_buttons', [], {
  parse: text => (text ? text.split(',').map(Number) : undefined),
  stringify: buttons => buttons.join(','),
});
