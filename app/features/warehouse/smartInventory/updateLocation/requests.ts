import type { Answer } from '@/components/documents/replyNotice';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { SMART_INVENTORY } from '../endpoints';
import { scanQRCode } from '../lookUp';
import { bin, PREFIX, warehouse } from '../types';
import { UpdateLocationSlice } from './slice';
import type * as T from './types';

const MOVES = `${SMART_INVENTORY}cap-nhat-vi-tri/`;

const { reads, adds } = requestsOf(PREFIX, UpdateLocationSlice);

/** The warehouses, and the locations of the given one. */
export const getListInventory = reads('GET_LIST_INVENTORY_START', (kho: { id_Kho: number }) =>
  told({ listKho: [warehouse], listViTri: [bin] }, request(`${SMART_INVENTORY}kho`, 'get', kho)),
);

export const getInventoryLocation = reads('GET_INVENTORY_LOCATION_WITH_QRCODE', scanQRCode);

export const postTheKhoCuonUpdateLocation = adds('POST_THE_KHO_CUON_UPDATE_LOCATION', (move: T.CardsMove) =>
  request<Answer>(`${MOVES}the-kho-cuon`, 'post', move),
);

export const postPackingListItemDetailUpdateLocation = adds(
  'POST_PACKINGLIST_ITEM_DETAIL_UPDATE_LOCATION',
  (move: T.ItemsMove) => request<Answer>(`${MOVES}packing-list`, 'post', move),
);
