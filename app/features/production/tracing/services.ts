import { request } from '@/services/request';
import { strictlyEncoded } from '@/services/strictlyEncoded';

import { SHU_QRCODE } from './endpoints';
import type { SHULabel } from './types';

/** The back end wants the code encoded once more than any query is. */
export const getLabel = (qrcode: string) =>
  request<SHULabel>(SHU_QRCODE, 'get', { qrcode: strictlyEncoded(qrcode) });
