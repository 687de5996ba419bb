/*
 * Builds the requests for one kind of import notes from its path below the smart inventory
 * endpoint. Listing and reading pass the reply through responseAs with sample records from the
 * types, while taking rolls in or off gives a server message.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

import { type KhoItem, warehouse } from '../types';
import * as T from './types';

type NoteId = Pick<T.PhieuNhapId, 'id_PhieuNhapKho'>;

/** Requests for one kind of import notes. */
export function notesAt(path: string) {
  const notes = Endpoints.SMART_INVENTORY + path;
  // Only the ID goes into the address: a roll with id_PhieuNhapKho 12 leads to the path ending in
  // /12.
  const at = ({ id_PhieuNhapKho }: NoteId) => fillUrl(`${notes}/{id}`, { id: id_PhieuNhapKho });
  return {
    /** Options for `pagesOf`. */
    list: {
      ask: (query: T.PhieuNhapFilter, page: number) =>
        responseAs(
          { result: [T.importNote], listKho: [warehouse] },
          request(notes, 'get', { ...query, page }),
        ),
      rowsOf: ({ result }: { result: T.PhieuNhapItem[] }) => result,
      idOf: ({ id_PhieuNhapKho }: NoteId) => id_PhieuNhapKho,
      // The warehouses come with the same reply as the notes, so they are picked out here to be
      // stored beside the rows.
      keeps: ({ listKho }: { listKho: KhoItem[] }) => ({ listKho }),
    },
    askNote: (query: T.PhieuNhapQuery) => responseAs(T.noteReply, request(at(query), 'get', query)),
    takeIn: <Rolls extends T.OpenNote>(rolls: Rolls) => request<ServerMessage>(at(rolls), 'post', rolls),
    takeOff: (roll: NoteId) => request<ServerMessage>(at(roll), 'delete', roll),
  };
}
