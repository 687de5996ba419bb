import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { fabricRoll, PREFIX, warehouse } from '../types';
import { DiagramSlice } from './slice';
import * as T from './types';

const DIAGRAM = `${Endpoints.SMART_INVENTORY}truc-quan`;

const { reads, updates } = requestsOf(PREFIX, DiagramSlice);

const cardAt = ({ id_TheKhoCuon }: T.TheKhoCuonId) =>
  fillUrl(`${Endpoints.SMART_INVENTORY}the-kho-cuon/{id}`, { id: id_TheKhoCuon });

export const getInventoryDiagram = pagesOf(DiagramSlice)('GET_INVENTORY_DIAGRAM', 'listDiagram', {
  ask: (query: T.DiagramFilter) =>
    responseAs({ result: [T.storedAt], listKho: [warehouse] }, request(DIAGRAM, 'get', query)),
  rowsOf: ({ result }) => result,
  idOf: ({ id_ViTriKho }) => id_ViTriKho,
  keeps: ({ listKho }) => ({ listKho }),
  isWhole: true,
});

export const getInventoryDiagramDetail = reads('GET_INVENTORY_DIAGRAM_DETAIL', (location: T.ViTriKhoId) =>
  responseAs(
    T.locationReply,
    request(fillUrl(`${DIAGRAM}/{id}`, { id: location.id_ViTriKho }), 'get', location),
  ),
);

const askCard = (card: T.TheKhoCuonId) =>
  responseAs(
    { result: T.rollCard, listTheKhoCuon_TruyVet: [fabricRoll] },
    request(cardAt(card), 'get', card),
  );
export const getTheKhoCuonDetail = reads('GET_THE_KHO_CUON_DETAIL', askCard);
/** Reloads the stock cards of these rolls, for their newest quantities. */
export const getStockAgain = reads('GET_STOCK_AGAIN', (cards: readonly T.TheKhoCuonId[]) =>
  Promise.all(cards.map(({ id_TheKhoCuon }) => askCard({ id_TheKhoCuon }))).then(replies => ({
    ...replies[0],
    data: replies.map(({ data }) => data.result),
  })),
);

export const putTheKhoCuonUpdateQRCode = updates(
  'PUT_THE_KHO_CUON_UPDATE_QRCODE',
  (card: T.TheKhoCuonId & { qr_Code: string }) => request<ServerMessage>(cardAt(card), 'put', card),
);
