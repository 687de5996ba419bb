/*
 * Builds typed calls for one kind of import notes: the list at the bare path, and a single note at
 * the path followed by its ID. Reading, taking in and taking off share that second address and
 * differ in the HTTP method.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type * as T from './types';

/** The endpoints of one kind of import notes. */
export function notesAt(path: string) {
  const notes = SMART_INVENTORY + path;
  const addressOf = ({ id_PhieuNhapKho }: Pick<T.PhieuNhapId, 'id_PhieuNhapKho'>) =>
    fillUrl(`${notes}/{id}`, { id: id_PhieuNhapKho });
  return {
    getList: (query: T.PhieuNhapFilter & { page: number }) =>
      request<T.PhieuNhapListReply>(notes, 'get', query),
    getDetail: (query: T.PhieuNhapQuery) => request<T.PhieuNhapReply>(addressOf(query), 'get', query),
    // The type asks only for the note's ID, but the whole value is sent, so callers can pass full
    // roll records.
    takeIn: (rolls: Pick<T.PhieuNhapId, 'id_PhieuNhapKho'>) =>
      request<Reply>(addressOf(rolls), 'post', rolls),
    takeOff: (roll: Pick<T.PhieuNhapId, 'id_PhieuNhapKho'>) =>
      request<Reply>(addressOf(roll), 'delete', roll),
  };
}
