/*
 * Wraps the requests of the diagram: the overall read, the read of one location, and the move of
 * goods away from it.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh, ViTri } from '../types';
import type * as T from './types';

/**
 * A move goes to the address of the location the goods leave; the one they go to is named in the
 * body.
 */
const LOCATION = `${PRODUCT_INVENTORY}diagram/{id}`;

export const getDiagram = (query: T.DiagramFilter) =>
  request<{ listChiNhanh: ChiNhanh[]; result: T.TrucQuanItem[]; listViTri: ViTri[] }>(
    `${PRODUCT_INVENTORY}diagram`,
    'get',
    query,
  );

/**
 * The id fills the path and is also sent in the query, as `query` is passed on whole.
 */
export const getLocation = (query: T.LocationId) =>
  request<{
    result: T.TrucQuanItem;
    listViTri: ViTri[];
    listTrucQuan_MauCo: T.TrucQuanMauCoItem[];
    listTrucQuan_Carton: T.TrucQuanCartonItem[];
  }>(fillUrl(LOCATION, { id: query.id_ViTriKho }), 'get', query);

export const putLocation = (move: T.LocationMoveRequest) =>
  request<Reply>(fillUrl(LOCATION, { id: move.id_ViTriKho }), 'put', move);
