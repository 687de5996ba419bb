/*
 * Holds the requests for placing rolls: reading warehouses and locations, looking up scanned
 * codes, and moving rolls. Stock cards and delivered rolls are moved through separate endpoints,
 * so a mixed list needs two actions.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { lookUpAt } from '../lookUp';
import { bin, PREFIX, warehouse } from '../types';
import { UpdateLocationSlice } from './slice';
import type * as T from './types';

const { reads, updates } = requestsOf(PREFIX, UpdateLocationSlice);

/** The warehouses, and the locations of the given one. */
export const getListInventory = reads('GET_LIST_INVENTORY_START', (kho: { id_Kho: number }) =>
  responseAs(
    { listKho: [warehouse], listViTri: [bin] },
    request(Endpoints.SMART_INVENTORY_LIST_KHO, 'get', kho),
  ),
);

/**
 * Not wrapped in `reads`, unlike the location lookup below: the saga calls it directly and merges
 * the reply into the list itself.
 */
export const scanRoll = lookUpAt(Endpoints.SMART_INVENTORY_SCAN_ITEM);

export const getInventoryLocation = reads(
  'GET_INVENTORY_LOCATION_WITH_QRCODE',
  lookUpAt(Endpoints.SMART_INVENTORY_SCAN_VI_TRI),
);

export const postTheKhoCuonUpdateLocation = updates(
  'POST_THE_KHO_CUON_UPDATE_LOCATION',
  (move: T.CardsMove) => request(Endpoints.SMART_INVENTORY_MOVE_THE_KHO_CUON, 'post', move),
);

/**
 * Takes delivered rolls, which are known by `id_ItemDetail` and not by a stock card's ID.
 */
export const postPackingListItemDetailUpdateLocation = updates(
  'POST_PACKINGLIST_ITEM_DETAIL_UPDATE_LOCATION',
  (move: T.ItemsMove) => request(Endpoints.SMART_INVENTORY_MOVE_ITEM, 'post', move),
);
