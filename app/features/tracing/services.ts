import { request } from '@/services/request';

import { SHU_QRCODE } from './endpoints';
import type { SHULabel } from './types';

/** Letters, digits and "-._~" stay as they are. */
export const strictlyEncoded = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, mark => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

/** The back end wants the code encoded once more than any query is. */
export const getLabel = (qrcode: string) =>
  request<SHULabel>(SHU_QRCODE, 'get', { qrcode: strictlyEncoded(qrcode) });
