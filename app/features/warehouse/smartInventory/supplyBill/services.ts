/*
 * Wraps the server calls for supply bills in typed functions. Listing uses the base address, while
 * reading a bill and adding or removing rolls use the address of that bill and differ by method
 * and payload.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem } from '../types';
import type * as T from './types';

const BILLS = `${SMART_INVENTORY}phieu-xuat-kho`;

/**
 * `{id}` is no interpolation but literal text, a placeholder that `fillUrl` replaces.
 */
const urlOf = ({ id_PhieuXuatKho }: T.PhieuXuatKhoId) => fillUrl(`${BILLS}/{id}`, { id: id_PhieuXuatKho });

export const getList = (query: T.PhieuXuatKhoFilter & { page: number }) =>
  request<{ result: T.PhieuXuatKhoItem[]; listKho: KhoItem[] }>(BILLS, 'get', query);

export const getDetail = (query: T.PhieuXuatKhoParams) =>
  request<{
    result: T.PhieuXuatKhoItem;
    listPhieuXuat_ChiTiet: T.PhieuXuatKhoLine[];
    listPhieuXuat_TheKhoCuon: T.IssuedRoll[];
  }>(urlOf(query), 'get', query);

export const addRolls = (param: T.AddedRolls) => request<Reply>(urlOf(param), 'post', param);

export const removeRoll = (roll: T.IssuedRoll) => request<Reply>(urlOf(roll), 'delete', roll);
