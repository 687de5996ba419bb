/*
 * Sends the requests for transfer notes: a page of them, one with its lines and rolls, and the
 * adding or removing of rolls.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem } from '../types';
import type * as T from './types';

const NOTES = `${SMART_INVENTORY}phieu-chuyen-ma`;

/**
 * `{id}` has no dollar sign, so it stays in the text for `fillUrl` to fill: the URL of note 12
 * ends in `phieu-chuyen-ma/12`.
 */
const urlOf = ({ id_PhieuXuatKho }: T.PhieuXuatChuyenId) => fillUrl(`${NOTES}/{id}`, { id: id_PhieuXuatKho });

export const getList = (query: T.PhieuXuatChuyenFilter & { page: number }) =>
  request<{ result: T.PhieuXuatChuyenItem[]; listKho: KhoItem[] }>(NOTES, 'get', query);

export const getDetail = (query: T.PhieuXuatChuyenId) =>
  request<{
    result: T.PhieuXuatChuyenItem;
    listPhieuXuat_ChiTiet: T.PhieuXuatChiTietItem[];
    listPhieuXuat_TheKhoCuon: T.TransferredRoll[];
  }>(urlOf(query), 'get', query);

export const addRolls = (param: T.AddedRolls) => request<Reply>(urlOf(param), 'post', param);

/**
 * The URL names just the note; the roll itself is told by the last argument.
 */
export const removeRoll = (roll: T.TransferredRoll) => request<Reply>(urlOf(roll), 'delete', roll);
