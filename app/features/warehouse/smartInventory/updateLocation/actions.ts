import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { CodeReply } from '../lookUp';
import { PREFIX } from '../types';
import { UpdateLocationSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UpdateLocationSagas);

export const { updateLocationReceivedDataSuccess } = UpdateLocationSlice.actions;

/** Hands rolls over from another screen, which then opens `UpdateLocation`. */
export const sendDataToUpdateLocation = action(
  'SEND_DATA_TO_UPDATE_LOCATION',
  (param: T.RollsToPlace, onSuccess: () => void) => ({ param, onSuccess }),
);

/** Adds the roll that a scanned label names. */
export const getPackinglistItemDetailWitdhQRCode = action(
  'GET_PACKINGLIST_ITEM_DETAIL_WITH_QRCODE',
  (param: { qr_Code: string }) => ({ param }),
);

/** The warehouses, and the locations of the given one. */
export const getListInventory = action('GET_LIST_INVENTORY_START', (param: { id_Kho: number }) => ({
  param,
}));

export const getInventoryLocation = action(
  'GET_INVENTORY_LOCATION_WITH_QRCODE',
  (param: { qr_Code: string }, onSuccess: (reply: CodeReply) => void) => ({ param, onSuccess }),
);

export const postTheKhoCuonUpdateLocation = action(
  'POST_THE_KHO_CUON_UPDATE_LOCATION',
  (param: T.CardsMove, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const postPackingListItemDetailUpdateLocation = action(
  'POST_PACKINGLIST_ITEM_DETAIL_UPDATE_LOCATION',
  (param: T.ItemsMove, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
