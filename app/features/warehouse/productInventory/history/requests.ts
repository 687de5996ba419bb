import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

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
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

export const getHistoryExportDetail = reads('GET_HISTORY_EXPORT_DETAIL', (query: T.XuatKhoId) =>
  responseAs(
    {
      result: T.exported,
      listXuatKho_MauCo: [T.exportedPieces],
      listXuatKho_Carton: [T.exportedCartons],
    },
    request(at(query), 'get', query),
  ),
);

export const deleteHistoryExportDetail = deletes('DELETE_HISTORY_EXPORT_DETAIL', (cancelled: T.XuatKhoId) =>
  request<ServerMessage>(at(cancelled), 'delete', cancelled),
);
