import type { Reply } from '@/components/documents/replyNotice';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem, ViTriKhoItem } from '../types';
import type * as T from './types';

const MOVES = `${SMART_INVENTORY}cap-nhat-vi-tri/`;

export const getWarehouses = (query: { id_Kho: number }) =>
  request<{ listKho: KhoItem[]; listViTri: ViTriKhoItem[] }>(`${SMART_INVENTORY}kho`, 'get', query);

export const postCards = (move: T.CardsMove) => request<Reply>(`${MOVES}the-kho-cuon`, 'post', move);

export const postItems = (move: T.ItemsMove) => request<Reply>(`${MOVES}packing-list`, 'post', move);
