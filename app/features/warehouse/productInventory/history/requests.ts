/*
 * Reads the exports page by page, reads one with its lines, and cancels one. Each answer is
 * described by sample objects from `types.ts`, so a field added to a sample is also expected of
 * the back end. The detail screen and the stale check share `askExport`.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { allSeen, responseToSign } from '@/store/staleCheck';

import { branch, PREFIX } from '../types';
import { HistoryExportSlice } from './slice';
import * as T from './types';

const EXPORTS = `${Endpoints.PRODUCT_INVENTORY}xuat_kho`;

const { reads, deletes } = requestsOf(PREFIX, HistoryExportSlice);
const pages = pagesOf(HistoryExportSlice);

const at = ({ id_XuatKho }: T.XuatKhoId) => fillUrl(`${EXPORTS}/{id}`, { id: id_XuatKho });

export const getListHistoryExport = pages('GET_LIST_HISTORY_EXPORT', 'listHistoryExport', {
  ask: (query: T.HistoryFilter, page) =>
    responseAs({ result: [T.exported], listChiNhanh: [branch] }, request(EXPORTS, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
  idOf: ({ id_XuatKho }) => id_XuatKho,
  // The branches come with each page of exports and are kept beside the list in the slice.
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

const askExport = (query: T.XuatKhoId) =>
  responseToSign(
    {
      result: T.exported,
      listXuatKho_MauCo: [T.exportedPieces],
      listXuatKho_Carton: [T.exportedCartons],
    },
    'result',
    request(at(query), 'get', query),
  );
export const getHistoryExportDetail = reads('GET_HISTORY_EXPORT_DETAIL', askExport);

export const deleteHistoryExportDetail = deletes(
  'DELETE_HISTORY_EXPORT_DETAIL',
  (_: T.XuatKhoTPItem, cancelled: T.XuatKhoId) => request<ServerMessage>(at(cancelled), 'delete', cancelled),
  {
    staleCheck: {
      // Only the export itself is compared, without its lines: the screen passes the same `result`
      // as what the user saw.
      read: async (_, cancelled) => (await askExport(cancelled)).data.result,
      compareBy: allSeen,
    },
  },
);
