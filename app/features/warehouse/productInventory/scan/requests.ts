import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';

/** Finds the location that a plate belongs to; its ID is 0 if there is none. */
export const getLocationProductWithScanQRCode = requestsOf(PREFIX).reads(
  'GET_LOCATION_PRODUCT_WITH_SCAN_QRCODE',
  (plate: { qrcode: string }) =>
    responseAs(
      { result: maybe({ id_ViTriKho: 0 }) },
      request(`${Endpoints.PRODUCT_INVENTORY}scan_location`, 'get', plate),
    ),
);
