/*
 * Sends the scanned text to the back end as the query of a GET request.
 */
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ScannedLocation } from './actions';

export const scanLocation = (query: { qrcode: string }) =>
  request<{ result: ScannedLocation }>(`${PRODUCT_INVENTORY}scan_location`, 'get', query);
