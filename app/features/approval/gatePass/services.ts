import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { ChiNhanh } from '../types';
import type * as T from './types';

const PASS = `${APPROVAL}cat-ra-cong/{id}`;

export const getList = (query: T.PhieuRaCongFilter & { page: number }) =>
  request<{ result: T.PhieuRaCongItem[]; listChiNhanh: ChiNhanh[] }>(`${APPROVAL}cat-ra-cong`, 'get', query);

export const getDetail = (query: T.PhieuRaCongId) =>
  request<{ result: T.PhieuRaCongItem; listPhieuXuat_ChiTiet: T.PhieuRaCongLineItem[] }>(
    fillUrl(PASS, { id: query.id_PhieuXuat_RaCong }),
    'get',
    query,
  );

export const putDetail = (pass: T.PhieuRaCongDecision) =>
  request<Reply>(fillUrl(PASS, { id: pass.id_PhieuXuat_RaCong }), 'put', pass);
