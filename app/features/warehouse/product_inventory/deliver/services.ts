/*
 * Wraps the hand-over requests. Two addresses serve four of them: one lists and updates existing
 * hand-overs, the other reads what a new one can hold and posts it.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh } from '../types';
import type * as T from './types';

const HAND_OVERS = `${PRODUCT_INVENTORY}giao_nhan`;
const CREATE = `${PRODUCT_INVENTORY}giao_nhan_create`;

/**
 * `page` isn't part of the screen's filter; the list saga adds it for each read.
 */
export const getHandOvers = (query: T.DeliverFilter & { page: number }) =>
  request<{ result: T.GiaoNhanItem[]; listChiNhanh: ChiNhanh[]; listBoPhan: T.BoPhanItem[] }>(
    HAND_OVERS,
    'get',
    query,
  );

export const putHandOver = (handOver: T.GiaoNhanUpdate) => request<Reply>(HAND_OVERS, 'put', handOver);
export const getOpenPieces = (query: T.CreateDeliverFilter) =>
  request<T.CreateDeliverData>(CREATE, 'get', query);
export const postHandOver = (handOver: T.DeliverRequest) => request<Reply>(CREATE, 'post', handOver);
