import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { ChiNhanh } from '../types';
import type { PhieuRaCongFilter, PhieuRaCongItem, PhieuRaCongLineItem } from './types';

const PASS = `${APPROVAL}cat-ra-cong/{id}`;

export const getList = (query: PhieuRaCongFilter & { page: number }) =>
  request<{ result: PhieuRaCongItem[]; listChiNhanh: ChiNhanh[] }>(`${APPROVAL}cat-ra-cong`, 'get', query);

export const getDetail = (query: { id_PhieuXuat_RaCong: number | string }) =>
  request<{ result: PhieuRaCongItem; listPhieuXuat_ChiTiet: PhieuRaCongLineItem[] }>(
    fillUrl(PASS, { id: query.id_PhieuXuat_RaCong }),
    'get',
    query,
  );

export const putDetail = (pass: { id_PhieuXuat_RaCong: number }) =>
  request<Reply>(fillUrl(PASS, { id: pass.id_PhieuXuat_RaCong }), 'put', pass);
