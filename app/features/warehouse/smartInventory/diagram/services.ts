import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem, TheKhoCuonItem } from '../types';
import type * as T from './types';

const CARD = `${SMART_INVENTORY}the-kho-cuon/{id}`;

export const getDiagram = (query: T.DiagramFilter) =>
  request<{ result: T.TrucQuanItem[]; listKho: KhoItem[] }>(`${SMART_INVENTORY}truc-quan`, 'get', query);

export const getLocation = (query: T.ViTriKhoId) =>
  request<{ result: T.TrucQuanItem; listTheKhoCuon: TheKhoCuonItem[] }>(
    fillUrl(`${SMART_INVENTORY}truc-quan/{id}`, { id: query.id_ViTriKho }),
    'get',
    query,
  );

export const getCard = (query: T.TheKhoCuonId) =>
  request<{ result: TheKhoCuonItem; listTheKhoCuon_TruyVet: TheKhoCuonItem[] }>(
    fillUrl(CARD, { id: query.id_TheKhoCuon }),
    'get',
    query,
  );

export const putCode = (card: T.TheKhoCuonId & { qr_Code: string }) =>
  request<Reply>(fillUrl(CARD, { id: card.id_TheKhoCuon }), 'put', card);
