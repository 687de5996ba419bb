import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh, ViTri } from '../types';
import type * as T from './types';

const IMPORT = `${PRODUCT_INVENTORY}nhap_kho/{id}`;
const CREATE = `${PRODUCT_INVENTORY}product_create`;

export const getImports = (query: T.ImportFilter & { page: number }) =>
  request<{ result: T.NhapKhoTPItem[]; chiNhanh: ChiNhanh[] }>(`${PRODUCT_INVENTORY}nhap_kho`, 'get', query);

export const getImport = (query: T.NhapKhoId) =>
  request<{
    result: T.NhapKhoTPItem;
    listMauCo: T.NhapKhoMauCoItem[];
    listCarton: T.NhapKhoCartonItem[];
    listViTri: ViTri[];
  }>(fillUrl(IMPORT, { id: query.id_NhapKho }), 'get', query);

export const putImport = (update: T.ImportUpdate) =>
  request<Reply>(fillUrl(IMPORT, { id: update.id_NhapKho }), 'put', update);

export const getPlan = (query: T.CreateFilter) => request<T.CreateData>(CREATE, 'get', query);
export const postImport = (goods: T.ImportRequest) => request<Reply>(CREATE, 'post', goods);
