/*
 * Wraps the back end's calls for inspection reports and packing list rolls as plain functions. Two
 * address templates serve them all; the HTTP method tells reading from writing at the same
 * address. The response types are stated as type arguments, with no sample shape passed to convert
 * the data.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem, PackingListItem, TheKhoCuonItem } from '../types';
import type * as T from './types';

/**
 * Used bare for the list, and with `/{id}` added for a single report.
 */
const REPORTS = `${SMART_INVENTORY}giam-dinh-npl`;
/**
 * `{id}` is filled in by each caller; removing a label appends `/qr-code` to it.
 */
const ITEM = `${SMART_INVENTORY}packing-list-item/{id}`;

export const getList = (query: T.GiamDinhFilter & { page: number }) =>
  request<{ result: T.GiamDinhNPLItem[]; listKho: KhoItem[] }>(REPORTS, 'get', query);

export const getDetail = (query: T.GiamDinhNPLId) =>
  request<{ result: T.GiamDinhNPLItem; listItemDetail: PackingListItem[] }>(
    fillUrl(`${REPORTS}/{id}`, { id: query.id_GiamDinhNPL }),
    'get',
    query,
  );

export const postDetail = (update: T.GiamDinhUpdate) =>
  request<Reply>(fillUrl(`${REPORTS}/{id}`, { id: update.id_GiamDinhNPL }), 'post', update);

export const getItem = (query: T.ItemDetailId) =>
  request<{ result: PackingListItem; listTheKhoCuon: TheKhoCuonItem[] }>(
    fillUrl(ITEM, { id: query.id_ItemDetail }),
    'get',
    query,
  );

export const putQRCode = (binding: T.QRCodeBinding) =>
  request<Reply>(fillUrl(ITEM, { id: binding.id_ItemDetail }), 'put', binding);

export const deleteQRCode = (item: T.ItemDetailId) =>
  request<Reply>(fillUrl(`${ITEM}/qr-code`, { id: item.id_ItemDetail }), 'delete', item);
