import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { ChiNhanh } from '../types';
import type {
  BangTinhDecision,
  BangTinhFilter,
  BangTinhId,
  BangTinhItem,
  BangTinhRecord,
  ThongTinP2,
  VatTuItem,
} from './types';

const one = ({ maHang_ID }: BangTinhId) => fillUrl(`${APPROVAL}btgt/{id}`, { id: maHang_ID });

export const getList = (query: BangTinhFilter & { page: number }) =>
  request<{ listBangTinh: BangTinhItem[]; listChiNhanh: ChiNhanh[] }>(`${APPROVAL}btgt`, 'get', query);

export const getDetail = (param: BangTinhId) =>
  request<{
    bangTinh: BangTinhRecord;
    thongTinP2: ThongTinP2 | null;
    bangTinhGiaThanh_ChiTiet: VatTuItem[];
  }>(one(param), 'get', param);

export const putDetail = (param: BangTinhDecision) => request<Reply>(one(param), 'put', param);
