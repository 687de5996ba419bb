import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type {
  DeNghiDecision,
  DeNghiFilter,
  DeNghiId,
  DeNghiItem,
  DeNghiLineItem,
  DeNghiRecord,
} from './types';

const one = ({ id_DeNghiThanhToan }: { id_DeNghiThanhToan: number | string }) =>
  fillUrl(`${APPROVAL}xnk_dntt/{id}`, { id: id_DeNghiThanhToan });

export const getList = (query: DeNghiFilter & { page: number }) =>
  request<{ listDeNghi: DeNghiItem[] }>(`${APPROVAL}xnk_dntt`, 'get', query);

export const getDetail = (param: DeNghiId) =>
  request<{ deNghi: DeNghiRecord; listChiTiet: DeNghiLineItem[] }>(one(param), 'get', param);

export const putDetail = (param: DeNghiDecision) => request<Reply>(one(param), 'put', param);
