import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { DecisionRequest, DetailRequest } from './actions';
import type { DeNghiFilter, DeNghiItem, DeNghiLineItem, DeNghiRecord } from './types';

const one = ({ id_DeNghiThanhToan }: { id_DeNghiThanhToan: number | string }) =>
  fillUrl(`${APPROVAL}xnk_dntt/{id}`, { id: id_DeNghiThanhToan });

export const getList = (query: DeNghiFilter & { page: number }) =>
  request<{ listDeNghi: DeNghiItem[] }>(`${APPROVAL}xnk_dntt`, 'get', query);

export const getDetail = (param: DetailRequest['param']) =>
  request<{ deNghi: DeNghiRecord; listChiTiet: DeNghiLineItem[] }>(one(param), 'get', param);

export const putDetail = (param: DecisionRequest['param']) => request<Reply>(one(param), 'put', param);
