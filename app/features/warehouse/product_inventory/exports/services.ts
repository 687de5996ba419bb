/*
 * Wraps the packing-list and export requests. Existing lists are read and updated under
 * `list_xuat`, while the stock for a new export is read from, and the export posted to, one
 * address of its own.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh } from '../types';
import type * as T from './types';

/**
 * Shared by the read and the update of one list, which differ by method.
 */
const LIST = `${PRODUCT_INVENTORY}list_xuat/{id}`;
const CREATE = `${PRODUCT_INVENTORY}export_create`;

export const getPackingLists = (query: T.PackingListFilter & { page: number }) =>
  request<{ result: T.ListXuatItem[]; listChiNhanh: ChiNhanh[] }>(
    `${PRODUCT_INVENTORY}list_xuat`,
    'get',
    query,
  );

export const getPackingList = (query: T.PackingListId) =>
  request<{ listMauCo: T.ListXuatMauCoItem[]; listCarton: T.ListXuatCartonItem[] }>(
    fillUrl(LIST, { id: query.id }),
    'get',
    query,
  );

/**
 * The id fills the path, and the same small object is sent as the body.
 */
export const putPackingList = (list: T.PackingListId) =>
  request<Reply>(fillUrl(LIST, { id: list.id }), 'put', list);

export const getStockToExport = (query: T.ExportFilter) => request<T.ExportData>(CREATE, 'get', query);
export const postExport = (exported: T.ExportRequest) => request<Reply>(CREATE, 'post', exported);
