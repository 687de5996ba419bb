import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh } from '../types';
import type * as T from './types';

const EXPORT = `${PRODUCT_INVENTORY}xuat_kho/{id}`;

export const getExports = (query: T.HistoryFilter & { page: number }) =>
  request<{ result: T.XuatKhoTPItem[]; listChiNhanh: ChiNhanh[] }>(
    `${PRODUCT_INVENTORY}xuat_kho`,
    'get',
    query,
  );

export const getExport = (query: T.XuatKhoId) =>
  request<{
    result: T.XuatKhoTPItem;
    listXuatKho_MauCo: T.XuatKhoMauCoItem[];
    listXuatKho_Carton: T.XuatKhoCartonItem[];
  }>(fillUrl(EXPORT, { id: query.id_XuatKho }), 'get', query);

export const deleteExport = (exported: T.XuatKhoId) =>
  request<Reply>(fillUrl(EXPORT, { id: exported.id_XuatKho }), 'delete', exported);
