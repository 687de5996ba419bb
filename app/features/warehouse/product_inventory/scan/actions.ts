import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProductScanSagas);

/** A location that a plate names; 0 stands for none. */
export interface ScannedLocation {
  id_ViTriKho: number;
}

export const getLocationProductWithScanQRCode = action(
  'GET_LOCATION_PRODUCT_WITH_SCAN_QRCODE',
  (param: { qrcode: string }, onSuccess: (location: ScannedLocation) => void) => ({ param, onSuccess }),
);
