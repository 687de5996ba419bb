import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { ChiNhanh } from '../types';
import type {
  PXDDecision,
  PXDId,
  PXDLineItem,
  PXDQuery,
  PXDRecord,
  PXDSignature,
  PXDSummaryItem,
} from './types';

const one = ({ id_PhieuXuat }: PXDId) => fillUrl(`${APPROVAL}pxd/{id}`, { id: id_PhieuXuat });

export const getList = (query: PXDQuery & { page: number }) =>
  request<{ result: PXDSummaryItem[]; listChiNhanh: ChiNhanh[] }>(`${APPROVAL}pxd`, 'get', query);

export const getDetail = (param: PXDId) =>
  request<{ result: PXDRecord; listChiTiet: PXDLineItem[]; listPheDuyet: PXDSignature[] | null }>(
    one(param),
    'get',
    param,
  );

export const putDetail = (param: PXDDecision) => request<Reply>(one(param), 'put', param);
