import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { branch, PREFIX } from '../types';
import { ExportProductSlice } from './slice';
import * as T from './types';

export const LISTS = `${Endpoints.PRODUCT_INVENTORY}list_xuat`;
const CREATE = `${Endpoints.PRODUCT_INVENTORY}export_create`;

const { reads, creates } = requestsOf(PREFIX, ExportProductSlice);
const pages = pagesOf(ExportProductSlice);

const at = ({ id }: Pick<T.PackingListId, 'id'>) => fillUrl(`${LISTS}/{id}`, { id });

export const getListPackingListXuat = pages('GET_LIST_PACKINGLIST_XUAT', 'listXuat', {
  ask: (query: T.PackingListFilter, page) =>
    responseAs(
      { result: [T.packingList], listChiNhanh: [branch] },
      request(LISTS, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: ({ id_ListXuat }) => id_ListXuat,
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

export const getPackingListXuatDetail = reads('GET_PACKINGLIST_XUAT_DETAIL', (list: T.PackingListId) =>
  responseAs({ listMauCo: [T.packedPieces], listCarton: [T.packedCartons] }, request(at(list), 'get', list)),
);

export const getDataCreateExportProduct = reads('GET_DATA_CREATE_EXPORT_PRODUCT', (query: T.ExportFilter) =>
  responseAs(
    { listMauCoXuat: [T.piecesInStock], listCartonXuat: [T.cartonsInStock] },
    request(CREATE, 'get', query),
  ),
);

export const postCreateExportProduct = creates(
  'POST_DATA_CREATE_EXPORT_PRODUCT',
  (exported: T.ExportRequest) => request<ServerMessage>(CREATE, 'post', exported),
);
