import { coerceTo, maybe } from '@/services/response/responseAs';
import { storageItem } from '@/utils/storageItem';

import type { QCLineConfig } from './types';

/** Older versions kept the ids as they came, some of them as texts, and no colour or size where there was none. */
const sample = { donViID: 0, phongBanID: 0, maHang: 0, qcType: 0, cumKCS: maybe(0), size: '', color: '' };

export const lineConfig = storageItem<QCLineConfig | null>('@QCLineConfig', null, {
  parse: text => coerceTo(maybe(sample), JSON.parse(text)),
  stringify: JSON.stringify,
});

/** Clusters of sewing workers, by id. */
export const clusterButtons = storageItem<number[]>('ns_cum_buttons', [], {
  parse: text => (text ? text.split(',').map(Number) : undefined),
  stringify: buttons => buttons.join(','),
});
