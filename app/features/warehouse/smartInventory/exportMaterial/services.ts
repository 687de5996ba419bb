import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem, TheKhoCuonItem } from '../types';
import type * as T from './types';

const ORDERS = `${SMART_INVENTORY}lenh-cap-nguyen-lieu`;

const urlOf = ({ id_LenhCapNguyenLieu }: T.LenhCapId) =>
  fillUrl(`${ORDERS}/{id}`, { id: id_LenhCapNguyenLieu });

export const getList = (query: T.LenhCapFilter & { page: number }) =>
  request<{ result: T.LenhCapItem[]; listKho: KhoItem[] }>(ORDERS, 'get', query);

export const getDetail = (query: T.LenhCapId) =>
  request<{
    result: T.LenhCapDetail;
    listLenhCap_ChiTiet: T.LenhCapLine[];
    listLenhCap_TheKhoCuon: TheKhoCuonItem[];
  }>(urlOf(query), 'get', query);

export const addRolls = (param: T.AddedRolls) => request<Reply>(urlOf(param), 'post', param);

export const removeRoll = (roll: T.IssuedRoll) => request<Reply>(urlOf(roll), 'delete', roll);
