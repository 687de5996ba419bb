import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UpdateLocationSagas);

/** Finds the rolls with a scanned label, and adds them to the list. */
export const getPackinglistItemDetailWitdhQRCode = action(
  'GET_PACKINGLIST_ITEM_DETAIL_WITH_QRCODE',
  (label: { qr_Code: string }) => ({ label }),
);
